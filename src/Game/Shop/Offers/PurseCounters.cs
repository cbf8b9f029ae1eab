using Kelvory.Game.Config;

namespace Kelvory.Game.Shop.Offers;

/// <summary>Shows coins and jewels in the status bar over a window that takes them.</summary>
public sealed class PurseCounters : UIPanelModule
{
    public override void OnInit() => ShowCounters(Const.Coinkey, Const.Jewelkey);
}
