namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a number that stands for a name of a <see cref="DynamicEnumData"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DynamicEnumAttribute(string customName = "default") : Attribute
{
    public string customName { get; } = customName;
}
