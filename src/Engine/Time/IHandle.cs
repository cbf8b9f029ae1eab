namespace Kelvory.Engine.Time;

/// <summary>A handle that says when it has ended, so that a long <see cref="Life"/> need not keep it.</summary>
public interface IHandle : IDisposable
{
    bool IsOver { get; }
}
