/*
 * Wires five buttons to their exits behind one lock. Subclasses supply four destinations, while
 * the fifth, changing the formation, re-enters the battle from here. A destination method runs
 * only while CanLeave holds, and it has to close the window or hand over itself, since LeaveBy
 * does neither.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>Base of the two defeat windows: four ways to get stronger, and the way back.</summary>
public abstract class DefeatWindow : HandOverWindow, IOpensSilently, IBackHandler
{
    public Button btn_upgradeInstructor = null!;
    public Button btn_getInstructor = null!;

    /// <summary>Enters the same battle again, to change the formation.</summary>
    public Button btn_changeBuzhen = null!;

    /// <summary>Leads to the statue.</summary>
    public Button btn_updateDiaoxiang = null!;

    public SceneObject diaoxiang_node = null!;
    public Button btn_back = null!;

    public override void OnInit()
    {
        LeaveBy(btn_upgradeInstructor, GoToHeroes);
        LeaveBy(btn_getInstructor, GoToShop);
        LeaveBy(btn_updateDiaoxiang, GoToStatue);
        LeaveBy(btn_back, GoBack);
        LeaveBy(btn_changeBuzhen, () => HandOverToBattle(new Command_battle_reOpenBattle()));
    }

    public override void OnOpen()
    {
        // Ends the automatic run at once, because OnClose skips its own reset when the player goes
        // straight back into the battle.
        GameApp.GetModel<BattleModel>().autoNext = false;
        ResultSounds.Play(isWin: false);
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        diaoxiang_node.Active = unlocks.CheckForceOpen(E_unlock.雕像);
        btn_getInstructor.Object.Active = unlocks.CheckForceOpen(E_unlock.商城);
    }

    public bool OnBack()
    {
        // Goes through the button, so that going back passes the CanLeave check too.
        btn_back.Click();
        return true;
    }

    protected abstract void GoToHeroes();

    protected abstract void GoToShop();

    protected abstract void GoToStatue();

    protected abstract void GoBack();

    /// <summary>
    /// CanLeave is read at each click, not when OnInit wires the button.
    /// </summary>
    private void LeaveBy(Button button, Action go) => button.Clicked += () =>
    {
        if (CanLeave)
            go();
    };
}
