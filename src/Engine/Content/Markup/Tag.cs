using System.Xml;
using System.Xml.Linq;

namespace Kelvory.Engine.Content.Markup;

/// <summary>One element of a template file.</summary>
internal sealed class Tag(string kind, Source source)
{
    public string Kind { get; } = kind;

    public Source Source { get; } = source;

    public OrderedDictionary<string, Value> Attributes { get; private init; } = [];

    public List<Tag> Children { get; private init; } = [];

    /// <summary>For an expanded tag: what it was expanded from.</summary>
    public Tag? Written { get; set; }

    /// <summary>Whether it stands for an object, and not for a component or a value of the one around it.</summary>
    public bool IsNode => Kind is not ("Add" or "Field" or "Item" or "Set" or "Children");

    public string? this[string name] => Attributes.TryGetValue(name, out var value) ? value.Text : null;

    public static Tag Parse(string text, string file)
    {
        try
        {
            return From(XDocument.Parse(text, LoadOptions.SetLineInfo).Root!, file);
        }
        catch (XmlException failure)
        {
            throw new MarkupException(new Source(file, failure.LineNumber), failure.Message);
        }
    }

    public Value Need(string name) =>
        Attributes.TryGetValue(name, out var value) ? value : throw Fault($"<{Kind}> needs the attribute {name}");

    /// <summary>Removes an attribute and gives its value; null if it is absent.</summary>
    public Value? Take(string name) => Attributes.Remove(name, out var value) ? value : null;

    /// <summary>Lays an attribute over those there are. Styles and logic add up, all else replaces.</summary>
    public void Overlay(string name, Value value)
    {
        string[] covered = name switch
        {
            "size" => ["width", "height"],
            "inset" => ["left", "top", "right", "bottom"],
            _ => [],
        };
        Array.ForEach(covered, part => Take(part));
        Attributes[name] = name is "style" or "logic" && this[name] is { } before
            ? value with { Text = $"{before} {value.Text}" }
            : value;
    }

    public Tag Clone() =>
        new(Kind, Source) { Attributes = new(Attributes), Children = [.. Children.Select(child => child.Clone())] };

    public MarkupException Fault(string text) => new(Source, text);

    private static Tag From(XElement element, string file)
    {
        Source Where(IXmlLineInfo part) => new(file, part.LineNumber);

        var tag = new Tag(element.Name.LocalName, Where(element));
        if (element.Nodes().OfType<XText>().FirstOrDefault(text => !string.IsNullOrWhiteSpace(text.Value)) is { } stray)
            throw new MarkupException(Where(stray), $"stray text \"{stray.Value.Trim()}\"");
        foreach (var attribute in element.Attributes())
            tag.Attributes[attribute.Name.LocalName] = new Value(attribute.Value, Where(attribute));
        tag.Children.AddRange(element.Elements().Select(child => From(child, file)));
        return tag;
    }
}
