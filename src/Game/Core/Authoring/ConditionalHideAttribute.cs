namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a field that only matters while another one has a certain value.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConditionalHideAttribute(string sourceField = "", object? value = null) : Attribute
{
    public string SourceField { get; } = sourceField;

    public object? value { get; } = value;
}
