namespace Kelvory.Game.Config;

/// <summary>
/// Marks what holds a language key. On a parameter, it makes the content check look up every key that a call writes out
/// there; it finds the calls by the method's name.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Field)]
public sealed class LanguageKeyAttribute : Attribute;
