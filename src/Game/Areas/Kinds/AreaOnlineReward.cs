/*
 * Opens the window of the online gifts on a tap, provided that the unlock check for this feature
 * passes.
 */
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Online;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>The stand of the gifts for time played.</summary>
public sealed class AreaOnlineReward : Area
{
    public override void OnClick()
    {
        if (GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.在线奖励))
            UIManager.It.OpenWhenFree<OnlineRewardContent>(UILayer.front);
    }
}
