/*
 * Holds a list of windows with a test of whether each can be reached and a way to get there, and
 * visits one for each Follow. Behind, OnMap and With build the plain entries, named after the
 * window's type; five entries with special conditions are written out by hand and have a method of
 * their own. Next takes the first entry that is neither done nor closed, so the order of the list
 * is the order of the visits. What has been seen is remembered by name through HasDone and
 * IsFirstTime.
 */
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Activities.Eras.Panels;
using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Home.Overview;
using Kelvory.Game.Home.Profile;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Chests;
using Kelvory.Game.Shop.DailyPacks;
using Kelvory.Game.Shop.GiftCodes;
using Kelvory.Game.Shop.HeroPacks;
using Kelvory.Game.Shop.JewelJar;
using Kelvory.Game.Shop.NewcomerPacks;
using Kelvory.Game.Shop.NoAdverts;
using Kelvory.Game.Shop.SelfSelect;
using Kelvory.Game.Shop.Shortage;
using Kelvory.Game.Shop.ThreeDayGift;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;
using Kelvory.Play.Journey.Hands;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Looks once into every window that no other habit has a use for, and buys nothing there.</summary>
internal sealed class Sightseeing : Habit
{
    protected override bool IsDue => Next != null;

    /// <summary>
    /// HasDone is asked first, so the tests of windows already seen, some of which search through
    /// offers or areas, are not run again.
    /// </summary>
    private Sight? Next => Sights.Find(sight => !HasDone(sight.Name) && sight.IsOpen());

    private static StatusBar_dynamic StatusBar => UIManager.It.statusBar.Object.Get<StatusBar_dynamic>()!;

    /// <summary>
    /// Built on first use and then kept, because the entries call instance methods, which a field
    /// initializer cannot do. Buttons are passed as functions, so they are looked up at the time of
    /// the visit and not when the list is made. Names must be unique, or seeing one window would
    /// mark another as seen.
    /// </summary>
    private List<Sight> Sights => field ??=
    [
        Behind<SettingContent>(() => Home.btnSetting),
        Behind<FactoryStatsContent>(() => Home.btnStats),
        Behind<FactoryIncomeDetailContent>(() => Home.irContent.btnDetail),
        Behind<EvolutionLevelContentNew>(() => Home.evolutionUI.btn),
        Behind<NoAdContent>(() => Home.btnFreeAd),
        Behind<VIPContent>(() => Home.btnVip),
        Behind<IAPRewardContent>(() => Home.btnIAPReward),
        Behind<Popup_LevelPackageContent>(() => Home.btnNewplayerPackage),
        Behind<Popup_InstructorPackageContent>(() => Home.btnInstructorPackage),
        Behind<Popup_IndentJewelPackage>(() => Home.IndentJewelUI.btn),
        Behind<RandomBuffPanel>(() => Home.Object.GetBelow<RandomBuff>()!.RandomBuff_btn),
        OnMap<AreaBarrackContent>(ProductLine.MachineAreaID.兵营新),
        OnMap<AreaDistributeContent>(ProductLine.MachineAreaID.分配处),
        OnMap<AreaVeteranContent>(ProductLine.MachineAreaID.退伍),
        With<HeadSelectContent>(E_unlock.家园概览, () => LevelCard().playerData.btnHead),
        With<ChangeNameContent>(E_unlock.家园概览, () => LevelCard().playerData.btnRename),
        With<ShopChestDetailContent>(E_unlock.商城_经理箱子, () => Shop().chestContent.items[1].btnDetail),
        With<RewardSelectContent>(E_unlock.商城_经理箱子, () => Shop().chestContent.btnOptionalReward),
        With<LandmarkPreviewContent>(E_unlock.探险, () => Hand.Open<LandmarkContent>(Home.btnLandmark).btnAll),
        With<ShopItemSelectContent>(E_unlock.每日周礼包, SlotToChoose),
        With<Battle_map_world>(E_unlock.挑战1, () => Hand.Open<Battle_map_select>(Home.btnBattle).backWorldBtn),
        With<ArenaRewardPreviewContent>(E_unlock.雕像, () => Arena.Enter(Hand).btnRewardPreview),
        With<ArenaChallegeRecordContent>(E_unlock.雕像, () => Arena.Enter(Hand).btnRecordContent),
        With<ArenaPlayerMassegeContent>(E_unlock.雕像,
            () => Arena.Enter(Hand).itemContent.Object.GetBelow<ArenaSortItem>(hidden: false)!.btnDetail),
        With<Panel_ExplorationVIP>(E_unlock.雕像, () => Exploring.Enter(Hand).btnPackage),
        With<ExplorationAddTeamContent>(E_unlock.雕像, () => Exploring.Enter(Hand).btnAddTeam),
        With<ExplorationEnargyBuyContent>(E_unlock.雕像, MoreEnergy),
        new(nameof(GiftBagContent), () => IsOpen(E_unlock.签到), TryGiftCode),
        new(nameof(CashierContent), () => IsOpen(E_unlock.Vip) && Held(Const.JewelID) >= 100, AskForPrice),
        new(nameof(CoinNotEnoughContent), () => IsOpen(E_unlock.签到) && DearCamp != 0, BuyWithoutCoins),
        new(nameof(CoinExchangePanel), () => IsOpen(E_unlock.雕像) && Held(Const.BlessID1) == 0, FeedWithoutStones),
        new(nameof(UseJewelExchangeContent), () => LongSite != 0, HurryWithoutCards),
    ];

    /// <summary>A camp whose next income level the coins are far from enough for.</summary>
    private static int DearCamp => Buyer.Offers()
        .Where(offer => offer.Kind == Buyer.Step.Income && TrainingUtil.AreaIsTraining(offer.Area))
        .FirstOrDefault(offer => offer.Price > Base.Coin.Value + IncomeUtil.current_income)?.Area ?? 0;

    /// <summary>An area whose construction takes longer than the time cards and a day's adverts make up.</summary>
    private static int LongSite => Base.RankDatas.Value.Keys
        .FirstOrDefault(area => TrainingUtil.GetRemainingTime(Base, area) / 60 > Held(Const.TimeCardID) + 100);

    protected override void Follow()
    {
        var sight = Next!;
        // Called for its effect alone: it records the sight as done. This comes before Look, so a
        // window that fails to open is not tried over and over.
        IsFirstTime(sight.Name);
        sight.Look();
    }

    /// <summary>
    /// The button on the home screen is the whole condition: while it is hidden the sight stays
    /// closed, with no feature to ask about.
    /// </summary>
    private Sight Behind<T>(Func<IPlaced> button)
        where T : class => new(typeof(T).Name, () => IsShown(button()), () => Hand.Open<T>(button()));

    /// <summary>
    /// Opens by the area's id and not by a button, and therefore needs the area to have a rank
    /// above 0.
    /// </summary>
    private Sight OnMap<T>(int area)
        where T : class =>
        new(typeof(T).Name, () => IsOpen(E_unlock.家园概览) && Base.RankOf(area) > 0, () => Hand.Open<T>(area));

    /// <param name="button">Goes to the window that has the button.</param>
    private Sight With<T>(E_unlock feature, Func<IPlaced> button)
        where T : class => new(typeof(T).Name, () => IsOpen(feature), () => Hand.Open<T>(button()));

    private HomeLevelDetailContent LevelCard() => Hand.Open<HomeLevelDetailContent>(StatusBar.FactoryLevel);

    private Panel_Shop Shop() => Hand.Open<Panel_Shop>(Home.btnShop);

    /// <summary>
    /// The slot lies inside a weekly pack that lets the player choose, so the tab must be turned
    /// before the pack is looked for.
    /// </summary>
    private InventoryItemUI SlotToChoose()
    {
        var window = Hand.Open<DailyPackgeContent>(Home.btnDailyPackage);
        Hand.Click(window.btnWeek);
        var pack = window.weekContent.packageItems.Find(one => SelfSelectShopCtrl.IsSelfSelectShop(one.ID, out _))!;
        // The search above dropped the slots, so the check is repeated on the found pack to get
        // them. They are places within its item list, and the first one is used.
        SelfSelectShopCtrl.IsSelfSelectShop(pack.ID, out var slots);
        return pack.itemList.itemUIs[slots[0]];
    }

    /// <summary>
    /// The button belongs to the status bar and not to the map. The map is entered first because
    /// the lookup, with autoCreate off, relies on the energy entry being there already.
    /// </summary>
    private Button MoreEnergy()
    {
        Exploring.Enter(Hand);
        return UIManager.It.UpdateStatusBar(ExplorationSystem.EnargyID, autoCreate: false, anim: 0)!.btnAdd!;
    }

    private void TryGiftCode()
    {
        var window = Hand.Open<GiftBagContent>(Hand.Open<SettingContent>(Home.btnSetting).btnGiftCode);
        Keyboard.Type("NOSUCHCODE");
        // The made-up code is meant to earn nothing. The click counts as done once the waiting
        // window has been seen, whatever the answer is.
        Hand.Click(window.btnFunc, Windows.HasSeen<WaitingContent>);
    }

    private void AskForPrice()
    {
        var window = Hand.Open<DailyPackgeContent>(Home.btnDailyPackage);
        Hand.Click(window.btnDaily);
        // The first pack with a visible purchase button leads to the cashier, and the visit ends
        // when that opens, with nothing confirmed. First throws if no such button is shown.
        Hand.Open<CashierContent>(window.dailyContent.packageItems.Select(pack => pack.btnGroup.btnIap).First(IsShown));
    }

    /// <summary>
    /// DearCamp only names a camp whose price is above the coins plus the current income: with 500
    /// and 200, a price of 701 qualifies and 700 does not. The upgrade button then brings up the
    /// shortage window instead of a purchase.
    /// </summary>
    private void BuyWithoutCoins() =>
        Hand.Open<CoinNotEnoughContent>(Hand.Open<MachineAreaContent>(DearCamp).incomeContent.btnFuncUpgrade);

    /// <summary>
    /// The sight is open only while none of the stones are held, so the upgrade button leads to the
    /// exchange.
    /// </summary>
    private void FeedWithoutStones() =>
        Hand.Open<CoinExchangePanel>(Hand.Open<InstructorBlessContent>(Home.btnInstructorBless).btnUpgrade);

    /// <summary>Cards are sold only after the day's adverts for them, so the player watches those, this once.</summary>
    private void HurryWithoutCards()
    {
        // LongSite is read once, before any advert. It compares with the cards held plus 100, so a
        // card gained in the loop could make it name another area or none.
        var button = Hand.Open<RankedAreaContent>(LongSite).rankContent.progressContent.btnTimeCardJump;
        // The same button leads to an advert offer or to the jewel window, and only the latter
        // ends the loop.
        while (!Windows.HasSeen<UseJewelExchangeContent>())
        {
            Hand.Click(button);
            Hand.Time.Idle(2);
            // The pause has given a window time to appear. If it is the advert offer, the advert
            // is watched until a card is held, and the button is then pressed again.
            if (Screens.Find<UseADExchangeContent>() is { } offer)
                Hand.Click(offer.btnAd, () => Held(Const.TimeCardID) > 0);
        }
    }

    /// <summary>
    /// Name is the key under which the visit is remembered, IsOpen must only look and not click,
    /// and Look does the walking.
    /// </summary>
    private sealed record Sight(string Name, Func<bool> IsOpen, Action Look);
}
