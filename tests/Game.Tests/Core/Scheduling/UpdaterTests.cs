/*
 * Starts the hub's timers and compares the numbers of the frames in which they fire. Note writes
 * the current frame to frames, where 0 means the call came during registration. Further tests
 * cover stopped time, a paused hub, failing timers, handles tied to an owner, and memory use.
 */
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Core.Scheduling;
using static Kelvory.Game.Core.Scheduling.Updater.UpdateType;

namespace Kelvory.Game.Tests.Core.Scheduling;

public class UpdaterTests : LoopTest
{
    /// <summary>
    /// Each entry is a function, so that the timer is started inside the test that uses it and its
    /// handle can be disposed there.
    /// </summary>
    private static readonly Dictionary<string, Func<Action<float>, IDisposable>> Timers = new()
    {
        ["every frame"] = act => Hub.AddUpdate(act),
        ["every late frame"] = act => Hub.AddLateUpdate(act),
        ["every second"] = act => Hub.Excute(act, PerSecond),
        ["period of 0.6"] = act => Hub.ExcuteLoop_Ticks(act, .6f),
        ["period of 2 whole seconds"] = act => Hub.ExcuteLoop_Ticks(act, 2, PerSecond),
        ["no delay"] = act => Hub.Excute_Delay(() => act(0), 0),
        ["delay of 0.6"] = act => Hub.Excute_Delay(() => act(0), .6f),
        ["2 frames"] = act => Hub.Excute_DelayFrame(() => act(0), 2),
        ["once, true already"] = act => Hub.ExcuteOnce_WhenConditionTrue(act, () => true),
        ["once, true later"] = act => Hub.ExcuteOnce_WhenConditionTrue(act, () => Clocks.Frame >= 2, PerSecond),
        ["while"] = act => Hub.ExcuteLoop_WhenConditionTrue(act, () => Clocks.Frame % 3 == 1),
        ["until"] = act => Hub.Excute_UntilConditionTrueStop(act, () => Clocks.Frame == 2),
        ["until, true already"] = act => Hub.Excute_UntilConditionTrueStop(act, () => Clocks.Frame == 0),
    };

    private readonly List<int> frames = [];

    private static Updater Hub => Updater.It;

    /// <summary>
    /// With steps of .25, a period of 0.6 is due at .6, 1.2 and 1.8 seconds and fires in the next
    /// frames, 3, 5 and 8, so lateness does not add up. "Once, true later" holds from frame 2 but
    /// is asked on whole seconds, so it fires in frame 4.
    /// </summary>
    [Theory]
    [InlineData("every frame", "0 1 2 3 4 5 6 7 8")]
    [InlineData("every late frame", "0 1 2 3 4 5 6 7 8")]
    [InlineData("every second", "0 4 8")]
    [InlineData("period of 0.6", "0 3 5 8")]
    [InlineData("period of 2 whole seconds", "0 8")]
    [InlineData("no delay", "0")]
    [InlineData("delay of 0.6", "3")]
    [InlineData("2 frames", "2")]
    [InlineData("once, true already", "0")]
    [InlineData("once, true later", "4")]
    [InlineData("while", "1 4 7")]
    [InlineData("until", "0 1")]
    [InlineData("until, true already", "")]
    public void At_four_frames_a_second_a_timer_fires_in_these_until_it_is_disposed(string timer, string expected)
    {
        var handle = Timers[timer](Note);
        Frames(8, .25f);
        handle.Dispose();
        // These frames run after the disposal, so a timer that went on would add numbers above 8.
        Frames(8, .25f);
        Assert.Equal(expected, string.Join(' ', frames));
    }

    [Fact]
    public void Timers_stand_while_time_or_the_hub_does()
    {
        Hub.Excute_DelayFrame(() => Note(0), 2);
        Clocks.Scale = 0;
        Frames(3);
        (Clocks.Scale, Hub.Pause) = (1, true);
        Frames(3);
        Hub.Pause = false;
        Frames(3);
        // Frames 1 to 3 pass with time stopped and 4 to 6 with the hub paused, so the two counted
        // frames are 7 and 8.
        Assert.Equal([8], frames);
    }

    [Fact]
    public void A_timer_that_fails_does_so_once_and_stops_nobody_else()
    {
        Hub.Excute_Delay(() => throw new InvalidOperationException("broken"), .01f);
        Hub.AddUpdate(Note);
        Frames(2);
        ExpectError("broken");
        Assert.Equal([0, 1, 2], frames);
    }

    [Fact]
    public void Handles_end_with_the_showing_or_the_life_of_their_owner()
    {
        var shown = Stage.Add(new SceneObject("shown"));
        var neverShown = new SceneObject("never shown");
        Hub.Excute(Note).DisposeWhenDisabled(shown);
        Hub.Excute(Note).DisposeWhenDestroyed(neverShown);
        // Both timers have already called Note while being registered, and those entries would
        // blur the frames below.
        frames.Clear();

        Frames(1);
        shown.Active = false;
        // Showing the object again does not revive its timer, so frame 2 is noted just once, by
        // the other.
        shown.Active = true;
        Frames(1);
        neverShown.DestroyNow();
        Frames(1);
        Assert.Equal([1, 1, 2], frames);
    }

    [Fact]
    public void A_timer_of_an_unknown_type_never_ticks()
    {
        // Not even the call during registration is made, unlike with the known types.
        Hub.Excute(Note, (Updater.UpdateType)2);
        Play(2);
        Assert.Empty(frames);
    }

    [Fact]
    public void Running_timers_allocate_nothing()
    {
        Hub.ExcuteLoop_Ticks(_ => { }, .1f);
        // A delay of 100 seconds keeps this timeline waiting throughout the 100 * .02 = 2 seconds
        // measured.
        TimelineTool.DelayRun(100, () => { }).SetId(Hub);
        // These frames come first so that one-time allocations are over before the count is taken.
        Frames(10);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            Engine.Loop.Step(.02f);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    private void Note(float passed) => frames.Add(Clocks.Frame);
}
