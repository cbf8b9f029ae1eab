/*
 * Pays coins at once or starts a timed bonus through EffectSystem, then saves and raises an event
 * with the bonus, which happens for none as well.
 */
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>Gives a random bonus after its advert.</summary>
public sealed class Command_randomBuff_seeAd_end : Command
{
    public RandomBuff.E_randombuff buff;

    /// <summary>The coins of the bonus that pays at once.</summary>
    public double addMoney;

    protected override void OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        // Coins leave a running timed bonus alone, since StartRandomBonus is not called and the
        // saved type and end time stay.
        if (buff == RandomBuff.E_randombuff.money)
        {
            save.randomBuff_addMoneyTimes++;
            GameApp.GetSystem<RewardSystem>().AddFactoryCoin(addMoney);
        }
        else if (buff != RandomBuff.E_randombuff.none)
        {
            // The duration belongs to the kind just started: at time 1000, 300 seconds give a
            // saved end of 1300.
            int seconds = GameApp.GetSystem<EffectSystem>().StartRandomBonus(buff);
            save.randomBuff_type = buff;
            save.randomBuffEndTime = GameApp.GetUtility<TimeUtility>().currentTime + seconds;
        }

        GameApp.SendCommand(new Command_save());
        EventManager.instance.Raise(new RandomBuffPanel.Event_randomBuff_seeAd_end { buff = buff });
    }
}
