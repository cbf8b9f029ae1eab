namespace Kelvory.Game.Core.Scheduling;

/// <summary>Ties a handle to an object.</summary>
public static class UnRegisterExtension
{
    public static IDisposable DisposeWhenDestroyed(this IDisposable handle, SceneObject owner) =>
        owner.GetOrAdd<UnRegisterOnDestroyTrigger>().AddUnRegister(handle);

    public static IDisposable DisposeWhenDestroyed(this IDisposable handle, Component owner) =>
        handle.DisposeWhenDestroyed(owner.Object);

    /// <summary>Showing the object again does not restore the registration: its owner must register again.</summary>
    public static IDisposable DisposeWhenDisabled(this IDisposable handle, SceneObject owner) =>
        owner.GetOrAdd<UnRegisterOnDisableTrigger>().AddUnRegister(handle);

    /// <inheritdoc cref="DisposeWhenDisabled(IDisposable, SceneObject)"/>
    public static IDisposable DisposeWhenDisabled(this IDisposable handle, Component owner) =>
        handle.DisposeWhenDisabled(owner.Object);
}
