using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.BattleModes;

/// <summary>Base of the windows of the battle modes: their counters at the top, and leaving only once.</summary>
public abstract class BattleModeWindow : UIPanelModule, StatusBar_dynamic.IStatusBarShow
{
    private Life? leftOpening;

    public virtual E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>Shows the counters with these keys in the status bar and hides all others.</summary>
    protected static void ShowCounters(params List<string> keys) =>
        EventManager.instance.Raise(new Event_StatusBarLimitShow(keys));

    protected static void ShowHelp([LanguageKey] string key) =>
        UIManager.It.OpenPublishPanel(LL("玩法说明")).AddMultiLineDesc(LL(key));

    /// <summary>The lock on all buttons that lead out of the window: true only once for each opening.</summary>
    protected bool TryLeave()
    {
        if (Panel.State != UIPanel.PanelState.Opened || leftOpening == WhileOpen)
            return false;
        leftOpening = WhileOpen;
        return true;
    }

    /// <summary>Closes this window once the named one covers it, or after a second.</summary>
    protected void CloseBehind(string window) =>
        GameApp.GetUtility<UIUtility>().OpenNewUIEndCloseSelf(this, window).Forget();

    /// <inheritdoc cref="CloseBehind(string)"/>
    protected void CloseBehind(UIPanelModule? window) => CloseBehind(window?.Object.Name ?? "");
}
