/*
 * Presents one bonus and sends the command that grants it. After opening, SetData must be called
 * to fill in the texts and give the advert button its callback, which holds the kind and sum on
 * offer. When the bonus has been given, Event_randomBuff_seeAd_end reaches both this panel, which
 * closes, and the RandomBuff buttons, which compare its kind with their own.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Overview;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using static Kelvory.Game.Activities.RandomBonus.RandomBuff;
using static Kelvory.Game.Shell.Ads.RewardAdsButton;

namespace Kelvory.Game.Activities.RandomBonus;

/// <summary>The offer of a random bonus for an advert.</summary>
public sealed class RandomBuffPanel : UIPanelModule, StatusBar_dynamic.IStatusBarShow, ISample
{
    public Image Image = null!;
    [Node("frame/stage/title_txt")] public Label title_txt = null!;
    public Label readme_txt = null!;
    public Fact list0 = new();
    public SceneObject awards_container = null!;
    public Label money_txt = null!;
    public RewardAdsButton ad_getBtn = null!;

    /// <summary>The share of the training time that the speed bonus saves, in per cent.</summary>
    public static string SpeedPercent => $"{(Rule.AccelerateTrainingTimeReduction + SpeedFromStrongholds) * 100:0.#}";

    private static RandomRewardData Rule => RandomOffers.Rule;

    private static float SpeedFromStrongholds =>
        GameApp.GetSystem<EffectSystem>().GetTechEffect(EffectSystem.E_tech_effect.case_randomAward_speed_percent);

    public override void OnInit() => EventManager.instance.AddListener<Event_randomBuff_seeAd_end>(OnTaken, Life);

    /// <param name="type">The kind on offer.</param>
    /// <param name="addMoney">The coins, if it is a sum of coins.</param>
    public void SetData(E_randombuff type, double addMoney)
    {
        // Coins show their sum and the other kinds a named figure, so just one of the two objects
        // is active.
        awards_container.Active = type == E_randombuff.money;
        list0.root.Active = !awards_container.Active;
        // Speed and the default branch keep this placement; coins and double income replace it.
        var placement = E_ad.randomReward_speed;
        switch (type)
        {
            case E_randombuff.add_speed:
                SDKManager.LogOpenPanel("iaa随机奖励加速界面");
                Describe("large_aii_icn_timeup", $"{LL("训练时间")} -{SpeedPercent}%", LanguageConfig.Format(
                    "随机奖励加速描述", Estimate("随机奖励_加速估算钱_下区间"), Estimate("随机奖励_加速估算钱_上区间")));
                list0.Show("持续时间", $"{Rule.AccelerateDuration}s");
                break;
            case E_randombuff.money:
                SDKManager.LogOpenPanel("iaa随机奖励给一笔钱界面");
                placement = E_ad.randomReward_money;
                string growth = $"{RandomOffers.CoinGrowth * 100:0.#}%";
                Describe("large_iaa_pic_boxsupport", LL("经济支援"), LanguageConfig.Format("随机奖励钱描述", growth));
                money_txt.Text = "+" + NumberSuffix.GetDoubleString(addMoney);
                break;
            case E_randombuff.add_income_percent:
                // For the figure below, a DoubleRate equal to the AdvertFactor gives x2, and a
                // larger factor brings it nearer to x1.
                placement = E_ad.randomReward_income;
                Describe("large_iaa_pic_doubleincome", LL("随机奖励_双倍"), LL("随机奖励收入描述"));
                // The rates are added, so it multiplies the income by less while the double income runs.
                list0.Show("收入", $"x{1 + Rule.DoubleRate / IncomeSources.AdvertFactor:0.##}");
                break;
            // Takes the carnival and also any number without a case of its own, which the debug
            // console can pass.
            default:
                Describe("large_iaa_pic_doubleincome", LL("收入狂欢标题"), LL("收入狂欢描述"));
                list0.Show("持续时间", $"{Rule.CarnivalTime}s");
                break;
        }

        // The callback captures both arguments, so the command grants the kind and sum that the
        // panel was given. A later SetData must therefore reach this call to replace them.
        ad_getBtn.Init(placement, LL("领取"), () =>
        {
            // Analytics gets 2 for coins and 1 for all other kinds.
            SDKManager.LogRandomReward(type == E_randombuff.money ? 2 : 1);
            GameApp.SendCommand(new Command_randomBuff_seeAd_end { buff = type, addMoney = addMoney });
        });
    }

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    void ISample.ShowSample() => SetData(E_randombuff.money, 888_880);

    /// <summary>
    /// Estimates coins from the income per minute, cut to a whole number: 1000.7 a minute, a
    /// reduction of 0.5 and a factor of 2 give 1000 * 1.5 * 2 = 3000. SetData calls it twice, for
    /// the lower and the upper bound.
    /// </summary>
    private static string Estimate(string factorKey) => NumberSuffix.GetDoubleString(
        Math.Truncate(RewardSystem.perMinIncoming) * (1 + Rule.AccelerateTrainingTimeReduction)
        * Const.GetFloatFromParamater(factorKey));

    private void Describe(string picture, string title, string story) =>
        (Image.Sprite, title_txt.Text, readme_txt.Text) = (SpriteHelper.GetSprite(picture), title, story);

    private void OnTaken(Event_randomBuff_seeAd_end e)
    {
        // The listener is added in OnInit and bound to Life, not to the opening, so the event can
        // arrive while the panel is not open; there is then nothing to animate or close.
        if (Panel.State != UIPanel.PanelState.Opened)
            return;
        // The coins start from the advert button, so this comes before the panel closes.
        if (e.buff == E_randombuff.money)
            GameApp.GetUtility<UIUtility>().ShowAwardFly(Const.CoinID, ad_getBtn);
        Panel.Close();
    }

    /// <summary>The bonus was given.</summary>
    public sealed class Event_randomBuff_seeAd_end : BaseEvent
    {
        public E_randombuff buff;
    }

    /// <summary>A named figure of the bonus.</summary>
    [Record]
    public sealed class Fact
    {
        public SceneObject root = null!;
        public Label title_txt = null!;
        public Label value_txt = null!;

        /// <summary>
        /// The title is a language key and is translated here; the value is shown as given, so
        /// callers format it first.
        /// </summary>
        public void Show([LanguageKey] string key, string value) => (title_txt.Text, value_txt.Text) = (LL(key), value);
    }
}
