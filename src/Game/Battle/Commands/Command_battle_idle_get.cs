/*
 * Pays out the saved idle income: it reads the amount, restarts the income, adds the coins, logs
 * them and saves last, so that the save follows both changes.
 */
using Kelvory.Game.Battle.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Collects the hero coins that the campaign has earned by itself.</summary>
public sealed class Command_battle_idle_get : Command
{
    protected override void OnExecute()
    {
        // Read before the restart. An income beyond the range of int becomes 2147483647 instead of
        // wrapping round.
        int coins = int.CreateSaturating(GameApp.GetModel<SaveModel>().battle_idle_income);
        CampaignProgress.RestartIdleIncome();
        SaveMgr.It.InventoryCtrl.AppendByID(Const.ManagerCoinID, coins);
        SDKManager.LogCurrencyChange(Const.ManagerCoinID, coins, "idle_get");
        GameApp.SendCommand(new Command_save());
    }
}
