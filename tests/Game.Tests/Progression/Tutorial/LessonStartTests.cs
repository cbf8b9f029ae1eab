using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.SignIn;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Offline;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Persistence;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Progression.Tutorial;

/// <summary>Lessons that become due at an awkward moment.</summary>
[Trait("Speed", "Slow")]
public class LessonStartTests : TutorialTest
{
    [Fact]
    public void A_lesson_waits_for_a_window_that_is_still_opening()
    {
        BootWithOnly(E_unlock.引导_订单, E_unlock.引导_订单完成);
        PlaySegment(2201);

        UI.Open<Daily7DayContent>();
        // The check for due lessons falls into these frames, and the window needs more to open.
        Frames(2, .25f);

        PlaySegment(2301);
    }

    [Fact]
    public void A_lesson_that_a_new_level_brings_comes_before_the_area_to_which_its_card_leads()
    {
        BootWithOnly();
        AssertGameIsFree();
        GameApp.GetSystem<RewardSystem>().AddReward(Const.StarID, 1);
        Save.unlock_hash.Remove(E_unlock.引导_订单);
        PlayUntil(() => UI.IsOpen<HomeLevelUpgradeContent>());
        UI.Open<HomeLevelDetailContent>();
        Play(1, 10);

        Click(UI.Find<HomeLevelDetailContent>()!.gotoInfoClass.btnGoto);

        PlaySegment(2201);
    }

    [Fact]
    public void A_lesson_that_is_due_at_the_start_waits_until_the_offline_income_is_claimed()
    {
        BootWithOnly(E_unlock.引导_订单, E_unlock.引导_订单完成);
        FollowUntil(() => Guide._guideIndex == 2208);

        Restart(TimeSpan.FromHours(8));
        Play(3, 10);
        var offer = UIPanelStack.It.Top()!.Object.Get<OfflinePanel>();
        Assert.NotNull(offer);
        double coins = Home.Coin.Value;
        Click(offer.getBtn);

        Assert.True(Home.Coin.Value >= coins + offer.getMoney);
        PlaySegment(2301);
    }

    [Fact]
    public void A_new_hero_is_seen_for_a_second_before_the_lesson_covers_the_popup()
    {
        BootWithOnly(E_unlock.引导_经理抽奖);
        FollowUntil(() => Guide is { _guideIndex: 3004, AwaitedClick: not null });
        Play(.8, 10);
        Assert.Equal(0, Overlay.Object.CG().Alpha);
        Play(.8, 10);
        Assert.Equal(1, Overlay.Object.CG().Alpha);
    }

    [Fact]
    public void A_lesson_whose_fight_is_lost_leaves_the_defeat_window_to_the_player()
    {
        BootWithOnly(E_unlock.引导_挑战);
        Home.ManagerDatas[1] = new(rank: 0, level: 1);
        Save.battle_map_index = 9;
        FollowUntil(() => GameApp.GetModel<BattleModel>().battle_run);
        var own = GameApp.GetSystem<FightSystem>().fighters.Where(fighter => !fighter.isEnemy);
        own.ToList().ForEach(fighter => fighter.BeHitPlainly(int.MaxValue));

        PlayUntil(() => UIPanelStack.It.Top()!.HasModule<DefeatWindow>());
        Settle();
        Assert.False(Guide._guideShow);
    }

    [Fact]
    public void The_lesson_of_an_event_that_ends_behind_a_window_comes_with_the_next_event()
    {
        BootWithOnly(E_unlock.引导_订单积分);
        UI.Open<Daily7DayContent>();
        Play(3, 10);
        // The event has begun by now, and any progress makes its lesson due.
        Home.FactoryLevel.Value++;
        Play(1, 10);
        var orders = GameApp.GetSystem<IndentActiveSystem>();
        Wall.Advance(TimeSpan.FromSeconds(orders.SecondsLeft + 1));
        Play(2, 10);

        AssertGameIsFree();
        Assert.Empty(Seen);

        Wall.Advance(TimeSpan.FromSeconds(TableManager.It.table.ActiveOpenByID[1].Cooltime));
        Play(2, 10);
        UI.Open<Daily7DayContent>();
        PlaySegment(3701);
    }

    /// <summary>Starts an advanced game that has had all lessons but these.</summary>
    private void BootWithOnly(params E_unlock[] lessons)
    {
        Folder.Write(SaveDataBase.SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Oldest));
        Launch();
        PlayUntil(() => Startup.Inited);
        var taught = GameApp.GetUtility<UnlockUtility>().MyDictionary
            .Where(row => row.Value.openModel != E_unlockOpen.静默开启).Select(row => row.Key);
        Save.unlock_hash.UnionWith(taught.Append(E_unlock.引导_订单完成).Append(E_unlock.引导_宝箱订单).Except(lessons));
    }
}
