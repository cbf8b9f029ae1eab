using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content;

/// <summary>Binds a field to a node of the template: a private field, or one whose name does not find its node.</summary>
/// <param name="path">A name, a path such as "Footer/Fight", or "." for the object itself; else the field's name.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NodeAttribute(string? path = null) : KeptAttribute
{
    public string? Path { get; } = path;
}
