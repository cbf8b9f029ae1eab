namespace Kelvory.Game.Config;

/// <summary>
/// Marks a member or parameter that holds a text key. The content check looks up every literal key that is passed to
/// such a parameter; it finds the calls by the method's name.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Field)]
public sealed class LanguageKeyAttribute : Attribute;
