/*
 * Checks the views of the real era maps: what an area shows at each stage, whether taps reach it,
 * and how a drag differs from a tap. Records written before Enter are what the factory starts
 * with; changes made afterwards show after the next frames. The tests replace an area's click
 * action, so a tap is counted without opening anything.
 */
using System.Numerics;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Shell.Cameras;

namespace Kelvory.Game.Tests.Areas.EraViews;

public sealed class EraViewTests : MapTest
{
    [Fact]
    public void An_area_is_wilderness_then_a_building_site_then_a_camp_with_its_open_stations()
    {
        Enter();
        var (camp, wild) = ((FactoryView.TrainingAreaConfigBase)View.Get(32)!, View.Object.Find("射手训练2_wild")!);
        (bool, bool, bool) Looks() =>
            (wild.IsActiveInTree, camp.canUnlockShow!.IsActiveInTree, camp.model!.IsActiveInTree);
        // Area 32 depends on 22: it is wilderness while 22 is missing, a site once 22 stands, and
        // a camp when it is built itself.
        Assert.Equal((true, false, false), Looks());

        Build(22);
        Frames(2);
        Assert.Equal((false, true, false), Looks());

        Build(32);
        Frames(2);
        Assert.Equal((false, false, true), Looks());
        Assert.Equal(Camp(32).levelData.slots.Count, Enumerable.Range(0, 6).Count(i => Station(32, i).model!.Active));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Every_area_of_a_full_base_takes_the_tap_at_its_centre_and_has_a_station_for_each_place(int era)
    {
        // The ranks are written before Enter because Set raises no event that a running factory
        // could react to.
        foreach (var plan in EraLayouts.Of(era).Areas)
            Set(plan.Id, rank: 1);
        Enter(era);
        var camera = Camera_control.Create().Object;
        var tapped = new List<int>();

        foreach (var (id, config) in View.areaConfigs)
        {
            var area = Factory.It!.machines[id];
            area.OverrideClickFunc(() => tapped.Add(id));
            // The camera is moved to each area, so that its centre is on the screen when it is
            // clicked.
            camera.Position = config.center!.Position;
            Click(config.center);
            Play(.6, framesPerSecond: 10);
            if (area is AreaTraining camp)
                Assert.Equal(camp.Stations.Count, ((FactoryView.SingleQueueTrainingConfig)config).stations.Count);
        }

        // Compares order as well as content, so an area covered by a neighbour fails here, either
        // missing or replaced by the other's id.
        Assert.Equal(View.areaConfigs.Keys, tapped);
    }

    [Fact]
    public void A_drag_that_begins_on_an_area_moves_the_map_and_is_no_tap()
    {
        Enter();
        var camera = Camera_control.Create().Object;
        int taps = 0;
        Factory.It!.machines[1].OverrideClickFunc(() => taps++);
        var (office, start) = (View.Get(1)!.root!, camera.Position);

        // The plain click proves that the office takes taps at all. Without it, the count after
        // the drag would prove nothing. Dragging the map to the left moves the camera to the
        // right.
        Click(office);
        Drag(office, new Vector2(-40, 0));

        Assert.Equal(1, taps);
        Assert.True(camera.Position.X > start.X);
    }
}
