using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.Home;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>The segment that teaches a feature, as things stand in the game now.</summary>
/// <param name="Start">The index of its first step.</param>
/// <param name="Prepare">Runs before the first step.</param>
internal sealed record Lesson(int Start, Action? Prepare = null)
{
    private const int FirstWarriorCamp = ProductLine.MachineAreaID.初级训练;
    private const int FirstPlayedEra = 2;

    /// <summary>False if the player has got there alone, and the segment would undo something.</summary>
    public bool IsNeeded { get; private init; } = true;

    /// <summary>False while something is missing that its steps need.</summary>
    public bool CanStart { get => field || !IsNeeded; private init; } = true;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    private static bool HasHero => InstructorUtil.All().Exists(InstructorUtil.IsOwned);

    /// <summary>Null for a feature without a segment.</summary>
    public static Lesson? Of(E_unlock feature) => feature switch
    {
        E_unlock.引导_订单 => new(2201, CreateGuideIndents)
        {
            IsNeeded = CurrentState() is IndentState.None or IndentState.CanReceive,
        },
        E_unlock.引导_订单完成 => new(2301) { IsNeeded = CurrentState() == IndentState.Finished },
        E_unlock.引导_双倍收益 => new(2601) { IsNeeded = !Save.guide_ad2income_used },
        E_unlock.时代变迁预告 => new(2801) { IsNeeded = UIUtility.GetAge() <= FirstPlayedEra },
        E_unlock.引导_经理抽奖 => new(3001, static () => Unlocks.SetForceUnlock(E_unlock.训练营_分配经理))
        {
            IsNeeded = !HasHero,
        },
        E_unlock.引导_宝箱订单 => new(3201, CreateGuideIndents2)
        {
            CanStart = CurrentState() == IndentState.CanReceive
                && Save.unlock_hash.Contains(E_unlock.引导_订单完成) && Save.unlock_hash.Contains(E_unlock.引导_经理抽奖),
        },
        E_unlock.引导_战斗 => new(3401, PrepareBattle) { IsNeeded = Save.battle_map_index <= 1, CanStart = HasHero },
        E_unlock.引导_挑战 => new(3601, PrepareChallenge) { CanStart = HasHero },
        E_unlock.引导_订单积分 => new(3701) { CanStart = GameApp.GetSystem<IndentActiveSystem>().IsOpen },
        E_unlock.时代变迁 => new(3801)
        {
            IsNeeded = UIUtility.GetAge() <= FirstPlayedEra,
            CanStart = EraProgress.CanEnterNext,
        },
        E_unlock.引导_竞技场 => new(3901, PrepareArena) { CanStart = HasHero },
        _ => null,
    };

    /// <summary>The first camp starts one level short of the first task, which the segment then completes.</summary>
    public static void PrepareFirstPlay()
    {
        var areas = SaveMgr.It.mainFactory.MachineDatas;
        areas[FirstWarriorCamp] = areas[FirstWarriorCamp] with { incomeLevel = 9, speedLevel = 4 };
        Factory.It?.machines[FirstWarriorCamp].Refresh();
        MapParam.S_Building_Flush();
    }

    private static void PrepareBattle()
    {
        (Fighter_data.S_Guide_no_hurt, instructor_head.guide_any_can_fire_skill) = (true, false);
        (Save.battle_map_index, Save.battle_enter_map_index) = (1, 0);
        Save.battle_drag_pos = Save.battle_drag_pos.ConvertAll(static _ => -1);
        // The player is to fire the skill by hand.
        Save.battle_skill_auto = false;
    }

    /// <summary>The season's welcome screen is not saved, and a step closes it.</summary>
    private static void PrepareArena() => GameApp.GetSystem<ArenaSystem>().IsOpenNew = true;

    private static void PrepareChallenge() =>
        (Save.battle_skill_auto, Save.battle_speed_select, BattleModel.s_fight_speed) = (true, 1, 1);
}
