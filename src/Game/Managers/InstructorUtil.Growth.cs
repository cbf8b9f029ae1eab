using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Managers;

// Unlocking, levels and ranks. The Can... methods give the price and do not ask whether the player can pay it.
public static partial class InstructorUtil
{
    private const string AtTheTop = "已达到最大等级";

    public enum CanUpgradeResult
    {
        None = 0,
        Seccess = 1,
        LevelMax = 2,

        /// <summary>The next level needs a higher rank.</summary>
        RankLimit = 3,
    }

    public static int GetSkillLevel(int instructorId) =>
        GetSkillLevel(instructorId, Home.ManagerDatas[instructorId].rank);

    /// <summary>The last skill level that the rank has reached, else the first; 0 without a skill.</summary>
    public static int GetSkillLevel(int instructorId, int rank)
    {
        var rows = InstructorRows.Skills(instructorId);
        return (rows.LastOrDefault(row => row.ManagerRank <= rank) ?? rows.FirstOrDefault())?.Level ?? 0;
    }

    public static CanUpgradeResult CanUnlock(FactoryData factory, int Id, out int needCost)
    {
        bool isOwned = factory.ManagerDatas[Id].level > 0;
        needCost = isOwned ? 0 : InstructorRows.Base(Id).UnlockNeedChipCount;
        return isOwned ? CanUpgradeResult.None : CanUpgradeResult.Seccess;
    }

    /// <summary>Buys a hero for chips.</summary>
    public static bool Unlock(FactoryData factory, int Id)
    {
        var result = CanUnlock(factory, Id, out int chips);
        if (result != CanUpgradeResult.Seccess || !Pay(InstructorItems.ChipOf(Id), chips))
            return false;
        SetLevel(factory, Id, 1);
        GameApp.SendEvent(new Event_NewInstructor { instructorID = Id });
        return true;
    }

    public static CanUpgradeResult CanUpgrade(FactoryData factory, int Id, out int needCost)
    {
        needCost = 0;
        if (!InstructorRows.Exists(Id))
            return CanUpgradeResult.None;
        var (rank, level) = factory.ManagerDatas[Id];
        if (InstructorRows.Level(Id, level + 1) is not { } next)
            return CanUpgradeResult.LevelMax;
        needCost = next.ManagerCoin;
        return level < InstructorRows.Rank(Id, rank)?.MaxLevel ? CanUpgradeResult.Seccess : CanUpgradeResult.RankLimit;
    }

    /// <summary>Buys the next level for hero coins.</summary>
    public static bool Upgrade(FactoryData factory, int Id)
    {
        var result = CanUpgrade(factory, Id, out int coins);
        if (result == CanUpgradeResult.LevelMax)
            Log.Info(AtTheTop);
        if (result != CanUpgradeResult.Seccess || !Pay(Const.ManagerCoinID, coins))
            return false;
        int level = factory.ManagerDatas[Id].level + 1;
        SetLevel(factory, Id, level);
        AnnounceGrowth(Id);
        SDKManager.LogUpgradeManager(Id, level);
        if (level == 1)
        {
            Inventory.TryReduceByID(InstructorItems.ChipOf(Id), 1);
            JoinFormation(Id);
        }

        return true;
    }

    /// <summary>Raises a hero who is not owned to level 1, as a level-up.</summary>
    public static void CheckAutoUnlock(int instructorId)
    {
        if (!IsOwned(instructorId))
            Upgrade(Home, instructorId);
    }

    /// <summary>Whether there is a next rank, with its price in chips and in rank coins.</summary>
    public static bool CanUpgradeRank(FactoryData factory, int Id, out int needCost, out int needCost2)
    {
        var next = InstructorRows.Rank(Id, factory.ManagerDatas[Id].rank + 1);
        (needCost, needCost2) = (next?.ManageChip ?? 0, next?.ManageRankCoinCount ?? 0);
        return next != null;
    }

    public static bool CanAffordRank(int instructorId) =>
        CanUpgradeRank(Home, instructorId, out int chips, out int coins)
        && GetChipCount(instructorId) >= chips && Inventory.HasCountByID(Const.ManagerRankCoinID, coins);

    /// <summary>Buys an owned hero's next rank. If chips or rank coins are short, neither is taken.</summary>
    public static bool UpgradeRank(FactoryData factory, int Id)
    {
        var record = factory.ManagerDatas[Id];
        if (record.level < 1)
            return false;
        if (!CanUpgradeRank(factory, Id, out int chips, out int coins))
        {
            Log.Info(AtTheTop);
            return false;
        }

        // Paying for what is short takes nothing, and tells the player where to get it.
        if (GetChipCount(Id) >= chips && !Inventory.HasCountByID(Const.ManagerRankCoinID, coins))
            return Pay(Const.ManagerRankCoinID, coins);
        if (!Pay(InstructorItems.ChipOf(Id), chips) || !Pay(Const.ManagerRankCoinID, coins))
            return false;
        factory.ManagerDatas[Id] = record with { rank = record.rank + 1 };
        AnnounceGrowth(Id);
        SDKManager.LogUpgradeRankManager(Id, record.rank + 1);
        return true;
    }

    /// <summary>Whether the hero has the top rank.</summary>
    public static bool IsMax(FactoryData factory, int instructorId) =>
        !CanUpgradeRank(factory, instructorId, out _, out _);

    /// <summary>Turns the chips of a hero of the top rank into jewels.</summary>
    public static void CheckMaxChipRecycle(int instructorId)
    {
        int chip = InstructorItems.ChipOf(instructorId), count = Inventory.GetCountByID(chip);
        if (count < 1 || !IsMax(Home, instructorId))
            return;
        Inventory.AppendByID(Const.JewelID, (int)(ItemRows.Of(chip).ManagerChipDiscount * count));
        Inventory.TryReduceByID(chip, count);
    }

    /// <summary>Turns universal chips into the hero's own, one for one.</summary>
    public static bool ExchangeChips(int instructorId, int count)
    {
        if (count < 1 || !Inventory.TryReduceByID(InstructorItems.UniversalChipOf(instructorId), count))
            return false;
        Inventory.AppendByID(InstructorItems.ChipOf(instructorId), count);
        return true;
    }

    private static bool Pay(int itemId, int count) => GameApp.GetUtility<UIUtility>().UseCoin(itemId, count);

    private static void SetLevel(FactoryData factory, int instructorId, int level) =>
        factory.ManagerDatas[instructorId] = factory.ManagerDatas[instructorId] with { level = level };

    private static void AnnounceGrowth(int instructorId)
    {
        EventManager.instance.Raise(new EventInstructorUpdate { Id = instructorId });
        CheckMaxChipRecycle(instructorId);
    }
}
