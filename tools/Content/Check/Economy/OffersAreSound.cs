/*
 * Guards the numbers behind timed offers, so that no pause, training time or grant of double
 * income shrinks to nothing. Tables are first checked for rows, because the loops after that say
 * nothing about an empty table.
 */
namespace Kelvory.ContentTool.Check.Economy;

/// <summary>
/// The single rows of the random offers and of double income hold values that their timers can work with.
/// </summary>
public sealed class OffersAreSound : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (string table in new[] { "RandomRewardData", "DoubleRewardsData" })
            faults.Require(tables[table].Any(), table, "the row is missing");
        faults.RequirePositive(tables["RandomRewardData"], "EntryDuration", "AccelerateTrainingTimeReduction");
        foreach (var row in tables["RandomRewardData"])
        {
            // The adjustment must stay strictly below the cooldown: 60 against 60 could leave a
            // pause of 0.
            faults.Require(row.Int("CoolingTimeAdjustment") < row.Int("CooldownTime"), row,
                "the pause could be nothing");
            // ShieldDrillHasTime multiplies by 1 minus this value, so a value of 1 would leave no
            // time at all.
            faults.Require(row.Number("AccelerateTrainingTimeReduction") < 1, row, "training would take no time");
        }

        foreach (var row in tables["DoubleRewardsData"])
        {
            faults.Require(row.Int("OnceTime") > 0 && row.Int("MaxTime") >= row.Int("OnceTime"), row,
                "no time is given");
            faults.Require(row.Int("BoxNeedTimes") >= 2, row, "BoxNeedTimes must be at least 2");
        }

        faults.RequirePositive(tables["CoinSupportData"], "Buff_min");
        // Equal bounds are allowed, which gives a fixed buff.
        foreach (var row in tables["CoinSupportData"])
            faults.Require(row.Number("Buff_max") >= row.Number("Buff_min"), row, "Buff_max lies below Buff_min");
    }
}
