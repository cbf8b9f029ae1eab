using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Flights;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Ui;

/// <summary>
/// Icons that fly to a counter, and gains that pop up on the map. The flight is returned, so the caller can still
/// change its look in this frame; the result is null when there is no target.
/// </summary>
public sealed partial class UIManager
{
    private const double LiftSeconds = 1.2;
    private const float MapScale = .01f;

    /// <summary>No gains pop up in the first seconds of a run, in which offline income is paid.</summary>
    private const int QuietSeconds = 2;

    private readonly List<TempFlyShowUI> tempFlyShowUIs = [];

    private WorldRewardEffectUI? worldRewardPrefab;

    public UIResourceFlyEffect flyEffectPrefab { get; set; } = null!;

    /// <summary>Flies to the counter of this key, such as "item_1".</summary>
    public UIResourceFlyEffect? FlyMoneyUI2UI(string statusKey, IPlaced from, float showtime)
    {
        var item = statusBar.GetItemUI(statusKey);
        if (item == null)
            Log.Error("飞行目标货币未找到:" + statusKey);
        return FlyTo(item, from, showtime);
    }

    /// <summary>Flies to the item's counter, if it has one.</summary>
    public UIResourceFlyEffect? FlyMoneyUI2UI(int itemID, IPlaced from, float showtime) =>
        FlyTo(FreshCounterOf(itemID), from, showtime);

    /// <summary>Flies from one object to another, which is lifted over the windows meanwhile.</summary>
    /// <param name="effectPrefab">How it looks and sounds.</param>
    /// <param name="icon">Null uses the effect's own icon.</param>
    /// <param name="from">In a window or on the map.</param>
    /// <param name="to">The icons follow it when it moves.</param>
    /// <param name="showtime">Seconds until the effect disappears.</param>
    public UIResourceFlyEffect FlyMoneyUI2UI(
        UIResourceFlyEffect effectPrefab, Sprite? icon, IPlaced from, IPlaced to, float showtime)
    {
        var (start, end) = (from.Object.PlaceOnScreen(), to.Object.PlaceOnScreen());
        var effect = FlyMoneyUI2UI(effectPrefab, icon, start, end, showtime);
        effect.Follow(to.Object);
        to.Object.Parent?.Get<CounterRow>()?.KeepShown(to.Object, effect.Use);
        AddTempFlyUI(to.Object);
        return effect;
    }

    /// <summary>Flies from one screen position to another.</summary>
    public UIResourceFlyEffect FlyMoneyUI2UI(
        UIResourceFlyEffect effectPrefab, Sprite? icon, Vector2 from, Vector2 to, float showtime)
    {
        var effect = effectPrefab.Copy(GetLayerRoot(UILayer.top));
        if (icon != null)
            effect.SetIcon(icon);
        effect.Init(from, to, showtime);
        return effect;
    }

    /// <summary>The item's counter in either row as it is, without a refresh; null if it has none.</summary>
    public StatusBar.ItemUI? CounterOf(int itemID) =>
        statusBar.GetItemUI(StatusKey(itemID)) ?? DynamicBar.GetItemUI(StatusKey(itemID));

    /// <summary>The item's counter, refreshed unless it waits for a reward; null if it has none.</summary>
    public StatusBar.ItemUI? FreshCounterOf(int itemID) => BanStatusBarUpdate.Contains(itemID)
        ? CounterOf(itemID)
        : UpdateStatusBar(itemID, autoCreate: false, anim: 0);

    /// <summary>Draws the object over all windows for a moment, in which it takes no taps.</summary>
    public void AddTempFlyUI(SceneObject target)
    {
        if (UIPanelStack.It.Top()?.HasModule<HomeContent>() == true)
            return;
        var lift = tempFlyShowUIs.Find(one => one.innerCanvas.Object == target);
        if (lift == null)
            tempFlyShowUIs.Add(lift = new TempFlyShowUI(target.GetOrAdd<Canvas>()));
        lift.end_time = Clocks.Now + LiftSeconds;
        lift.SetShowing(true);
    }

    /// <summary>Pops up a count with the icon of the counter of this key, over something on the map.</summary>
    public void FlyMoneyInWorld(string key, IPlaced from, Vector2 offset, double count)
    {
        if (GameApp.GetUtility<TimeUtility>().EnterGameTimeReach(QuietSeconds) && statusBar.GetItemUI(key) is { } item)
            FlyMoneyInWorld(item.icon.Sprite, $"+{NumberSuffix.GetDoubleString(count)}", from, offset);
    }

    /// <summary>Pops up an icon and a text over something on the map. The offset is in map units.</summary>
    public WorldRewardEffectUI FlyMoneyInWorld(Sprite? icon, string count, IPlaced from, Vector2 offset)
    {
        var popup = Pool.Fetch(worldRewardPrefab ??= Res.GetPrefab<WorldRewardEffectUI>()!, headUIRoot);
        popup.Object.LocalScale = new Vector2(MapScale);
        popup.Show(from.Object.Position + offset, icon, count);
        popup.Follow(from, offset);
        return popup;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        bool hasEnded = false;
        for (int i = tempFlyShowUIs.Count - 1; i >= 0; i--)
        {
            if (tempFlyShowUIs[i].end_time >= Clocks.Now)
                continue;
            tempFlyShowUIs[i].SetShowing(false);
            tempFlyShowUIs.RemoveAt(i);
            hasEnded = true;
        }

        if (hasEnded)
            UIPanelStack.It.RefreshStackTopPanel();
    }

    private UIResourceFlyEffect? FlyTo(StatusBar.ItemUI? item, IPlaced from, float showtime) =>
        item?.go.Parent!.Get<CounterRow>()!.HasRoomFor(item.go) == true
            ? FlyMoneyUI2UI(flyEffectPrefab, item.icon.Sprite, from, item.go, showtime)
            : null;

    private sealed class TempFlyShowUI(Canvas canvas)
    {
        public Canvas innerCanvas => canvas;

        public double end_time { get; set; }

        public void SetShowing(bool showing) =>
            (canvas.OverrideOrder, canvas.Order, canvas.TakesPointer) = (showing, 1, !showing);
    }
}
