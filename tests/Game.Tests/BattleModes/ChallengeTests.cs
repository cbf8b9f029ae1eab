using Kelvory.Game.BattleModes;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Campaign.Strongholds;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.BattleModes.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.BattleModes.Challenges.ChallegeSystem.ChallegeType;

namespace Kelvory.Game.Tests.BattleModes;

public class ChallengeTests : BattleModeTest
{
    private const int Ticket = 96;

    /// <summary>The first levels pay six of this stone.</summary>
    private const int Stone = Const.BlessID1;

    private static ChallegeSystem Challenges => GameApp.GetSystem<ChallegeSystem>();

    private static (int Level, int Tickets, int Stones) State =>
        (Challenges.GetData(Type1).CurrentLv, Held(Ticket), Held(Stone));

    [Fact]
    public void Only_victories_and_sweeps_cost_a_ticket_and_only_a_new_level_moves_on()
    {
        BootWithArmy(stage: 9);
        var window = OpenDungeon();
        Assert.False(window.btnSaodang.Object.Active);
        Click(window.btnChallege);
        Decide(isWin: false);
        Click(Await<ChallegeResultContent_Fail>().btn_changeBuzhen);
        Assert.Equal((1, 5, 0), State);

        Decide(isWin: true);
        var victory = Await<ChallegeResultContent_Win>();
        EventManager.instance.Raise(new ChallegeContent.Event_challege_battle_back { isWin = true });
        Assert.Equal((2, 4, 6), State);
        Click(victory.btnBack);

        Click(Await<ChallegeContent>().btnSaodang);
        Assert.Equal((2, 3, 12), State);
        Await<RewardResultContent>().Panel.Close();
        Settle();

        // The window is gone by the time an old level is won again.
        Click(window.btnLast);
        Click(window.btnChallege);
        Decide(isWin: true);
        window.Panel.Close();
        Await<ChallegeResultContent_Win>();
        Boot();
        Assert.Equal((2, 2, 18), State);
    }

    [Fact]
    public void Without_tickets_two_adverts_help_and_then_the_player_is_told()
    {
        BootWithArmy(stage: 9);
        SaveMgr.It.adFree.Value = true;
        for (int advert = 0; advert < 2; advert++)
        {
            Inventory.TryReduceByID(Ticket, Held(Ticket));
            Click(OpenDungeon().adChallege);
            Frames(3);
            Assert.Equal(1, Held(Ticket));
            Restart();
            ClearScreen();
        }

        Inventory.TryReduceByID(Ticket, 1);
        AssertRefused(OpenDungeon().btnChallege, LanguageConfig.Get("进入次数已用完"));
        Assert.Null(Battle.currentBattleMapData);
    }

    [Fact]
    public void Tickets_are_filled_up_once_a_day_whichever_way_the_clock_goes()
    {
        BootWithArmy(stage: 8);
        Assert.False(Challenges.IsUnlocked(Type1, out string tips));
        Assert.Equal((LanguageConfig.Format("据点解锁条件", "1-8"), 0), (tips, Held(Ticket)));
        Inventory.AppendByID(Ticket, 2);
        Save.battle_map_index = 9;
        Play(2, framesPerSecond: 10);
        Assert.Equal(5, Held(Ticket));

        (int Days, int Before, int After)[] steps = [(1, 1, 2), (-1, 0, 0), (1, 0, 0), (1, 6, 6), (1, 0, 2)];
        foreach (var (days, before, after) in steps)
        {
            Inventory.TryReduceByID(Ticket, Held(Ticket));
            Inventory.AppendByID(Ticket, before);
            Challenges.GetData(Type1).today_ad_use_count = 1;
            Wall.AdjustTime(Wall.GetUtcNow().AddDays(days));
            Play(1, framesPerSecond: 10);
            Assert.Equal(after, Held(Ticket));
        }

        Assert.Equal(Challenges.DailyAdCount, Challenges.AdvertsLeft(Type1));
    }

    [Fact]
    public void The_debug_entries_reach_the_tower_the_second_dungeon_and_a_stronghold()
    {
        BootWithArmy(stage: 9);
        var entries = new BattleModeDebugEntries();
        Save.tower_battle_drag_pos = [.. Save.battle_drag_pos];
        entries.OpenTower();
        Click(Await<TowerView>().Button_fight);
        Decide(isWin: true);
        var tower = Await<TowerView>();
        Assert.Equal("2", tower.currentLevel_txt.Text);

        Save.towerLifeDictionary_self = Tables.InstructorBaseData.ToDictionary(hero => hero.ID * 100, _ => 0f);
        Click(tower.Button_heros);
        var card = tower.herosPanel.Object.AllBelow<PB_tower_hero>(hidden: false)[0];
        Click(card);
        Assert.Equal(0, card.lifeBar.Value);
        Click(tower.herosPanel.useBtn);
        Assert.Equal(1, card.lifeBar.Value);
        ClearScreen();

        entries.OpenSecondChallenge();
        Click(Await<ChallegeContent>().btnChallege);
        Decide(isWin: true);
        Await<ChallegeResultContent_Win>();
        Assert.Equal((0, 1), (Challenges.Cleared(Type1), Challenges.Cleared(Type2)));
        ClearScreen();

        entries.ShowStronghold();
        var layer = Await<Battle_map_select>().strongholds;
        layer.Object.GetBelow<Battle_map_case_point>(hidden: false)!.clickBtn.Click();
        Assert.Contains(LanguageConfig.Get("据点状态未占领"), layer.caseT.Text, StringComparison.Ordinal);
    }

    private ChallegeContent OpenDungeon()
    {
        Click(OpenActivities().challegeItem1);
        return Await<ChallegeContent>();
    }
}
