using Kelvory.Engine.Input;
using Kelvory.Engine.Text;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Campaign.Idle;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.BattleModes;

public class CampaignTests : BattleModeTest
{
    private const int StageWithChoice = 12;

    [Fact]
    public void Twenty_stages_follow_each_other_and_pay_exactly_their_rewards()
    {
        BootWithArmy(heroLevel: 90);
        Open(E_unlock.关卡自动下一关);
        Save.battle_speed_select = 2;
        int[] items = [Const.JewelID, Const.ManagerCoinID, Const.ManagerRankCoinID, Const.SilverKey, Const.GoldenKey];
        var expected = items.ToDictionary(item => item, Held);
        foreach (var stage in Tables.MapStageData.Take(20))
        {
            RewardSystem.perMinManagerIncoming = Stages.Find(Math.Max(1, stage.ID - 1))!.IdleInstructorCoin;
            var rewards = RewardSystem.ParseArray(stage.Award_rate == "" ? stage.Award : stage.Award_rate);
            foreach (var reward in rewards.Where(reward => items.Contains(reward.ID)))
                expected[reward.ID] += reward.Count;
        }

        GameApp.GetSystem<FightSystem>().Deinit();
        Click(OpenMap().startBtn);
        StartFight();
        foreach (int stage in (int[])[StageWithChoice, 20])
        {
            var choice = Await<Play_Result_Victory_AD>(seconds: 600);
            Assert.Equal(stage, Save.battle_map_index);
            Click(choice.btnGet);
        }

        Click(Await<Play_Result_Victory_Common>().btnBack);
        Await<Battle_map_select>();
        Restart();
        Assert.Equal(21, Save.battle_map_index);
        Assert.Equal(expected, items.ToDictionary(item => item, Held));
    }

    [Fact]
    public void A_new_chapter_is_greeted_once_on_the_world_map_and_every_road_leads_home()
    {
        BootWithArmy(stage: 19);
        Save.battle_enter_map_index = 1;
        Click(Lobby.btnBattle);
        var world = Await<Battle_map_world>();
        AssertRefused(world.continents[2], LanguageConfig.Get("地图未解锁"));

        Click(world.GuideBtn);
        var map = Await<Battle_map_select>();
        Assert.Equal(Enumerable.Range(1, 16), map.road.Points.Select(point => point._mapId));
        Assert.All(map.road.Points, point => Assert.Equal("guanqia_rule", point.icon_image.Sprite!.Name));
        Assert.False(map.road.currentFightArrow.Object.Active);
        Assert.False(Lobby.Object.Active);

        Press(Key.Escape);
        Await<HomeContent>();
        var next = OpenMap().road.Points.Single(point => point._mapId == 19);
        Assert.InRange(next.Object.Position.Y, 500, 1400);
        RewardSystem.perMinIncoming = 1000;
        UIPanelStack.It.RefreshStackTopPanel();
        Assert.Contains("x2.00K", map.road.award_container.AllBelow<Label>(hidden: false).Select(label => label.Text));

        Click(map.startBtn);
        Await<BattleView>().Exit();
        Click(Await<Battle_map_select>().exitBtn);
        Assert.True(Await<HomeContent>().Object.Active);
    }

    [Fact]
    public void A_defeat_changes_nothing_and_the_last_victory_offers_no_next_stage()
    {
        int last = Tables.MapStageData[^1].ID;
        BootWithArmy(stage: last);
        int jewels = Held(Const.JewelID);
        Click(OpenMap().startBtn);
        Decide(isWin: false);
        Click(Await<Play_Result_Defeat_Common>().btn_changeBuzhen);
        Assert.Equal((last, jewels), (Save.battle_map_index, Held(Const.JewelID)));

        Decide(isWin: true);
        var victory = Await<Play_Result_Victory_Common>();
        Assert.False(victory.countdown.btnNext.Object.Active);
        Assert.False(Battle.autoNext);
        Click(victory.btnBack);
        Assert.False(Await<Battle_map_select>().startBtn.Object.Active);
    }

    [Theory]
    [InlineData(nameof(DefeatWindow.btn_upgradeInstructor), typeof(InstrtuctorContent))]
    [InlineData(nameof(DefeatWindow.btn_getInstructor), typeof(Panel_Shop))]
    [InlineData(nameof(DefeatWindow.btn_updateDiaoxiang), typeof(InstructorBlessContent))]
    public void The_advice_after_a_lost_stage_or_challenge_leads_to_its_window_and_then_home(string button, Type window)
    {
        BootWithArmy(stage: 9);
        Click(OpenMap().startBtn);
        LoseAndFollow<Play_Result_Defeat_Common>();

        Click(OpenActivities().challegeItem1);
        Click(Await<ChallegeContent>().btnChallege);
        LoseAndFollow<ChallegeResultContent_Fail>();

        void LoseAndFollow<T>()
            where T : DefeatWindow
        {
            Decide(isWin: false);
            Click(Await<T>().Object.FindBelow(button)!);
            Play(1.5, framesPerSecond: 20);
            var panel = Assert.Single(UIPanelStack.It.StackPanels, panel => !panel.IsConstView);
            Assert.Contains(panel.handlers, window.IsInstanceOfType);
            Assert.True(panel.Object.Active);
            ClearScreen();
            Assert.True(Lobby.Object.Active);
        }
    }

    [Theory]
    [InlineData("double press")]
    [InlineData("closed choice")]
    [InlineData("closed victory")]
    [InlineData("killed in the choice")]
    [InlineData("killed after the choice")]
    public void A_victory_is_paid_once_whatever_happens_to_its_windows(string mishap)
    {
        BootWithArmy(StageWithChoice);
        Open(E_unlock.关卡自动下一关);
        int coins = Held(Const.ManagerCoinID) + 30 * IdleIncome.Rate(Save);
        Click(OpenMap().startBtn);
        Decide(isWin: true);
        var choice = Await<Play_Result_Victory_AD>();
        if (mishap is not ("closed choice" or "killed in the choice"))
            choice.btnGet.Click();
        if (mishap == "double press")
            choice.guide_btnGet.Click();

        if (mishap.StartsWith("killed", StringComparison.Ordinal))
            Boot();
        ClearScreen();
        Assert.Equal((true, false), (Lobby.Object.Active, Battle.autoNext));
        Click(Lobby.btnBattle);
        ClearScreen();
        Assert.Equal((StageWithChoice + 1, coins), (Save.battle_map_index, Held(Const.ManagerCoinID)));
    }

    [Fact]
    public void The_countdown_starts_by_itself_only_once_and_a_new_hero_stops_it()
    {
        BootWithArmy(stage: 17);
        Click(OpenMap().startBtn);
        Decide(isWin: true);
        var countdown = Await<Play_Result_Victory_Common>().countdown;
        Assert.Equal("下一关(5)", countdown.btn_next_txt.Text);
        Play(2, framesPerSecond: 10);
        Assert.Equal("下一关(3)", countdown.btn_next_txt.Text);

        GameApp.SendEvent<Play_Result_Victory_Common.Event_getNewHero_stopAutoNextBattle>();
        Play(5, framesPerSecond: 10);
        Assert.Equal(("下一关", false), (countdown.btn_next_txt.Text, countdown.autoNext_Toggle.IsOn));

        countdown.btnNext.Click();
        var battle = Battle.currentBattleMapData;
        countdown.btnNext.Click();
        Assert.Same(battle, Battle.currentBattleMapData);
        Decide(isWin: true);
        Assert.False(Await<Play_Result_Victory_Common>().countdown.autoNext_Toggle.IsOn);
    }

    [Fact]
    public void Idle_income_is_collected_and_quick_claims_cost_their_prices_until_the_next_day()
    {
        BootWithArmy(stage: 3);
        int rate = Stages.Find(2)!.IdleInstructorCoin, coins = Held(Const.ManagerCoinID);
        Inventory.TryReduceByID(Const.JewelID, Held(Const.JewelID));
        var map = OpenMap();
        Click(map.Idle);
        var panel = map.Idle_panel;
        AssertRefused(panel.idle_panel_getBtn, LanguageConfig.Get("暂无收益"));
        Wall.Advance(TimeSpan.FromMinutes(10));
        Play(1);
        Click(panel.idle_panel_getBtn);
        Assert.Equal((coins + 10 * rate, 0), (Held(Const.ManagerCoinID), IdleClaims.Waiting));

        // The prices are 0, 50 and 100.
        (int Gift, string Left, int Jewels)[] claims =
            [(0, "2/3", 0), (49, "2/3", 49), (1, "1/3", 0), (107, "0/3", 7)];
        foreach (var (gift, left, jewels) in claims)
        {
            Inventory.AppendByID(Const.JewelID, gift);
            if (!panel.Idle_2hour.Object.Active)
                Click(panel.idle_panel_getBtn_advance);
            Click(panel.Idle_2hour.Idle_2hour_getBtn);
            Assert.Equal((left, jewels), (panel.quick_get_times_txt.Text, Held(Const.JewelID)));
        }

        Assert.Equal(coins + (10 + 3 * 120) * rate, Held(Const.ManagerCoinID));
        Assert.False(panel.idle_panel_getBtn_advance.Object.Active);
        Wall.Advance(TimeSpan.FromDays(1));
        Play(1);
        Assert.Equal("3/3", panel.quick_get_times_txt.Text);
        Assert.Equal("<color=red>Max</color>", map.Idle.idle_income_txt.Text);
    }

    [Theory]
    [InlineData(.005, "0.5%")]
    [InlineData(.29, "29%")]
    [InlineData(1, "100%")]
    public void Chances_read_as_per_cent(double chance, string text) =>
        Assert.Equal(text, Play_Result_Victory_AD_list.Percent((decimal)chance));

    private Battle_map_select OpenMap()
    {
        Click(Lobby.btnBattle);
        var map = Await<Battle_map_select>();
        Play(.6); // Its button lies where that of the home screen did.
        return map;
    }
}
