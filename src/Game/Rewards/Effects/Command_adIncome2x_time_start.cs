/*
 * Moves the saved end time of the advert boost, saves, then switches the boost on through
 * EffectSystem and raises an event.
 */
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Effects;

/// <summary>Begins the double income after an advert, or makes it last longer, up to its limit.</summary>
public sealed class Command_adIncome2x_time_start : Command
{
    protected override void OnExecute()
    {
        var (save, rule) = (GameApp.GetModel<SaveModel>(), TableManager.It.table.DoubleRewardsData[0]);
        long now = GameApp.GetUtility<TimeUtility>().currentTime;
        // An expired boost restarts from now; a running one is extended, but to no later than now
        // + MaxTime. With OnceTime 600, MaxTime 1800 and 1500 left, the sum of 2100 is cut to
        // 1800.
        save.ADIncomex2EndTime = save.ADIncomex2EndTime < now
            ? now + rule.OnceTime
            : Math.Min(save.ADIncomex2EndTime + rule.OnceTime, now + rule.MaxTime);
        save.ADIncomex2_seeAdtimes++;
        GameApp.SendCommand(new Command_save());
        GameApp.GetSystem<EffectSystem>().AD_DoubleIncome_start();
        EventManager.instance.Raise(new ADIncomex2.Event_seeAdEnd());
    }
}
