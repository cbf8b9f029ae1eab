/*
 * Changes the save, the clock and the era, for the console's buttons and for callers in code.
 * Currency goes through RewardSystem, items through the inventory, and network requests leave as
 * commands sent through GameApp. An era change takes several frames: AdvanceToEra starts one after
 * another and waits for each to settle, while EvoUp only starts one. Skip replaces the shared wall
 * clock with one that runs ahead, and no member here turns it back.
 */
using System.ComponentModel;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Shell.Debugging;

/// <summary>
/// Cheats for those who work on the game. Tests and tools call them; the console lists each member that has a
/// description, a number as a value and a method as a button.
/// </summary>
public sealed class DebugOptions : SingleTon<DebugOptions>
{
    private const int FinishedTutorial = 5000;
    private const int SevenDayScoreItem = 95;
    private const int RankedUpArea = ProductLine.MachineAreaID.时代地标;

    /// <summary>0 is normal speed, each step up adds 100 %, and -3 stops time.</summary>
    [Description("Speed")]
    public int MySpeed
    {
        // Each step below zero takes off a third: -1 gives 2/3 and -2 gives 1/3. Under -3 the
        // factor stays at 0 while the stored number goes on falling, so from -5 it takes three
        // steps up before time moves again.
        get;
        set
        {
            field = value;
            GameSpeed.Factor = value >= 1 ? value + 1 : Math.Max(0, 1 + value / 3f);
        }
    }

    [Description("Campaign stage")]
    public int BattleIndex { get => Save.battle_map_index; set => Save.battle_map_index = value; }

    /// <summary>
    /// This property and the next three look their object up on each use, so a cheat acts on the
    /// save and the base that are current when it is called.
    /// </summary>
    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    private static RewardSystem Rewards => GameApp.GetSystem<RewardSystem>();

    [Description("Coins +10T")]
    public void AddGold() => Rewards.AddReward(Const.CoinID, 9_999_000_000_000d);

    [Description("Jewels +1000")]
    public void AddGem() => Rewards.AddReward(Const.JewelID, 1000);

    [Description("Home level +1")]
    public void AddHomeLevel() => Rewards.AddReward(Const.StarID, 1);

    [Description("Home level +10")]
    public void AddTenHomeLevels() => Rewards.AddReward(Const.StarID, 10);

    [Description("Every item +10,000")]
    public void AddInventory() => SaveMgr.GetAllCanPileItemIDs().ForEach(id => Inventory.AppendByID(id, 10_000));

    [Description("No coins, no items")]
    public void ClearAll()
    {
        // The balance is emptied by adding its negative: with 500 coins, -500 is added. Items are
        // reduced by exactly the count held.
        Rewards.AddFactoryCoin(-Home.Coin.Value);
        foreach (int id in SaveMgr.GetAllCanPileItemIDs())
            Inventory.TryReduceByID(id, Inventory.GetCountByID(id));
    }

    /// <summary>
    /// Returns at once while AdvanceToEra goes on over the following frames. At era 3 or later
    /// there is nothing left to enter.
    /// </summary>
    [Description("Era 3")]
    public void EnterEra3() => AdvanceToEra(3).Forget();

    [Description("Era 4")]
    public void EnterEra4() => AdvanceToEra(4).Forget();

    [Description("Next era, all features")]
    public void EvoUp()
    {
        // Returns at the first wait inside the era change, so the steps below run before the old
        // base is torn down. If the change is refused, as at the last era, they are carried out
        // all the same.
        GameControl.It.Debug_EnterNextEra();
        GameApp.GetUtility<UnlockUtility>().debug_openAll();
        EventManager.instance.Raise(new GuideUI.debug_open_all());
        // The expression makes a changed copy of the entry, so it must be assigned back to reach
        // the base. The check that follows needs the flag already set.
        Home.RankDatas[RankedUpArea] = Home.RankDatas[RankedUpArea] with { rank_upgrading = true };
        TrainingUtil.CheckRankUpgradeFinish(Home, RankedUpArea);
        GameApp.SendCommand(new Command_save());
        Save.guide_index = FinishedTutorial;
        Log.Info("【强制时代变迁解锁了全功能，引导设置为5000】");
    }

    [Description("Clock +1 hour")]
    public void SkipHour() => Skip(TimeSpan.FromHours(1));

    [Description("Clock +1 day")]
    public void SkipDay() => Skip(TimeSpan.FromDays(1));

    /// <summary>
    /// The end is put three seconds ahead on the game clock, not at the present: at 1000 it becomes
    /// 1003.
    /// </summary>
    [Description("End double income")]
    public void ClearDoubleIncome() =>
        (Save.ADIncomex2EndTime, Save.ADIncomex2_seeAdtimes) = (GameControl.It.GetCurrentTime_s() + 3, 0);

    [Description("Orders done +10")]
    public void AddOrderFinishNum() => Save.task_history_orderFinishNum += 10;

    [Description("Seven-day score +50")]
    public void Cheat_set_7day_score() => Inventory.AppendByID(SevenDayScoreItem, 50);

    [Description("Reset main tasks")]
    public void Cheat_reset_task() => GameApp.GetSystem<TaskSystem>().debug_reset();

    [Description("Rating window")]
    public void Cheat_open_Appraise() => UIManager.It.Open<PlayerAppraiseContent>();

    [Description("Fetch compensation")]
    public void test_setBuchang() => GameApp.SendCommand(new Command_net_getBuchang());

    [Description("Upload now")]
    public void test_saveUserData() => GameApp.SendCommand(new Command_save_forceSaveToNet());

    [Description("DELETE the saved game")]
    public void test_setUserData() => GameApp.SendCommand(new Command_net_clearSaveData());

    /// <summary>Goes through each era up to that one as a player would, but without their conditions.</summary>
    public async Task AdvanceToEra(int era)
    {
        // A change already under way would make Debug_EnterNextEra refuse, and the era read below
        // would be out of date. From era 1 with a target of 3, the loop then runs for 2 and 3.
        await Wait.Until(IsSettled);
        for (int next = Home.EvolutionLv.Value + 1; next <= era; next++)
        {
            GameControl.It.Debug_EnterNextEra();
            // The flag is already false when Debug_EnterNextEra returns, so this cannot pass too
            // early. If the era was refused, the flag stays true and the loop goes on to its fixed
            // end.
            await Wait.Until(IsSettled);
        }

        // Both conditions are needed: the flag turns true right after the clouds are told to
        // close, when their window may still be in the tree.
        static bool IsSettled() => GameControl.S_updateEvolutionEnd
            && UIManager.It.Object.GetBelow<UpgradeEvolutionLvLoadingContent>() == null;
    }

    /// <summary>Puts the clock forward for the rest of this run, as if the machine had slept so long.</summary>
    public void Skip(TimeSpan length)
    {
        // Wraps whatever clock is in place, so skips add up: an hour and then a day give 25 hours.
        // The clock moves before the sleep is reported, so that whoever reacts to the report reads
        // the later time.
        Clocks.Wall = new ClockAhead(Clocks.Wall, length);
        Application.ReportSleep(length);
    }

    private sealed class ClockAhead(TimeProvider clock, TimeSpan lead) : TimeProvider
    {
        /// <summary>
        /// Passed on because the base class would answer with the machine's own zone, and local
        /// dates would then differ from those of the wrapped clock.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => clock.LocalTimeZone;

        public override DateTimeOffset GetUtcNow() => clock.GetUtcNow() + lead;
    }
}
