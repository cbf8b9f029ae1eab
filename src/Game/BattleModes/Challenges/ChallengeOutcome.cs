/*
 * Turns the end of a challenge battle into its window: a defeat only opens the fail window, while
 * a victory claims the rewards, saves, and hands the win window a command for the next level.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>
/// Settles each challenge battle once and shows its result, whether the dungeon's window is open or not.
/// </summary>
internal sealed class ChallengeOutcome(ChallegeSystem challenges)
{
    private Battle_map_data? settled;

    public void OnBattleEnd(ChallegeContent.Event_challege_battle_back e)
    {
        var battle = GameApp.GetModel<BattleModel>().currentBattleMapData;
        if (battle == settled || battle?.tempChallegeData is not { } level)
            return;
        // Remembered before either branch, so a repeated event for the same battle neither pays
        // nor opens a window again.
        settled = battle;
        if (!e.isWin)
        {
            UIManager.It.Open<ChallegeResultContent_Fail>(UILayer.front);
            return;
        }

        var type = (ChallegeSystem.ChallegeType)level.Type;
        var granted = challenges.ChallegeResult(type, level.Lv, isWin: true);
        CloudSave.SaveAndUpload().Forget();
        var next = challenges.GetCfg(type, level.Lv + 1);
        // Checked after ChallegeResult has taken the ticket for this win: a player who held one
        // now has 0 and gets no next battle.
        var enterNext = next != null && challenges.Tickets(type) > 0 && challenges.MeetsHomeLevel(next)
            ? new Command_Challege_enterBattle { map = next, challegeType = level.Type }
            : null;
        UIManager.It.Open<ChallegeResultContent_Win>(UILayer.front)?.SetData(granted, enterNext);
    }
}
