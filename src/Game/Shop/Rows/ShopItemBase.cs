using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.Rows;

/// <summary>A good on a shelf of the shop: its picture, how much it gives, and the button for its way to pay.</summary>
public class ShopItemBase : UIBase
{
    /// <summary>The row of the shop table.</summary>
    public int ID;

    public Label titleT = null!;
    public Image icon = null!;
    public ButtonGroup btnGroup = null!;

    /// <summary>A line above the button: the stock, or what the player owns.</summary>
    public Label tipsT = null!;

    /// <summary>On a tag, its parent: the time of income that the good is worth.</summary>
    public Label timeT = null!;

    protected ShopData Good => ShopGoods.Row(ID);

    public override void RefreshView()
    {
        icon.Sprite = SpriteHelper.GetSprite(Good.Icon);
        titleT.Text = RewardSystem.Parse(Good.Rewards).CountToString();
        tipsT.Text = Good.PayKey switch
        {
            "day" => LanguageConfig.Format("商店_每天限购", Good.CountLimit),
            "week" => LanguageConfig.Format("商店_每周限购", Good.CountLimit),
            "month" => LanguageConfig.Format("商店_每月限购", Good.CountLimit),
            _ => "",
        };
        ShowButton();
    }

    public void Reward()
    {
        ShopGoods.Take(ID);
        RefreshView();
    }

    protected virtual void ShowButton() => btnGroup.ShowByShopConfig(Good, LL("免费"), RewardAdsButton.E_ad.none, Reward);

    /// <summary>For a good whose reward is minutes of income.</summary>
    protected void ShowIncomeTime()
    {
        timeT.Object.Parent!.Active = true;
        timeT.Text = Time.TimeString(new Params(Good.Rewards).Get<int>(1) * 60L);
    }
}
