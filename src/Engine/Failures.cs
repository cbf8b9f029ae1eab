namespace Kelvory.Engine;

/// <summary>
/// The edge at which failures are caught: every callback of a component, every continuation, every tween step runs
/// through here, so one fault never ends the frame loop.
/// </summary>
public static class Failures
{
    /// <summary>Runs one callback; a failure is logged with the name of who failed.</summary>
    public static void Catch(Action action, object? who = null)
    {
        try
        {
            action();
        }
        catch (Exception failure)
        {
            Report(failure, who);
        }
    }

    /// <summary>Calls every listener of an event; one that fails does not keep the others from hearing it.</summary>
    public static void Raise(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception failure)
            {
                Report(failure, listener.Target);
            }
        }
    }

    /// <inheritdoc cref="Raise(Action)"/>
    public static void Raise<T>(Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(value);
            }
            catch (Exception failure)
            {
                Report(failure, listener.Target);
            }
        }
    }

    /// <inheritdoc cref="Raise(Action)"/>
    public static void Raise<T1, T2>(Action<T1, T2>? listeners, T1 first, T2 second)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(first, second);
            }
            catch (Exception failure)
            {
                Report(failure, listener.Target);
            }
        }
    }

    /// <summary>Logs a failure. A cancelled wait is none.</summary>
    public static void Report(Exception failure, object? who = null)
    {
        if (failure is OperationCanceledException)
            return;
        Log.Error(who == null ? failure.Message : $"{who}: {failure.Message}", failure);
    }

    /// <summary>Lets a started sequence run on by itself; its failure is logged.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (Exception failure)
        {
            Report(failure);
        }
    }
}
