using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui;

/// <summary>Helpers for scene objects in the user interface.</summary>
public static class SceneObjectEx
{
    /// <summary>Shows or hides without deactivating. The first call on an object activates it.</summary>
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

    /// <summary>The screen position of its centre, whether it is in a window or on the map.</summary>
    public static Vector2 PlaceOnScreen(this SceneObject one) => Vector2.Transform(
        one.Box?.WorldCenter() ?? one.Position, one.GetAbove<Canvas>()?.WorldToScreen ?? Camera.MapToScreen);
}
