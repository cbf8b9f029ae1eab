using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Tests.BattleModes;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Tests.Ui;

/// <summary>Which counters the status bar shows over each window.</summary>
public sealed class CounterTests : BattleModeTest
{
    private const string ManyKinds = "(1,5)|(2,5)|(4,5)|(5,5)|(6,5)|(7,5)|(8,5)|(9,5)|(16,5)|(82,5)|(92,5)";

    private static IEnumerable<SceneObject> Counters =>
        UI.statusBar.Object.AllBelow<CounterRow>().SelectMany(row => row.Object.Children).Where(one => one.Active);

    /// <summary>The names of the icons that are shown.</summary>
    private static string Shown =>
        string.Join(' ', Counters.Select(one => one.FindBelow("icon")!.Get<Image>()!.Sprite!.Name));

    [Fact]
    public void Every_window_has_its_counters_back_after_a_reward_and_shows_the_jewels_that_it_charges()
    {
        BootWithArmy();
        Reward();
        Play(2, framesPerSecond: 10);
        string home = Shown;
        Assert.NotEmpty(home);
        // It shows no counters, so whatever is seen over it was chosen by the window under test.
        UI.Open<InstrtuctorContent>();
        Settle();
        List<string> faults = [];
        foreach (string address in Templates.Addresses.Where(IsWindow))
        {
            var panel = Templates.Load<UIPanel>(address)!.Copy(UI.GetLayerRoot(Game.Ui.UILayer.middle));
            panel.Init();
            panel.Open();
            foreach (var sample in panel.handlers.OfType<ISample>())
                sample.ShowSample();
            Play(.5, framesPerSecond: 10);
            string before = Shown;
            if (!before.Contains("jewel") && panel.Object.AllBelow<BuyButton>(hidden: false) is not [])
                faults.Add($"{address} takes jewels and shows {before}");

            Reward();
            Play(2.2, framesPerSecond: 10);
            if (Shown != before)
                faults.Add($"{address} had {before} and has {Shown}");
            panel.Object.DestroyNow();
            Frames(1);
        }

        Assert.Empty(faults);
        ClearScreen();
        Assert.Equal(home, Shown);

        static bool IsWindow(string address) =>
            address.StartsWith("UI/", StringComparison.Ordinal) && Templates.Inspect(address).Root.Get<UIPanel>() != null;
    }

    [Fact]
    public void However_many_kinds_fly_in_the_counters_stay_on_the_screen()
    {
        BootWithArmy();
        Reward();
        for (int i = 0; i < 20; i++)
        {
            Frames(1, .1f);
            Assert.All(Counters, one => Assert.InRange(one.Box!.Bounds().Max.X, 0, Screen.Area.Max.X));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_next_battle_is_not_covered_by_what_the_last_one_has_paid(bool overTheMap)
    {
        BootWithArmy(stage: 9);
        Click(Lobby.btnBattle);
        var map = Await<Battle_map_select>();
        Play(.6);
        Click(map.startBtn);
        Decide(isWin: true);
        var victory = Await<Play_Result_Victory_Common>();
        Click(overTheMap ? victory.btnBack : victory.countdown.btnNext);
        if (overTheMap)
            Click(Await<Battle_map_select>().startBtn);
        Await<Game.Battle.BattleView>();
        Assert.Equal("", Shown);
        Play(3, framesPerSecond: 10);
        Assert.Equal("", Shown);
    }

    private void Reward()
    {
        UI.ShowRewards(GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray(ManyKinds)));
        Play(.4, framesPerSecond: 10);
        UI.Close<RewardResultContent>();
        Play(.3, framesPerSecond: 10);
    }
}
