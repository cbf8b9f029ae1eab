namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>The era's landmark, whose sprite its area changes from step to step.</summary>
internal sealed class LandmarkPlot : Plot<FactoryView.AreaLandmarkConfig>
{
    protected override void Furnish(FactoryView.AreaLandmarkConfig config)
    {
        base.Furnish(config);
        config.modelRender = House ?? throw Lacks("model");
    }
}
