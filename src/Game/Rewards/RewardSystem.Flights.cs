using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Ui.Flights;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards;

// A reward flies to its counter or button, and the counter waits until it has landed.
public sealed partial class RewardSystem
{
    private const float FlightSeconds = 2;
    private const float HoldSeconds = 1.5f;
    private const float RiseSeconds = .3f;
    private const string StarEffect = "UI_资源栏资源飞入特效_星星";

    /// <summary>A chest can hold chips of twenty heroes, and all go to one button.</summary>
    private const int MostIconsToAButton = 5;

    private readonly Dictionary<int, TimelineTool.ITimeline> releases = [];

    /// <summary>Called first for every flight, so that a feature can give its items their own target.</summary>
    public event Action<SceneObject, RewardData>? SpecialRewardFlyUIFunc;

    /// <summary>Flies a reward from where it was won. Call it before the grant, or in the same frame.</summary>
    public void RewardFlyUIFunc(IPlaced from, RewardData rd)
    {
        if (rd is { Count: 0, BigCount: 0 })
            return;
        HoldCounter(rd.ID);
        SpecialRewardFlyUIFunc?.Invoke(from.Object, rd);
        var flight = Fly(from.Object, rd);
        flight?.LimitTo(rd.Count + rd.BigCount);
        if (rd.ID == Const.JewelID)
            flight?.landSound = "ui_jewel";
    }

    /// <summary>Flies rewards from their slots long after the grant. Hidden counters wait for them.</summary>
    public void FlyGranted(IReadOnlyList<RewardData> granted, IEnumerable<IPlaced> slots)
    {
        foreach (var same in granted.GroupBy(entry => entry.ID))
        {
            if (same.Sum(entry => entry.Count + entry.BigCount) is > 0 and double amount)
                UIManager.It.FreshCounterOf(same.Key)?.HoldBack(amount);
        }

        foreach (var (reward, slot) in granted.Zip(slots))
            RewardFlyUIFunc(slot, reward);
    }

    private static UIResourceFlyEffect? Fly(SceneObject from, RewardData rd)
    {
        var (ui, id) = (UIManager.It, rd.ID);
        if (id is Const.ManagerCoinID or Const.ManagerRankCoinID)
        {
            EventManager.instance.Raise(new StatusBar_dynamic.Event_fly_inventory_effect
            {
                from = from,
                key = $"item_{id}",
                duration = FlightSeconds,
                count = rd.Count,
            });
            return null;
        }

        // Nothing flies to the empty position of a button that is not shown yet.
        if (HomeTarget(ui.lobbyContent.prefabOrInstance, id) is not { Object.Active: true } target)
            return ui.FlyMoneyUI2UI(id, from, FlightSeconds);
        var flight = id == Const.StarID
            ? ui.FlyMoneyUI2UI(ui.Res.GetPrefab<UIResourceFlyEffect>(StarEffect)!, null, from, target, FlightSeconds)
            : ui.FlyMoneyUI2UI(ui.flyEffectPrefab, ItemRows.Of(id).Icon(), from, target, FlightSeconds);
        flight.LimitTo(MostIconsToAButton);
        return flight;
    }

    /// <summary>The button of the home screen that opens the window in which the item is used.</summary>
    private static IPlaced? HomeTarget(HomeContent? home, int id) => id switch
    {
        Const.StarID => home?.starBtn,
        10 or 11 or (>= 101 and <= 103) => home?.btnShop,
        12 => home?.btnLuckySpin,
        15 => home?.Object.FindBelow("IndentMiniContent"),
        81 or 96 => home?.btnActive,
        91 => home?.btnLimitActive,
        94 => home?.btnIAPPassport,
        95 => home?.task7Day_btn,
        >= 1001 and <= 1099 => home?.btnInstructor,
        _ => null,
    };

    private void HoldCounter(int id)
    {
        var ui = UIManager.It;
        TimelineTool.Kill(releases.GetValueOrDefault(id));
        if (!ui.BanStatusBarUpdate.Contains(id))
            ui.BanStatusBarUpdate.Add(id);
        ui.CounterOf(id)?.number.TakeBackNewRun();
        releases[id] = TimelineTool.DelayRun(HoldSeconds, () =>
        {
            ui.BanStatusBarUpdate.Remove(id);
            // No counter is created: one for stars would count the inventory, which holds no stars.
            ui.UpdateStatusBar(id, autoCreate: false, RiseSeconds);
        });
    }
}
