/*
 * Sets its own box, axis by axis, to the minimum or preferred size that Layouts.Measure reports.
 * Layouts calls Apply after measuring the object's own group and before the group above measures,
 * so that one finds the fitted size.
 */
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>Makes its object as large as its text, picture or group asks for.</summary>
public class SizeFitter : LayoutController
{
    [Kept] private Fit horizontal;
    [Kept] private Fit vertical;

    public Fit Horizontal
    {
        get => horizontal;
        set => Set(ref horizontal, value);
    }

    public Fit Vertical
    {
        get => vertical;
        set => Set(ref vertical, value);
    }

    public override void Apply(Axis axis)
    {
        var fit = axis == Axis.Horizontal ? horizontal : vertical;
        if (fit == Fit.None || Object.Box is not { } box)
            return;
        var asked = Layouts.Measure(Object, axis);
        box.SetSize(axis, fit == Fit.Min ? asked.Min : asked.Preferred);
    }
}
