using System.Text.RegularExpressions;

namespace Kelvory.Engine.Content.Markup;

/// <summary>
/// Fills in "$name" within a style, an element or a used template: it stands for the attribute of that name on the tag
/// that uses them.
/// </summary>
internal sealed partial class Parameters(IReadOnlyDictionary<string, Value> given)
{
    /// <summary>Stands for the number of a repeated tag, from 1.</summary>
    private const string Counter = "$i";

    /// <summary>The attributes that were asked for. They are parameters, and set nothing by themselves.</summary>
    public HashSet<string> Asked { get; } = [];

    /// <summary>Writes the number of one repetition into a tag and all below it.</summary>
    public static Tag Count(Tag tag, int number)
    {
        foreach (var (name, value) in tag.Attributes.ToArray())
        {
            string text = Mention().Replace(value.Text, found => found.Value == Counter ? $"{number}" : found.Value);
            tag.Attributes[name] = value with { Text = text };
        }

        foreach (var child in tag.Children.Where(child => child["repeat"] == null))
            Count(child, number);
        return tag;
    }

    /// <summary>An attribute whose parameter is not given goes away, and so does a tag whose "if" names none.</summary>
    public void Fill(Tag tag)
    {
        foreach (var (name, value) in tag.Attributes.ToArray())
        {
            if (Fill(value) is { } filled)
                tag.Attributes[name] = filled;
            else
                tag.Attributes.Remove(name);
        }

        tag.Children.ForEach(Fill);
        tag.Children.RemoveAll(child => child.Take("if") is { } names && !AnyGiven(names.Words));
    }

    [GeneratedRegex(@"\$([A-Za-z][A-Za-z0-9]*)")]
    private static partial Regex Mention();

    private bool AnyGiven(string[] names)
    {
        Asked.UnionWith(names);
        return names.Any(name => given.TryGetValue(name, out var value) && value.Text is not ("" or "false"));
    }

    private Value? Fill(Value value)
    {
        if (!value.Text.Contains('$'))
            return value;
        var (source, complete) = (value.Source, true);
        string text = Mention().Replace(value.Text, found =>
        {
            if (found.Value == Counter)
                return Counter;
            Asked.Add(found.Groups[1].Value);
            complete &= given.TryGetValue(found.Groups[1].Value, out var argument);
            // A wrong value is reported at the tag that supplied it.
            source = argument.Source;
            return argument.Text;
        });
        return complete ? new Value(text, source) : null;
    }
}
