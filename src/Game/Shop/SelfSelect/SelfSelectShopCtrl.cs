using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.SelfSelect;

/// <summary>
/// Goods with rewards that the player chooses before taking them. A pick is the index of an option, saved for the good
/// under the position of the reward. It stays for the next purchase.
/// </summary>
public static class SelfSelectShopCtrl
{
    private const int ChooseOneType = 8;
    private const int NoPick = -1;

    private static SaveDictionary<int, List<int>> Picks => SaveMgr.It.ShopSelectCaches;

    public static List<RewardSystem.RewardData> RewardsOf(int ShopID) =>
        RewardSystem.ParseArray(ShopGoods.Row(ShopID).Rewards);

    /// <summary>What can be chosen for a reward; empty for a plain one.</summary>
    public static List<RewardSystem.RewardData> OptionsOf(RewardSystem.RewardData reward) =>
        ItemRows.Of(reward.ID) is { Type: ChooseOneType } item
            ? GameApp.GetSystem<RewardSystem>().GetFromRewardConfig(item.TypeID, isRead: true)
            : [];

    /// <param name="ShopID">The good.</param>
    /// <param name="type8Indexs">The positions of the rewards that are chosen.</param>
    public static bool IsSelfSelectShop(int ShopID, out List<int> type8Indexs)
    {
        type8Indexs =
            [.. RewardsOf(ShopID).Index().Where(one => OptionsOf(one.Item).Count > 0).Select(one => one.Index)];
        return type8Indexs.Count > 0;
    }

    /// <summary>The pick at a position; below 0 if there is none, or if the table has lost that option.</summary>
    public static int PickOf(int ShopID, int position)
    {
        var picks = Picks[ShopID];
        return position < picks.Count && picks[position] < OptionsOf(RewardsOf(ShopID)[position]).Count
            ? picks[position]
            : NoPick;
    }

    public static void Pick(int ShopID, int position, int option)
    {
        var picks = Picks[ShopID];
        while (picks.Count <= position)
            picks.Add(NoPick);
        picks[position] = option;
        Picks[ShopID] = picks;
    }

    /// <summary>Whether nothing is left to choose.</summary>
    public static bool ShopPitchFinish(int ShopID) =>
        !IsSelfSelectShop(ShopID, out var positions) || positions.TrueForAll(position => PickOf(ShopID, position) >= 0);

    /// <inheritdoc cref="ShopSelectRewardText"/>
    public static List<RewardSystem.RewardData> ShopSelectRewardResult(int ShopID) =>
        RewardSystem.ParseArray(ShopSelectRewardText(ShopID));

    /// <summary>The good's rewards with the picks in place. The first option stands in for a missing pick.</summary>
    public static string ShopSelectRewardText(int ShopID) => string.Join('|', ShopGoods.Row(ShopID).Rewards.Split('|')
        .Select((entry, position) => OptionsOf(RewardSystem.Parse(entry))
            .ElementAtOrDefault(Math.Max(0, PickOf(ShopID, position)))?.ToString() ?? entry));

    /// <summary>
    /// Prepares a row's list and button; the row then shows its rewards in the list. While a pick is missing the button
    /// is disabled, and a tap on it or on a slot to be chosen opens the popup.
    /// </summary>
    public static void Init(int ShopID, ItemListView itemListUI, ButtonGroup btnGroup, RewardAdsButton.E_ad adType,
        bool canBuy, Action OnBuy)
    {
        var rewards = RewardsOf(ShopID);
        bool hasChoice = IsSelfSelectShop(ShopID, out var positions);
        btnGroup.ShowByShopConfig(ShopGoods.Row(ShopID), UIBase.LL("免费"), adType, OnBuy);
        btnGroup.SetEnable(ShopPitchFinish(ShopID));
        btnGroup.SetDisableClickCallback(hasChoice ? () => Choose(positions[0]) : null);
        itemListUI.AppendItemUpdateDataFunc = (slot, position) => ShowPick(slot, ShopID, position);
        itemListUI.AppendItemClickFunc = (slot, position) =>
        {
            if (positions.Contains(position))
                Choose(position);
            else
                slot.ShowTooltip(rewards[position]);
        };

        void Choose(int position) =>
            UIManager.It.Open<ShopItemSelectContent>(UILayer.front)?.SetData(ShopID, canBuy, adType, OnBuy, position);
    }

    /// <summary>Gives the slot of a reward that is chosen its pick, or a plus while there is none.</summary>
    internal static void ShowPick(InventoryItemUI slot, int ShopID, int position)
    {
        var reward = RewardsOf(ShopID)[position];
        int pick = PickOf(ShopID, position);
        ItemListView.AppendShowItemByType8(slot, reward, pick);
        if (pick < 0 && OptionsOf(reward).Count > 0)
            slot.SetIcon(Sprites.Get("plus"));
    }
}
