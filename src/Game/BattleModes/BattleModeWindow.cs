using Kelvory.Game.Home;

namespace Kelvory.Game.BattleModes;

/// <summary>Base of the windows of the battle modes. They choose their own counters in the status bar.</summary>
public abstract class BattleModeWindow : UIPanelModule, StatusBar_dynamic.IStatusBarShow
{
    public virtual E_status_dynamic Status_show() => E_status_dynamic.none;
}
