using Kelvory.Engine;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Tests.Battle.Rules;

public sealed class FightRulesTests : GameTest
{
    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    // The numbers are those of content/balance/battle, which works them out by itself.
    [Theory]
    [InlineData(1, 0, 0, 0, 0, 0)]
    [InlineData(1, 0, 1, 0, 485, 890)]
    [InlineData(7, 7, 67, 0, 21762, 27250)]
    [InlineData(10, 14, 133, 30, 614790, 1531651)]
    public void A_hero_has_the_power_and_with_his_soldiers_the_life_that_the_balance_expects(
        int id, int rank, int level, int statue, int power, int life)
    {
        var blessings = GameApp.GetSystem<InstructorBlessSystem>();
        blessings.Deinit();
        blessings.SetLevel(InstructorBlessSystem.BlessType.battle, statue);
        SaveMgr.It.mainFactory.ManagerDatas[id] = new(rank, level);
        Rules.FlushManager();
        Assert.InRange(Rules.GetPowerByInstructorID(id), power * .999, power * 1.001);
        Assert.InRange(Rules.FightInstructors.Values.Sum(OwnTroop.FullLife), life * .999, life * 1.001);
    }

    [Fact]
    public void A_new_hero_takes_the_first_free_slot_once_and_counts_towards_the_power()
    {
        Save.battle_drag_pos[0] = 17; // Not owned.
        SaveMgr.It.mainFactory.ManagerDatas[1] = new(rank: 0, level: 1);
        GameApp.SendCommand(new Command_battle_auto_up_new_get_instructor { instructorId = 1 });
        GameApp.SendCommand(new Command_battle_auto_up_new_get_instructor { instructorId = 1 });

        Assert.Equal([17, 1, -1, -1, -1], Save.battle_drag_pos);
        Assert.Equal(485, Rules.GetAllOnlinePower());
        Assert.Equal(0, Rules.GetOnlinePower_area_defence());
    }

    [Theory]
    [InlineData("", "-", null)]
    [InlineData("0||24000", "- - 24000", null)]
    [InlineData("23099,22099,9|24000", "23099+6 24000", null)]
    [InlineData("999999", "300", "不存在的ID999999")]
    [InlineData("24000|||||24000", null, "超出5个")]
    [InlineData("24000,22099", null, "cannot be read")]
    public void A_formation_text_gives_its_slots(string text, string? expected, string? error)
    {
        var slots = Rules.translateBuzhen(text, 1)?.Select(slot => (slot.instructor.ID, slot.takeNum) switch
        {
            (0, _) => "-",
            (var single, 0) => $"{single}",
            var (hero, soldiers) => $"{hero}+{soldiers}",
        });

        Assert.Equal(expected, slots == null ? null : string.Join(' ', slots));
        if (error != null)
            ExpectError(error);
    }

    [Fact]
    public void Each_side_has_its_own_chance_of_a_critical_hit_and_healing_has_none()
    {
        Model.SetData(new Battle_map_data { type = E_battleMapType.guanqia, enemyCir = 1 });
        Rules.AfterSetBattleMapData();

        Assert.Equal((200, true), Rules.CheckCirHappen(isEnemy: true, 100));
        Assert.Equal((100, false), Rules.CheckCirHappen(isEnemy: false, 100));
        Assert.Equal((-100, false), Rules.CheckCirHappen(isEnemy: true, -100));
    }

    [Fact]
    public void Only_a_campaign_battle_moves_the_campaign_on_and_the_idle_rate_follows_to_the_last_stage()
    {
        var last = TableManager.It.table.MapStageData[^1];
        Save.battle_map_index = last.ID;
        Model.SetData(new Battle_map_data { type = E_battleMapType.challege_1 });
        Rules.GetCurrentBattleAward();
        Assert.Equal((last.Chapter, last.ID, false), Rules.GetCharpterAndLevel());

        Model.SetData(new Battle_map_data { type = E_battleMapType.guanqia });
        Rules.GetCurrentBattleAward();
        Assert.Equal((last.Chapter, last.ID, true), Rules.GetCharpterAndLevel());
        Assert.Equal(last.IdleInstructorCoin, RewardSystem.perMinManagerIncoming);
    }

    [Fact]
    public void Idle_income_is_paid_once_and_a_quick_claim_pays_two_hours()
    {
        Save.battle_idle_income = 70;
        GameApp.SendCommand(new Command_battle_idle_get());
        GameApp.SendCommand(new Command_battle_idle_get());
        int collected = Coins();
        GameApp.SendCommand(new Command_battle_idle_get_2hour());

        Assert.Equal(70, collected);
        Assert.Equal(120 * TableManager.It.table.MapStageData[0].IdleInstructorCoin, Coins() - collected);
        Assert.Equal(1, Save.battle_idle_2hour_times);

        static int Coins() => SaveMgr.It.InventoryCtrl.GetCountByID(Const.ManagerCoinID);
    }

    [Fact]
    public void A_reward_with_a_chance_is_won_that_often_and_one_without_always()
    {
        Chance.Seed(1);
        var drawn = Enumerable.Range(0, 1000)
            .Select(_ => GameApp.SendCommand(new Command_battle_rate_check { baseStr = "(4,10)|(1001,2,0.3)" }))
            .CountBy(text => text).ToDictionary();

        Assert.InRange(drawn["(4,10)|(1001,2,0.3)"], 250, 350);
        Assert.Equal(1000, drawn["(4,10)|(1001,2,0.3)"] + drawn["(4,10)"]);
    }

    [Fact]
    public void Wounds_are_kept_between_tower_battles_only_and_until_the_hero_is_healed()
    {
        Model.SetData(new Battle_map_data { type = E_battleMapType.tower });
        GameApp.SendCommand(new Command_tower_recordLife_oneByOne { instructorId = 3, index = 5, lifeProgress = .25f });
        Assert.Equal(50, StartingLife());

        Model.SetData(new Battle_map_data { type = E_battleMapType.guanqia });
        Assert.Equal(200, StartingLife());

        Model.SetData(new Battle_map_data { type = E_battleMapType.tower });
        Model.tower_select_heroId = 3;
        GameApp.SendCommand(new Command_tower_useItem_recoverInstructor());
        Assert.Equal(200, StartingLife());

        static int StartingLife() =>
            GameApp.SendCommand(new Command_tower_checkRecoverLife { instructorId = 3, index = 5, maxlife = 200 });
    }
}
