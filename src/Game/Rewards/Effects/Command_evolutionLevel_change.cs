using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>Announces a new era, which ends the random bonus of the old one.</summary>
public sealed class Command_evolutionLevel_change : Command
{
    protected override void OnExecute()
    {
        EventManager.instance.Raise(new Event_EvolutionLevel_change());
        var save = GameApp.GetModel<SaveModel>();
        (save.randomBuff_type, save.randomBuffEndTime) = (RandomBuff.E_randombuff.none, 0);
        GameApp.GetSystem<EffectSystem>().ResetRandomReward();
    }
}
