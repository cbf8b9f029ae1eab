/*
 * Fills fields of game components, once values are set, with nodes or components found below each
 * component's object. BindAll goes over the components; for each bindable field that no setting
 * wrote, Bind searches by path and ValueOf turns the found node into a list, a record or a plain
 * reference. Records are bound in turn, from their own node. Closed must be complete before
 * BindAll, and faults are gathered in the template.
 */
using System.Reflection;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content.Building;

/// <summary>Binds the fields of the game's components to the nodes of the same name.</summary>
internal sealed class Binder(Template template)
{
    private const string RootField = "root";

    private readonly HashSet<(object Owner, string Name)> written = [];

    /// <summary>Hidden rows and nodes with their own logic are not searched: their inner names are private.</summary>
    public HashSet<SceneObject> Closed { get; } = [];

    /// <summary>The nearest node below by name or path; "." is the node itself.</summary>
    public static SceneObject? Find(SceneObject below, string path, Predicate<SceneObject>? mayEnter = null)
    {
        // Searches breadth-first, so a shallower match wins over a deeper one.
        if (path == ".")
            return below;
        string[] names = path.Split('/', 2);
        // The start node is not put to mayEnter, so logic on a closed node still reaches its own
        // children.
        var queue = new Queue<SceneObject>(below.Children);
        while (queue.TryDequeue(out var next))
        {
            // For "a/b", b is sought below the nearest a, then below the next a if that fails. The
            // inner search passes no mayEnter, so a path can lead into closed nodes.
            if (next.Name == names[0] && (names.Length == 1 ? next : Find(next, names[1])) is { } found)
                return found;
            if (mayEnter?.Invoke(next) != false)
                next.Children.ToList().ForEach(queue.Enqueue);
        }

        return null;
    }

    /// <summary>The node itself or its component, whichever the type asks for.</summary>
    public static object Part(SceneObject node, Type type, Source source) => type == typeof(SceneObject)
        ? node
        : node.Components.FirstOrDefault(type.IsInstanceOfType)
            ?? throw new MarkupException(source, $"{node.Name} has no {type.Name}");

    public void BindAll()
    {
        written.UnionWith(template.Settings.Select(setting => (setting.Owner, setting.Member.Name)));
        foreach (var component in template.Root.AllBelow<Component>())
            Bind(component, component.Object);
    }

    private static bool IsBound(FieldInfo field) => !ComponentTypes.IsOfEngine(field.DeclaringType!)
        && (field.IsPublic || field.IsDefined(typeof(NodeAttribute)) || field.IsDefined(typeof(OptionalAttribute)))
        && HoldsNodes(Members.ItemOf(field.FieldType) ?? field.FieldType, field.DeclaringType!);

    /// <summary>
    /// A record with a field of its own type is not followed there, as that would recurse without
    /// end.
    /// </summary>
    private static bool HoldsNodes(Type type, Type holder) =>
        Members.IsReference(type) || (type != holder && Members.IsRecord(type) && KeptFields.Of(type).Any(IsBound));

    private void Bind(object owner, SceneObject below)
    {
        foreach (var field in KeptFields.Of(owner.GetType()))
        {
            if (!IsBound(field) || written.Contains((owner, field.Name)))
                continue;
            try
            {
                Bind(owner, field, below);
            }
            catch (MarkupException failure)
            {
                // Caught field by field, so a missing node inside a record leaves its other fields
                // bound.
                string text = $"{owner.GetType().Name}.{field.Name}: {failure.Fault.Text}";
                template.Faults.Add(failure.Fault with { Text = text });
            }
        }
    }

    private void Bind(object owner, FieldInfo field, SceneObject below)
    {
        string path = field.GetCustomAttribute<NodeAttribute>()?.Path
            ?? (field.Name == RootField && owner is not Component ? "." : field.Name);
        if (Find(below, path, node => !Closed.Contains(node)) is { } found)
        {
            field.SetValue(owner, ValueOf(found, field.FieldType));
        }
        else if (!field.IsDefined(typeof(OptionalAttribute)))
        {
            // Searches again without the limit, to tell a closed-off node from a missing one.
            string hint = Find(below, path) is { } shut ? $" (out of reach: {shut.Path}; name it by its path)" : "";
            throw new MarkupException(template.Sources[below], $"no node {path} below {below.Name}{hint}");
        }
    }

    private object ValueOf(SceneObject node, Type type)
    {
        // Each direct child gives one item, in order; one unsuitable child fails the whole list.
        if (Members.ItemOf(type) is { } item)
            return Members.ListOf(type, node.Children.Select(child => ValueOf(child, item)));
        if (!Members.IsRecord(type))
            return Part(node, type, template.Sources[node]);
        object record = Activator.CreateInstance(type)!;
        Bind(record, node);
        return record;
    }
}
