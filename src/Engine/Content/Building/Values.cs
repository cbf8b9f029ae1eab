/*
 * Converts markup text to typed values, with Read as the entry for members and the static readers
 * also used directly by other classes. Read settles strings, lists, empty text and references
 * itself and leaves the rest to ReadPlain, which tries special notations before general
 * conversions. Lists and structs call Read again for their parts. Parts keep the source of the
 * whole value, so a fault in one still points into the markup. The order of the type checks
 * matters in both methods.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Content.Building;

/// <summary>Reads the text of an attribute as a value of the type that a member has.</summary>
internal sealed class Values(Template template, StyleSheet styles)
{
    /// <summary>
    /// The y axis points up: 0 is the bottom and 1 the top. The names must match in case.
    /// </summary>
    private static readonly Dictionary<string, Vector2> Points = new()
    {
        ["topLeft"] = new(0, 1),
        ["top"] = new(.5f, 1),
        ["topRight"] = new(1, 1),
        ["left"] = new(0, .5f),
        ["center"] = new(.5f),
        ["right"] = new(1, .5f),
        ["bottomLeft"] = new(0, 0),
        ["bottom"] = new(.5f, 0),
        ["bottomRight"] = new(1, 0),
    };

    /// <summary>
    /// The invariant culture makes "1.5" mean the same on every system.
    /// </summary>
    public static float Number(Value value) =>
        float.TryParse(value.Text, CultureInfo.InvariantCulture, out float number)
            ? number
            : throw value.Fault($"\"{value.Text}\" is no number");

    /// <summary>
    /// A missing attribute counts as false, but a text that is neither true nor false is a fault.
    /// </summary>
    public static bool Flag(Value? value) => value is { } given
        && (bool.TryParse(given.Text, out bool flag) ? flag : throw given.Fault($"\"{given.Text}\" is no flag"));

    /// <summary>"x,y", one number for both, or the name of a point of a rectangle.</summary>
    public static Vector2 Vector(Value value) => Points.TryGetValue(value.Text, out var point)
        ? point
        : Split(value, ',') switch
        {
            [var both] => new Vector2(Number(both)),
            [var x, var y] => new Vector2(Number(x), Number(y)),
            _ => throw value.Fault($"\"{value.Text}\" is no pair of numbers"),
        };

    /// <summary>Left, top, right and bottom from one part for all, two for across and upright, or four.</summary>
    public static Value[] Edges(Value value) => Split(value, ',') switch
    {
        [var all] => [all, all, all, all],
        [var across, var upright] => [across, upright, across, upright],
        { Length: 4 } each => each,
        _ => throw value.Fault($"\"{value.Text}\" has neither one, two nor four parts"),
    };

    /// <summary>
    /// An empty text has no parts rather than one empty part, so it reads as an empty list. An
    /// empty part beside a separator is kept: "50%" split at '%' gives "50" and "", which Placement
    /// relies on.
    /// </summary>
    public static Value[] Split(Value value, char between) => value.Text.Length == 0
        ? []
        : [.. value.Text.Split(between, StringSplitOptions.TrimEntries).Select(text => value with { Text = text })];

    /// <summary>The node of this name nearest to another: below it, else below its parent, and so on upwards.</summary>
    public static SceneObject Node(Value path, SceneObject from)
    {
        // What lies below a level is tried before the level itself, and a nearer level before its
        // parent, so a name used in several places resolves to the closest scope.
        for (var level = from; level != null; level = level.Parent)
        {
            if ((Binder.Find(level, path.Text) ?? (level.Name == path.Text ? level : null)) is { } found)
                return found;
        }

        throw path.Fault($"there is no node {path.Text}");
    }

    /// <param name="node">Where the value is written: references are looked for from here.</param>
    public object? Read(Value value, Type type, SceneObject node)
    {
        // Strings come first so that an empty text stays an empty string instead of becoming null
        // below. A written backslash and n become a line break.
        if (type == typeof(string))
            return value.Text.Replace("\\n", "\n", StringComparison.Ordinal);
        // This stands before the check for empty text, so a list member gets an empty list and not
        // null.
        if (Members.ItemOf(type) is { } item)
            return Members.ListOf(type, Split(value, ';').Select(part => Read(part, item, node)));
        // Other value types go on with the empty text; for an int it ends as a fault.
        if (value.Text.Length == 0 && (!type.IsValueType || Nullable.GetUnderlyingType(type) != null))
            return null;
        if (Members.IsReference(type) || type.IsInterface)
            return Binder.Part(value.Text.StartsWith('@') ? Other(value) : Node(value, node), type, value.Source);
        try
        {
            // A nullable type is read as the type inside it; its null was dealt with above.
            return ReadPlain(value, Nullable.GetUnderlyingType(type) ?? type, node);
        }
        catch (Exception failure) when (failure is FormatException or OverflowException or TargetInvocationException)
        {
            // Conversions fail in several ways, such as an overflow for "300" as a byte, or an
            // exception that reflection wraps around Parse or a constructor. All these become one
            // fault at the value.
            throw value.Fault($"\"{value.Text}\" is no {type.Name}");
        }
    }

    private static SceneObject Other(Value value) => Templates.Exists(value.Text[1..])
        ? Templates.Load(value.Text[1..])
        : throw value.Fault($"there is no template {value.Text[1..]}");

    private object? ReadPlain(Value value, Type type, SceneObject node)
    {
        if (type == typeof(Vector2))
            return Vector(value);
        // A color name from the style sheet wins; any other text is parsed as a color itself.
        if (type == typeof(Color))
            return Color.Parse(styles.Color(value.Text) ?? value.Text);
        if (type == typeof(Sprite))
            return Picture(value);
        // Edges gives four parts or throws, so the pattern only names them: "8,4" becomes left 8,
        // top 4, right 8, bottom 4.
        if (type == typeof(Insets) && Array.ConvertAll(Edges(value), Number) is [var l, var t, var r, var b])
            return new Insets(l, t, r, b);
        // Enums must be handled before IConvertible, which they implement too: Convert.ChangeType
        // cannot turn a string into an enum.
        if (type.IsEnum)
        {
            return Enum.TryParse(type, value.Text, ignoreCase: true, out object? choice)
                ? choice
                : throw value.Fault($"\"{value.Text}\" is none of {string.Join(", ", Enum.GetNames(type))}");
        }

        if (type.IsAssignableTo(typeof(IConvertible)))
            return Convert.ChangeType(value.Text, type, CultureInfo.InvariantCulture);
        if (type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static, [typeof(string)]) is { } parse)
            return parse.Invoke(null, [value.Text]);

        // As a last resort, a struct is made by the first constructor with as many parameters as
        // there are parts: "1,2,3" can make a Vector3 from three floats.
        var parts = Split(value, ',');
        var maker = type.GetConstructors().FirstOrDefault(one => one.GetParameters().Length == parts.Length);
        return type.IsValueType && maker != null
            ? maker.Invoke([.. maker.GetParameters().Select((one, i) => Read(parts[i], one.ParameterType, node))])
            : throw value.Fault($"\"{value.Text}\" is no {type.Name}");
    }

    private Sprite Picture(Value name)
    {
        if (Sprites.Find(name.Text) is { } sprite)
            return sprite;
        template.Faults.Add(name.Fault($"there is no picture {name.Text}").Fault);
        return Sprites.StandIn;
    }
}
