namespace Kelvory.Game.Home.Pools;

/// <summary>Pools instances of templates by name, and tracks which of them are in use.</summary>
/// <param name="poolName">Keeps its queues apart from those of other pools.</param>
/// <param name="sharedTemplate">If given, the instances of every name are copies of this one.</param>
internal sealed class NamedPool(string poolName, string? sharedTemplate = null)
{
    private readonly Dictionary<string, (string Key, string Address)> kinds = [];

    public SceneObject Spawn(string name, SceneObject? parent)
    {
        if (!kinds.TryGetValue(name, out var kind))
            kinds[name] = kind = ($"{poolName}/{name}", sharedTemplate ?? Templates.Named(name) ?? name);
        var one = Pool.Fetch(kind.Key, Templates.Load(kind.Address), parent);
        (one.Name, one.Active) = (name, true);
        var loan = one.GetOrAdd<Loan>();
        loan.Key = kind.Key;
        foreach (var listener in loan.Listeners)
            listener.OnSpawned();
        return one;
    }

    /// <summary>False if the object was not taken from this pool under its current name.</summary>
    public bool Despawn(SceneObject one)
    {
        if (!one.Exists() || !kinds.TryGetValue(one.Name, out var kind) || one.Get<Loan>() is not { } loan
            || loan.Key != kind.Key)
            return false;
        loan.Key = null;
        foreach (var listener in loan.Listeners)
            listener.OnDespawned();
        Pool.Recycle(kind.Key, one);
        return true;
    }

    private sealed class Loan : Component
    {
        /// <summary>The queue that the object returns to; null while it is in the pool.</summary>
        internal string? Key { get; set; }

        internal List<IPooled> Listeners => field ??= Object.AllBelow<IPooled>();
    }
}
