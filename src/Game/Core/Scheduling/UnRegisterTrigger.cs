namespace Kelvory.Game.Core.Scheduling;

/// <summary>Holds handles for an object and disposes them together, when it is destroyed at the latest.</summary>
public abstract class UnRegisterTrigger : Component
{
    private HashSet<IDisposable>? handles;

    public T AddUnRegister<T>(T handle)
        where T : IDisposable
    {
        bool isFirst = handles == null;
        (handles ??= []).Add(handle);
        // The life ends also for an object that was never active, which gets no destroy step.
        if (isFirst || Life.IsOver)
            Life.OnEnd(UnRegister);
        return handle;
    }

    public void RemoveUnRegister(IDisposable handle) => handles?.Remove(handle);

    public void UnRegister()
    {
        if (handles is not { Count: > 0 })
            return;
        IDisposable[] ending = [.. handles];
        handles.Clear();
        foreach (var handle in ending)
            handle.Dispose();
    }
}
