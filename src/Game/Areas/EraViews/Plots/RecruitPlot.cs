/*
 * Extends the office with an instructor's place, an officer at the first desk and a label for the
 * count. The base call must come first, because it creates the station that the officer is
 * attached to.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Views;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>The recruitment office, with its officer and the count of people over its roof.</summary>
internal sealed class RecruitPlot : OfficePlot<FactoryView.RecruitConfig>
{
    private static readonly Vector2 OverCount = new(0, .3f);

    protected override void Furnish(FactoryView.RecruitConfig config)
    {
        base.Furnish(config);
        var desk = config.stations[0].model!;
        config.instructorStandPoint = Point("instructorStandPoint");
        // The officer becomes a child of the desk, so his place is made relative to it: (3, 1)
        // with a desk at (2, .5) gives (1, .5).
        var place = Point("officer").LocalPosition - desk.LocalPosition;
        var officer = desk.Figure("recruit_officer", place, Era, "Working");
        officer.Mirrored = true;
        desk.Add(new RecruitMachineView { worker = officer });

        var count = Templates.Load("Factory/PeopleCount").Copy(Point("worldCountT"));
        config.worldCountT = count.GetBelow<Label>()!;
        config.roof!.Position = count.Position + OverCount;
    }
}
