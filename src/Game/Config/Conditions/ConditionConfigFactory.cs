/*
 * Looks up the keyword of a parsed call in allTypes, makes a new condition and lets it read its
 * arguments. The combinations pass each of their arguments back through Create, so calls can be
 * nested. What comes out is a tree whose IsAchieved asks its children anew at each call.
 */
namespace Kelvory.Game.Config.Conditions;

/// <summary>Makes the condition for a rule call such as "Or(False,FactoryLevel(5))".</summary>
public static class ConditionConfigFactory
{
    /// <summary>The condition class for each keyword.</summary>
    public static IReadOnlyDictionary<string, Func<ConditionCanFromConfig>> allTypes { get; } =
        new Dictionary<string, Func<ConditionCanFromConfig>>
        {
            ["True"] = () => new ConditionTrue(),
            ["False"] = () => new ConditionFalse(),
            ["Or"] = () => new ConditionOr(),
            ["All"] = () => new ConditionAnd(),
            ["And"] = () => new ConditionAnd(),
            ["FactoryLevel"] = () => new ConditionFactoryLevel(),
        };

    /// <summary>An unknown keyword is logged and gives a condition that never holds.</summary>
    public static ConditionBase Create(ConfigClassData config) =>
        ConfigClassDataUtil.Create(config, allTypes) ?? new ConditionFalse();

    /// <summary>
    /// Keeps the order of the calls and drops none, since an unknown keyword still yields a
    /// condition.
    /// </summary>
    public static List<ConditionBase> Create(IEnumerable<ConfigClassData> configs) => [.. configs.Select(Create)];

    /// <summary>
    /// For conditions made in code; the function runs at each check, so its result may change over
    /// time.
    /// </summary>
    public static ConditionBase CreateByFunc(Func<bool> func) => new ConditionByFunc(func);

    private sealed class ConditionByFunc(Func<bool> func) : ConditionBase
    {
        public override bool IsAchieved() => func();
    }

    private sealed class ConditionTrue : ConditionCanFromConfig
    {
        public override bool IsAchieved() => true;
    }

    private sealed class ConditionFalse : ConditionCanFromConfig
    {
        public override bool IsAchieved() => false;
    }

    /// <summary>Each argument is a call.</summary>
    private abstract class Combination : ConditionCanFromConfig
    {
        protected List<ConditionBase> Children { get; private set; } = [];

        /// <summary>
        /// Each argument's text is parsed as a call of its own. An unknown keyword becomes a child
        /// that never holds: it makes an And fail for good, while an Or still holds through its
        /// other children.
        /// </summary>
        public override void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds) =>
            Children = Create(Enumerable.Range(0, ccd.Length).Select(ccd.GetString).Select(ConfigClassData.Parse));
    }

    private sealed class ConditionOr : Combination
    {
        /// <summary>
        /// Stops at the first child that holds. Or(False,FactoryLevel(5)) at level 5 gives false,
        /// then 5 &gt;= 5, so true. Without children it is false.
        /// </summary>
        public override bool IsAchieved() => Children.Exists(static child => child.IsAchieved());
    }

    private sealed class ConditionAnd : Combination
    {
        /// <summary>
        /// Stops at the first child that fails. Without children it is true.
        /// </summary>
        public override bool IsAchieved() => Children.TrueForAll(static child => child.IsAchieved());
    }
}
