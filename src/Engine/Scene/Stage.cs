namespace Kelvory.Engine.Scene;

/// <summary>The scene itself: its roots and what runs in it.</summary>
public static class Stage
{
    private static readonly List<SceneObject> Doomed = [];

    /// <summary>Objects without a parent, in drawing order.</summary>
    public static IReadOnlyList<SceneObject> Roots => RootList;

    internal static List<SceneObject> RootList { get; } = [];

    internal static Steps Steps { get; private set; } = new();

    /// <summary>Makes the object a root of the scene and returns it.</summary>
    public static SceneObject Add(SceneObject one)
    {
        one.BecomeRoot();
        return one;
    }

    /// <summary>The first T in the scene, inactive objects excepted.</summary>
    public static T? Find<T>()
        where T : class
    {
        for (int i = 0; i < RootList.Count; i++)
        {
            if (RootList[i].GetBelow<T>(hidden: false) is { } found)
                return found;
        }

        return null;
    }

    internal static void Doom(SceneObject one)
    {
        if (!one.IsDestroyed)
            Doomed.Add(one);
    }

    internal static void DestroyDoomed()
    {
        // OnDestroy may destroy other objects; they are removed in the same frame.
        for (int i = 0; i < Doomed.Count; i++)
            Doomed[i].DestroyNow();
        Doomed.Clear();
    }

    internal static void Reset()
    {
        while (RootList.Count > 0)
            RootList[^1].DestroyNow();
        Doomed.Clear();
        Steps = new Steps();
    }
}
