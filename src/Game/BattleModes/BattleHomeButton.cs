/*
 * Ties the battle button of the home screen to the campaign: it names the unlock and the tip for a
 * closed button, and sends the command that enters the stage selection. The red point is worked
 * out from the save and the clock each time it is asked for.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes;

/// <summary>Opens the campaign.</summary>
public sealed class BattleHomeButton() : HomeButton(E_unlock.战斗按钮)
{
    public override Button Button => Home.btnBattle;

    /// <summary>
    /// Needs the unlock, a battle_map_index of at least 2, and idle time that has reached
    /// IdleIncome.Cap; exactly the cap already counts.
    /// </summary>
    public override bool HasRedPoint => BattleRedPoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "战斗开启条件";

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected override void Enter() => GameApp.SendCommand(new Command_battle_enter_select());

    /// <summary>The store of idle battle income is full.</summary>
    private static bool BattleRedPoint() =>
        Unlocks.CheckForceOpen(E_unlock.引导_战斗) && Save.battle_map_index >= 2
        && GameApp.GetUtility<TimeUtility>().currentTime - Save.battle_idle_startTime >= IdleIncome.Cap;
}
