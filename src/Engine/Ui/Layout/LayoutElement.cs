/*
 * Keeps one object's own wishes for size and lays them over what was measured for it. The setters
 * go through Set, which schedules a layout pass only if the value differs and the component is
 * running. During the pass Layouts.Measure calls Override on an enabled element, and LineGroup
 * calls it with an empty size to learn whether the element asks for anything on that axis.
 */
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>
/// What its object asks of a layout, overriding its image, text or group. Below 0 means unset.
/// </summary>
public sealed class LayoutElement : LayoutComponent
{
    [Kept] private bool ignored;
    [Kept] private float minWidth = -1;
    [Kept] private float minHeight = -1;
    [Kept] private float preferredWidth = -1;
    [Kept] private float preferredHeight = -1;
    [Kept] private float flexibleWidth = -1;
    [Kept] private float flexibleHeight = -1;

    /// <summary>The group above leaves the object where it is and keeps no room for it.</summary>
    public bool Ignored
    {
        get => ignored;
        set => Set(ref ignored, value);
    }

    public float MinWidth
    {
        get => minWidth;
        set => Set(ref minWidth, value);
    }

    public float MinHeight
    {
        get => minHeight;
        set => Set(ref minHeight, value);
    }

    public float PreferredWidth
    {
        get => preferredWidth;
        set => Set(ref preferredWidth, value);
    }

    public float PreferredHeight
    {
        get => preferredHeight;
        set => Set(ref preferredHeight, value);
    }

    public float FlexibleWidth
    {
        get => flexibleWidth;
        set => Set(ref flexibleWidth, value);
    }

    public float FlexibleHeight
    {
        get => flexibleHeight;
        set => Set(ref flexibleHeight, value);
    }

    internal LayoutSize Override(LayoutSize size, Axis axis)
    {
        var (min, preferred, flexible) = axis == Axis.Horizontal
            ? (minWidth, preferredWidth, flexibleWidth)
            : (minHeight, preferredHeight, flexibleHeight);
        min = min < 0 ? size.Min : min;
        // The preferred size is lifted to the minimum, so the two never cross: with only minWidth
        // set to 100, a measured (20, 60, 0) becomes (100, 100, 0).
        return new LayoutSize(min, Math.Max(min, preferred < 0 ? size.Preferred : preferred),
            flexible < 0 ? size.Flexible : flexible);
    }
}
