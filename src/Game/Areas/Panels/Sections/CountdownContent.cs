using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Shortage;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Areas.Panels.Sections;

/// <summary>A rank under way: the time that is left, and the ways to skip it.</summary>
public sealed class CountdownContent : AreaSection
{
    public Slider progressSli = null!;
    public Label progressT = null!;

    /// <summary>Skips for jewels. Whether it is on offer is up to the template.</summary>
    public FuncButton btnJump = null!;

    public FuncButton btnTimeCardJump = null!;

    /// <summary>Time cards for an advert. If the template shows it, it is hidden once cards can be used.</summary>
    public RewardAdsButton btnAdTimeCardGet = null!;

    /// <summary>The last seconds, which are skipped for free.</summary>
    public float free_jump_time = 5;

    private readonly Shown<(long Left, long Whole, int Cards, int Jewels)> shown = new();

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;
    private long SecondsLeft => TrainingUtil.GetRemainingTime(Data, AreaID);

    public override void Init(RankedAreaContent context)
    {
        base.Init(context);
        btnJump.AddListener(SkipForJewels);
        btnTimeCardJump.AddListener(SkipForCards);
        btnAdTimeCardGet.Init(RewardAdsButton.E_ad.upgrade_rank_jump, "", TimeCardOffers.GrantForAdvert);
    }

    public override void Refresh()
    {
        bool takesCards = GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.跳过券和广告跳过);
        btnTimeCardJump.Object.Active = takesCards;
        btnAdTimeCardGet.Object.Active &= !takesCards;
        DrawTime();
    }

    // The base notifies the panel when the rank is complete.
    protected override void OnUpdate()
    {
        if (IsBound)
            DrawTime();
    }

    private void DrawTime()
    {
        long left = SecondsLeft, whole = context.rankSaveData.rank_upgrade_need_time;
        int cards = Inventory.GetCountByID(Const.TimeCardID), jewels = Inventory.GetCountByID(Const.JewelID);
        if (!shown.Changes((left, whole, cards, jewels)))
            return;
        MoveBar(progressSli, whole > 0 ? 1 - (float)left / whole : 1);
        progressT.Text = Time.TimeString(left);
        int jewelPrice = CurrencyExchange.TimeToJewel(left), cardPrice = TrainingUtil.GetTimeCardPrice(left);
        btnJump.SetSubText($"{jewelPrice}", ColorHelper.CurrencyIsEnough(jewels >= jewelPrice));
        btnTimeCardJump.SetMainText(left <= free_jump_time ? LL("免费") : LL("加速"));
        if (left <= free_jump_time)
            btnTimeCardJump.HideSubContent();
        else
            btnTimeCardJump.SetSubText($"{cards}/{cardPrice}", ColorHelper.CurrencyIsEnough(cards >= cardPrice));
    }

    private void SkipForJewels()
    {
        TrainingUtil.JumpRankBuildTimeByJewel(Data, AreaID);
        context.RefreshView();
    }

    private void SkipForCards()
    {
        if (SecondsLeft <= free_jump_time)
            TrainingUtil.JumpRankBuildTime(Data, AreaID);
        else if (Inventory.GetCountByID(Const.TimeCardID) > 0)
            TrainingUtil.JumpRankBuildTimeByTimeCard(Data, AreaID);
        else // Cannot be paid, and so tells the player about cards.
            GameApp.GetUtility<UIUtility>().UseCoin(Const.TimeCardID, TrainingUtil.GetTimeCardPrice(SecondsLeft));
        context.RefreshView();
    }
}
