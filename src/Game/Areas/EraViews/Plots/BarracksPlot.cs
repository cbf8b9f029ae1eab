/*
 * Lets the office base build desks and queues, then adds the anchors for the barracks. The patrol
 * has a single point, which is the same object as the exit.
 */
namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>The barracks, with a door for each line.</summary>
internal sealed class BarracksPlot : OfficePlot<FactoryView.BarrackConfig>
{
    protected override void Furnish(FactoryView.BarrackConfig config)
    {
        base.Furnish(config);
        config.headUIPoint = Point("headUIPoint");
        config.innerEnterPoint = Point("innerEnterPoint");
        config.innerExitPoint = Point("innerExitPoint");
        config.patrolPoints = [config.innerExitPoint];
    }
}
