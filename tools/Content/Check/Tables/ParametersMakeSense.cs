/*
 * Looks up parameters by key in ParameterData and tests their values, first those that must be
 * positive, then those with a rule of their own. The local Require does this for single numbers
 * and reports a missing key against the table. The last parameter is a list and is taken apart by
 * hand.
 */
namespace Kelvory.ContentTool.Check.Tables;

/// <summary>Reports parameter values at which a feature would be dead, or the game would divide by zero.</summary>
public sealed class ParametersMakeSense : IRule
{
    private static readonly string[] Positive =
    [
        "钻石跳过时间比例", "钻石跳过订单CD比例", "经理碎片溢出转化钻石", "战斗idle时间上限", "经营离线收益系数", "离线收益时间上限",
        "每分钟收益系数_招募处", "每分钟收益系数_分配处", "士兵偷懒_时间间隔下限", "探险体力自动恢复间隔时间", "雕像经验转化比例",
        "血量战斗力系数", "攻击战斗力系数", "战士生命转战力系数", "射手生命转战力系数", "骑士生命转战力系数", "暴击伤害倍率",
        "宝箱需要活跃度", "可领取次数", "累计开宝箱数量自选奖励",
    ];

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (string key in Positive)
            Require(key, value => value > 0, "must be above 0");
        Require("地图1初始家园等级", value => value == 1, "must be 1");
        // Also in the list above, so the value must lie between 0 and 86400 seconds, both
        // excluded.
        Require("离线收益时间上限", value => value < TimeSpan.SecondsPerDay, "must be less than a day");
        Require("VIP收益倍数", value => value > 1, "multiplies all income and must be above 1");
        Require("战斗放置快速领奖收益分钟数", value => value == 120, "must be 120: that is what the claim pays");

        if (tables.Find("ParameterData", "战斗位置") is not { } row)
        {
            faults.Require(false, "ParameterData", "战斗位置 is missing");
            return;
        }

        // 1_1|2_5|3_10|4_20|5_30 becomes 1, 5, 10, 20, 30. An entry with the wrong slot number or
        // an unreadable level becomes 0, which fails below: in first place it is not 1, and later
        // it breaks the order.
        int[] levels =
        [
            .. row.List("ParameterValue", '|').Select((slot, place) =>
                slot.StartsWith($"{place + 1}_") && int.TryParse(slot.AsSpan(2), out int level) ? level : 0),
        ];
        // Equal neighbours pass, since sorting leaves them in place.
        faults.Require(levels is [1, _, _, _, _] && levels.SequenceEqual(levels.Order()), row,
            "five entries slot_level, in order, the first open from the start");

        void Require(string key, Func<double, bool> holds, string message)
        {
            if (tables.Find("ParameterData", key) is { } parameter)
                faults.Require(holds(tables.Parameter(key)), parameter, $"{key} {message}");
            else
                faults.Require(false, "ParameterData", $"{key} is missing");
        }
    }
}
