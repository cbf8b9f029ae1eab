using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.Config.Functions;

/// <summary>An effect that starts when it is applied and is undone when it is disposed.</summary>
public abstract class FunctionBase : IDisposable
{
    public abstract void Apply(object? owner);

    public void Dispose()
    {
        TakeBack();
        GC.SuppressFinalize(this);
    }

    /// <summary>Undoes <see cref="Apply"/>, if there is anything to undo.</summary>
    protected virtual void TakeBack()
    {
    }

    /// <summary>Keeps one applied function for each owner. Owners are compared by reference.</summary>
    public static class Ctrl
    {
        private static readonly Dictionary<object, FunctionBase> All = new(ReferenceEqualityComparer.Instance);

        static Ctrl() => Loop.Restarted += All.Clear;

        /// <summary>Disposes the owner's function and applies this one instead; null only disposes it.</summary>
        public static void Add(object key, FunctionBase? buff) => IncomeUtil.ChangeOnce(() =>
        {
            if (All.Remove(key, out var previous))
                previous.Dispose();
            if (buff == null)
                return;
            All[key] = buff;
            buff.Apply(key);
        });

        public static FunctionBase? Get(object key) => All.GetValueOrDefault(key);

        public static T? Get<T>(object key)
            where T : FunctionBase => Get(key) as T;
    }
}
