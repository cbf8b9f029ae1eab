using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.SelfSelect;

/// <summary>The popup for choosing: a good's rewards above, the options for one of them below.</summary>
public sealed class ShopItemSelectContent : UIPanelModule, ISample
{
    private const int SampleGood = 1204;

    public Label titleT = null!;
    public ItemListView upItemList = null!;
    public ItemListView downItemList = null!;

    /// <summary>Goes to the next reward without a pick.</summary>
    public Button btnNext = null!;

    public ButtonGroup btnGroup = null!;
    public Label currentSelectT = null!;
    public Label currentSelectDescT = null!;

    private int ShopID;
    private List<int> type8Indexs = [];

    /// <summary>The position of the reward that is being chosen.</summary>
    private int currentIndex;

    private int CurrentPick => SelfSelectShopCtrl.PickOf(ShopID, currentIndex);

    public override void OnInit() => btnNext.Clicked += OnClickNext;

    /// <param name="ShopID">A good with something to choose.</param>
    /// <param name="canBuy">False hides the good's button.</param>
    /// <param name="adType">The offer, if the good is paid with an advert.</param>
    /// <param name="OnBuy">Takes the good.</param>
    /// <param name="position">The reward to begin with; else the first that is chosen.</param>
    public void SetData(int ShopID, bool canBuy, RewardAdsButton.E_ad adType, Action OnBuy, int position = -1)
    {
        this.ShopID = ShopID;
        SelfSelectShopCtrl.IsSelfSelectShop(ShopID, out type8Indexs);
        currentIndex = type8Indexs.Contains(position) ? position : type8Indexs[0];
        titleT.Text = LL(ShopGoods.Row(ShopID).Name);
        (upItemList.AppendItemUpdateDataFunc, upItemList.AppendItemClickFunc) = (DrawReward, (_, i) => Choose(i));
        (downItemList.AppendItemUpdateDataFunc, downItemList.AppendItemClickFunc) = (DrawOption, (_, i) => Pick(i));
        btnGroup.Object.Active = canBuy;
        btnGroup.SetDisableClickCallback(() => UIManager.It.ShowTips(LL("请先选择奖励")));
        btnGroup.ShowByShopConfig(ShopGoods.Row(ShopID), LL("免费"), adType, () =>
        {
            OnBuy();
            Panel.Close();
        });
        RefreshView();
    }

    public override void RefreshView()
    {
        var shopRewards = SelfSelectShopCtrl.RewardsOf(ShopID);
        var canSelectRewards = SelfSelectShopCtrl.OptionsOf(shopRewards[currentIndex]);
        upItemList.Show(shopRewards);
        downItemList.Show(canSelectRewards);
        var picked = CurrentPick < 0 ? null : ItemRows.Of(canSelectRewards[CurrentPick].ID);
        currentSelectT.Text = picked == null ? LL("选择奖励") : $"{LL("已选择")} {LL(picked.NameKey)}";
        currentSelectDescT.Text = picked == null ? "" : LL(picked.DescriptionKey);
        btnNext.Object.Active = HasNull() && picked != null;
        btnGroup.SetEnable(!HasNull());
        btnGroup.SetGray(HasNull());
    }

    /// <summary>Whether a pick is missing.</summary>
    public bool HasNull() => !SelfSelectShopCtrl.ShopPitchFinish(ShopID);

    public void OnClickNext() =>
        Choose(type8Indexs.FirstOrDefault(position => SelfSelectShopCtrl.PickOf(ShopID, position) < 0, currentIndex));

    public void ShowSample()
    {
        SetData(SampleGood, canBuy: true, RewardAdsButton.E_ad.none, static () => { });
        Pick(1);
    }

    private void Choose(int position)
    {
        if (!type8Indexs.Contains(position))
            return;
        currentIndex = position;
        RefreshView();
    }

    private void Pick(int option)
    {
        SelfSelectShopCtrl.Pick(ShopID, currentIndex, option);
        audio_controller.Instance.Click();
        RefreshView();
    }

    private void DrawReward(InventoryItemUI slot, int position)
    {
        SelfSelectShopCtrl.ShowPick(slot, ShopID, position);
        if (position == currentIndex)
            slot.MarkSelected();
    }

    private void DrawOption(InventoryItemUI slot, int option)
    {
        if (option == CurrentPick)
            slot.MarkSelected();
    }
}
