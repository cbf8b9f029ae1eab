using Kelvory.Game.Home;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.BattleModes;

/// <summary>Base of the windows of the battle modes. They choose their own counters in the status bar.</summary>
public abstract class BattleModeWindow : UIPanelModule, StatusBar_dynamic.IStatusBarShow
{
    public virtual E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>Shows the counters with these keys in the status bar and hides all others.</summary>
    protected static void ShowCounters(params List<string> keys) =>
        EventManager.instance.Raise(new Event_StatusBarLimitShow(keys));
}
