using Kelvory.Game.Areas.Stations;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>The tavern: a camp whose stations are seats, and in front of which nobody waits.</summary>
public sealed class Area_Hub : AreaTraining
{
    private SceneObject? enterCheckPoint;

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        if (View is not FactoryView.AreaHubConfig config)
            return;
        enterCheckPoint = config.enterCheckPoint;
        foreach (var (seat, goblet) in Stations.OfType<Machine_Hub>().Zip(config.Goblets))
            seat.Goblet = goblet;
    }

    public override void Coming(int productId) =>
        Carry(productId, enterCheckPoint ?? center, () => CheckCanEnter(productId));

    /// <summary>Seats the product, or passes it on when all seats are taken.</summary>
    public void CheckCanEnter(int productId)
    {
        if (SlotOf(0) >= 0)
            ProductEnter(productId, 0);
        else
            ToNextArea(productId);
    }
}
