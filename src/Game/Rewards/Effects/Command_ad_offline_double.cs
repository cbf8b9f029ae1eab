using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>Pays the extra coins that an advert adds to the offline income.</summary>
public sealed class Command_ad_offline_double : Command
{
    public double getMoney;

    protected override void OnExecute() => GameApp.GetSystem<RewardSystem>().AddFactoryCoin(getMoney);
}
