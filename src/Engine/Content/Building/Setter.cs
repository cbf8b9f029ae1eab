/*
 * Resolves markup names to members by reflection and stores values in them. Set and SetField both
 * begin with Find, get a value from Values.Read or Compose, and end in Write, which also notes the
 * assignment in the template's Settings. For a record, Compose calls Fill, which comes back to Set
 * and SetField with the record as the only owner. Members of a delegate type leave this path in
 * Set: Connect makes a Wire of each call, and the Wire subscribes in its OnCreate.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content.Building;

/// <summary>Writes attributes, records, lists and wired events into the components of one node.</summary>
internal sealed partial class Setter(Template template, Values values, SceneObject node)
{
    /// <summary>Gives the value to the first owner that has such a member; "Image.color" names the owner.</summary>
    public void Set(IReadOnlyList<object> owners, string name, Value value)
    {
        var (owner, member) = Find(owners, value with { Text = name });
        var type = Members.TypeOf(member);
        if (!type.IsAssignableTo(typeof(Delegate)))
        {
            Write(owner, member, values.Read(value, type, node), value.Source);
            return;
        }

        // Only Action and Action with one type argument pass, as Wire can make listeners for just
        // these two shapes.
        if (type != typeof(Action) && (!type.IsGenericType || type.GetGenericTypeDefinition() != typeof(Action<>)))
            throw value.Fault($"{name} is not an event that can be wired");
        // "Hide; Next" adds two wires, an empty text none. The split comes before the call is
        // parsed, so an argument cannot hold a semicolon.
        foreach (var call in Values.Split(value, ';'))
            node.Add(Connect(new Wire { Sender = owner, Event = member }, call));
    }

    /// <summary>Writes a "Field" element: a record, or a list of items.</summary>
    public void SetField(IReadOnlyList<object> owners, Tag field)
    {
        // The name is taken off the tag, or Fill would look for a member called "name" in the
        // record.
        var (owner, member) = Find(owners, field.Take("name") ?? field.Need("name"));
        Write(owner, member, Compose(field, Members.TypeOf(member)), field.Source);
    }

    /// <summary>Writes all attributes and fields of an element into one component or record.</summary>
    public void Fill(object owner, Tag tag)
    {
        foreach (var (name, value) in tag.Attributes)
            Set([owner], name, value);
        foreach (var child in tag.Children)
            SetField([owner], child.Kind == "Field" ? child : throw child.Fault("only <Field> can stand here"));
    }

    private static (object Owner, MemberInfo Member) Find(IReadOnlyList<object> owners, Value name)
    {
        // "Image.color" gives "Image" and "color"; a plain "color" is a single part, so each owner
        // is asked in list order. The type name must match in case, the member name need not.
        string[] parts = name.Text.Split('.', 2);
        foreach (object owner in owners.Where(one => parts.Length == 1 || one.GetType().Name == parts[0]))
        {
            if (Members.Find(owner.GetType(), parts[^1]) is { } member)
                return (owner, member);
        }

        string asked = string.Join(", ", owners.Select(owner => owner.GetType().Name));
        throw name.Fault($"{name.Text} is unknown to {asked}");
    }

    /// <summary>
    /// The node part takes as much as it can but no parentheses: "a.b.Show(1.5)" splits into node
    /// "a.b", member "Show" and argument "1.5".
    /// </summary>
    [GeneratedRegex(@"^(?:(?<node>[^()]+)\.)?(?<member>\w+)(?:\((?<argument>.*)\))?$")]
    private static partial Regex Call();

    private object? Compose(Tag tag, Type type)
    {
        // With a "value" attribute the list is read from that text instead, and the child tags are
        // not used.
        if (Members.ItemOf(type) is { } item && tag["value"] == null)
            return Members.ListOf(type, tag.Children.Select(child => Compose(child, item)));
        if (!Members.IsRecord(type))
            return values.Read(tag.Need("value"), type, node);
        // The type needs a constructor without parameters. Fill notes the record's own settings
        // before the caller notes the member that holds the record.
        object record = Activator.CreateInstance(type)!;
        Fill(record, tag);
        return record;
    }

    private void Write(object owner, MemberInfo member, object? value, Source source)
    {
        try
        {
            Members.Set(owner, member, value);
        }
        catch (TargetInvocationException refusal)
        {
            // Reflection wraps what a property setter throws, so the inner message is the one
            // worth showing.
            throw new MarkupException(source, $"{member.Name}: {refusal.InnerException?.Message}");
        }

        template.Settings.Add(new Template.Setting(owner, member, value, source));
    }

    /// <summary>Finds the other end of "node.Method(argument)"; without a node, here or above.</summary>
    private Wire Connect(Wire wire, Value call)
    {
        var parts = Call().Match(call.Text).Groups;
        var (name, argument) = (parts["member"].Value, parts["argument"]);
        var carried = Members.TypeOf(wire.Event).GenericTypeArguments.FirstOrDefault();
        // Without an argument text, a method with one parameter fits only if it can receive what
        // the event carries: an Action<float> may call a method that takes a float. A plain Action
        // carries nothing, and IsAssignableFrom(null) is false.
        bool Suits(MethodInfo method) => method.GetParameters() switch
        {
            [] => argument.Length == 0,
            [var only] => argument.Length > 0 || only.ParameterType.IsAssignableFrom(carried),
            _ => false,
        };

        bool named = parts["node"].Success;
        var first = named ? Values.Node(call with { Text = parts["node"].Value }, node) : node;
        // A named node is the only one asked; otherwise the search climbs to the root. At each
        // level the components come before the scene object itself.
        for (var level = first; level != null; level = named ? null : level.Parent)
        {
            foreach (object target in level.Components.Append<object>(level))
            {
                // The "set_" form lets a call assign a property: "Visible(false)" finds
                // set_Visible.
                var method = target.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)
                    .FirstOrDefault(one => (one.Name == name || one.Name == $"set_{name}") && Suits(one));
                if (method == null)
                    continue;
                (wire.Target, wire.Method) = (target, method);
                // Null tells Wire to pass on the event's own argument. A written argument is read
                // once, here, with references looked for from the node that declares the call.
                wire.Arguments = method.GetParameters() is not [var parameter] ? []
                    : argument.Length == 0 ? null
                    : [values.Read(call with { Text = argument.Value }, parameter.ParameterType, node)];
                return wire;
            }
        }

        throw call.Fault($"nothing answers the call {call.Text}");
    }
}
