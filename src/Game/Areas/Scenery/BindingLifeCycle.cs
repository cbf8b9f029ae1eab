namespace Kelvory.Game.Areas.Scenery;

/// <summary>
/// Makes a view object follow a logic object: it is shown, hidden and destroyed with it, within a frame.
/// </summary>
public static class BindingLifeCycle
{
    private static readonly List<Data> datas = [];
    private static IDisposable? ticking;

    static BindingLifeCycle() => Loop.Restarted += Clear;

    /// <param name="go1">The leading object.</param>
    /// <param name="go2">The object that follows it from this call on.</param>
    public static void BindLifeCycle(SceneObject go1, SceneObject go2)
    {
        ticking ??= Updater.Add(Update);
        go2.Active = go1.Active;
        datas.Add(new Data(go1, go2));
    }

    private static void Update(float delta)
    {
        for (int i = datas.Count - 1; i >= 0; i--)
        {
            var (leader, follower) = datas[i];
            if (!leader.IsDestroyed && !follower.IsDestroyed)
            {
                follower.Active = leader.Active;
                continue;
            }

            if (follower.Exists())
                follower.Destroy();
            datas.RemoveAt(i);
        }
    }

    private static void Clear()
    {
        datas.Clear();
        ticking = null;
    }

    private readonly record struct Data(SceneObject go1, SceneObject go2);
}
