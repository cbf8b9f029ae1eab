using Kelvory.Game.Rewards.Features;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>
/// Features have known conditions, and a tutorial never begins before the buttons that it presses are there.
/// </summary>
public sealed class FeaturesOpenInTime : IRule
{
    private const string AfterFirstTutorial = "强制引导结束或跳过";
    private const string PastStep = "引导步骤超过";
    private const string HomeLevel = nameof(ECondition.家园星级);

    private static readonly string[] Conditions = Enum.GetNames<ECondition>();

    /// <summary>The features whose opening starts a tutorial, and those that the tutorial uses.</summary>
    private static readonly Dictionary<E_unlock, E_unlock[]> Tutorials = new()
    {
        [E_unlock.引导_订单] = [E_unlock.订单按钮, E_unlock.底部五个按钮可见],
        [E_unlock.引导_经理抽奖] = [E_unlock.商城, E_unlock.商城_经理箱子, E_unlock.经理按钮],
        [E_unlock.引导_双倍收益] = [E_unlock.双倍收益],
        [E_unlock.引导_战斗] = [E_unlock.战斗按钮, E_unlock.战斗idle],
        [E_unlock.时代变迁预告] = [E_unlock.时代变迁入口, E_unlock.签到],
        [E_unlock.时代变迁] = [E_unlock.时代变迁入口],
        [E_unlock.引导_挑战] = [E_unlock.活动, E_unlock.挑战1, E_unlock.战斗_一键上阵],
        [E_unlock.引导_竞技场] = [E_unlock.活动, E_unlock.竞技场],
        [E_unlock.引导_订单积分] = [E_unlock.限时活动, E_unlock.限时活动_订单积分],
    };

    public void Check(ContentSources content, Faults faults)
    {
        foreach (var row in content.Tables["UnlockData"])
        {
            var needs = NeedsOf(row);
            faults.Require(Enum.TryParse(row["Key"], out E_unlock feature), row, $"E_unlock has no {row["Key"]}");
            faults.Require(needs.Count > 0 && needs.TrueForAll(need => Conditions.Contains(need.Kind)), row,
                "an unknown condition");
            faults.Require(!needs.Exists(need => need is (PastStep, > 2201)), row,
                "the step can fall again after 2201");
            faults.Require(feature != E_unlock.主线任务 || needs.Exists(need => need.Kind == AfterFirstTutorial), row,
                "the tasks would stay closed after a skipped tutorial");
            faults.Require(row.Int("backHome") == (Tutorials.ContainsKey(feature) ? 1 : 0), row,
                "backHome is 1 for the features with a tutorial, and 0 for all others");
            if (!Tutorials.TryGetValue(feature, out var buttons))
                continue;

            faults.Require(needs.Exists(need => need is (PastStep, > 2025) or (HomeLevel, > 1)), row,
                "it could begin inside the first tutorial");
            foreach (var button in buttons)
            {
                bool isOpen = content.Tables.Find("UnlockData", button) is { } other
                              && NeedsOf(other).TrueForAll(wanted => Implies(needs, wanted));
                faults.Require(isOpen, row, $"it could begin before {button} is open");
            }
        }
    }

    private static bool Implies(List<(string Kind, int Value)> needs, (string Kind, int Value) wanted) =>
        wanted.Kind == "none" || needs.Exists(need => need.Kind == wanted.Kind && need.Value >= wanted.Value);

    private static List<(string Kind, int Value)> NeedsOf(SheetRow row) =>
        [.. 1.To(2).Select(n => (Kind: row[$"condition{n}"], row.Int($"param{n}"))).Where(need => need.Kind != "")];
}
