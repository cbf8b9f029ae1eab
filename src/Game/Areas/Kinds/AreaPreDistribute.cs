namespace Kelvory.Game.Areas.Kinds;

/// <summary>A point that people pass without stopping.</summary>
public sealed class AreaPreDistribute : Area
{
    public override void OnClick()
    {
    }

    public override int ProductEnter(int productId, float progress) => ProductExit(productId);
}
