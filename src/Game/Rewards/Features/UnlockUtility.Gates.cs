using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Features;

// The buttons and actions that wait for a locked feature. They are checked again whenever a game value changes.
public sealed partial class UnlockUtility
{
    private const float FirstLookDelay = 1;
    private const float LookInterval = .5f;

    private static readonly ECondition[] Kinds = Enum.GetValues<ECondition>();

    private readonly OrderedDictionary<E_unlock, SceneObject?> _unlockBtns = [];
    private readonly List<Unlock_check> unlocks = [];

    /// <summary>The game's values at the last check, by kind.</summary>
    private readonly int?[] _c_gameValues = new int?[Kinds.Length];

    /// <summary>A feature's conditions hold, but its tutorial cannot be played yet.</summary>
    private bool isLessonWaiting;

    /// <summary>How many actions wait for their features. The number must not grow while the game is idle.</summary>
    public int WaitingCount => unlocks.Count;

    /// <summary>
    /// Whether the feature is open, opening it if its conditions hold. The button of a closed feature is hidden, and
    /// the first one given is shown when the feature opens.
    /// </summary>
    public bool CheckUnlock_withBtn(E_unlock type, SceneObject? btn)
    {
        if (LockForce.Contains(type))
            return false;
        if (Save.unlock_hash.Contains(type))
        {
            Show(btn, true);
            return true;
        }

        if (!MyDictionary.TryGetValue(type, out var condition))
        {
            Log.Error($"检查解锁参数异常  不存在{type}");
            return false;
        }

        if (!_checkAllConditionReach(condition))
        {
            if (!_unlockBtns.TryGetValue(type, out var first) || first is { IsDestroyed: true })
                _unlockBtns[type] = btn;
            Show(btn, false);
            return false;
        }

        if (_backMainShowGetSequence)
            return false;
        if (!_debug_open_all && !Guide.CanTeach(type))
        {
            isLessonWaiting = true;
            return false;
        }

        _unlockBtns.Remove(type);
        if (_debug_open_all || condition.openModel == E_unlockOpen.静默开启)
            Open(type, btn);
        else
            ReturnHomeFor(type, btn, condition.openModel);
        return true;
    }

    /// <summary>
    /// Runs the action once, when the feature is open and the start-up over, and opens the feature permanently. It
    /// never runs for a feature that opens with a tutorial.
    /// </summary>
    /// <param name="key">An action that still waits for this feature under the same key is dropped.</param>
    public void Registor(E_unlock type, Action action, object? key = null) => Queue(type, action, key);

    /// <summary>Hides the object until the feature opens. It may be called again at every refresh.</summary>
    public void ToggleShow(E_unlock type, SceneObject target)
    {
        target.Active = false;
        unlocks.RemoveAll(static check => check.Key is SceneObject { IsDestroyed: true });
        if (!LockForce.Contains(type))
            Queue(type, () => Show(target, true), target);
    }

    /// <summary>Tests the waiting buttons and actions now.</summary>
    public void CheckForceOpenSoon()
    {
        RetestButtons();
        // Newest first, from a copy: an action may queue others.
        foreach (var check in Enumerable.Reverse(unlocks).ToList())
        {
            if ((_debug_open_all || IsDue(check)) && unlocks.Remove(check))
                Run(check);
        }
    }

    private static void Show(SceneObject? one, bool shown)
    {
        if (one.Exists())
            one.Active = shown;
    }

    private void Open(E_unlock type, SceneObject? button)
    {
        Show(button, true);
        SetForceUnlock(type);
    }

    private void Queue(E_unlock type, Action action, object? key)
    {
        if (!TableManager.It.IsLoaded || !TableManager.It.table.UnlockDataByKey.TryGetValue($"{type}", out var row))
        {
            Log.Error($"不存在的解锁项  {type}");
            return;
        }

        if (key != null)
            unlocks.RemoveAll(earlier => earlier.Unlock == type && key.Equals(earlier.Key));
        var check = new Unlock_check(type, action, myCondition.ModeOf(row) != E_unlockOpen.静默开启, key);
        if (IsDue(check))
            Run(check);
        else
            unlocks.Add(check);
    }

    private bool IsDue(Unlock_check check) => Startup.Inited && !check.IsGuide && CheckForceOpen(check.Unlock);

    private void Run(Unlock_check check)
    {
        Failures.Catch(check.Function, check.Unlock);
        SetForceUnlock(check.Unlock);
    }

    private void RetestButtons()
    {
        foreach (var (type, button) in _unlockBtns.ToList())
            CheckUnlock_withBtn(type, button);
    }

    private void BeginWatching()
    {
        // Tutorials have no button that would trigger the check.
        foreach (var (type, condition) in MyDictionary.OrderBy(row => row.Key))
        {
            if (condition.openModel != E_unlockOpen.静默开启 || type is E_unlock.引导_战斗 or E_unlock.引导_经理抽奖)
                CheckUnlock_withBtn(type, null);
        }

        UIPanel.OnAnyCloseEnd += _ => OnWindowClosed();
        _circleCheck().Forget();
    }

    private void OnWindowClosed()
    {
        // What a tutorial was waiting for, such as a hero, may have been obtained in that window.
        if (isLessonWaiting)
            Array.Clear(_c_gameValues);
        isLessonWaiting = false;
        _whenAllPopCloseCheck();
    }

    private async Task _circleCheck()
    {
        await Wait.Until(static () => Startup.Inited);
        await Wait.Seconds(FirstLookDelay);
        Action look = Look;
        while (true)
        {
            await Wait.Seconds(LookInterval);
            Failures.Catch(look, nameof(UnlockUtility));
        }
    }

    private void Look()
    {
        if (Factory.It == null || _backMainShowGetSequence)
            return;
        // First, so that the lesson on collecting an order follows the one on accepting it.
        if (Factory.It.indentCenter is { } orders)
            OfferOrderTutorials(orders.state);
        bool changed = false;
        foreach (var kind in Kinds)
        {
            int value = _getGameValue(kind);
            changed |= _c_gameValues[(int)kind] != value;
            _c_gameValues[(int)kind] = value;
        }

        if (changed)
            CheckForceOpenSoon();
    }

    /// <summary>An action that waits for its feature. One that only shows an object has that as its key.</summary>
    private sealed record Unlock_check(E_unlock Unlock, Action Function, bool IsGuide, object? Key);
}
