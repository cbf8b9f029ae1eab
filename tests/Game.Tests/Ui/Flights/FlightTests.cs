using System.Numerics;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Flights;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Ui.Flights;

public class FlightTests : PlayTest
{
    private readonly List<string> sounds = [];

    public FlightTests()
    {
        Boot();
        Play(1, framesPerSecond: 10);
        UI.statusBar.content.Active = true;
        Sounds.Played += sounds.Add;
    }

    private static RewardSystem Rewards => GameApp.GetSystem<RewardSystem>();

    private static List<UIResourceFlyEffect> Flights => UI.Object.AllBelow<UIResourceFlyEffect>();

    private static int Jewels => int.Parse(UI.CounterOf(2)!.countT.Text, provider: null);

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, false)]
    public void The_counter_rises_when_the_icons_have_landed_and_nothing_is_left(bool throughPopup, bool isSecond)
    {
        if (isSecond)
        {
            UI.ShowRewards(Rewards.AddReward(2, 7));
            Play(1);
            UI.Close<RewardResultContent>();
            Play(3);
            sounds.Clear();
        }

        int before = Jewels;
        var granted = Rewards.AddReward(2, 300);
        if (throughPopup)
        {
            UI.ShowRewards(granted);
            Play(1);
            UI.Close<RewardResultContent>();
        }
        else
        {
            Rewards.RewardFlyUIFunc(UI.canvas, granted[0]);
        }

        Play(1.1);
        Assert.DoesNotContain("ui_jewel", sounds);
        Play(.17);
        Assert.Contains("ui_jewel", sounds);
        Assert.True(UI.CounterOf(2)!.icon.Object.LocalScale.X > 1);
        Play(.13);
        Assert.Equal(before, Jewels);
        Play(.7);
        Assert.Equal((before + 300, Vector2.One), (Jewels, UI.CounterOf(2)!.icon.Object.LocalScale));
        Assert.Empty(Flights);
    }

    [Fact]
    public void A_second_reward_does_not_show_the_first_before_it_lands()
    {
        int before = Jewels;
        for (int i = 0; i < 2; i++)
        {
            UI.ShowRewards(Rewards.AddReward(2, 300));
            Play(.5);
            UI.Close<RewardResultContent>();
            Play(.5);
        }

        Assert.Equal(before, Jewels);
        Play(1.5);
        Assert.Equal(before + 600, Jewels);
    }

    [Fact]
    public void Each_counter_is_held_until_after_its_own_last_flight()
    {
        Fly("(1,5)|(6,0)|(3,1)");
        Play(.5);
        Fly("(2,5)|(92,5)");
        Play(.5);
        Fly("(1,5)");
        Play(.9);
        Assert.Equal([1, 2, 92], UI.BanStatusBarUpdate);
        Play(.2);
        Assert.Equal([1], UI.BanStatusBarUpdate);
        Play(.5);
        Assert.Empty(UI.BanStatusBarUpdate);
        Assert.Null(UI.CounterOf(3));
    }

    [Fact]
    public void No_more_icons_fly_than_there_are_things_and_none_without_a_place()
    {
        Fly("(2,1)|(2,3)|(1,1000000)|(93,5)");
        Play(.6);
        Assert.Equal([1, 3, 12], Flights.Select(flight => flight.particle.Count));
        Assert.Null(UI.FlyMoneyUI2UI("item_77", UI.canvas, 2));
        ExpectError("飞行目标货币未找到:item_77");
    }

    [Fact]
    public void Things_without_a_counter_fly_to_their_button_if_that_is_shown()
    {
        var home = UI.lobbyContent.Module;
        (home.btnShop.Object.Active, home.btnLuckySpin.Object.Active) = (true, false);
        Fly("(10,1)|(12,1)");
        Frames(2);
        Assert.True(home.btnShop.Object.Box!.Bounds().Contains(Assert.Single(Flights).target.Position));
    }

    [Fact]
    public void Over_a_window_the_counter_is_lifted_and_shown_until_after_the_last_flight()
    {
        UI.ShowRewards(RewardSystem.ParseArray("(6,1)"), UILayer.front);
        Settle();
        var counter = UI.CounterOf(2)!.go;
        Fly("(2,5)");
        Play(1);
        Fly("(2,5)");
        Play(1.1);
        Assert.Equal((true, true), (counter.Active, counter.Get<Canvas>()!.OverrideOrder));
        Play(.2);
        Assert.Equal((true, false), (counter.Active, counter.Get<Canvas>()!.OverrideOrder));
        Play(.8);
        Assert.False(counter.Active);
    }

    [Fact]
    public void A_gain_on_the_map_follows_its_source_while_that_lasts_and_is_used_again_as_new()
    {
        var walker = Stage.Add(new SceneObject("walker"));
        var gain = UI.FlyMoneyInWorld(null, "+5", walker, Vector2.UnitY);
        walker.Position = new Vector2(3, 0);
        Frames(1);
        walker.EndUse();
        walker.Position = new Vector2(9, 9);
        Play(1.4);
        Assert.Equal(0, Vector2.Distance(new Vector2(3, 1), gain.Object.Position), tolerance: .001);
        Assert.True(gain.QCGC.Alpha < .5f);
        Play(.2);

        Assert.False(gain.Object.IsActiveInTree);
        // Others may have gone to the pool before it.
        Assert.Contains(gain, Enumerable.Range(0, 50).Select(_ => UI.FlyMoneyInWorld(null, "+6", walker, default)));
        Assert.Equal((1, Vector2.Zero), (gain.QCGC.Alpha, gain.QCGC.Object.LocalPosition));
    }

    private static void Fly(string rewards) =>
        RewardSystem.ParseArray(rewards).ForEach(reward => Rewards.RewardFlyUIFunc(UI.canvas, reward));
}
