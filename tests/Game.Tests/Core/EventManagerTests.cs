/*
 * Adds listeners to the shared event manager, raises events and compares the order in which the
 * listeners wrote to heard. Listeners leave by being removed or when the object or life they are
 * tied to ends.
 */
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Core;

namespace Kelvory.Game.Tests.Core;

public class EventManagerTests : LoopTest
{
    private readonly List<string> heard = [];

    private static EventManager Bus => EventManager.instance;

    [Fact]
    public void An_event_reaches_each_listener_of_its_exact_class_once_in_order()
    {
        Bus.AddListener<Knock>(First);
        Bus.AddListener<Knock>(Second);
        // Adding First again neither doubles nor moves it, whereas removing and adding it further
        // down puts it behind Second.
        Bus.AddListener<Knock>(First);
        Bus.Raise(new Knock());
        // Nobody listens for LoudKnock itself, and listeners of its base class are not called.
        Bus.Raise(new LoudKnock());

        Bus.RemoveListener<Knock>(First);
        Bus.AddListener<Knock>(First);
        Bus.Raise(new Knock());
        Assert.Equal(["first", "second", "second", "first"], heard);
    }

    [Fact]
    public void Who_comes_or_goes_during_a_raise_counts_from_the_next_one()
    {
        // The first raise still reaches First, though it is removed meanwhile, and not yet Second;
        // the next raise reaches Second alone.
        Bus.AddListener<Knock>(_ =>
        {
            Bus.RemoveListener<Knock>(First);
            Bus.AddListener<Knock>(Second);
        });
        Bus.AddListener<Knock>(First);
        Bus.Raise(new Knock());
        Bus.Raise(new Knock());
        Assert.Equal(["first", "second"], heard);
    }

    [Fact]
    public void A_listener_goes_with_its_owner()
    {
        var owner = new SceneObject("owner");
        Bus.AddListener<Knock>(First).SetId(owner);
        Bus.AddListener<Knock>(Second, owner.Life);
        Bus.Raise(new Knock());
        owner.Destroy();
        // The frame lets the destruction take effect before the next raise.
        Frames(1);
        Bus.Raise(new Knock());
        Assert.Equal(["first", "second"], heard);
        Assert.Equal(0, Bus.Count);
    }

    [Fact]
    public void A_listener_with_two_lives_stays_until_both_have_ended()
    {
        Life[] lives = [new(), new()];
        // The same listener is one entry with two lives, so after the first has ended it is still
        // heard, once, and after the second no more.
        foreach (var life in lives)
            Bus.AddListener<Knock>(First, life);
        foreach (var life in lives)
        {
            life.End();
            Bus.Raise(new Knock());
        }

        Assert.Equal(["first"], heard);
    }

    private void First(Knock e) => heard.Add("first");

    private void Second(Knock e) => heard.Add("second");

    private class Knock : BaseEvent;

    private sealed class LoudKnock : Knock;
}
