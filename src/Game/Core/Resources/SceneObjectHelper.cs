namespace Kelvory.Game.Core.Resources;

/// <summary>
/// Looks keys up in an object's <see cref="ReferenceCollector"/>. A missing key returns null; a missing collector is a
/// broken template and throws.
/// </summary>
public static class SceneObjectHelper
{
    public static SceneObject? Get(SceneObject owner, string key) => GetObject<SceneObject>(owner, key);

    public static T? Get<T>(SceneObject owner, string key)
        where T : class => CollectorOf(owner, key).Get<T>(key);

    /// <summary>The stored object itself, if it is a T.</summary>
    public static T? GetObject<T>(SceneObject owner, string key)
        where T : class => CollectorOf(owner, key).GetObject(key) as T;

    private static ReferenceCollector CollectorOf(SceneObject owner, string key) =>
        owner.Get<ReferenceCollector>()
        ?? throw new InvalidOperationException($"获取{owner.Name}的ReferenceCollector key失败, key: {key}");
}
