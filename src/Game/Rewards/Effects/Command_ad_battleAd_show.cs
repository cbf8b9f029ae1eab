namespace Kelvory.Game.Rewards.Effects;

/// <summary>Sent after the advert of a victory. It starts no boost: the result window pays the reward itself.</summary>
public sealed class Command_ad_battleAd_show : Command
{
    protected override void OnExecute()
    {
    }
}
