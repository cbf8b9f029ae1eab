using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Rewards.Features;

/// <summary>When a feature opens, and how: one row of the unlock table. Both conditions must hold.</summary>
public readonly record struct myCondition(
    ECondition condition0, int value0, ECondition condition1, int value1, E_unlockOpen openModel)
{
    private const ECondition Never = ECondition.出现偷懒的士兵;

    internal bool CanHold => ValueOf(Never) == null;

    /// <summary>Reads a row; null if it names a condition that does not exist.</summary>
    public static myCondition? Of(UnlockData row) =>
        Kind(row.condition1) is { } first
        && (row.condition2 == "" ? ECondition.none : Kind(row.condition2)) is { } second
            ? new myCondition(first, row.param1, second, row.param2, ModeOf(row))
            : null;

    /// <summary>The parameter of the condition of this kind, such as the home level to show on a lock.</summary>
    public int? ValueOf(ECondition kind) => condition0 == kind ? value0 : condition1 == kind ? value1 : null;

    internal static E_unlockOpen ModeOf(UnlockData row) =>
        row.backHome == 1 ? E_unlockOpen.回到主页再开启引导 : E_unlockOpen.静默开启;

    private static ECondition? Kind(string name) =>
        Enum.TryParse(name, out ECondition kind) && Enum.IsDefined(kind) ? kind : null;
}
