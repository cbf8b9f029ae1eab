/*
 * Indexes the definitions once, in the constructor, so that the lookups only read a dictionary and
 * give null for an unknown name. The first invalid definition throws, and then there is no sheet
 * at all.
 */
namespace Kelvory.Engine.Content.Markup;

/// <summary>What the style files define for all templates: colours, styles and elements, each by name.</summary>
internal sealed class StyleSheet
{
    private readonly Dictionary<(string Kind, string Name), Tag> defined = [];

    public StyleSheet(IEnumerable<Tag> definitions)
    {
        foreach (var written in definitions)
        {
            if (written.Kind is not ("Color" or "Style" or "Element"))
                throw written.Fault($"<{written.Kind}> is neither Color, Style nor Element");
            string name = written.Need("name").Text;
            // The tags belong to the shared parsed file, so the name is removed from a copy.
            var definition = written.Clone();
            definition.Take("name");
            // The kind is part of the key: a Color and a Style may share a name.
            if (!defined.TryAdd((written.Kind, name), definition))
                throw written.Fault($"{name} is defined twice");
        }
    }

    public string? Color(string name) => defined.GetValueOrDefault(("Color", name))?["value"];

    public Tag? Style(string name) => defined.GetValueOrDefault(("Style", name));

    public Tag? Element(string name) => defined.GetValueOrDefault(("Element", name));
}
