namespace Kelvory.Game.Core;

/// <summary>
/// Base of a component that exists once: the one placed in the scene, or else one on an object of its own. When that
/// object is destroyed, the next use finds or makes another.
/// </summary>
public abstract class SingleTonMono<T> : Component
    where T : SingleTonMono<T>, new()
{
    private static T? instance;

    static SingleTonMono() => Loop.Restarted += Clear;

    public static T It
    {
        get
        {
            if (instance.Exists())
                return instance;
            instance = Stage.Find<T>();
            if (instance == null)
            {
                // Stored before its creation step runs, which may ask for it.
                instance = new T();
                Stage.Add(new SceneObject("SingleTon_" + typeof(T).Name)).Add(instance);
            }

            instance.Init();
            return instance;
        }
    }

    /// <summary>Runs once, at the first use. <see cref="It"/> is already set.</summary>
    protected virtual void Init()
    {
    }

    private static void Clear()
    {
        // The previous game's shutdown may have recreated it after the scene was emptied.
        instance?.Object.DestroyNow();
        instance = null;
    }
}
