namespace Kelvory.Engine.Time;

/// <summary>A handle that reports when it has ended, so that a long <see cref="Life"/> can drop it.</summary>
public interface IHandle : IDisposable
{
    bool IsOver { get; }
}
