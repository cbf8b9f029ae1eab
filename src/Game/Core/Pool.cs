namespace Kelvory.Game.Core;

/// <summary>
/// An object pool: keeps copies of templates for reuse, in queues under a key that the caller names or that is derived
/// from the template. Recycling ends an object's <see cref="SceneObject.Use"/>; it is parked below an inactive root and
/// is not reset.
/// </summary>
public sealed class Pool : SingleTon<Pool>
{
    private readonly Dictionary<string, Queue<SceneObject>> queues = [];
    private readonly Dictionary<Type, Queue<object>> plain = [];
    private readonly SceneObject content = Stage.Add(new SceneObject("PoolContent") { Active = false });

    /// <summary>The object parked longest under the key, or else a new active copy of the template.</summary>
    /// <param name="key">The queue.</param>
    /// <param name="template">What to copy when the queue is empty.</param>
    /// <param name="parent">Where the object goes; without one it becomes a root of the scene.</param>
    public static SceneObject Fetch(string key, SceneObject template, SceneObject? parent)
    {
        var one = It.Take(key);
        if (one == null)
        {
            one = template.Copy();
            one.Name += key;
            one.Active = true;
        }

        if (parent == null)
            return Stage.Add(one);
        one.Parent = parent;
        return one;
    }

    /// <inheritdoc cref="Fetch(string, SceneObject, SceneObject)"/>
    public static T Fetch<T>(string key, T template, SceneObject? parent)
        where T : Component => Fetch(key, template.Object, parent).Get<T>()!;

    /// <summary>Fetches from the template's own queue. The object remembers it and goes back without a key.</summary>
    public static SceneObject Fetch(SceneObject template, SceneObject? parent) =>
        FetchTagged(KeyOf(template), template, parent);

    /// <inheritdoc cref="Fetch(SceneObject, SceneObject)"/>
    public static T Fetch<T>(T template, SceneObject? parent)
        where T : Component => FetchTagged(KeyOf(template), template.Object, parent).Get<T>()!;

    /// <summary>Parks the object; recycling it twice does nothing. Without a key it is destroyed.</summary>
    public static void Recycle(string? key, SceneObject? obj)
    {
        if (obj.Exists())
            It.Park(key, obj);
    }

    /// <inheritdoc cref="Recycle(string, SceneObject)"/>
    public static void Recycle(string? key, Component? c) => Recycle(key, c?.Object);

    /// <summary>Parks an object that was fetched by its template; any other is destroyed.</summary>
    public static void Recycle(SceneObject? instance) => Recycle(instance?.Get<PoolableTag>()?.Key, instance);

    /// <inheritdoc cref="Recycle(SceneObject)"/>
    public static void Recycle(Component? instance) => Recycle(instance?.Object);

    /// <summary>Destroys what is parked under the key. Objects in use are not touched.</summary>
    public static void Dispose(string key)
    {
        if (!It.queues.Remove(key, out var queue))
            return;
        foreach (var one in queue)
            one.Destroy();
    }

    /// <summary>Destroys what is parked in the template's own queue.</summary>
    public static void Dispose(Component? template)
    {
        if (template != null)
            Dispose(KeyOf(template));
    }

    /// <summary>For plain objects: the one of this type that was parked longest, or else a new one.</summary>
    public static T FetchPlain<T>()
        where T : class, new() => It.QueueOf(typeof(T)).TryDequeue(out object? one) ? (T)one : new T();

    /// <summary>Parks the object as it is, for <see cref="FetchPlain"/>.</summary>
    public static void RecyclePlain(object one) => It.QueueOf(one.GetType()).Enqueue(one);

    private static string KeyOf(SceneObject template) => $"-poolId:{template.Id}";

    private static string KeyOf(Component template) => $"poolId:{template.Object.Id}";

    private static SceneObject FetchTagged(string key, SceneObject template, SceneObject? parent)
    {
        var one = Fetch(key, template, parent);
        one.GetOrAdd<PoolableTag>().Key = key;
        return one;
    }

    private Queue<object> QueueOf(Type type) => plain.TryGetValue(type, out var queue) ? queue : plain[type] = [];

    private SceneObject? Take(string key)
    {
        if (!queues.TryGetValue(key, out var queue))
            return null;
        while (queue.TryDequeue(out var one))
        {
            if (one.Exists())
                return one;
        }

        return null;
    }

    private void Park(string? key, SceneObject one)
    {
        if (one.Parent == content)
            return;
        // Keeps the local transform: a scale converted to each parent in turn would drift from use to use.
        one.Parent = content;
        one.EndUse();
        if (string.IsNullOrEmpty(key))
        {
            one.Destroy();
            return;
        }

        if (!queues.TryGetValue(key, out var queue))
            queues[key] = queue = [];
        queue.Enqueue(one);
    }

    /// <summary>Names the queue that an object came from. A copy of the object belongs to none.</summary>
    public sealed class PoolableTag : Component
    {
        public string? Key { get; internal set; }
    }
}
