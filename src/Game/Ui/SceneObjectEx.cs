namespace Kelvory.Game.Ui;

/// <summary>Showing and hiding through canvas groups, for any object.</summary>
public static class SceneObjectEx
{
    /// <summary>
    /// Shows or hides without deactivating. An object that meets this for the first time is activated.
    /// </summary>
    public static T Show<T>(this T target, bool visible)
        where T : IPlaced
    {
        var one = target.Object;
        if (one.Get<UIBase>() == null)
            one.Active = true;
        one.GetOrAdd<UIBase>().Show(visible);
        return target;
    }

    /// <summary>The object's canvas group, added when there is none.</summary>
    public static CanvasGroup CG(this SceneObject one) => one.GetOrAdd<CanvasGroup>();
}
