using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Adverts;

namespace Kelvory.Game.Shell.Ads;

/// <summary>Keeps one advert loaded from its first use on, and reports the outcome to the caller.</summary>
public sealed class SDK_Ads : SingleTon<SDK_Ads>
{
    private const double SecondsAfterLoadFailure = 5;
    private const double SecondsAfterEnd = 2;

    private (Action? Success, Action? Failure) request;

    /// <summary>An advert is on the screen.</summary>
    public bool IsShowing { get; private set; }

    /// <summary>What an advert has earned is about to be paid.</summary>
    public bool IsPaying { get; set; }

    private static string Placement => Settings.Get("adverts.placement");

    /// <summary>Calls one of the two, once; neither when no advert is ready or the player leaves it.</summary>
    public void ShowRewardedAd(Action? successCall, Action? failCall = null)
    {
        if (!Services.Adverts.IsReady(Placement))
        {
            UIManager.It.ShowTips(LanguageConfig.Get("广告加载中，请稍后重试"));
            return;
        }

        request = (successCall, failCall);
        IsShowing = true;
        Services.Adverts.Show(Placement);
    }

    protected override void Init()
    {
        Services.Adverts.Happened += OnAdvert;
        Services.Adverts.Init(Settings.Get("adverts.appId"), Settings.Get("adverts.appKey"));
        Load();
    }

    private static void Load() => Services.Adverts.Load(
        Placement, new Dictionary<string, string> { ["UserId"] = Fingerprint.Of(SDK_Channel.It.uid) });

    private static async Task LoadAfter(double seconds)
    {
        await Wait.Seconds(seconds, Clock.Real);
        Load();
    }

    private void OnAdvert(AdvertEvent what)
    {
        Log.Info($"Advert: {what}");
        switch (what)
        {
            case AdvertEvent.LoadFailed:
                LoadAfter(SecondsAfterLoadFailure).Forget();
                // This concerns the next advert; the reward of the one on the screen can still be earned.
                if (!IsShowing)
                    Settle(request.Failure);
                break;
            case AdvertEvent.Ended:
                LoadAfter(SecondsAfterEnd).Forget();
                break;
            case AdvertEvent.Rewarded:
                Settle(request.Success);
                break;
            case AdvertEvent.PlayFailed or AdvertEvent.Closed:
                IsShowing = false;
                LoadAfter(0).Forget();
                if (what == AdvertEvent.PlayFailed)
                    Settle(request.Failure);
                break;
        }
    }

    private void Settle(Action? outcome)
    {
        request = default;
        Failures.Raise(outcome);
    }
}
