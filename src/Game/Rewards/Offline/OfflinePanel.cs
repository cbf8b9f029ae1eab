/*
 * Shows an OfflineIncome and claims it, either plainly or after an advert. SetOfflineTime must run
 * once the window is opened, since it creates the income that the buttons, the back action and
 * getMoney use. Each way out goes through Claim, which pays through the income and then closes the
 * panel.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Rewards.Offline;

/// <summary>Offers the coins that were earned while the player was away. The only way out is to take them.</summary>
public sealed class OfflinePanel : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IBackHandler, ISample
{
    private const string Warning = "#ff7676";
    private const float TurnSeconds = 24;
    private const float FlightSeconds = 2;

    public FuncButton getBtn = null!;
    public RewardAdsButton ad_getBtn = null!;
    public Slider timeBar = null!;
    [Node("frame/timeBar/track/fill")] public Image Fill = null!;
    public Label time_txt = null!;
    public Label time_max_txt = null!;
    public Label time_out_txt = null!;
    public Label greeting_txt = null!;
    public Label money_txt = null!;
    public SceneObject rays = null!;

    /// <summary>
    /// Null until SetOfflineTime runs; till then getMoney is 0 and a claim pays nothing.
    /// </summary>
    private OfflineIncome? income;

    /// <summary>The coins of the plain claim.</summary>
    public double getMoney => income?.Coins ?? 0;

    public override void OnInit()
    {
        getBtn.SetMainText(LanguageConfig.Get("领取"));
        getBtn.AddListener(() => Claim(getBtn, afterAdvert: false));
        ad_getBtn.Init(
            RewardAdsButton.E_ad.offline_double, LanguageConfig.Get("四倍领取"), () => Claim(ad_getBtn, afterAdvert: true));
    }

    public override void OnOpen() => rays.TurnTo(-360, TurnSeconds).Ease(Ease.Linear).Forever().OnRealTime();

    /// <summary>Fills the window for this many seconds away.</summary>
    public void SetOfflineTime(long offlineTime)
    {
        income = new OfflineIncome(offlineTime);
        long cap = OfflineIncome.Cap, vipExtra = OfflineIncome.VipExtra;
        // A cap of 0 also counts as full, which keeps the division for the bar below from dividing
        // by zero.
        bool isFull = income.Counted == cap;
        time_txt.Text = Time.TimeString(income.Counted) + (isFull ? "(Max)" : "");
        Fill.Sprite = SpriteHelper.GetSprite(isFull ? "ty_slider_red1" : "ty_slider_green1");
        timeBar.Value = isFull ? 1 : (float)income.Counted / cap;
        string extra = vipExtra == 0 ? "" : "+" + HoursAndMinutes(vipExtra);
        // The cap already includes the subscription's part, so that is taken off and shown apart:
        // a cap of 10800 with 3600 extra gives 2时+1时.
        time_max_txt.Text = LanguageConfig.Format("离线时长上限显示", HoursAndMinutes(cap - vipExtra) + extra);
        money_txt.Text = "x" + NumberSuffix.GetDoubleString(income.Coins);
        // Greeting and warning exclude each other. An absence exactly as long as the cap still
        // gets the greeting, though its time is marked (Max).
        greeting_txt.Object.Active = income.Away <= cap;
        time_out_txt.Text = income.Away <= cap ? "" : LanguageConfig.Format(
            "超过离线时长上限提示",
            ColorHelper.SetColor(FullTime(income.Away), Warning),
            ColorHelper.SetColor(HoursAndMinutes(cap), Warning));
    }

    public E_status_dynamic Status_show() => E_status_dynamic.income;

    /// <summary>
    /// Going back takes the plain claim, so the coins are not lost. While the window is opening
    /// Claim does nothing, yet this still returns true.
    /// </summary>
    public bool OnBack()
    {
        Claim(getBtn, afterAdvert: false);
        return true;
    }

    void ISample.ShowSample() => SetOfflineTime(27 * TimeSpan.SecondsPerHour + 754);

    private static string Part(long count, [LanguageKey] string unit) => $"{count}{LanguageConfig.Get(unit)}";

    /// <summary>
    /// Hours are left out below 3600 seconds. The sample's 97954 seconds become 27时12分钟34秒.
    /// </summary>
    private static string FullTime(long seconds) =>
        (seconds >= 3600 ? Part(seconds / 3600, "时") : "") + Part(seconds / 60 % 60, "分钟") + Part(seconds % 60, "秒");

    /// <summary>
    /// Leftover seconds are dropped, and minutes too when they are 0: 9000 gives 2时30分钟, 7200 gives
    /// 2时.
    /// </summary>
    private static string HoursAndMinutes(long seconds) =>
        (Part(seconds / 3600, "时") + (seconds / 60 % 60 == 0 ? "" : Part(seconds / 60 % 60, "分钟"))).TrimEnd();

    private void Claim(IPlaced button, bool afterAdvert)
    {
        // A window that is still opening cannot close, and would stay with nothing to give.
        if (Panel.State == UIPanel.PanelState.Opening)
            return;
        // The income pays once, so a second tap flies no coins and only closes the panel.
        if (income?.Claim(afterAdvert) == true)
            UIManager.It.FlyMoneyUI2UI(Const.Coinkey, button, FlightSeconds);
        Panel.Close();
    }
}
