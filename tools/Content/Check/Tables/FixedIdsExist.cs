/*
 * Holds the ids and names that must have rows, and checks them table by table through RequireKeys.
 * That method gathers the missing keys of a table into one fault, so a table adds at most one here
 * for each call.
 */
using Kelvory.Game.Rewards.Features;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>The rows that the game asks for by a fixed id are there.</summary>
public sealed class FixedIdsExist : IRule
{
    /// <summary>
    /// Ranges made with To include both ends, so 91.To(97) is seven ids. In ShopData the filter on
    /// 2000 to 2063 keeps ids whose last digit is 0 to 3: 2000 to 2003, 2010 to 2013 and so on up
    /// to 2060 to 2063, 28 in all.
    /// </summary>
    private static readonly Dictionary<string, int[]> Ids = new()
    {
        ["ItemData"] =
        [
            .. 1.To(12), 15, 16, 81, 82, .. 91.To(97), .. 101.To(103), .. 111.To(113), 201, .. 997.To(999),
        ],
        ["RewardData"] = [9001, 9002],
        ["GameMailData"] = [101, 102, 400, 500, 501, 510],
        ["ShopData"] =
        [
            .. 1.To(6), .. 11.To(13), .. 21.To(23), .. 31.To(33), .. 41.To(43), .. 1001.To(1003), .. 1101.To(1105),
            .. 1201.To(1205), 1301, .. 1501.To(1509), .. 2000.To(2063).Where(id => id % 10 < 4), .. 3001.To(3005),
            .. 4001.To(4015), .. 5000.To(5006),
        ],
        ["BuildingBaseData"] =
        [
            1, 10, 11, 21, 22, 23, 31, 32, 33, 41, 42, 43, 91, 101, 121, 131, 141, 151, 191, 201, 211,
        ],
        ["EvolutionData"] = [.. 1.To(5)],
        ["InstructorBaseData"] = [.. 1.To(18)],
        ["MonsterData"] = [300, 1151, 1251, 1351, 1451, 20014],
        ["BattleAttackData"] = [1, 1010],
        ["Arena_RobotGroup"] = [.. 1.To(5)],
        ["RobotBaseData"] = [.. 1.To(99)],
        ["ExplorationTask"] = [1, 1001],
        ["TaskMainData"] = [1],
        ["BubbleData"] = [.. 1.To(14), 17, .. 20.To(39), .. 100.To(114)],
        ["ActiveOpen"] = [1],
        ["ChainPackageData"] = [2],
        ["SignInData"] = [.. 1.To(7)],
        ["IndentActive_RobotScore"] = [1, 2, 3],
    };

    /// <summary>
    /// Keys of AdData are words, not numbers; RequireKeys is generic and takes either.
    /// </summary>
    private static readonly string[] Adverts =
    [
        "double_income", "randomReward_money", "randomReward_speed", "randomReward_income", "lucky_spin",
        "upgrade_rank_jump", "coin_not_enough", "shop_ad_chest", "shop_ad_jewel", "daily_package", "weekly_package",
        "chain_package", "indent_active",
    ];

    public void Check(ContentSources content, Faults faults)
    {
        foreach (var (table, ids) in Ids)
            faults.RequireKeys(content.Tables, table, ids);
        faults.RequireKeys(content.Tables, "AdData", Adverts);
        // Taken from the enum itself, so a new member of E_unlock demands its row in UnlockData
        // without a change here.
        faults.RequireKeys(content.Tables, "UnlockData", Enum.GetNames<E_unlock>());
    }
}
