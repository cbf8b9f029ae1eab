using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Play.Journey.Hands;

/// <summary>Plays a battle of any mode: the best formation, automatic skills and double speed.</summary>
internal static class Fighting
{
    /// <summary>A fight that lasts so many seconds counts as one that does not end.</summary>
    private const double TimeLimit = 150;

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Returns when the battle's window has closed.</summary>
    public static void Fight(BattleView battle, Hand hand)
    {
        var editor = battle._dragPanel;
        hand.Time.Until(() => Model.battle_run || editor.startBtn.IsRunning || HasEnded(), "no formation is offered");
        if (!Model.battle_run && !Model.autoNext && !HasEnded())
        {
            if (editor.autoUpBtn.IsRunning)
                hand.Click(editor.autoUpBtn);
            hand.Click(editor.startBtn);
        }

        hand.Time.Until(() => Model.battle_run || HasEnded(), "the fight does not begin");
        if (Model.battle_run && !Save.battle_skill_auto)
            hand.Click(battle.controls.auto_btn, () => Save.battle_skill_auto);
        if (Model.battle_run && Save.battle_speed_select == SpeedChoice.Normal && Habit.IsOpen(E_unlock.战斗_双倍速))
            hand.Click(battle.controls.speed_btn, () => Save.battle_speed_select == SpeedChoice.Double);
        hand.Time.Until(HasEnded, "the fight does not end", TimeLimit);
        hand.Time.TryUntil(() => Screens.Front != null, 1);

        bool HasEnded() => battle.Panel.State != UIPanel.PanelState.Opened;
    }
}
