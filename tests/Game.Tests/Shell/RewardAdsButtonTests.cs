using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Adverts;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Messages;

namespace Kelvory.Game.Tests.Shell;

public class RewardAdsButtonTests : GameTest
{
    private readonly RewardAdsButton button;
    private int paid;

    public RewardAdsButtonTests()
    {
        button = Templates.Load("Gallery/Offers").Copy(UI.GetLayerRoot(UILayer.middle)).GetBelow<RewardAdsButton>()!;
        button.Init(RewardAdsButton.E_ad.lucky_spin, "Spin", () => paid++);
        Frames(1);
    }

    private static long Counted => SaveMgr.It.dailyStats.Get("lucky_spin_ad_use_count");

    [Fact]
    public void The_crier_pays_whoever_hears_him_out_and_nobody_who_sneaks_away()
    {
        Click(button);
        Play(TownCrier.Seconds - 1);
        Click(UI.Find<TownCrier>()!.Panel.ExitBtns[0]!);
        Play(2);
        Assert.Equal((0, 0, false), (paid, Counted, UI.IsOpen<TownCrier>()));

        Click(button);
        Frames(2);
        // Neither a new offer in this row nor the end of its window takes the reward away.
        button.Init(RewardAdsButton.E_ad.task_double, "Double", () => paid += 100);
        button.Object.Destroy();
        Play(TownCrier.Seconds + .5);
        Assert.Equal((1, 1, false), (paid, Counted, UI.IsOpen<TownCrier>()));
    }

    [Theory]
    [InlineData(0, false, "今日次数已用完")]
    [InlineData(0, true, "今日次数已用完")]
    [InlineData(1, true, "冷却中,请稍后")]
    public void An_offer_that_is_spent_or_cooling_down_says_so(int left, bool cooling, string toast)
    {
        button.SetLeftCount(left);
        button.SetCD(cooling);
        Click(button);
        Settle();
        Assert.Equal(LanguageConfig.Get(toast), UI.Object.GetBelow<TipsContent>()!.Object.GetBelow<Label>()!.Text);
        Assert.Equal((cooling, false), (button.Object.Get<Image>()!.Look == Look.Grey, UI.IsOpen<TownCrier>()));
    }

    [Fact]
    public void Without_adverts_a_double_click_pays_once_and_at_once()
    {
        SaveMgr.It.adFree.Value = true;
        button.OnClick();
        button.OnClick();
        Frames(3);
        Assert.Equal((1, 1, false, false), (paid, Counted, UI.IsOpen<TownCrier>(), button.normalContent.Active));
    }

    [Theory]
    [InlineData("Ended Rewarded Rewarded Closed LoadFailed", 1, 0, 3)]
    [InlineData("LoadFailed Closed Rewarded", 1, 0, 2)]
    [InlineData("PlayFailed LoadFailed Rewarded", 0, 1, 2)]
    public void A_request_has_one_outcome_whatever_the_service_reports(string events, int pays, int fails, int reloads)
    {
        var service = new ScriptedAdverts();
        Services.Adverts = service;
        Settings.Set("adverts.appKey", "secret");
        int failed = 0;
        button.OnFailedCustomEvent = () => failed++;
        Click(button);
        foreach (string name in events.Split(' '))
            service.Report(Enum.Parse<AdvertEvent>(name));
        Play(6, framesPerSecond: 5);
        Assert.Equal((pays, fails, 1 + reloads), (paid, failed, service.Extras.Count));
        Assert.DoesNotContain("secret", service.Extras);
    }

    private sealed class ScriptedAdverts : IAdverts
    {
        public event Action<AdvertEvent>? Happened;

        public List<string> Extras { get; } = [];

        public void Report(AdvertEvent what) => Happened!(what);

        public void Init(string appId, string appKey) => Assert.Equal("secret", appKey);

        public void Load(string placement, IReadOnlyDictionary<string, string> extras) =>
            Extras.AddRange(extras.Values);

        public bool IsReady(string placement) => true;

        public void Show(string placement) => Report(AdvertEvent.Started);
    }
}
