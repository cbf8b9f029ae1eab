namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>The veterans' office, with its way in and its way out.</summary>
internal sealed class VeteransPlot : Plot<FactoryView.AreaVeteranConfig>
{
    protected override void Furnish(FactoryView.AreaVeteranConfig config)
    {
        base.Furnish(config);
        (config.enterPoint, config.leavePoint) = (Point("enterPoint"), Point("leavePoint"));
    }
}
