using Kelvory.Game.Config;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Shop.Offers;

/// <summary>Keeps coins and jewels in the status bar for a window that sells: the reward popup hides them.</summary>
public sealed class PurseCounters : UIPanelModule
{
    public override void RefreshView() =>
        EventManager.instance.Raise(new Event_StatusBarLimitShow([Const.Coinkey, Const.Jewelkey]));
}
