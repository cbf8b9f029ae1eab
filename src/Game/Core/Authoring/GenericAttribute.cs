namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks a field that holds a <see cref="Generic"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GenericAttribute : Attribute;
