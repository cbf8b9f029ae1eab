using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Shortage;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Areas.Panels;

public class CampPanelTests : PanelTest
{
    [Fact]
    public void A_player_buys_all_levels_earns_a_star_ranks_up_skips_the_wait_and_builds_the_next_camp()
    {
        Base.Coin.Value = 20_000;
        var panel = Tap<MachineAreaContent>(Dummies);
        var flown = new List<int>();
        GameApp.GetSystem<RewardSystem>().SpecialRewardFlyUIFunc += (_, reward) => flown.Add(reward.ID);
        Click(panel.speedContent.btnFuncUpgrade);
        Click(panel.slotContent.btnFuncUpgrade);
        Click(panel.incomeContent.btnFuncUpgrade);
        Assert.Equal(["训练位：4", "已满"], TextsOf(panel.slotContent));
        Assert.Equal("Lv 11/12", panel.incomeContent.progressT.Text);

        Click(panel.incomeContent.btnFuncUpgrade);
        Play(.5);
        Assert.Equal([Const.JewelID, TrainingUtil.RankCoinID, Const.StarID], flown);
        Assert.Equal(2, Base.FactoryLevel.Value);
        Assert.Null(OnTop<MachineAreaContent>());

        Play(3, framesPerSecond: 20);
        Tap<MachineAreaContent>(Dummies);
        Click(panel.rankContent.btnUpgrade);
        Assert.Equal(["10秒"], TextsOf(panel.rankContent.progressContent));

        Open(E_unlock.跳过券和广告跳过);
        Items.AppendByID(Const.TimeCardID, 1);
        Frames(1);
        Click(panel.rankContent.progressContent.btnTimeCardJump);
        Assert.Equal((2, 0), (Base.RankOf(Dummies), Items.GetCountByID(Const.TimeCardID)));
        Assert.Equal((AreaPanelView.Levels, "Lv 12/22"), (panel.View, panel.incomeContent.progressT.Text));

        Tap<MachineAreaContent>(Archery);
        Click(panel.unlockContent.btnUpgrade);
        Assert.Null(OnTop<MachineAreaContent>());
        Tap<MachineAreaContent>(Archery);
        Assert.Equal(AreaPanelView.Rank, panel.View);
        PlayUntil(() => panel.View == AreaPanelView.Levels, 5);
        Assert.Equal(("弓箭靶场", "1阶"), (panel.titleT.Text, panel.titleContent.rankT.Text));
    }

    [Fact]
    public void The_camp_is_seen_above_the_panel_and_the_home_screen_comes_back_after_it()
    {
        var panel = Tap<MachineAreaContent>(Dummies);
        float top = PlaceOf(panel.Content!).Y + panel.Content!.Size.Y / 2;
        Assert.InRange(PlaceOf(AreaOf(Dummies).center).Y, top + 300, Screen.Height - 400);
        Assert.False(Lobby.Object.Active);

        Press(Key.Escape);
        Assert.Equal((AreaOf(Dummies).center.Position, 12), (Camera.Main!.Object.Position, Camera.Main.Size));
        Assert.True(Lobby.Object.Active);
    }

    [Fact]
    public void A_held_button_buys_until_the_coins_run_out_says_so_and_does_not_go_on_by_itself()
    {
        Grow(Dummies, rank: 2, levelsLeft: 8);
        Base.Coin.Value = Enumerable.Range(14, 3)
            .Sum(level => AreaRows.Coins(AreaRows.Level(Dummies, level)!.IncomeUpgradeSpend));
        var row = Tap<MachineAreaContent>(Dummies).incomeContent;
        var price = row.btnFuncUpgrade.spendItem.countT;

        Hold(PlaceOf(row.btnFuncUpgrade));
        Play(1.5);
        Assert.Equal(("Lv 17/22", ColorHelper.text_red), (row.progressT.Text, price.Color));
        Assert.Equal(.5f, row.progressSli.Value, 3);
        Assert.Contains("不够", Toast);

        Base.Coin.Value = 1e9;
        Play(1);
        LetGo();
        Play(.5);
        Assert.Equal(("Lv 17/22", Color.White), (row.progressT.Text, price.Color));
    }

    [Theory]
    [InlineData(1, 1, "需要 2")]
    [InlineData(7, 150, "需要进入新的时代")]
    [InlineData(1, 2, "工期|10秒|进阶|2.06K")]
    [InlineData(3, 10, "工期|5分钟|进阶|779K|4")]
    public void A_full_rank_shows_its_price_or_what_is_missing(int rank, int homeLevel, string expected)
    {
        Base.FactoryLevel.Value = homeLevel;
        Grow(Dummies, rank);
        var section = Tap<MachineAreaContent>(Dummies).rankContent;

        string[] texts = TextsOf(section.btnUpgradeContent);
        Assert.Equal(expected, section.btnUpgrade.Object.Active ? string.Join('|', texts) : texts[0]);
    }

    [Fact]
    public void Without_a_time_card_only_the_last_seconds_are_skipped()
    {
        Open(E_unlock.跳过券和广告跳过);
        (Base.FactoryLevel.Value, Base.Coin.Value) = (2, 5000);
        Grow(Dummies, rank: 1);
        var section = Tap<MachineAreaContent>(Dummies).rankContent;
        Click(section.btnUpgrade);
        var skip = section.progressContent.btnTimeCardJump;

        Click(skip);
        Assert.Equal(["加速", "0/1"], TextsOf(skip));
        Settle();
        Assert.True(UI.IsOpen<UseADExchangeContent>());
        UI.Close<UseADExchangeContent>();

        Play(6, framesPerSecond: 20);
        Assert.Equal(["免费"], TextsOf(skip));
        Assert.Equal(1, Base.RankOf(Dummies));
        Click(skip);
        Assert.Equal(2, Base.RankOf(Dummies));
    }

    [Fact]
    public void Where_a_template_shows_them_an_advert_pays_time_cards_and_jewels_end_the_wait()
    {
        Base.Coin.Value = 1000;
        TrainingUtil.Unlock(Base, Archery, free: false);
        SaveMgr.It.adFree.Value = true;
        var countdown = Tap<MachineAreaContent>(Archery).rankContent.progressContent;
        countdown.btnJump.Object.Active = countdown.btnAdTimeCardGet.Object.Active = true;
        Frames(1);

        Click(countdown.btnAdTimeCardGet);
        Frames(3);
        Assert.Equal(Const.GetIntFromParamater("广告兑换时间卡数量"), Items.GetCountByID(Const.TimeCardID));

        int jewels = Items.GetCountByID(Const.JewelID);
        Click(countdown.btnJump);
        Assert.Equal(1, Base.RankOf(Archery));
        Assert.True(Items.GetCountByID(Const.JewelID) < jewels);
    }

    [Fact]
    public void The_task_that_opened_the_panel_shows_only_when_it_moves_on()
    {
        Base.Coin.Value = 1e9;
        var task = TableManager.It.table.TaskMainData.Find(
            row => row is { TargetType: 1, TargetParameter: Dummies, TargetValue: > 14 and <= 22 })!;
        Grow(Dummies, rank: 2, levelsLeft: 22 - task.TargetValue + 2);
        var panel = Tap<MachineAreaContent>(Dummies);
        GameApp.SendEvent(new Event_ClickTaskJumpAreaUI { taskID = task.TaskID, areadID = Dummies });
        panel.RefreshView();
        Assert.False(panel.taskContent.Object.Active);

        Click(panel.incomeContent.btnFuncUpgrade);
        Play(1);
        Assert.Equal([$"收益等级 {task.TargetValue - 1}/{task.TargetValue}"], TextsOf(panel.taskContent));
        Assert.Equal(1, panel.taskContent.CG.Alpha);
        Play(1.5);
        Assert.Equal(0, panel.taskContent.CG.Alpha);
    }

    [Fact]
    public void The_manager_is_shown_only_once_that_feature_is_open()
    {
        Base.ManagerDatas[1] = new(rank: 0, level: 3);
        var panel = Tap<MachineAreaContent>(Dummies);
        var section = panel.instructorContent;
        Assert.False(section.Object.Active || panel.lazyContent.Object.Active);

        Open(E_unlock.训练营_分配经理);
        panel.RefreshView();
        Assert.True(section.nullRedpoint.IsActiveInTree);

        Base.managerPlanDatas.Add(new(managerId: 1, Dummies));
        panel.RefreshView();
        Assert.Matches(@"^Lv\.3\|\+[1-9]\d*%$", string.Join('|', TextsOf(section)));
    }
}
