using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>
/// Keeps its object inside the part of the screen that nothing cuts into. In a window that is all of it.
/// </summary>
public sealed class SafeArea : Component
{
    protected internal override void OnCreate() => Object.Box?.Stretch();
}
