namespace Kelvory.Engine.Scene;

/// <summary>
/// Marks a class whose instances are part of the component that holds them: a copy gets records of its own, where other
/// classes are shared. Templates can write the fields of a record.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RecordAttribute : Attribute;
