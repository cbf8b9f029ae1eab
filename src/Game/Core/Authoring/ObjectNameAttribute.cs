namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a text that names an object of a certain type.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ObjectNameAttribute(Type objectType) : Attribute
{
    public Type objectType { get; } = objectType;
}
