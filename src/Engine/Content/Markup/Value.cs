namespace Kelvory.Engine.Content.Markup;

/// <summary>The text of an attribute and where it is written.</summary>
internal readonly record struct Value(string Text, Source Source)
{
    public string[] Words => Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public MarkupException Fault(string text) => new(Source, text);
}
