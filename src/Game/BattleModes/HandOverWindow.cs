using Kelvory.Game.Battle;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes;

/// <summary>
/// Base of the maps and result windows, each of which hands over to the next window on the way into or out of a battle.
/// If one closes without doing that, the player is back at the base.
/// </summary>
public abstract class HandOverWindow : BattleModeWindow
{
    private Life? handedOver;

    /// <summary>The lock on the buttons that lead out: false while the window opens, and after the first one.</summary>
    protected bool CanLeave => Panel.State == UIPanel.PanelState.Opened && handedOver != WhileOpen;

    public override void OnClose()
    {
        if (handedOver == WhileOpen)
            return;
        // Or the next battle that the player enters would start before the formation is set.
        GameApp.GetModel<BattleModel>().autoNext = false;
        GameControl.It.ExitBattle_enterFactory();
    }

    /// <summary>Closes this window once the one that has just been opened covers it, or after a second.</summary>
    protected void HandOverTo(UIPanelModule? window) => HandOverTo(window?.Object.Name ?? "");

    /// <summary>Sends the command that enters a battle, and closes this window behind it.</summary>
    protected void HandOverToBattle(Command enter)
    {
        GameApp.SendCommand(enter);
        HandOverTo(nameof(BattleView));
    }

    private void HandOverTo(string window)
    {
        handedOver = WhileOpen;
        GameApp.GetUtility<UIUtility>().OpenNewUIEndCloseSelf(this, window).Forget();
    }
}
