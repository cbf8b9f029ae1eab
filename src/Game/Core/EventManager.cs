namespace Kelvory.Game.Core;

/// <summary>
/// The event bus. An event reaches the listeners of its exact class, synchronously and in the order of subscription.
/// Subscribing or unsubscribing during a raise takes effect from the next one; a listener's exception propagates to the
/// raiser.
/// </summary>
public sealed class EventManager
{
    private readonly Dictionary<Type, Action<BaseEvent>> delegates = [];
    private readonly Dictionary<Delegate, Entry> delegateLookup = [];

    static EventManager() => Loop.Restarted += static () => instance = new EventManager();

    private EventManager()
    {
    }

    public delegate void EventDelegate<T>(T e)
        where T : BaseEvent;

    public static EventManager instance { get; private set; } = new();

    /// <summary>The number of listeners. A window that closes must leave none behind.</summary>
    public int Count => delegateLookup.Count;

    /// <summary>Adds a listener, unless it is there already, and returns it.</summary>
    public EventDelegate<T> AddListener<T>(EventDelegate<T> del)
        where T : BaseEvent
    {
        Action<BaseEvent> wrapper = e => del((T)e);
        if (delegateLookup.TryAdd(del, new Entry(typeof(T), wrapper)))
            delegates[typeof(T)] = delegates.GetValueOrDefault(typeof(T)) + wrapper;
        return del;
    }

    /// <summary>Adds a listener until the life ends. With several lives it stays until the last has ended.</summary>
    public void AddListener<T>(EventDelegate<T> del, Life life)
        where T : BaseEvent
    {
        AddListener(del);
        var entry = delegateLookup[del];
        entry.Lives++;
        life.OnEnd(() =>
        {
            // It may have been removed by hand and added again since.
            if (--entry.Lives == 0 && delegateLookup.GetValueOrDefault(del) == entry)
                RemoveListener(del);
        });
    }

    public void RemoveListener<T>(EventDelegate<T> del)
        where T : BaseEvent => RemoveListener((Delegate)del);

    public void RemoveListener(Delegate del)
    {
        if (!delegateLookup.Remove(del, out var entry))
            return;
        if (delegates[entry.Kind] - entry.Wrapper is { } rest)
            delegates[entry.Kind] = rest;
        else
            delegates.Remove(entry.Kind);
    }

    public void Raise(BaseEvent e) => delegates.GetValueOrDefault(e.GetType())?.Invoke(e);

    private sealed class Entry(Type kind, Action<BaseEvent> wrapper)
    {
        public Type Kind => kind;

        public Action<BaseEvent> Wrapper => wrapper;

        public int Lives { get; set; }
    }
}
