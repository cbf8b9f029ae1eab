namespace Kelvory.Game.Core.Architecture;

/// <summary>
/// Owns one instance of every model, system and utility, and carries commands, queries and typed events between them.
/// It is made at the first use of any of its operations.
/// </summary>
public abstract class ArchitectureRoot<TRoot> : SingleTon<TRoot>
    where TRoot : ArchitectureRoot<TRoot>, new()
{
    private readonly Dictionary<Type, object> members = [];
    private readonly Dictionary<Type, Delegate?> handlers = [];
    private List<Member>? waiting = [];

    public static T GetModel<T>()
        where T : GameModel => It.Get<T>();

    public static T GetSystem<T>()
        where T : GameSystem => It.Get<T>();

    public static T GetUtility<T>()
        where T : class => It.Get<T>();

    public static void SendCommand(Command command) => It.Run(command);

    public static TResult SendCommand<TResult>(Command<TResult> command) => It.Run(command);

    public static TResult SendQuery<TResult>(Query<TResult> query) => It.Run(query);

    /// <summary>Calls the handlers of the event's type at once. This channel is separate from the event bus.</summary>
    public static void SendEvent<T>(T e) => (It.handlers.GetValueOrDefault(typeof(T)) as Action<T>)?.Invoke(e);

    /// <inheritdoc cref="SendEvent{T}(T)"/>
    public static void SendEvent<T>()
        where T : new() => SendEvent(new T());

    /// <summary>
    /// Subscribes to events of a type until the handle is disposed or the life, if one is given, ends.
    /// </summary>
    public static IDisposable RegisterEvent<T>(Action<T> handler, Life? life = null)
    {
        var handlers = It.handlers;
        handlers[typeof(T)] = Delegate.Combine(handlers.GetValueOrDefault(typeof(T)), handler);
        var handle = new CallbackHandle(() => handlers[typeof(T)] = Delegate.Remove(handlers[typeof(T)], handler));
        return life?.Add(handle) ?? handle;
    }

    /// <summary>
    /// Registers a model, a system or a utility. One that is registered late is initialised immediately.
    /// </summary>
    public void Register(object member)
    {
        members[member.GetType()] = member;
        if (member is not Member living)
            return;
        if (waiting == null)
            living.Init();
        else
            waiting.Add(living);
    }

    /// <summary>Registers the members, in the order in which they are to be initialised.</summary>
    protected abstract void RegisterMembers();

    protected sealed override void Init()
    {
        RegisterMembers();
        Member[] ordered = [.. waiting!.OfType<GameModel>(), .. waiting!.OfType<GameSystem>()];
        waiting = null;
        foreach (var member in ordered)
            member.Init();
    }

    private T Get<T>() => members.TryGetValue(typeof(T), out var member)
        ? (T)member
        : throw new InvalidOperationException($"{typeof(T).Name} is not registered with {typeof(TRoot).Name}.");

    private void Run(Command command) => command.Execute();

    private TResult Run<TResult>(Command<TResult> command) => command.Execute();

    private TResult Run<TResult>(Query<TResult> query) => query.Ask();
}
