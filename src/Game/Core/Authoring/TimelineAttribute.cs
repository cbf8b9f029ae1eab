namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a list of records that are laid out along one of their fields, a time.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class TimelineAttribute(string time_key_name) : Attribute
{
    public string time_key_name { get; } = time_key_name;
}
