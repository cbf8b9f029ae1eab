namespace Kelvory.Engine;

/// <summary>
/// The boundary at which exceptions are caught: every callback of a component, continuation and tween step runs
/// through here, so one fault never ends the frame loop.
/// </summary>
public static class Failures
{
    /// <summary>Runs one callback; an exception is logged with the name of its owner.</summary>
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

    /// <summary>Calls every listener of an event, even if an earlier one throws.</summary>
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

    /// <summary>Logs an exception. A cancelled wait is not logged.</summary>
    public static void Report(Exception failure, object? who = null)
    {
        if (failure is OperationCanceledException)
            return;
        Log.Error(who == null ? failure.Message : $"{who}: {failure.Message}", failure);
    }

    /// <summary>Lets a task run without awaiting it; its exception is logged.</summary>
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
