using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Pays two hours of idle income at once. The sender takes the price and minds the daily limit.</summary>
public sealed class Command_battle_idle_get_2hour : Command
{
    private const int Minutes = 120;

    /// <summary>The hero coins that a claim brings now.</summary>
    public static int Amount => Minutes * IdleIncome.Rate(GameApp.GetModel<SaveModel>());

    protected override void OnExecute()
    {
        GameApp.GetModel<SaveModel>().battle_idle_2hour_times++;
        SaveMgr.It.InventoryCtrl.AppendByID(Const.ManagerCoinID, Amount);
        SDKManager.LogCurrencyChange(Const.ManagerCoinID, Amount, "2hour_get");
        GameApp.SendCommand(new Command_save());
        EventManager.instance.Raise(new Battle_map_select.Event_idle_2hour_get());
    }
}
