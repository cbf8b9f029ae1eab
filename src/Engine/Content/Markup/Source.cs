namespace Kelvory.Engine.Content.Markup;

/// <summary>Where something is written: a file below the templates' folder, and a line.</summary>
public readonly record struct Source(string File, int Line)
{
    public override string ToString() => $"{File}:{Line}";
}
