using Kelvory.Game.Config;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards;

/// <summary>Fills containers with reward icons from the pool, and empties them again.</summary>
public sealed class AwardUtility
{
    private static PoolUtility Pools => GameApp.GetUtility<PoolUtility>();

    /// <summary>Adds an icon for each entry of a reward text that names an item, and returns their number.</summary>
    public int ParseAwardsForUI(string str, SceneObject goParent, float scaleNum = 1) =>
        ParseAwardsForUI(RewardSystem.ParseArray(str), goParent, scaleNum).Count;

    /// <summary>Adds an icon for each entry.</summary>
    public List<UI_award_icon> ParseAwardsForUI(
        IEnumerable<RewardSystem.RewardData> rewards, SceneObject goParent, float scaleNum = 1) =>
        [.. rewards.Select(reward => AddIcon(reward, goParent, scaleNum))];

    /// <summary>Shows the icons of a reward text in place of those that the container holds.</summary>
    public List<UI_award_icon> Replace(string str, SceneObject goParent, float scaleNum = 1)
    {
        Despawner(goParent);
        return ParseAwardsForUI(RewardSystem.ParseArray(str), goParent, scaleNum);
    }

    /// <summary>Adds one icon, in the middle of the container.</summary>
    public UI_award_icon ParseAwardForUI(int coinIndex, long num, SceneObject goParent, float scaleNum = 1) => AddIcon(
        coinIndex == Const.CoinID ? RewardSystem.Coins(num) : new(coinIndex, int.CreateSaturating(num)),
        goParent, scaleNum);

    /// <summary>Empties a container. Pooled children are recycled; others are only detached.</summary>
    public void Despawner(SceneObject goParent)
    {
        foreach (var child in goParent.Children.ToArray())
        {
            Pools.Despawner(child);
            if (child.Parent == goParent)
                child.Parent = null;
        }
    }

    /// <summary>Grants a reward text and reports each entry with its source.</summary>
    public void GetAwards(string str, string from)
    {
        foreach (var entry in RewardSystem.ParseArray(str))
        {
            GameApp.GetSystem<RewardSystem>().AddReward(entry);
            SDKManager.LogCurrencyChange(entry.ID, entry.Count, from);
        }
    }

    private static UI_award_icon AddIcon(RewardSystem.RewardData reward, SceneObject parent, float scale)
    {
        var icon = Pools.Spawner(E_Pool.award_icon, parent).Get<UI_award_icon>()!;
        // A layout may have anchored it elsewhere in its last use.
        icon.need_scale_items.SetArchor(RectTransformUtil.Archor.Center);
        icon.SetData(reward, scale);
        return icon;
    }
}
