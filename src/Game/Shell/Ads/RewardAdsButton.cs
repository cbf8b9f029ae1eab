using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Shell.Ads;

/// <summary>
/// The button of every offer that rewards watching an advert. It only carries out the click: its owner says what is
/// paid, how many uses are left and whether it is cooling down.
/// </summary>
public sealed partial class RewardAdsButton : UIBase
{
    private const float RefreshSeconds = 2;

    public E_ad ad_key;
    [Node(".")] public Button myButton = null!;
    public Label titleT = null!;

    /// <summary>The advert icon.</summary>
    public SceneObject normalContent = null!;

    /// <summary>Shown instead to a player who has removed adverts.</summary>
    [Optional] public SceneObject? freeAdContent;

    /// <summary>Shown instead to a player who holds a card that skips the advert.</summary>
    [Optional] public SceneObject? adCardShowContent;

    private bool inited;
    private bool isGray;
    private double refreshedAt;

    public Action? OnSeccessCustomEvent { get; set; }

    public Action? OnFailedCustomEvent { get; set; }

    /// <summary>Asked before an advert is shown; it tells the player why not. Null allows every click.</summary>
    public Func<bool>? IsAllowed { get; set; }

    public int LeftCount { get; private set; } = 1;

    public bool Cooldowning { get; private set; }

    /// <summary>The day's counter of the adverts that were watched for this offer.</summary>
    public string daily_use_count_save_key => $"{ad_key}_ad_use_count";

    /// <summary>Binds the button to an offer; it may be called again.</summary>
    /// <param name="key">The offer.</param>
    /// <param name="name">Its caption, translated.</param>
    /// <param name="callback">Grants the reward. It is called even if the window has closed meanwhile.</param>
    public void Init(E_ad key, string name, Action? callback)
    {
        if (!inited && Object.IsActiveInTree)
            SDKManager.LogShowAdsButton($"{key}");
        (inited, ad_key, titleT.Text, OnSeccessCustomEvent) = (true, key, name, callback);
        Refresh();
    }

    public void SetLeftCount(int value)
    {
        LeftCount = value;
        Refresh();
    }

    public void SetCD(bool cd)
    {
        Cooldowning = cd;
        Paint();
        Refresh();
    }

    /// <summary>
    /// Greys it until it is called again. A cool-down greys it too; exhausted uses are reported on a click.
    /// </summary>
    public void SetGray(bool gray)
    {
        isGray = gray;
        Paint();
    }

    public void ChangeKey(E_ad type) => ad_key = type;

    public bool IsFree() => SaveMgr.It.adFree.Value;

    /// <summary>Always false: no item skips a single advert.</summary>
    public bool HasAdsCard() => false;

    /// <summary>Always true: the button does not wait for an advert to load, a click says if none has.</summary>
    public bool IsReady() => true;

    /// <summary>Shows the advert icon, or the one for a player who has removed adverts.</summary>
    public void Refresh()
    {
        if (!inited)
            return;
        refreshedAt = Clocks.RealNow;
        if (!Cooldowning)
        {
            normalContent.Active = !IsFree();
            freeAdContent?.Active = IsFree();
            adCardShowContent?.Active = !IsFree() && HasAdsCard();
        }
    }

    public void OnClick()
    {
        // Until the owner has paid, it has not counted the use either.
        if (SDK_Ads.It.IsShowing || SDK_Ads.It.IsPaying)
            return;
        if (LeftCount <= 0 || Cooldowning)
        {
            UIManager.It.ShowTips(LeftCount <= 0 ? LL("今日次数已用完") : LL("冷却中,请稍后"));
            return;
        }

        if (IsAllowed?.Invoke() == false)
            return;
        SDKManager.LogClickAdsButton($"{ad_key}", canPlay: true);
        // A row of a list may stand for another offer by the time the advert is over.
        var (key, counter, pay) = (ad_key, daily_use_count_save_key, OnSeccessCustomEvent);
        void Succeed() => _delayBack(key, counter, pay).Forget();
        if (IsFree())
            Succeed();
        else
            SDK_Ads.It.ShowRewardedAd(Succeed, OnFailedCustomEvent);
        Refresh();
    }

    protected override void OnCreate() => myButton.Clicked += OnClick;

    protected override void OnStart() => FuncButton.AddClickAnim(myButton);

    protected override void OnEnable()
    {
        Refresh();
        if (inited)
            SDKManager.LogShowAdsButton($"{ad_key}");
    }

    protected override void OnUpdate()
    {
        if (Clocks.RealNow - refreshedAt >= RefreshSeconds)
            Refresh();
    }

    private void Paint()
    {
        foreach (var image in Object.AllBelow<Image>())
            image.Look = isGray || Cooldowning || !IsReady() ? Look.Grey : Look.Normal;
    }

    private async Task _delayBack(E_ad key, string counter, Action? pay)
    {
        SDK_Ads.It.IsPaying = true;
        try
        {
            await Wait.Frames(2);
            GameApp.SendCommand(
                new Command_task_addValue { type = Command_task_addValue.E_countType.see_ad, value = 1 });
            SaveMgr.It.dailyStats.Add(counter);
            pay?.Invoke();
        }
        finally
        {
            SDK_Ads.It.IsPaying = false;
        }

        SDKManager.LogAdsReward($"{key}");
        CloudSave.SaveAndUpload().Forget();
    }
}
