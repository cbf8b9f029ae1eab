namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a record that is switched on and off by one of its own fields.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SwitchableAttribute(string isOn_subFieldName) : Attribute
{
    public string isOn_subFieldName { get; } = isOn_subFieldName;
}
