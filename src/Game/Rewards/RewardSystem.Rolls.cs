using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Rewards;

// What chests and packages hold: a config names groups, and each group gives one of its rows by weight.
public sealed partial class RewardSystem
{
    private const int FirstManagerCard = 1001;
    private const int LastManagerCard = 1199;

    /// <summary>The persistent counter of a config's rolls since its last special one.</summary>
    public static string RollCounterKey(int rewardId) => $"use_reward_count_{rewardId}";

    /// <summary>Rolls a config and grants nothing. At a fixed interval a roll uses its special groups.</summary>
    /// <param name="rewardId">The config; an unknown one gives nothing.</param>
    /// <param name="isRead">A preview: it does not count and is never special.</param>
    public List<RewardData> GetFromRewardConfig(int rewardId, bool isRead = false) =>
        GetFromRewardConfig(rewardId, isRead, out _);

    /// <inheritdoc cref="GetFromRewardConfig(int, bool)"/>
    public List<RewardData> GetFromRewardConfig(int rewardId, bool isRead, out GetFromRewardTempData outMsg)
    {
        outMsg = new GetFromRewardTempData();
        List<RewardData> rolled = [];
        if (!Tables.RewardDataByID.TryGetValue(rewardId, out var config))
            return rolled;
        outMsg.UseSper = !isRead && CountRoll(rewardId, config.UseSperCount);
        foreach (int group in outMsg.UseSper ? config.SpecialRewardInfoIDs : config.RewardInfoIDs)
        {
            if (GetFromRewardInfo(group, out int rowId) is { } entry)
                Combine(rolled, entry);
            outMsg.RewardInfoIDs.Add(rowId);
        }

        return rolled;
    }

    /// <summary>
    /// Rolls one group among the rows that the home level allows. Amounts of coins and hero coins are minutes of
    /// income.
    /// </summary>
    /// <param name="infoGroupId">The group.</param>
    /// <param name="infoId">The row that was drawn; 0 when the group gave nothing.</param>
    public RewardData? GetFromRewardInfo(int infoGroupId, out int infoId)
    {
        int level = Home.FactoryLevel.Value;
        var drawn = RandomUtil.RandomOne(
            GetRewardInfoData(infoGroupId), (row, _) => level < row.NeedFactoryLevel ? 0 : row.Weight);
        infoId = 0;
        if (drawn is not { ItemID: > 0 })
            return null;
        infoId = drawn.ID;
        return drawn.ItemID switch
        {
            Const.CoinID => Coins(perMinIncoming * drawn.ItemCount),
            Const.ManagerCoinID => ManagerMinutes(drawn.ItemCount),
            _ => new RewardData(drawn.ItemID, drawn.ItemCount),
        };
    }

    /// <summary>The rows of a group, in the table's order.</summary>
    public List<RewardInfoData> GetRewardInfoData(int infoId) =>
        Tables.RewardInfoData.FindAll(row => row.InfoID == infoId);

    /// <summary>The chances of a group's hero cards relative to each other, ignoring the home level.</summary>
    public List<RewardRadio> GetRewardInfoRadios(int infoId)
    {
        var cards = GetRewardInfoData(infoId)
            .FindAll(row => row is { ItemID: >= FirstManagerCard and <= LastManagerCard, Weight: > 0 });
        float total = cards.Sum(row => row.Weight);
        return cards.As(row => new RewardRadio(row.ID, row.Weight / total));
    }

    /// <summary>Counts one roll and returns whether it is the special one.</summary>
    private static bool CountRoll(int rewardId, int period)
    {
        if (period < 1)
            return false;
        long rolls = SaveMgr.It.stats.Get(RollCounterKey(rewardId)) + 1;
        SaveMgr.It.stats.Set(RollCounterKey(rewardId), rolls < period ? rolls : 0);
        return rolls >= period;
    }

    /// <summary>A row of a group and its chance, from 0 to 1.</summary>
    public readonly record struct RewardRadio(int infoId, float radio);

    /// <summary>The details of a roll.</summary>
    public sealed class GetFromRewardTempData
    {
        /// <summary>Whether it was the special one.</summary>
        public bool UseSper { get; internal set; }

        /// <summary>The row drawn from each group; 0 where a group gave nothing.</summary>
        public List<int> RewardInfoIDs { get; } = [];
    }
}
