using Kelvory.Engine;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Text;
using Kelvory.Engine.Time;
using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Areas;
using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Tests.Persistence;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Shell;

public class GameControlTests : PlayTest
{
    public GameControlTests() => Boot();

    private static int Era => SaveMgr.It.mainFactory.EvolutionLv.Value;

    private static int Jewels => SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);

    private static int JewelsOfEra3 => RewardSystem.ParseArray(TableManager.It.table.EvolutionDataByID[3].Reward)
        .Single(reward => reward.ID == Const.JewelID).Count;

    [Fact]
    public void An_era_changes_once_however_often_it_is_asked_for_and_is_saved_at_once()
    {
        var (old, jewels) = (Factory.It, Jewels);
        GameControl.It.Debug_EnterNextEra();
        Play(.5);
        Picture("clouds");
        GameControl.It.Debug_EnterNextEra();
        PlayUntil(() => GameControl.S_updateEvolutionEnd);
        Assert.True(GameControl.It.load_finished && !old.Exists() && Factory.It.Exists());
        Assert.Single(Stage.Roots, root => root.GetBelow<FactoryView>() != null);
        Assert.Equal("bgm_factory_3", Music.Playing);
        Play(.5);
        Picture("clouds going");

        Boot();
        Assert.Equal((3, jewels + JewelsOfEra3), (Era, Jewels));
    }

    [Fact]
    public void Closing_the_window_in_the_middle_of_a_change_keeps_era_and_reward_together()
    {
        int jewels = Jewels;
        GameControl.It.Debug_EnterNextEra();
        PlayUntil(() => Era == 3);
        Restart();
        Assert.Equal((3, jewels + JewelsOfEra3), (Era, Jewels));
    }

    [Fact]
    public void A_kill_in_any_frame_of_a_change_leaves_the_old_era_or_the_new_one_with_its_reward()
    {
        int jewels = Jewels;
        for (int frames = 0; Era == 2; frames++)
        {
            Assert.Equal(jewels, Jewels);
            Assert.True(frames < 100, "The new era is never saved.");
            GameControl.It.Debug_EnterNextEra();
            Frames(frames, .05f);
            Boot();
        }

        Assert.Equal((3, jewels + JewelsOfEra3), (Era, Jewels));
    }

    [Fact]
    public void A_battle_has_one_formation_and_hides_the_home_screen_and_leaves_no_speed_behind()
    {
        Boot();
        GameControl.It.ReadyEnterBattle().Forget();
        GameControl.It.ReadyEnterBattle().Forget();
        Frames(2);
        Assert.Single(Stage.Roots, root => root.Find("self/1") != null);

        GameControl.It.BattleViewToggle_forceHideLobby();
        Assert.False(UI.lobbyContent.Panel.Object.Active);
        BattleModel.s_fight_speed = 2.5f;
        GameControl.It.ExitBattle_enterFactory();
        Assert.Equal((true, 1), (UI.lobbyContent.Panel.Object.Active, BattleModel.s_fight_speed));
    }

    [Fact]
    public void There_is_no_era_after_the_last()
    {
        var journey = DebugOptions.It.AdvanceToEra(EraProgress.MaxEvoLevel + 1);
        PlayUntil(() => journey.IsCompletedSuccessfully);
        Picture("last era");
        Assert.Equal((EraProgress.MaxEvoLevel, true), (Era, GameControl.It.load_finished));
    }

    [Theory]
    [InlineData("nothing", 20, false)]
    [InlineData("nothing", 28, true)]
    [InlineData("standstill", 28, true)]
    [InlineData("focus", 1, true)]
    [InlineData("pause", 1, false)]
    [InlineData("pause", 7, true)]
    public void The_game_is_saved_every_half_minute_and_when_the_player_looks_away(string what, int after, bool isKept)
    {
        SaveMgr.It.InventoryCtrl.AppendByID(Const.JewelID, 1_000_000);
        Clocks.Scale = what == "standstill" ? 0 : 1;
        Play(after, framesPerSecond: 5);
        if (what == "focus")
            Application.ReportFocus(false);
        if (what == "pause")
            Application.ReportPause(true);
        Boot();
        Assert.Equal(isKept, Jewels >= 1_000_000);
    }

    [Fact]
    public void Nothing_is_saved_after_the_upload_for_which_quitting_waits()
    {
        HttpHelper.Backend = new HeldBackend();
        Application.Quit();
        byte[] uploaded = Folder.Read(SaveDataBase.SaveHandler.FileName)!;
        Play(1);
        Application.ReportFocus(false);
        Play(SaveDataBase.SaveHandler.Interval, framesPerSecond: 10);
        Assert.False(Application.HasQuit);
        Assert.Equal(uploaded, Folder.Read(SaveDataBase.SaveHandler.FileName));
    }

    [Fact]
    public void The_player_is_told_when_the_game_cannot_be_saved()
    {
        var disk = new FailingFolder();
        Boot(() => (PlayerFolder.Files = disk).Write("preferences.json", Folder.Read("preferences.json")!));
        GameControl.It.ForceSave();
        disk.IsFull = true;
        SaveMgr.It.mainFactory.Coin.Value++;
        GameControl.It.ForceSave();
        Settle();
        Picture("full disk");
        Assert.Equal(LanguageConfig.Get("存档写入失败"), UI.Object.GetBelow<TipsContent>()!.Object.GetBelow<Label>()!.Text);
        ExpectError("save.json cannot be written");
    }

    [Fact]
    public void The_time_played_is_counted_once_and_outlives_the_run()
    {
        Play(9.2, framesPerSecond: 10);
        long played = GameControl.It.GetOnlineTime_s();
        Assert.InRange(played, 12, 13);
        Application.ReportFocus(false);
        Assert.Equal(played, GameControl.It.GetOnlineTime_s());
        Quit();
        Launch();
        PlayUntil(() => Startup.Inited);
        Assert.Equal(played, GameControl.It.GetOnlineTime_s());

        Play(31, framesPerSecond: 5);
        Boot();
        Assert.True(GameControl.It.GetOnlineTime_s() >= played + 25);
    }

    [Fact]
    public void The_back_key_ends_the_game_only_while_the_message_shows_that_asks_for_it_again()
    {
        Press(Key.Escape);
        Play(3.2);
        Press(Key.Escape);
        Play(1.2);
        UI.Open<SettingContent>();
        Settle();
        Press(Key.Escape);
        Settle();
        Press(Key.Escape);
        Play(2.8);
        Assert.False(Application.IsQuitting);
        Press(Key.Escape);
        Assert.True(Application.IsQuitting);
    }

    [Fact]
    public void Two_quick_presses_of_the_back_key_end_the_game_also_right_after_another_message()
    {
        UI.ShowLockedTips();
        Press(Key.Escape);
        Play(.3);
        Press(Key.Escape);
        Assert.True(Application.IsQuitting);
    }

    [Fact]
    public void The_loading_panel_stays_until_the_last_work_is_done_also_while_time_stands_still()
    {
        bool isDone = false;
        Clocks.Scale = 0;
        UI.loadingContent.AutoProgress(1, () => isDone);
        UI.loadingContent.AutoProgress(1, () => true);
        Play(3, framesPerSecond: 10);
        Assert.Equal(UIPanel.PanelState.Opened, UI.loadingContent.Panel.State);
        isDone = true;
        PlayUntil(() => UI.loadingContent.Panel.State == UIPanel.PanelState.Closed, 1);
    }

    [Fact]
    public void Labels_on_the_map_follow_the_zoom_while_they_are_shown()
    {
        var (shown, hidden) = (Stage.Add(new SceneObject("shown")), new SceneObject("hidden") { Active = false });
        GameControl.It.RegistorFixedWorldUI(shown);
        GameControl.It.RegistorFixedWorldUI(hidden);
        Camera.Main!.Size = 6;
        GameControl.It.FixedWorldUIAutoScale.Rescale();
        Assert.Equal((.005f, 1), (shown.LocalScale.X, hidden.LocalScale.X));
    }
}
