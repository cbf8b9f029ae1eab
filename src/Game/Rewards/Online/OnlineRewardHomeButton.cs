using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Rewards.Online;

/// <summary>Opens the gifts for time spent in the game.</summary>
public sealed class OnlineRewardHomeButton() : HomeButton(E_unlock.在线奖励)
{
    public override Button Button => Home.btnOnlineReward.btn;
}
