using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Features;

/// <summary>
/// Decides which features are open: those that were opened permanently, and those whose row of the unlock table holds
/// now. It also shows their buttons, runs what waits for them and begins their tutorials; see docs/unlocks.md.
/// </summary>
public sealed partial class UnlockUtility
{
    /// <summary>Up to this step of the tutorial the preview of the next era is not remembered.</summary>
    private const int EraPreviewStep = 1300;

    private bool _debug_open_all;

    /// <summary>Never open, whatever the table or a saved game says.</summary>
    public static IReadOnlySet<E_unlock> LockForce { get; } =
        new HashSet<E_unlock> { E_unlock.士兵偷懒, E_unlock.引导_订单二次, E_unlock.挑战2, E_unlock.雕像石头链式礼包 };

    /// <summary>The unlock table; empty before <see cref="SetScriptable"/>.</summary>
    public Dictionary<E_unlock, myCondition> MyDictionary { get; } = [];

    /// <summary>The feature that is being presented as new.</summary>
    public E_unlock TempUnlock { get; private set; }

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>
    /// Reads the table and begins to watch. Called once, after the tables and the saved game are loaded.
    /// </summary>
    public void SetScriptable()
    {
        foreach (var row in TableManager.It.table.UnlockDataByKey.Values)
        {
            if (Enum.TryParse(row.Key, out E_unlock feature) && myCondition.Of(row) is { } condition)
                MyDictionary[feature] = condition;
            else
                Log.Error($"The unlock row {row.Key} names an unknown feature or condition.");
        }

        if (Save.guide_index <= EraPreviewStep)
            Save.unlock_hash.Remove(E_unlock.时代变迁预告);
        BeginWatching();
    }

    /// <summary>Whether the feature is open. It has no side effects.</summary>
    public bool CheckForceOpen(E_unlock type)
    {
        if (LockForce.Contains(type))
            return false;
        if (Save.unlock_hash.Contains(type))
            return true;
        if (MyDictionary.TryGetValue(type, out var condition))
            return _checkAllConditionReach(condition);
        // Before the table is read every feature is closed, and that is not an error.
        if (MyDictionary.Count > 0)
            Log.Error($"检查解锁参数异常  不存在{type} 设为未解锁");
        return false;
    }

    /// <summary>False for a closed feature that no progress will open: its lock should promise no level.</summary>
    public bool CanOpen(E_unlock type) =>
        CheckForceOpen(type)
        || (!LockForce.Contains(type) && MyDictionary.TryGetValue(type, out var condition) && condition.CanHold);

    /// <summary>Says in a toast how a closed feature opens.</summary>
    /// <param name="feature">The feature.</param>
    /// <param name="key">The key of the text, in which {0} is the home level that the feature needs.</param>
    public void ShowClosedTip(E_unlock feature, [LanguageKey] string key)
    {
        int? level = MyDictionary.GetValueOrDefault(feature).ValueOf(ECondition.家园星级);
        UIManager.It.ShowTips(LanguageConfig.Format(key, level ?? 0))?.MakeWayForWindows();
    }

    /// <summary>Opens the feature permanently.</summary>
    public void SetForceUnlock(E_unlock type)
    {
        if (!LockForce.Contains(type) && Save.unlock_hash.Add(type))
            GameApp.SendCommand(new Command_save());
    }

    public void SetForceTempUnlock(E_unlock type) => TempUnlock = type;

    /// <summary>For testers: from now on every condition holds, and features open without their tutorials.</summary>
    public void debug_openAll()
    {
        _debug_open_all = true;
        RetestButtons();
    }
}
