using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Ui;

/// <summary>Keeps the status bar in step with the coins and the inventory.</summary>
public sealed partial class UIManager
{
    private const float ItemSeconds = .3f;
    private const float CurrencySeconds = .2f;
    private const float IncomeSeconds = 1;

    /// <summary>The items that get a counter as soon as they change or a window asks for one.</summary>
    private static readonly int[] canAutoCreateStatusItemIDs =
    [
        Const.CoinID, Const.JewelID, Const.StarID, Const.MineID, Const.TimeCardID, 82, Const.BlessID1, Const.BlessID2,
        16, 92,
    ];

    public StatusBar statusBar = null!;

    /// <summary>Items whose counters wait, because a reward is still flying to them.</summary>
    public List<int> BanStatusBarUpdate { get; } = [];

    /// <summary>Animates an item's counter to the player's amount; null if the item has no counter.</summary>
    public StatusBar.ItemUI? UpdateStatusBar(int itemID) =>
        UpdateStatusBar(itemID, canAutoCreateStatusItemIDs.Contains(itemID), ItemSeconds);

    /// <inheritdoc cref="UpdateStatusBar(int)"/>
    public StatusBar.ItemUI? UpdateStatusBar(int itemID, bool autoCreate, float anim) => UpdateSpecialStatusBar(itemID)
        ?? (autoCreate || CounterOf(itemID) != null ? ShowHeld(itemID, anim) : null);

    /// <summary>The quicker refresh of the coins, and of jewels and ore while some are held; otherwise null.</summary>
    public StatusBar.ItemUI? UpdateSpecialStatusBar(int itemID) =>
        itemID == Const.CoinID || (itemID is Const.JewelID or Const.MineID && Held(itemID) > 0)
            ? ShowHeld(itemID, CurrencySeconds)
            : null;

    /// <summary>Makes the counters that a window asks for and the bar does not have yet.</summary>
    public void AutoShowStatusBarItem(Event_StatusBarLimitShow e)
    {
        foreach (string key in e.keys.Where(key => statusBar.GetItemUI(key) == null))
        {
            foreach (int itemID in canAutoCreateStatusItemIDs.Where(id => StatusKey(id) == key))
                ShowHeld(itemID, 0);
        }
    }

    /// <summary>Sets the bar up as soon as the game can be played. Once in a game.</summary>
    internal async Task InitFactoryStatus()
    {
        await Wait.Until(static () => Startup.Inited, Life);
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        unlocks.ToggleShow(E_unlock.顶部状态数值, statusBar.content);
        var jewels = ShowHeld(Const.JewelID, 0);
        var coins = ShowHeld(Const.CoinID, 0);
        ShowHeld(Const.MineID, 0).go.Active = false;
        unlocks.Registor(E_unlock.时代地标, () => ShowHeld(Const.MineID, 0));

        SaveMgr.It.mainFactory.Coin.AddListener(OnCoinsChanged, true, Life);
        SaveMgr.It.InventoryCtrl.OnChanged += OnInventoryChanged;
        DynamicBar.Init();
        unlocks.Registor(E_unlock.商城, () =>
        {
            coins.AddClick(() => Panel_Shop.JumpTo(shop => shop.coinContent));
            jewels.AddClick(() => Panel_Shop.JumpTo(shop => shop.jewelContent));
        });
        EventManager.instance.AddListener<Event_StatusBarLimitShow>(AutoShowStatusBarItem, Life);
    }

    private static string StatusKey(int itemID) => itemID == Const.CoinID ? Const.Coinkey : $"item_{itemID}";

    private static int Held(int itemID) => SaveMgr.It.InventoryCtrl.GetCountByID(itemID);

    private void OnCoinsChanged()
    {
        if (!BanStatusBarUpdate.Contains(Const.CoinID))
            ShowHeld(Const.CoinID, IncomeSeconds);
    }

    private void OnInventoryChanged(string key, InventoryCtrl.InventoryChangeData change)
    {
        if (BanStatusBarUpdate.Contains(change.id))
            return;
        // A counter that is created here must not appear among those that the top window has chosen.
        bool isNew = CounterOf(change.id) == null;
        if (UpdateStatusBar(change.id) is { } counter && isNew)
            counter.go.Active = statusBar.IsWanted(StatusKey(change.id));
    }

    private StatusBar.ItemUI ShowHeld(int itemID, float seconds)
    {
        string key = StatusKey(itemID);
        if (DynamicBar.GetItemUI(key) is { } lower)
        {
            lower.ShowCount(Held(itemID), seconds);
            return lower;
        }

        var icon = statusBar.GetItemUI(key) == null ? GameApp.GetUtility<UIUtility>().GetCoinSpriteById(itemID) : null;
        return itemID == Const.CoinID
            ? statusBar.Show(key, SaveMgr.It.mainFactory.Coin.Value, icon, seconds)
            : statusBar.Show(key, Held(itemID), icon, seconds);
    }
}
