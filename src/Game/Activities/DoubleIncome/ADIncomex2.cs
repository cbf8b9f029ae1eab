/*
 * Runs the panel where adverts, or one free start in the tutorial, prolong the double income.
 * OnOpen chooses between the free button and the advert button, and RefreshView fills in the texts
 * that come from the rule and then calls ShowProgress for all that changes while the panel is
 * open. ShowProgress also runs from OnUpdate, after the event and after the chest is opened. Time
 * left and the state of the chest are read from DoubleIncomeRules and the save each time, so the
 * panel keeps no copy to go stale.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using static Kelvory.Game.Progression.Tutorial.E_click_action;

namespace Kelvory.Game.Activities.DoubleIncome;

/// <summary>The offer of double income: each advert adds time, and enough of them in a day open a chest.</summary>
public sealed class ADIncomex2
    : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, BtnUtility.ITargets, ISample
{
    /// <summary>The factor on the income.</summary>
    public Label time_txt_0 = null!;

    /// <summary>The time left.</summary>
    public Label time_txt_1 = null!;

    public Label max_time_txt = null!;
    public Slider timeBar = null!;
    public RewardAdsButton ad_getBtn = null!;

    /// <summary>Stands in for the advert button during the tutorial.</summary>
    public Button guide_free = null!;

    public Label box_get_need_stars_txt = null!;
    public Slider awardProgressBar = null!;
    public SceneObject see_stars_container = null!;
    public SceneObject PB_star = null!;
    public Button getBoxBtn = null!;
    public Label box_amount_txt = null!;
    public SceneObject can_get_effect = null!;
    public SceneObject already_get_gou = null!;

    private readonly Shown<(long Seconds, int Adverts)> shown = new();

    public IEnumerable<GuideTarget> GuideTargets => [new(按钮_双倍收益领取, guide_free), new(按钮_双倍收益关闭, Panel.ExitBtns[0])];

    public IEnumerable<(BtnUtility.E_btn Type, IPlaced? Button)> Targets => [(BtnUtility.E_btn.双倍收益播放, ad_getBtn)];

    private static DoubleRewardsData Rule => DoubleIncomeRules.Rule;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>
    /// Only the first entry of the award, used for the amount shown and the flying reward; the
    /// award must therefore parse to at least one. What is granted comes from the whole of
    /// Rule.Award, in DoubleIncomeRules.OpenChest.
    /// </summary>
    private static RewardSystem.RewardData ChestReward => RewardSystem.ParseArray(Rule.Award)[0];

    public override void OnInit()
    {
        getBoxBtn.Clicked += OpenChest;
        ad_getBtn.Init(RewardAdsButton.E_ad.double_income, LL("收益x2"), AfterAdvert);
        guide_free.Clicked += () =>
        {
            GameApp.SendCommand(new Command_adIncome2x_time_start());
            OfferFreeStart(false);
        };
        EventManager.instance.AddListener<Event_seeAdEnd>(_ => ShowProgress(), Life);
    }

    public override void OnOpen() => OfferFreeStart(GameApp.GetSystem<GuideSystem>()._guideShow);

    public override void RefreshView()
    {
        // The base factor is 2 and the technology effect is added to it, not multiplied: an effect
        // of 0.5 shows as x2.5.
        float factor = 2 + GameApp.GetSystem<EffectSystem>()
            .GetTechEffect(EffectSystem.E_tech_effect.case_doubleIncome_percent);
        time_txt_0.Text = $"{LL("收入")} <color=#46FF2D>x{factor:F1}</color>";
        max_time_txt.Text = LanguageConfig.Format("累计上限", $"<color=#36872D>{Rule.MaxTime / 3600}{LL("时")}</color>");
        box_get_need_stars_txt.Text = LanguageConfig.Format("累计宝箱", Rule.BoxNeedTimes);
        box_amount_txt.Text = $"+{ChestReward.CountToString()}";
        ShowProgress();
    }

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    void ISample.ShowSample() => RefreshView();

    protected override void OnUpdate()
    {
        // The pair holds both values because either can change alone: the seconds run down without
        // an advert, and the advert count drives the stars.
        if (shown.Changes((DoubleIncomeRules.SecondsLeft, Save.ADIncomex2_seeAdtimes)))
            ShowProgress();
    }

    /// <summary>
    /// Marks the offer as used and counts one towards the tasks before it asks for the time to
    /// start. The free button sends only that last command.
    /// </summary>
    private static void AfterAdvert()
    {
        Save.guide_ad2income_used = true;
        GameApp.SendCommand(
            new Command_task_addValue { type = Command_task_addValue.E_countType.ad_doubleIncome, value = 1 });
        GameApp.SendCommand(new Command_adIncome2x_time_start());
    }

    /// <summary>
    /// One assignment sets both, so exactly one of the two buttons is active.
    /// </summary>
    private void OfferFreeStart(bool isFree) => (guide_free.Object.Active, ad_getBtn.Object.Active) = (isFree, !isFree);

    private void ShowProgress()
    {
        long left = DoubleIncomeRules.SecondsLeft;
        time_txt_1.Text = left > 0 ? Time.TimeStringWithIcon(left) : Time.TimeString(0);
        // The larger of 1 and the limit keeps a limit of 0 from dividing by zero.
        timeBar.Value = (float)left / Math.Max(1, Rule.MaxTime);

        // Copies are made only for stars still lacking, so later calls reuse those already there.
        // The loop ends because each copy lands in the container.
        while (see_stars_container.Children.Count < Rule.BoxNeedTimes)
            PB_star.Copy(see_stars_container);
        int adverts = Save.ADIncomex2_seeAdtimes;
        foreach (var (i, star) in see_stars_container.Children.Index())
            star.Find("select")!.Active = i < adverts;
        // Counts the steps between stars, not the stars: with 5 needed, 1 advert gives 0, 3 give 2
        // / 4 = 0.5 and 5 give 1.
        awardProgressBar.Value = (adverts - 1f) / Math.Max(1, Rule.BoxNeedTimes - 1);
        can_get_effect.Active = DoubleIncomeRules.IsChestReady;
        already_get_gou.Active = Save.ADIncomex2_getBox;
    }

    private void OpenChest()
    {
        if (!DoubleIncomeRules.OpenChest())
        {
            // A refusal has two causes: the chest was taken, or else there were too few adverts,
            // and then the tip repeats the text of the requirement.
            UIManager.It.ShowTips(Save.ADIncomex2_getBox ? LL("已领取") : box_get_need_stars_txt.Text);
            return;
        }

        Sounds.Play("ui_box_open");
        // The award was already granted by DoubleIncomeRules.OpenChest; this call is for showing
        // it.
        GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(already_get_gou, ChestReward);
        ShowProgress();
    }

    /// <summary>The double income has begun or was made longer.</summary>
    public sealed class Event_seeAdEnd : BaseEvent;
}
