using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Goods;

/// <summary>
/// The rules for one kind of rows of the shop table: when they are refused, and what taking one does. A feature derives
/// a class in its own folder, where it is found by reflection. These classes keep no state.
/// </summary>
public abstract class ShopGoods
{
    private static readonly ShopGoods[] Kinds = [.. Implementations.Create<ShopGoods>()];

    /// <summary>
    /// True if <see cref="Command_pay_buyItemById"/> takes the row in a running purchase. Otherwise the window that
    /// sold it does, in the completion action of its button.
    /// </summary>
    public virtual bool IsGrantedByShopId => false;

    protected static RewardSystem Rewards => GameApp.GetSystem<RewardSystem>();

    public static ShopData Row(int shopId) => TableManager.It.table.ShopDataByID[shopId];

    /// <summary>The rules for a row; null if no feature sells it.</summary>
    public static ShopGoods? Of(int shopId) => Array.Find(Kinds, kind => kind.Covers(shopId));

    /// <summary>Whether the row can be taken now. If not, a toast says why.</summary>
    public static bool Allows(ShopData good)
    {
        if (Of(good.ID)?.Refusal(good) is not { } reason)
            return true;
        UIManager.It.ShowTips(reason);
        return false;
    }

    /// <summary>
    /// Tests, grants and counts a row in one step, however it was paid, and shows what it gave. False if refused.
    /// </summary>
    public static bool Take(int shopId)
    {
        var good = Row(shopId);
        var kind = Of(shopId) ?? throw new ArgumentException($"No feature sells the row {shopId}.", nameof(shopId));
        if (!Allows(good))
            return false;
        UIManager.It.ShowRewards(kind.Grant(good), UILayer.front);
        return true;
    }

    public abstract bool Covers(int shopId);

    /// <summary>What the row holds if it is nothing but an amount of the item that its icon shows; else null.</summary>
    public virtual RewardSystem.RewardData? AmountOf(ShopData good) => null;

    /// <summary>Why the row cannot be taken now, translated; null if it can. Asked before a price is taken.</summary>
    public virtual string? Refusal(ShopData good) => null;

    /// <summary>Delivers a row outside a running purchase, such as a compensation gift. It is never refused.</summary>
    /// <param name="good">The row.</param>
    /// <param name="mail">Sends a reward text as the delivery mail.</param>
    public virtual void DeliverLater(ShopData good, Action<string> mail) => mail(good.Rewards);

    protected static string LL([LanguageKey] string key) => LanguageConfig.Get(key);

    /// <summary>Grants the row, counts it and returns what was given.</summary>
    protected virtual List<RewardSystem.RewardData> Grant(ShopData good) =>
        Rewards.AddReward(RewardSystem.ParseArray(good.Rewards));
}
