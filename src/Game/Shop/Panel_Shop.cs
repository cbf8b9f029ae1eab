using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Chests;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.NewcomerPacks;
using Kelvory.Game.Shop.Rows;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Shop;

/// <summary>The shop's window: its shelves, one below the other, and a menu that scrolls to each.</summary>
public sealed class Panel_Shop : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, ISample
{
    private const float ScrollSeconds = .3f;
    private const float LookSeconds = 1;

    public ScrollView scrollRect = null!;
    public ShopPackageContent packageContent = null!;
    [Node("packageContent/window/itemContent")] public List<ShopPackageItem> shopPackages = [];
    public ShopChestContent chestContent = null!;
    public Box jewelContent = null!;
    public List<ShopJewelItem> jewelItems = [];
    public Box instructoCoinContent = null!;
    public Box soldierCoinContent = null!;
    public Box mineCoinContent = null!;
    public Box coinContent = null!;
    public List<ShopCoinItem> coinItems = [];

    /// <summary>The shelves from the top. Each has the menu entry of the same index.</summary>
    public List<Box> menuContents = [];

    public List<Button> menuBtns = [];

    private (IPlaced Shelf, E_unlock Feature)[] gates = [];
    private (int Shelves, int RedPoints, int Pack) drawn;
    private double lookedAt;

    /// <summary>The shelf whose menu entry is highlighted.</summary>
    private Box? chosen;

    /// <summary>Where the list stands for the chosen shelf, which near the end is not the one at the top.</summary>
    private float focusedAt = float.NaN;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_商城抽奖, chestContent.items[0].btnOpen.button),
        new(E_click_action.按钮_商城关闭, Panel.ExitBtns[0]),
    ];

    /// <summary>Shows the shop alone and scrolls to a shelf, unless it is the top window already.</summary>
    public static void JumpTo(Func<Panel_Shop, IPlaced> section)
    {
        if (UIPanelStack.It.Top()?.HasModule<Panel_Shop>() == true)
            return;
        // The status bar lies over the shop, so its buttons can be clicked while the shop is closing.
        UIManager.It.OpenWhenFree<Panel_Shop>(UILayer.back, (shop, _) =>
        {
            shop.FocusContent(section(shop), ScrollSeconds);
            UIPanelStack.It.ShowAlone(shop.Panel);
        });
    }

    /// <summary>Opens the shop over the home screen, at its first shelf.</summary>
    public static void OpenAtTop()
    {
        var shop = UIManager.It.Open<Panel_Shop>(UILayer.back);
        shop?.FocusContent(shop.packageContent, 0);
    }

    /// <summary>The normalised position, 1 at the top, that centres a target of a list that runs downwards.</summary>
    public static float ScrollToTargetUniq_TtoB(ScrollView scrollRect, Box target)
    {
        var (content, view) = (scrollRect.Content!, scrollRect.Viewport.Size.Y);
        float depth = content.Max.Y - target.Bounds(content.Object).Center.Y;
        return 1 - Math.Clamp((depth - view / 2) / Math.Max(1, content.Size.Y - view), 0, 1);
    }

    /// <summary>The normalised position that brings a target of a list that runs upwards to the view's top.</summary>
    public static float ScrollToTargetUniq_BtoT(ScrollView scrollRect, Box target)
    {
        float view = scrollRect.Viewport.Size.Y;
        return Math.Clamp((target.AnchoredPosition.Y - view) / Math.Max(1, scrollRect.Content!.Size.Y - view), 0, 1);
    }

    public E_status_dynamic Status_show() => E_status_dynamic.managerCoin | E_status_dynamic.managerRankCoin;

    public override void OnInit()
    {
        gates =
        [
            (chestContent, E_unlock.商城_经理箱子), (jewelContent, E_unlock.商城_钻石), (coinContent, E_unlock.商城_金币收益),
            (instructoCoinContent, E_unlock.商城_经理币), (soldierCoinContent, E_unlock.商城_升星币),
            (mineCoinContent, E_unlock.商城_矿石),
        ];
        packageContent.Init();
        foreach (var (entry, shelf) in menuBtns.Zip(menuContents))
            entry.Clicked += () => FocusContent(shelf, ScrollSeconds);
        scrollRect.Moved += _ =>
        {
            // The wheel and a fling count as well as a drag; only the way to a chosen shelf does not.
            if (Pointer.IsHeld || !Tweens.IsPlaying(scrollRect))
                AutoFocusTab();
        };
    }

    public override void OnOpen()
    {
        EventManager.instance.Raise(new Event_HideStatusBarAddButton { isHide = true });
        SDKManager.LogEnterShop();
    }

    public override void OnClose() => EventManager.instance.Raise(new Event_HideStatusBarAddButton { isHide = false });

    public override void RefreshView()
    {
        ShowCounters(Const.MineKey, Const.Coinkey, Const.Jewelkey);
        drawn = Survey();
        ShowShelves();
        DrawShelves();
        CheckRedPoint();

        // The opener has chosen no shelf, or the chosen one has gone.
        if (chosen?.Object.Active != true)
        {
            focusedAt = float.NaN;
            Layouts.RebuildNow(scrollRect.Content!.Object);
            AutoFocusTab();
        }
    }

    /// <summary>Scrolls a shelf to the top of the view, as far as the list goes. A hidden one means the top.</summary>
    public void FocusContent(IPlaced target, float moveTime)
    {
        // An opener calls this before the first refresh.
        ShowShelves();
        var content = scrollRect.Content!;
        Layouts.RebuildNow(content.Object);
        float end = Math.Max(0, content.Size.Y - scrollRect.Viewport.Size.Y);
        bool isTaught = GameApp.GetSystem<GuideSystem>().ShowGuide();
        float goal = target.Object.Active && !isTaught ? Math.Clamp(TopOf(target.Object.Box!), 0, end) : 0;
        scrollRect.Stop();
        Tweens.Kill(scrollRect);
        content.SlideYTo(goal, isTaught ? 0 : moveTime).OnRealTime().WithId(scrollRect);
        Highlight(target.Object.Active ? target.Object.Box : menuContents.Find(shelf => shelf.Object.Active));
        focusedAt = goal;
    }

    /// <summary>Highlights the entry of the last shelf whose top has passed the top of the view.</summary>
    public void AutoFocusTab()
    {
        float scrolled = scrollRect.Content!.AnchoredPosition.Y;
        if (Math.Abs(scrolled - focusedAt) < 1)
            return;
        Box? passed = null;
        foreach (var shelf in menuContents)
        {
            if (shelf.Object.Active && (passed == null || scrolled > TopOf(shelf)))
                passed = shelf;
        }

        focusedAt = float.NaN;
        Highlight(passed);
    }

    public void CheckRedPoint()
    {
        var dots = GameApp.GetSystem<RedPointSystem>();
        bool hasFreeJewels = ShopCtrl.CheckFreeJewelRedPoint();
        dots.Check(EntryOf(chestContent.RT), ShopCtrl.CheckFreeChestRedPoint() || ShopCtrl.HasChestCount() > 0);
        dots.Check(EntryOf(jewelContent), hasFreeJewels);
        dots.Check(jewelItems[0].btnGroup, hasFreeJewels);
        dots.Check(EntryOf(coinContent), ShopCtrl.HasCoinCount() > 0);
        foreach (var row in coinItems)
            dots.Check(row.btnGroup, ShopCtrl.HasCoinCount(IncomeGoods.GetItemID(row.ID)) > 0);
    }

    /// <summary>Puts a newcomer pack on the pack shelf and returns its row; null if the template has none.</summary>
    public ShopPackageItem? ShowPackage(int ID)
    {
        var row = FindPackageUI(ID);
        if (row != null)
            packageContent.Show(row);
        return row;
    }

    public void HidePackage(int ID) => packageContent.Remove(ID);

    public ShopPackageItem? FindPackageUI(int ID)
    {
        var row = shopPackages.Find(pack => pack.ID == ID);
        if (row == null)
            Log.Error($"没有找到对应的礼包:ID={ID}");
        return row;
    }

    public void ShowSample()
    {
        ShowPackage(LevelPackageCtrl.packageIds[0])?.timeT.Run(Time.GetSecondsToTomorrow);
        DrawShelves();
        Highlight(packageContent.RT);
    }

    protected override void OnUpdate()
    {
        // A shelf may open, a day may turn and a pack may end while the player looks.
        if (Panel.State != UIPanel.PanelState.Opened || Clocks.RealNow - lookedAt < LookSeconds)
            return;
        lookedAt = Clocks.RealNow;
        if (UIPanelStack.It.Top() == Panel && Survey() != drawn)
            RefreshView();
    }

    private (int Shelves, int RedPoints, int Pack) Survey()
    {
        int shelves = 0;
        foreach (var (_, feature) in gates)
            shelves += ShopCtrl.IsOpen(feature) ? 1 : 0;
        LevelPackageCtrl.GetCurrentPackage(out int pack, out _);
        return (shelves, ShopCtrl.CheckRedPointAll(), pack);
    }

    private void ShowShelves()
    {
        foreach (var (shelf, feature) in gates)
            shelf.Object.Active = ShopCtrl.IsOpen(feature);
        if (LevelPackageCtrl.GetCurrentPackage(out int offered, out _))
            ShowPackage(offered);
        foreach (var row in shopPackages.Where(row => row.ID != offered))
            HidePackage(row.ID);
        packageContent.RefreshView();
        foreach (var (entry, shelf) in menuBtns.Zip(menuContents))
            entry.Object.Active = shelf.Object.Active;
    }

    private void DrawShelves()
    {
        if (chestContent.Object.Active)
            chestContent.RefreshView();
        foreach (var row in scrollRect.Object.AllBelow<ShopItemBase>(hidden: false))
            row.RefreshView();
    }

    /// <summary>How far the list is scrolled when the shelf is at the top of the view.</summary>
    private float TopOf(Box shelf) => scrollRect.Content!.Max.Y - shelf.Bounds(scrollRect.Content.Object).Max.Y;

    private Button EntryOf(Box shelf) => menuBtns[menuContents.IndexOf(shelf)];

    private void Highlight(Box? shelf)
    {
        chosen = shelf;
        for (int i = 0; i < menuBtns.Count; i++)
        {
            string sprite = menuContents[i] == shelf ? "shop_icn_tap2" : "shop_icn_tap1";
            menuBtns[i].Object.Get<Image>()!.Sprite = Sprites.Get(sprite);
        }
    }
}
