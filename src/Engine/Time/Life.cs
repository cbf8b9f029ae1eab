namespace Kelvory.Engine.Time;

/// <summary>
/// A lifetime. Listeners, waits, tweens and timers are tied to a life and end with it, so that no
/// late callback touches an object that is destroyed or has been reused by a pool.
/// </summary>
public sealed class Life
{
    private List<Action>? endings;

    /// <summary>Ends only with the game. Grants and payments wait on this one.</summary>
    public static Life Game { get; private set; } = new();

    public bool IsOver { get; private set; }

    /// <summary>Runs the action when this life ends, or now if it is over.</summary>
    public void OnEnd(Action action)
    {
        if (IsOver)
        {
            action();
            return;
        }

        endings ??= [];
        // Only when the list would have to grow.
        if (endings.Count == endings.Capacity)
            endings.RemoveAll(static ending => ending.Target is IHandle { IsOver: true });
        endings.Add(action);
    }

    /// <summary>Disposes the handle when this life ends. An <see cref="IHandle"/> that ends sooner is let go.</summary>
    public T Add<T>(T handle)
        where T : IDisposable
    {
        OnEnd(handle.Dispose);
        return handle;
    }

    /// <summary>Subscribes a handler to a plain event until this life ends.</summary>
    /// <example><c>life.Listen&lt;Action&gt;(h => clock.DayPassed += h, h => clock.DayPassed -= h, Draw)</c></example>
    public void Listen<T>(Action<T> subscribe, Action<T> unsubscribe, T handler)
        where T : Delegate
    {
        subscribe(handler);
        OnEnd(() => unsubscribe(handler));
    }

    /// <summary>Ends this life and runs its actions in reverse order. Ending it twice does nothing.</summary>
    public void End()
    {
        if (IsOver)
            return;
        IsOver = true;
        for (int i = (endings?.Count ?? 0) - 1; i >= 0; i--)
            Failures.Catch(endings![i]);
        endings = null;
    }

    internal static void Reset()
    {
        Game.End();
        Game = new Life();
    }
}
