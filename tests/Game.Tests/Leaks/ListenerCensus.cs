using System.Collections;
using System.Reflection;
using Kelvory.Engine;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Leaks;

/// <summary>
/// Counts the listeners of everything that outlives a window: static events, and the events, save cells and observable
/// values of all that can be reached from a static field. Waits and tweens are counted too.
/// </summary>
internal sealed class ListenerCensus
{
    private const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly Assembly GameCode = typeof(GameApp).Assembly;

    private static readonly FieldInfo[] Roots =
    [
        .. new[] { typeof(Loop).Assembly, GameCode }.SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
            .SelectMany(Lineage)
            .Distinct()
            .SelectMany(type => type.GetFields(Own | BindingFlags.Static))
            .Where(field => !field.FieldType.IsValueType && field.Name != nameof(Loop.Restarted)),
    ];

    private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    private readonly SortedDictionary<string, int> counts = new(StringComparer.Ordinal);

    /// <summary>One line for each field that holds listeners, with their number.</summary>
    public static string[] Take()
    {
        var census = new ListenerCensus();
        foreach (var root in Roots)
        {
            // Unlike other scene objects, a component that a static field holds outlives the windows.
            if (root.GetValue(null) is Component shared)
                census.VisitFields(shared);
            else
                census.Visit(root.GetValue(null), root);
        }

        return
        [
            .. census.counts.Select(count => $"{count.Key}: {count.Value}"),
            $"waits: {Wait.Count}", $"tweens: {Tweens.Count}",
        ];
    }

    /// <summary>The type and all its bases: a singleton's instance is a static field of the most distant one.</summary>
    private static IEnumerable<Type> Lineage(Type type)
    {
        for (var one = type; one != null; one = one.BaseType)
            yield return one;
    }

    /// <summary>Scene objects die with their listeners, and tables have none.</summary>
    private static bool MayHoldListeners(Type type) =>
        type.Namespace == nameof(R3)
        || (type.Assembly == GameCode && !type.IsEnum && !type.IsAssignableTo(typeof(Component))
            && type != typeof(Table) && type.Namespace != typeof(ItemData).Namespace);

    private void Visit(object? value, FieldInfo holder)
    {
        if (value is Delegate listeners)
            Count($"{holder.DeclaringType!.Name}.{holder.Name}", listeners.GetInvocationList().Length);
        else if (value != null && MayHoldListeners(value.GetType()))
            VisitFields(value);
        else if (value is ICollection items && holder.DeclaringType!.Assembly == GameCode && seen.Add(items))
            VisitItems((items as IDictionary)?.Values ?? items, holder);
    }

    private void VisitItems(ICollection items, FieldInfo holder)
    {
        foreach (object? item in items)
            Visit(item, holder);
    }

    private void VisitFields(object owner)
    {
        if (!seen.Add(owner))
            return;
        foreach (var field in Lineage(owner.GetType()).SelectMany(type => type.GetFields(Own | BindingFlags.Instance)))
            Visit(field.GetValue(owner), field);
    }

    private void Count(string name, int more) => counts[name] = counts.GetValueOrDefault(name) + more;
}
