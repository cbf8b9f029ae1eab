using Kelvory.Game.Areas.Kinds;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The shield bearers' rams. A product leaves from where it first stood.</summary>
public sealed class AreaTraining_Knight2 : AreaTraining
{
    public override int ProductExit(int productId)
    {
        Stations.ElementAtOrDefault(SlotOf(productId))?.ReturnFigure();
        return base.ProductExit(productId);
    }
}
