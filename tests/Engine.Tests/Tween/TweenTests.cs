/*
 * Follows one object's x from 10 through tweens with different options, controls and sequences.
 * Move creates a linear tween, so that each place can be worked out by hand, and Watch samples x
 * at even intervals. Say builds callbacks that add words to a shared list, and Said joins them
 * without emptying it, so a test sees all callbacks since its start. Other tests cover awaiting,
 * redirecting, shaking, typing and failing steps.
 */
using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;

namespace Kelvory.Engine.Tests.Tween;

public class TweenTests : LoopTest
{
    /// <summary>
    /// Starting at 10 and not at 0 makes relative and absolute goals give different places.
    /// </summary>
    private readonly SceneObject one = new("one") { LocalPosition = new(10, 0) };
    private readonly List<string> said = [];

    private float X => one.LocalPosition.X;

    private string Said => string.Join(' ', said);

    /// <summary>
    /// The first place is read before any frame, so "from" already stands at its far end there.
    /// With two loops of .75 seconds, one second is a third into the second loop: restart gives 10
    /// + 20 / 3 = 16.7, yoyo 30 - 6.7 = 23.3 and incremental 30 + 6.7 = 36.7.
    /// </summary>
    [Theory]
    [InlineData("plain", 1, "10 20 30 30")]
    [InlineData("delay", 1, "10 10 20 30")]
    [InlineData("relative", 1, "10 25 40 40")]
    [InlineData("from", 1, "30 20 10 10")]
    [InlineData("relative from", 1, "40 25 10 10")]
    [InlineData("slow", 1, "10 15 20 25")]
    [InlineData("restart", .75, "10 23.3 16.7 30")]
    [InlineData("yoyo", .75, "10 23.3 23.3 10")]
    [InlineData("incremental", .75, "10 23.3 36.7 50")]
    [InlineData("snapped", .75, "10 23 30 30")]
    [InlineData("instant", 0, "30 30 30 30")]
    [InlineData("relative", 0, "10 40 40 40")]
    public void Options_decide_where_it_is_each_half_second(string option, float seconds, string places)
    {
        var tween = Move(30, seconds);
        _ = option switch
        {
            "delay" => tween.Delay(.5f),
            "relative" => tween.Relative(),
            "from" => tween.From(),
            "relative from" => tween.Relative().From(),
            "slow" => tween.Speed(.5f),
            "snapped" => tween.Snapped(),
            "plain" or "instant" => tween,
            _ => tween.Loops(2, Enum.Parse<LoopKind>(option, ignoreCase: true)),
        };
        Assert.Equal(places, Watch(4, .5));
    }

    /// <summary>
    /// At half time x is 20, and .6 seconds more would finish the tween. Restart gets from 10 to 22
    /// in that time, and going to .25 stops at 15. Hiding the object does not stop the tween.
    /// Ending the use or destroying the object stops it without calling the kill callback, unlike a
    /// kill by id.
    /// </summary>
    [Theory]
    [InlineData("play on", 30, "start complete kill")]
    [InlineData("pause", 20, "start")]
    [InlineData("rewind", 10, "start")]
    [InlineData("restart", 22, "start start")]
    [InlineData("go to", 15, "start")]
    [InlineData("kill by id", 20, "start kill")]
    [InlineData("complete by target", 30, "start complete kill")]
    [InlineData("hide", 30, "start complete kill")]
    [InlineData("end use", 20, "start")]
    [InlineData("destroy", 20, "start")]
    [InlineData("stop time", 20, "start")]
    public void It_is_controlled_half_way(string what, float x, string callbacks)
    {
        var tween = Move(30, 1).WithId(7).OnStart(Say("start")).OnComplete(Say("complete")).OnKill(Say("kill"));
        Play(.5);
        Action act = what switch
        {
            "pause" => tween.Pause,
            "rewind" => tween.Rewind,
            "restart" => tween.Restart,
            "go to" => () => tween.GoTo(.25f),
            "kill by id" => () => Tweens.Kill(7),
            "complete by target" => () => one.KillTweens(complete: true),
            "hide" => () => one.Active = false,
            "end use" => one.EndUse,
            "destroy" => one.DestroyNow,
            "stop time" => () => Clocks.Scale = 0,
            _ => tween.Play,
        };
        act();
        Play(.6);
        Assert.Equal(x, X, .01);
        Assert.Equal(callbacks, Said);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_turn_and_loops()
    {
        one.Sequence().Append(Move(20, .5f)).Join(one.ScaleTo(2, .25f)).Call(Say("top")).Interval(.25f)
            .Append(Move(0, .5f)).Call(Say("end")).Loops(2).OnComplete(Say("done"));
        // One round takes .5 + .25 + .5 = 1.25 seconds, since the joined scaling runs beside the
        // first move. The sixth reading falls on the change of rounds and already shows the start,
        // 10; only the last one shows the end, 0.
        Assert.Equal("10 15 20 20 10 10 15 20 20 10 0", Watch(11, .25));
        Assert.Equal("top end top end done", Said);
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void A_sequence_goes_back_through_its_parts_and_ends_with_its_first_object()
    {
        // The second move takes its start when its turn comes, so it goes from 20 to 40 and not
        // from 10. The sequence is given no object of its own, yet it must end with the one that
        // its first part moves.
        Tweens.Sequence().Append(Move(20, .5f)).Append(Move(40, .5f)).Forever(LoopKind.Yoyo);
        Assert.Equal("10 20 40 20 10 20", Watch(6, .5));
        one.Destroy();
        Frames(2);
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void Awaiting_goes_on_in_the_frame_of_the_end_and_is_cancelled_with_the_use()
    {
        // The scaled clock stands still, so only the first move, on real time, can finish. The
        // second is still pending when the use ends, and its await is cancelled.
        Clocks.Scale = 0;
        var moving = Twice();
        Play(.5);
        Assert.Equal("there", Said);
        one.EndUse();
        Frames(1);
        Assert.True(moving.IsCanceled);

        async Task Twice()
        {
            await Move(30, .5f).OnRealTime();
            said.Add("there");
            await Move(0, .5f);
        }
    }

    [Fact]
    public void A_redirected_tween_catches_a_moving_goal_in_time()
    {
        var tween = Move(30, .5f);
        tween.OnUpdate(() =>
        {
            if (!tween.IsComplete)
                tween.Redirect(30 + (float)Clocks.Now * 60, .5f - (float)Clocks.Now);
        });
        Play(.5);
        // The goal moves by 60 a second, and the last redirect comes one frame of 1/60 second
        // before the end, so x arrives at 59 and not at 60.
        Assert.Equal(59, X, .01);
        Assert.False(tween.IsAlive);
    }

    [Fact]
    public void Punches_and_shakes_come_to_rest_where_they_began()
    {
        one.PunchRotation(15, .5f);
        one.ShakePosition(new Vector2(5), .5f);
        Play(.1);
        // The swing is full at first and smaller the other way, -12 after another tenth of a
        // second.
        Assert.Equal(15, one.LocalRotation, .01);
        Assert.Equal(5, Vector2.Distance(new(10, 0), one.LocalPosition), .01);
        Play(.1);
        Assert.Equal(-12, one.LocalRotation, .01);
        Play(.3);
        // Compared without tolerance: the start values must be restored exactly, not just
        // approached.
        Assert.Equal((0, new Vector2(10, 0)), (one.LocalRotation, one.LocalPosition));
    }

    [Fact]
    public void Typing_never_cuts_a_tag()
    {
        var label = one.Add<Label>();
        label.TypeTo("a<color=red>bc</color>d", 1).Ease(Ease.Linear);
        Play(.5);
        // Four letters are visible, so half the time shows two of them. Tags do not count as
        // letters and appear whole, even if the closing one is still to come.
        Assert.Equal("a<color=red>b", label.Text);
        one.KillTweens(complete: true);
        Assert.Equal("a<color=red>bc</color>d", label.Text);
    }

    [Fact]
    public void A_failing_step_ends_only_its_own_tween()
    {
        Tweens.Number(0f, 1f, 1, _ => throw new InvalidOperationException("broken"));
        Move(30, 1);
        Play(1);
        ExpectError("broken");
        // The other tween runs on in the same frames and reaches its goal although the first one
        // threw.
        Assert.Equal(30, X);
    }

    private ValueTween<float> Move(float x, float seconds) => one.LocalMoveXTo(x, seconds).Ease(Ease.Linear);

    private Action Say(string word) => () => said.Add(word);

    private string Watch(int times, double seconds)
    {
        List<double> places = [Math.Round(X, 1)];
        while (places.Count < times)
        {
            // Splits each interval into ten frames, so that the tween advances in small steps and
            // not in one leap. The start counts as the first of the readings.
            Frames(10, (float)(seconds / 10));
            places.Add(Math.Round(X, 1));
        }

        return string.Join(' ', places);
    }
}
