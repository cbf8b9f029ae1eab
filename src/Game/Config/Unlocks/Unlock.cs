using Kelvory.Game.Config.Conditions;
using Kelvory.Game.Config.Functions;

namespace Kelvory.Game.Config.Unlocks;

/// <summary>A function that waits for its condition. Disposing it cancels the wait.</summary>
public sealed class Unlock(ConditionBase condition, FunctionBase function, string key = "") : IDisposable
{
    public string key { get; } = key;

    public bool isDisposed { get; private set; }

    public void Dispose() => isDisposed = true;

    /// <summary>
    /// Applies and removes those whose condition holds. It iterates backwards, so that a function may add another.
    /// </summary>
    internal static void Watch(List<Unlock> waiting)
    {
        for (int i = waiting.Count - 1; i >= 0; i--)
        {
            if (waiting[i].TryFinish())
                waiting.RemoveAt(i);
        }
    }

    /// <summary>Applies the function if its condition holds. True when there is nothing left to wait for.</summary>
    internal bool TryFinish()
    {
        try
        {
            if (isDisposed || !condition.IsAchieved())
                return isDisposed;
            function.Apply(null);
        }
        catch (Exception failure)
        {
            // If it were kept, it would fail again in every frame and block the ones after it.
            Failures.Report(failure, this);
        }

        return isDisposed = true;
    }
}
