/*
 * Keeps the counters in itemUIs under their keys and decides which of them are visible. Init has
 * to run first: it creates the counters, hangs the recruitment button on the one for people,
 * subscribes to the events and then sets _initOver, which lets OnUpdate work. Events bring
 * numbers, texts and flying icons, while people and power are polled every ten frames. Visibility
 * goes through _showByFlags, which gets its flags from an event or, while no other window is on
 * top, from HomeFlags.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Status;
using static Kelvory.Game.Home.E_status_dynamic;

namespace Kelvory.Game.Home;

/// <summary>
/// The half of the status bar that depends on the window on top: the home level, the heroes' coins, the income, the
/// people on the map and the battle power.
/// </summary>
public sealed partial class StatusBar_dynamic : UIBase
{
    private const string PeopleKey = "ScenePersonNums";
    private const string ForceKey = "BattleForce";
    private const int FramesBetweenLooks = 10;
    private const float CountSeconds = .3f;
    private const float CloseSeconds = .1f;

    [Node("dynamicContent")] public SceneObject content = null!;
    [Node("dynamicItem")] public SceneObject itemPrefab = null!;
    public Button FactoryLevel = null!;
    public Label factoryLevelT = null!;
    public Image headImg = null!;

    private readonly Dictionary<string, StatusBar.ItemUI> itemUIs = [];
    private SceneObject? fullWarning;
    /// <summary>
    /// Null until the first draw, so that even 0/0 counts as a change then.
    /// </summary>
    private (int Count, int Max)? shownPeople;
    /// <summary>
    /// Starts at 0, which is also what Init puts on the counter, so a power of 0 needs no redraw.
    /// </summary>
    private int shownPower;
    private bool _initOver;

    /// <summary>The counters that the home screen wants. Before the game runs it wants none.</summary>
    public static E_status_dynamic HomeFlags => !Startup.Inited ? none
        : scenePersonNum | income | (Unlocks.CheckForceOpen(E_unlock.战斗按钮) ? battleForce : none);

    public Button? peopleButton { get; private set; }

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    public StatusBar.ItemUI? GetItemUI(string key) => itemUIs.GetValueOrDefault(key);

    /// <summary>
    /// Creates the counters and subscribes them to the game. Called once, when the game becomes playable.
    /// </summary>
    public void Init()
    {
        var utility = GameApp.GetUtility<UIUtility>();
        var inventory = SaveMgr.It.InventoryCtrl;
        foreach (int id in (int[])[Const.ManagerCoinID, Const.ManagerRankCoinID])
            Show($"item_{id}", inventory.GetCountByID(id), utility.GetCoinSpriteById(id), 0);
        // Creates the counter with a placeholder of 0, because the overload for texts ignores a
        // key that has no counter.
        Show(Const.StatusIncomekey, 0, SpriteHelper.GetSprite("main_icn_earn"), 0);
        Show(PeopleKey, 0, SpriteHelper.GetSprite("main_icn_people"), 0);
        Show(ForceKey, 0, SpriteHelper.GetSprite("main_icn_fihgt"), 0);
        // The base may take a second to announce it.
        double perMinute = IncomeUtil.GetAllMachineIncome_PerMin(SaveMgr.It.mainFactory, calc_boost: true);
        Show(Const.StatusIncomekey, NumberSuffix.GetDoubleString(perMinute) + LanguageConfig.Get("每分钟"));

        // The button is copied into the people counter, so that counter has to exist by now.
        // ShowPeople in turn needs the warning found below.
        peopleButton = Templates.Load<Button>("UI/Home/WarningButton")!.Copy(itemUIs[PeopleKey].go);
        peopleButton.Clicked += () => OpenRecruitment().Forget();
        fullWarning = peopleButton.Object.Find("warning");
        FactoryLevel.Clicked += OpenLevelCard;
        Unlocks.ToggleShow(E_unlock.家园等级, FactoryLevel.Object);

        SaveMgr.It.mainFactory.FactoryLevel.AddListener(() => ShowLevel().Forget(), true, Life);
        EventManager.instance.AddListener<Event_flush_statusBar_dynamic_show>(e => _showByFlags(e.flags), Life);
        EventManager.instance.AddListener<Event_flush_statusBar_show_num>(OnNumber, Life);
        EventManager.instance.AddListener<Event_fly_inventory_effect>(OnFly, Life);
        _initOver = true;
        _showByFlags(HomeFlags);
        UIManager.ShowChosenCounters();
        ShowPeople();
    }

    /// <summary>Animates a counter to a number. The icon is used only if the counter is new.</summary>
    public void Show(string key, double count, Sprite? icon, float anim_time)
    {
        // A number for an unknown key creates its counter. _showByFlags hides it at its next run
        // unless the key is one of those listed there.
        if (!itemUIs.TryGetValue(key, out var item))
            (item = itemUIs[key] = new StatusBar.ItemUI(itemPrefab, content)).SetIcon(icon);
        item.ShowCount(count, anim_time, abridged: key != Const.Jewelkey);
    }

    /// <summary>Puts a text on a counter, if there is one.</summary>
    public void Show(string key, string endStr) => GetItemUI(key)?.ShowText(endStr);

    protected override void OnUpdate()
    {
        if (!_initOver || Clocks.Frame % FramesBetweenLooks != 0)
            return;
        // Applied again at each look, so a counter whose feature has just been unlocked appears
        // without an event. Flags sent while the home screen is on top therefore last ten frames
        // at most; under another window they stay.
        if (!GameApp.GetSystem<BackLobbyExcuteSystem>().AnyPopOpen())
            _showByFlags(HomeFlags);
        ShowPeople();
        ShowPower();
    }

    protected override void OnLateUpdate()
    {
        foreach (var item in itemUIs.Values)
            item.NoteWhatIsSeen();
    }

    private static void OpenLevelCard()
    {
        if (!UIManager.It.IsOpen<Panel_Shop>())
            UIManager.It.Open<HomeLevelDetailContent>(UILayer.front);
    }

    private async Task ShowLevel()
    {
        // It waits for the star that is still flying to it.
        await Wait.Until(static () => !UIManager.It.BanStatusBarUpdate.Contains(Const.StarID), Life);
        // Read after the wait, so if the level rises twice meanwhile, both calls write the newest
        // one.
        factoryLevelT.Text = $"{SaveMgr.It.mainFactory.FactoryLevel.Value}";
    }

    private void _showByFlags(E_status_dynamic flags)
    {
        bool isOpen = Unlocks.CheckForceOpen(E_unlock.顶部状态数值);
        foreach (var (key, item) in itemUIs)
        {
            // The switch is evaluated as a whole and then combined with isOpen: while the bar is
            // locked, no flag can show a counter. With scenePersonNum and income set, those two
            // appear and the coins and the power are hidden.
            item.go.Active = isOpen && key switch
            {
                Const.ManagerCoinKey => (flags & managerCoin) != 0 && Unlocks.CheckForceOpen(E_unlock.经理按钮),
                Const.ManagerRankCoinKey => (flags & managerRankCoin) != 0,
                Const.StatusIncomekey => (flags & income) != 0,
                PeopleKey => (flags & scenePersonNum) != 0,
                ForceKey => (flags & battleForce) != 0 && Unlocks.CheckForceOpen(E_unlock.顶部战力数值),
                _ => false,
            };
        }

        // While the bar is locked, the level button keeps the state it has.
        if (isOpen)
            FactoryLevel.Object.Active = (flags & hideHomeStar) == 0;
    }

    private void ShowPeople()
    {
        if (Factory.It == null)
            return;
        int max = RecruitUtil.FactoryMaxPersonNums();
        // With 23 people and room for 20 this gives 20, so the label reads 20/20 and the test for
        // equality below also covers an overfull map.
        int count = Math.Clamp(MapParam.person_SceneNum, 0, max);
        if (shownPeople == (count, max))
            return;
        shownPeople = (count, max);
        Show(PeopleKey, $"{count}/{max}");
        fullWarning!.Active = count == max;
        itemUIs[PeopleKey].bg.Sprite = SpriteHelper.GetSprite(count == max ? "main_pic_czdired" : "main_pic_czdi");
    }

    private void ShowPower()
    {
        // Stored and animated only on a change; otherwise the count would start anew at each look.
        int power = GameApp.GetSystem<FightSystem>().GetAllOnlinePower();
        if (power != shownPower)
            Show(ForceKey, shownPower = power, null, CountSeconds);
    }

    private async Task OpenRecruitment()
    {
        // A tap does nothing if recruitment is already on top, instead of closing and reopening
        // it.
        if (UIPanelStack.It.Top()?.HasModule<AreaRecruitContent>() == true)
            return;
        // Closes the popups first and gives them a tenth of a second before recruitment is
        // requested.
        UIPanelStack.It.ClosePopPanelExceptConstView();
        await Wait.Seconds(CloseSeconds, Clock.Real, Life);
        UIManager.It.OpenWhenFree<AreaRecruitContent>();
    }

    private void OnNumber(Event_flush_statusBar_show_num e)
    {
        // A text wins over the number and ignores anim_time. For an unknown key the number creates
        // a counter without an icon, while the text is dropped.
        if (string.IsNullOrEmpty(e.showStr))
            Show(e.flag, e.showNum, null, e.anim_time);
        else
            Show(e.flag, e.showStr);
    }

    private void OnFly(Event_fly_inventory_effect e)
    {
        // The counter supplies both the sprite that flies and the place it flies to, so without
        // one there is nothing to animate.
        if (GetItemUI(e.key) is not { } item)
        {
            Log.Error("itemui没对应key");
            return;
        }

        UIManager.It.FlyMoneyUI2UI(UIManager.It.flyEffectPrefab, item.icon.Sprite, e.from, item.go, e.duration)
            .LimitTo(e.count);
    }
}
