using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content;

/// <summary>Binds a private field, or one whose name does not find it, to a node of the template.</summary>
/// <param name="path">Such as "Footer/Fight", or "." for the object itself; else the field's name.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NodeAttribute(string? path = null) : KeptAttribute
{
    public string? Path { get; } = path;
}
