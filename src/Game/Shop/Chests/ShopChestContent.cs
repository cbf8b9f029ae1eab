using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The shelf of chests, with the bar that fills towards the prize.</summary>
public sealed class ShopChestContent : UIBase
{
    /// <summary>The silver chest, then the gold one.</summary>
    public List<ShopChestItem> items = [];

    public Label optionalRewardTipsT = null!;
    public Slider slider = null!;
    public Label sliderT = null!;
    public Button btnOptionalReward = null!;

    /// <summary>Lets the player choose the prize, or only look at the choices while it is not earned.</summary>
    public static async Task OpenOptionalReward()
    {
        var choice = await GameApp.GetSystem<RewardSystem>().SelectReward(ChestPrize.ItemId, !ChestPrize.IsEarned);
        if (choice != null)
            UIManager.It.ShowRewards(ChestPrize.Claim(choice), UILayer.front);
    }

    public override void RefreshView()
    {
        int need = ChestPrize.OptionalRewardNeedCount;
        optionalRewardTipsT.Text = LanguageConfig.Format("累计开宝箱N次自选奖励提示", need);
        slider.Value = (float)ChestPrize.Opened / Math.Max(1, need);
        sliderT.Text = $"{ChestPrize.Opened}/{need}";
        GameApp.GetSystem<RedPointSystem>().Check(btnOptionalReward, ChestPrize.IsEarned);
        foreach (var row in items)
            row.RefreshView();
    }

    protected override void OnCreate() => btnOptionalReward.Clicked += () => OpenOptionalReward().Forget();
}
