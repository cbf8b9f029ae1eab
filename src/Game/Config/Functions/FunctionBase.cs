namespace Kelvory.Game.Config.Functions;

/// <summary>Something that takes effect when it is applied, and is taken back when it is disposed.</summary>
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

    /// <summary>The one function that each owner has in force. Owners are told apart by identity.</summary>
    public static class Ctrl
    {
        private static readonly Dictionary<object, FunctionBase> All = new(ReferenceEqualityComparer.Instance);

        static Ctrl() => Loop.Restarted += All.Clear;

        /// <summary>Ends the owner's function and applies this one in its place; none only ends it.</summary>
        public static void Add(object key, FunctionBase? buff)
        {
            if (All.Remove(key, out var previous))
                previous.Dispose();
            if (buff == null)
                return;
            All[key] = buff;
            buff.Apply(key);
        }

        public static FunctionBase? Get(object key) => All.GetValueOrDefault(key);

        public static T? Get<T>(object key)
            where T : FunctionBase => Get(key) as T;
    }
}
