using Kelvory.Engine.Animation;
using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Game.Areas.EraViews;

namespace Kelvory.Game.Areas.Views;

/// <summary>Plays short effects on the map, each from a pool of its own.</summary>
public sealed class FactoryEffectManager : SingleTonMono<FactoryEffectManager>
{
    private readonly Dictionary<string, SceneObject> templates = [];

    /// <summary>Creates a hidden effect from the content that plays once each time it is shown.</summary>
    public static SceneObject NewEffect(string name, SceneObject? parent = null)
    {
        var effect = new SceneObject(name) { Active = false, Parent = parent };
        effect.Add(new Figure { Skeleton = name, Animation = "Play", Loops = false, Order = MapOrder.Effects });
        return effect;
    }

    /// <summary>Null if there is no such effect.</summary>
    public static SceneObject? PlayEffect(string name, Vector2 position, float duration) =>
        PlayEffect(name, position, 1, duration);

    /// <inheritdoc cref="PlayEffect(string, Vector2, float)"/>
    public static SceneObject? PlayEffect(string name, Vector2 position, float scale, float duration)
    {
        var effect = Play(name, It.Find(name), It.Object, duration);
        effect?.Position = position;
        effect?.LocalScale = new Vector2(scale);
        return effect;
    }

    /// <summary>Plays it on an object, which carries it along.</summary>
    public static void PlayEffect(string name, SceneObject parent, float duration) =>
        Play(name, It.Find(name), parent, duration)?.LocalPosition = Vector2.Zero;

    /// <summary>Plays a copy of the template; its pool is destroyed with it.</summary>
    public static SceneObject? PlayEffect(SceneObject? template, Vector2 position, float duration)
    {
        if (!template.Exists())
            return null;
        string key = $"{template.Id}";
        if (It.templates.TryAdd(key, template))
        {
            var known = It.templates;
            template.Life.OnEnd(() =>
            {
                known.Remove(key);
                Pool.Dispose(key);
            });
        }

        var effect = Play(key, template, It.Object, duration)!;
        effect.Position = position;
        return effect;
    }

    private static SceneObject? Play(string key, SceneObject? template, SceneObject parent, float duration)
    {
        if (template == null)
            return null;
        var effect = Pool.Fetch(key, template, parent);
        (effect.LocalRotation, effect.LocalScale) = (0, template.LocalScale);
        Updater.It.Excute_Delay(() => Pool.Recycle(template.Exists() ? key : null, effect), duration);
        return effect;
    }

    private SceneObject? Find(string name)
    {
        if (!templates.TryGetValue(name, out var template) && SkeletonBook.Find(name) != null)
            templates[name] = template = NewEffect(name);
        return template;
    }
}
