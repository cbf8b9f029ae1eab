namespace Kelvory.Game.Core.Authoring;

/// <summary>Marks an enumeration field of which several members may be chosen.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumFlagsAttribute : Attribute;
