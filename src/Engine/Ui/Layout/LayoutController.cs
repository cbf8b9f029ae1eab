namespace Kelvory.Engine.Ui.Layout;

/// <summary>Sets sizes or places in a layout pass: a group those of its children, a fitter its own.</summary>
public abstract class LayoutController : LayoutComponent
{
    /// <summary>Does its work along one axis. All widths are settled before any height, as texts need it.</summary>
    public abstract void Apply(Axis axis);
}
