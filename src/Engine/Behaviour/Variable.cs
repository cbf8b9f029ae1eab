namespace Kelvory.Engine.Behaviour;

/// <summary>A value that the tasks of one tree share with each other and with whoever holds the tree.</summary>
public sealed class Variable<T>
    where T : struct
{
    public T Value { get; set; }
}
