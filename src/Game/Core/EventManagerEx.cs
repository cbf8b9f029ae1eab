namespace Kelvory.Game.Core;

/// <summary>Ties a listener of the event bus to an owner: it is removed when the owner is destroyed.</summary>
public static class EventManagerEx
{
    public static void SetId<T>(this EventManager.EventDelegate<T> dlgt, SceneObject bind)
        where T : BaseEvent => bind.Life.OnEnd(() => EventManager.instance.RemoveListener(dlgt));

    public static void SetId<T>(this EventManager.EventDelegate<T> dlgt, Component bind)
        where T : BaseEvent => dlgt.SetId(bind.Object);
}
