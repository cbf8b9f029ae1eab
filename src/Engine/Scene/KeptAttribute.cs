namespace Kelvory.Engine.Scene;

/// <summary>Marks a private field that a copy of the component takes over, as it does with public ones.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class KeptAttribute : Attribute;
