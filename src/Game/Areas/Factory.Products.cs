using Kelvory.Game.Areas.Pipeline;

namespace Kelvory.Game.Areas;

// The routes between the areas, and the figures and movers of the products that could take them. Nothing in play makes
// products: the people on the map are walkers.
public sealed partial class Factory
{
    public Transmit transmitPrefab = null!;
    public Product productPrefab = null!;

    private readonly Dictionary<int, (int[] Forward, int[] Fallback)> ways = [];

    /// <summary>Every waiting line.</summary>
    public IReadOnlyList<Storage> storages { get; private set; } = [];

    public Dictionary<Storage, Area> storageByArea { get; } = [];

    public Dictionary<int, Product> products { get; } = [];

    public List<Transmit> transmitPools { get; } = [];

    /// <summary>The built areas that come after this one, or its fallback areas if none is built.</summary>
    public List<Area> GetNextUnlockedArea(int id)
    {
        var (forward, fallback) = WaysFrom(id);
        return [.. (AnyUnlocked(forward) ? forward : fallback).Where(IsUnlocked).Select(next => machines[next])];
    }

    /// <summary>Whether <see cref="GetNextUnlockedArea"/> would find one, without making the list.</summary>
    public bool HasNextUnlockedArea(int id)
    {
        var (forward, fallback) = WaysFrom(id);
        return AnyUnlocked(forward) || AnyUnlocked(fallback);
    }

    /// <summary>The product's figure, which is made when it is first asked for.</summary>
    public Product GetProduct(int productId)
    {
        if (products.TryGetValue(productId, out var product))
            return product;
        Log.Info($"创建人物{productId}");
        products[productId] = product = Pool.Fetch(productPrefab, view?.Object ?? Object);
        product.productId = productId;
        product.Object.Active = true;
        return product;
    }

    /// <summary>The mover that carries the product now, or else an idle one.</summary>
    public Transmit GetTransmit(int productId)
    {
        var transmit = transmitPools.Find(one => one.Object.Active && one.productId == productId)
            ?? transmitPools.Find(one => !one.Object.Active);
        if (transmit == null)
            transmitPools.Add(transmit = transmitPrefab.Object.Copy(Object).Get<Transmit>()!);
        return transmit;
    }

    /// <summary>Sends a product to a waiting line: from the point given, or with zero from where it stands.</summary>
    public void CreateTransmit(int productId, Vector2 startPoint, Storage end)
    {
        if (startPoint == Vector2.Zero)
            startPoint = GetProduct(productId).Object.Position;
        GetTransmit(productId).Init(productId, startPoint, end, Transmit.WalkingSpeed);
    }

    /// <summary>A product gives up. Its figure stays where it is.</summary>
    public void Leave(int productId, string reasonStr) => GetProduct(productId);

    private (int[] Forward, int[] Fallback) WaysFrom(int id)
    {
        if (ways.TryGetValue(id, out var known))
            return known;
        const ProductLine.NodeType Work = ProductLine.NodeType.WorkArea;
        return ways[id] = (Ids(ProductLine.It.GetNext(Work, id)), Ids(ProductLine.It.GetLowNext(Work, id)));

        static int[] Ids(List<ProductLine.Node> nodes) => [.. nodes.Select(node => node.id)];
    }

    private bool AnyUnlocked(int[] ids)
    {
        foreach (int id in ids)
        {
            if (IsUnlocked(id))
                return true;
        }

        return false;
    }

    private void FinishTransmits()
    {
        for (int i = transmitPools.Count - 1; i >= 0; i--)
        {
            if (transmitPools[i] is { IsDestroyed: false, Object.Active: true } moving)
                moving.Finish();
        }
    }
}
