/*
 * Drives the home screen of a running game and compares what the status bar, the income popup, the
 * area messages and the settings window show with the state behind them. Most tests boot the game,
 * change state through the shared singletons, and then let frames or seconds pass before they read
 * a label, because the screen follows the state with a delay. Bar and Shown look the status bar up
 * at each use, so they also hold after a window change or a restart. The wording of an income
 * change is tested directly, without a booted game.
 */
using System.Numerics;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Home.E_status_dynamic;

namespace Kelvory.Game.Tests.Home;

/// <summary>The status bar, the messages over the map, and the settings.</summary>
public class HomeScreenTests : HomeTest
{
    /// <summary>
    /// Shown filters these keys in this order, so expected strings must list the counters in the
    /// same order.
    /// </summary>
    private static readonly string[] Counters = ["item_4", "item_5", "Income", "ScenePersonNums", "BattleForce"];

    private static StatusBar_dynamic Bar => UIManager.It.statusBar.Object.Get<StatusBar_dynamic>()!;

    /// <summary>
    /// Fails on a null reference if the bar has no counter for one of the keys, so a missing
    /// counter is not mistaken for a hidden one.
    /// </summary>
    private static string Shown => string.Join(' ', Counters.Where(key => Bar.GetItemUI(key)!.go.Active));

    [Fact]
    public void The_window_on_top_chooses_the_counters()
    {
        Boot();
        Assert.Equal("Income ScenePersonNums", Shown);
        Open(E_unlock.战斗按钮, E_unlock.顶部战力数值, E_unlock.经理按钮);
        Frames(10);
        Assert.Equal("Income ScenePersonNums BattleForce", Shown);

        UIManager.It.OpenPublishPanel("over the home screen");
        // With these flags item_4 is the only one of the five counters left and the home level is
        // hidden. Closing the panel must bring back the earlier set without another event.
        EventManager.instance.Raise(
            new StatusBar_dynamic.Event_flush_statusBar_dynamic_show { flags = managerCoin | hideHomeStar });
        Settle();
        Assert.Equal(("item_4", false), (Shown, Bar.FactoryLevel.Object.Active));

        UIPanelStack.It.CloseStackTop();
        Assert.Equal(("Income ScenePersonNums BattleForce", true), (Shown, Bar.FactoryLevel.Object.Active));
    }

    [Fact]
    public void Counters_wait_for_what_flies_to_them_and_warn_of_a_full_map()
    {
        Boot();
        var (coins, people) = (Bar.GetItemUI("item_4")!.countT, Bar.GetItemUI("ScenePersonNums")!);
        string before = coins.Text;
        // While an ID is in this list its figure stays as it was, although the save already holds
        // 70 more coins and home level 2.
        UIManager.It.BanStatusBarUpdate.AddRange(4, Const.StarID);
        SaveMgr.It.InventoryCtrl.AppendByID(4, 70);
        Base.FactoryLevel.Value = 2;
        Play(1);
        Assert.Equal((before, "1", "main_pic_czdi"), (coins.Text, Bar.factoryLevelT.Text, people.bg.Sprite!.Name));

        UIManager.It.BanStatusBarUpdate.Clear();
        UIManager.It.UpdateStatusBar(4);
        int max = RecruitUtil.FactoryMaxPersonNums();
        // Five people too many are still shown as max/max; the excess appears only in the red
        // background.
        MapParam.person_SceneNum = max + 5;
        Frames(10);
        Assert.Equal(($"{SaveMgr.It.InventoryCtrl.GetCountByID(4)}", "2"), (coins.Text, Bar.factoryLevelT.Text));
        Assert.Equal(($"{max}/{max}", "main_pic_czdired"), (people.countT.Text, people.bg.Sprite!.Name));
    }

    /// <summary>
    /// The old figure is 1200. 1500 gives +300 and 1100 gives -100, while 1200.5 differs by only
    /// half a coin and gets no second part.
    /// </summary>
    [Theory]
    [InlineData(1500, "<size=80%><color=#b0ff3e>+300/分钟</color></size><sprite name=up>")]
    [InlineData(1100, "<size=80%><color=#f54b4c>-100/分钟</color></size><sprite name=down>")]
    [InlineData(1200.5, "")]
    public void An_income_change_shows_the_old_figure_and_the_difference(double current, string difference) =>
        Assert.Equal("<color=#ffd200>1.20K/分钟</color>" + difference, IncomeChangePop.Text(current, 1200));

    [Fact]
    public void Messages_over_the_map_come_with_the_change_and_go_by_themselves()
    {
        Boot();
        Base.MachineDatas[21] = Base.MachineDatas[21] with { incomeLevel = 11 };
        // The raised level has to reach the computed income before the popup has a change to tell.
        IncomeUtil.ForceRefresh();
        Lobby.ShowUpgradeMassage(null, "camp", "done");
        Play(2);
        var pop = Stage.Find<IncomeChangePop>()!;
        Assert.Single(Lobby.Object.AllBelow<TrainingUpgradeFinishMessage>());

        // A second change while the first is fading.
        FactoryBoost.It.FactoryIncomeRate.Value += 1;
        UIManager.It.OpenPublishPanel("over the home screen");
        Lobby.ShowUpgradeMassage(null, "camp", "unseen");
        Play(1.2);
        double now = IncomeUtil.current_income;
        // Equal arguments give the figure without a difference, so the popup now shows the new
        // income alone. Full alpha proves that the second change ended the fade of the first.
        Assert.Equal((IncomeChangePop.Text(now, now), 1), (pop.incomeT.Text, pop.CG.Alpha));

        Play(1.5);
        Assert.False(pop.Object.Active);
        Assert.Empty(Lobby.Object.AllBelow<TrainingUpgradeFinishMessage>());
    }

    [Fact]
    public void Volumes_and_language_change_at_once_and_are_there_after_a_restart()
    {
        Boot();
        var settings = OpenSettings();
        // The drag is long enough to push the slider to its lower end, hence the volume of 0
        // expected below.
        Drag(settings.MusicSlider, new Vector2(-600, 0));
        Click(settings.SFXSlider);
        Click(settings.languageSelect[3]);
        // A second click on the chosen language must leave it chosen.
        Click(settings.languageSelect[3]);
        AssertChosen(settings);
        Assert.EndsWith(LanguageConfig.Get("每分钟"), Bar.GetItemUI("Income")!.countT.Text);
        var strip = Lobby.Object.GetBelow<Home_TaskTrack>()!;
        string task = strip.task_des_txt.Text;
        // The text was taken before this refresh, so equality shows that the language change had
        // already redrawn the strip.
        strip.RefreshView();
        Assert.Equal(strip.task_des_txt.Text, task);

        // The same checks on a new settings window prove that the choices were saved and not
        // merely kept in memory.
        Restart();
        AssertChosen(OpenSettings());

        static void AssertChosen(SettingContent settings)
        {
            Assert.Equal((0, 0), (Music.Volume, settings.MusicSlider.Value));
            Assert.Equal(.5f, Sounds.Volume, .02f);
            Assert.Equal([false, false, false, true], settings.languageSelect.Select(choice => choice.IsOn));
            Assert.Equal(SystemLanguage.Korean, LanguageConfig.CurrentLanguage);
            Assert.Equal(LanguageConfig.Get("离线用户无ID"), settings.userid_txt.Text);
        }
    }

    /// <summary>
    /// Needs the home screen uncovered, because it clicks a button there.
    /// </summary>
    private SettingContent OpenSettings()
    {
        Click(Lobby.btnSetting);
        Settle();
        return OnTop<SettingContent>()!;
    }
}
