namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a number that stands for a member of an enumeration.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumShowIntAttribute(Type enumType) : Attribute
{
    public Type enumType { get; } = enumType;
}
