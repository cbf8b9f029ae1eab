/*
 * Schedules actions on timelines and notes the frame in which each fires. The first test checks
 * the order within a frame, the second the ways a timeline can end early through its owner.
 */
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Core;
using Kelvory.Game.Core.Scheduling;

namespace Kelvory.Game.Tests.Core.Scheduling;

public class TimelineToolTests : LoopTest
{
    private readonly List<string> fired = [];

    [Fact]
    public void What_is_due_in_one_frame_fires_as_added_and_newer_timelines_first()
    {
        TimelineTool.CreateTimeline().Add(.6f, Note("later")).Add(.55f, Note("earlier")).Add(0, Note("at once"));
        // At double speed 1.1 is due after .55 seconds, so in steps of .25 it falls in frame 3
        // with .6 and .55. Its timeline is newer and goes first.
        TimelineTool.DelayRun(1.1f, Note("fast")).timeScale = 2;
        // A timeline made while others run waits for the next frame even with no delay, hence
        // frame 2.
        TimelineTool.DelayRun(0, () => TimelineTool.DelayRun(0, Note("offspring")));
        Assert.Empty(fired);
        Frames(5, .25f);
        Assert.Equal(["1 at once", "2 offspring", "3 fast", "3 later", "3 earlier"], fired);
    }

    [Fact]
    public void A_timeline_ends_when_it_is_killed_or_its_owner_is_destroyed_or_recycled()
    {
        string[] names = ["killed", "destroyed", "recycled", "kept"];
        var owners = Array.ConvertAll(names, name => Stage.Add(new SceneObject(name)));
        foreach (var owner in owners)
            TimelineTool.DelayRun(.2f, Note(owner.Name)).SetId(owner);
        // Both delays fall in the first step of .25, but this timeline is the newest and so ends
        // the others just before they would fire.
        TimelineTool.DelayRun(.1f, () =>
        {
            TimelineTool.Kill(owners[0]);
            owners[1].DestroyNow();
            Pool.Recycle("key", owners[2]);
        });
        Frames(2, .25f);
        Assert.Equal(["1 kept"], fired);
    }

    private Action Note(string what) => () => fired.Add($"{Clocks.Frame} {what}");
}
