using Kelvory.ContentTool.Tables;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>What the preview of home levels promises opens at exactly that level, and it leaves out no area.</summary>
public sealed class PreviewKeepsItsWord : IRule
{
    private const string Preview = "FactoryLevelUnlockUIData";

    /// <summary>The slots of the formation from the third on.</summary>
    private static readonly string[] Places = ["解锁_第三阵位", "解锁_第四阵位", "解锁_第五阵位"];

    /// <summary>The features that the preview does not call by their own names.</summary>
    private static readonly Dictionary<string, E_unlock> Features = new()
    {
        ["在线奖励入口"] = E_unlock.在线奖励,
        ["商店_宝箱"] = E_unlock.商城_经理箱子,
        ["商店"] = E_unlock.商城,
        ["双倍收入"] = E_unlock.双倍收益,
        ["战斗"] = E_unlock.战斗按钮,
        ["解锁_时间卡"] = E_unlock.跳过券和广告跳过,
        ["主页_签到"] = E_unlock.签到,
        ["解锁_升星币"] = E_unlock.订单_产升星币,
        ["任务_每日"] = E_unlock.日常任务,
        ["解锁_随机奖励"] = E_unlock.右侧随机广告奖励,
        ["七天任务说明标题"] = E_unlock.七天任务,
        ["解锁_订单钥匙"] = E_unlock.订单_刷出钥匙,
        ["解锁_时代预告"] = E_unlock.时代变迁预告,
        ["解锁_通行证"] = E_unlock.主线通行证,
        ["VIP_标题"] = E_unlock.Vip,
        ["解锁_订单矿石"] = E_unlock.订单_产出矿石,
        ["主页_存钱罐"] = E_unlock.金猪活动,
        ["解锁_英雄礼包"] = E_unlock.英雄礼包,
        ["解锁_雕像"] = E_unlock.雕像,
        ["大赛_标题"] = E_unlock.限时活动_订单积分,
        ["订单_半数"] = E_unlock.订单_半价道具,
    };

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        // A second key behind the name says what else is needed.
        var promises = tables[Preview]
            .SelectMany(row => 1.To(3).Select(n => (Row: row, Name: row[$"Name{n}"].Split('&')[0])))
            .Where(promise => promise.Name != "").ToList();
        foreach (var (row, name) in promises)
        {
            int? level = LevelOf(name, tables);
            faults.Require(level == row.Int("Level"), row,
                level == null ? $"this rule does not know what {name} stands for" : $"{name} opens at level {level}");
        }

        foreach (var area in tables["BuildingBaseData"].Where(area => area.Int("FactoryLevel") > 1))
        {
            faults.Require(promises.Exists(promise => promise.Name == area["NameKey"]), area,
                $"{Preview} does not announce this area");
        }
    }

    /// <summary>Null for anything that is not a feature, a slot, an area or an era.</summary>
    private static int? LevelOf(string name, SourceTables tables)
    {
        if (Features.TryGetValue(name, out var feature) || Enum.TryParse(name, out feature))
            return tables.HomeLevelOf(feature);
        if (Array.IndexOf(Places, name) is >= 0 and int place)
        {
            string? entry = tables.Find("ParameterData", "战斗位置")?.List("ParameterValue", '|')
                .ElementAtOrDefault(place + 2);
            return int.TryParse(entry?.Split('_')[^1], out int level) ? level : null;
        }

        return tables.Where("BuildingBaseData", "NameKey", name)
            .Concat(tables.Where("EvolutionData", "AgeNameKey", name)).FirstOrDefault()?.Int("FactoryLevel");
    }
}
