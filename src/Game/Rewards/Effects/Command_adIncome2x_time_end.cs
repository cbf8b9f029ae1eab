using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>Ends the double income of adverts.</summary>
public sealed class Command_adIncome2x_time_end : Command
{
    protected override void OnExecute() => GameApp.GetSystem<EffectSystem>().AD_DoubleIncome_end();
}
