using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>Base of everything that takes part in layout: each change schedules a layout pass before drawing.</summary>
public abstract class LayoutComponent : Component
{
    protected internal override void OnEnable() => Layouts.MarkStale(Object);

    protected internal override void OnDisable() => Layouts.MarkStale(Object);

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (IsRunning)
            Layouts.MarkStale(Object);
    }
}
