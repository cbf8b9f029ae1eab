using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Campaign.Idle;

/// <summary>The offer of the quick claim: two hours of idle income at once, for jewels.</summary>
public sealed class idle_get2Hours : UIBase, ISample
{
    private const float IconScale = 1.4f;

    public Button Idle_2hour_clickMask = null!;
    public Button Idle_2hour_closeBtn = null!;
    public Label Idle_2hour_readme_txt = null!;
    public UI_award_icon _boxAward = null!;
    public FuncButton Idle_2hour_getBtn = null!;

    public void OnOpen()
    {
        Object.Active = true;
        Idle_2hour_readme_txt.Text = LanguageConfig.Format("立即获得2小时收益", Const.GetIntFromParamater("战斗放置快速领奖收益分钟数"));
        _boxAward.SetData(IdleClaims.QuickReward, IconScale);
        int price = IdleClaims.QuickPrice ?? 0;
        Idle_2hour_getBtn.SetSubText(
            price == 0 ? LL("免费") : GameApp.GetUtility<UIUtility>().CheckCoinEnough(Const.JewelID, price));
    }

    void ISample.ShowSample() => OnOpen();

    protected override void OnCreate()
    {
        Idle_2hour_closeBtn.Clicked += () => Object.Active = false;
        Idle_2hour_clickMask.Clicked += () => Object.Active = false;
        Idle_2hour_getBtn.AddListener(() =>
        {
            if (IdleClaims.ClaimQuickly() is { } reward)
                GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(Idle_2hour_getBtn, reward);
        });
    }
}
