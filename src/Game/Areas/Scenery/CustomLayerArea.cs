using Kelvory.Engine.Physics;
using Kelvory.Game.Areas.Figures;

namespace Kelvory.Game.Areas.Scenery;

/// <summary>A zone in which the figures of products are drawn at an order of its own.</summary>
public sealed class CustomLayerArea : Component
{
    public int layer;

    [Node(".")] private Collider zone = null!;

    protected override void OnCreate()
    {
        zone.Entered += visitor => SetOrder(visitor, layer);
        zone.Exited += visitor => SetOrder(visitor, 0);
    }

    private static void SetOrder(Collider visitor, int order)
    {
        if (visitor.Object.Get<SkeletonProductView>() != null)
            visitor.Object.AllBelow<Drawable>().ForEach(part => part.Order = order);
    }
}
