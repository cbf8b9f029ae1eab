namespace Kelvory.Game.Persistence.Records;

/// <summary>A numbered soldier as a product of the base.</summary>
public struct ProductData()
{
    public int uid;
    public int type;
    public double price;
    public Dictionary<string, string> tags = [];

    public readonly double GetPrice() => price;

    public void SetPrice(double value) => price = value;

    public override readonly string ToString() => $"uid{uid} type{type} price{price}";
}
