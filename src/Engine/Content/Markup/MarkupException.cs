namespace Kelvory.Engine.Content.Markup;

/// <summary>Something in a template file is wrong. It never leaves the loader, which notes it and goes on.</summary>
internal sealed class MarkupException(Source source, string text) : Exception(text)
{
    public Template.Fault Fault { get; } = new(source, text);
}
