/*
 * Chooses what follows a finished battle by the type in the battle model. Campaign battles open a
 * victory or defeat window and do not leave the battle here; the other modes pass on their result
 * and then exit to the factory. Challenges do so through ReturnToBase, which may wait first.
 */
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Hands the result of a battle to its mode.</summary>
public sealed class Command_battle_leave_End : Command
{
    private const float TutorialDelay = .7f;

    public bool isWin;

    protected override void OnExecute()
    {
        var model = GameApp.GetModel<BattleModel>();
        switch (model.currentBattleMapData?.type)
        {
            // The guarded case must come before the plain one, which thereby handles defeats only.
            case E_battleMapType.guanqia when isWin:
                ShowVictory();
                break;
            case E_battleMapType.guanqia:
                model.autoNext = false;
                UIManager.It.Open<Play_Result_Defeat_Common>(UILayer.front);
                break;
            case E_battleMapType.challege_1 or E_battleMapType.challege_2:
                EventManager.instance.Raise(new ChallegeContent.Event_challege_battle_back { isWin = isWin });
                ReturnToBase().Forget();
                break;
            case E_battleMapType.arena_fight:
                GameApp.GetSystem<ArenaSystem>().Fight_back(isWin);
                GameControl.It.ExitBattle_enterFactory(hasResult: true);
                break;
            case E_battleMapType.tower:
                // Only a win is reported to the tower; a defeat just leaves.
                if (isWin)
                    GameApp.SendCommand(new Command_tower_win());
                GameControl.It.ExitBattle_enterFactory();
                break;
            // Also reached when there is no battle data, as the type is then null. The exit still
            // runs, so the player is not left in the battle.
            case var other:
                Log.Error($"未定义的战斗结局{other}");
                GameControl.It.ExitBattle_enterFactory();
                break;
        }
    }

    private static void ShowVictory()
    {
        // A missing next stage, a null Award_rate and an empty one all fail this pattern and lead
        // to the common window.
        if (Stages.Next?.Award_rate is { Length: > 0 })
        {
            UIManager.It.Open<Play_Result_Victory_AD>(UILayer.front);
            return;
        }

        UIManager.It.Open<Play_Result_Victory_Common>(UILayer.front)
            ?.SetData(Play_Result_Victory_Common.E_openType.normal);
    }

    /// <summary>
    /// Started without being awaited, so during the tutorial's delay the command has already
    /// returned and the exit comes later.
    /// </summary>
    private static async Task ReturnToBase()
    {
        if (GameApp.GetSystem<GuideSystem>()._guideShow)
            await Wait.Seconds(TutorialDelay);
        GameControl.It.ExitBattle_enterFactory(hasResult: true);
    }
}
