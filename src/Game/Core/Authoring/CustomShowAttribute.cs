namespace Kelvory.Game.Core.Authoring;

/// <summary>Gives a field another name to be shown under.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CustomShowAttribute(string customShowName = "", bool quickCreate = true) : Attribute
{
    public string CustomShowName { get; } = customShowName;

    public bool QuickCreate { get; } = quickCreate;
}
