using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>Places the active children of its object. Inactive ones take no room.</summary>
public abstract class LayoutGroup : LayoutController
{
    private readonly LayoutSize[] measured = new LayoutSize[2];
    [Kept] private Insets padding;
    [Kept] private Vector2 alignment = new(0, 1);

    public Insets Padding
    {
        get => padding;
        set => Set(ref padding, value);
    }

    /// <summary>Where the children stand when room is left: (0, 1) top left, (0.5, 0.5) in the middle.</summary>
    public Vector2 Alignment
    {
        get => alignment;
        set => Set(ref alignment, value);
    }

    /// <summary>The children that take part, as found by the last <see cref="Measure"/>.</summary>
    protected List<Box> Members { get; } = [];

    /// <summary>Works out what the children ask for together, padding included.</summary>
    public void Measure(Axis axis)
    {
        Members.Clear();
        for (int i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            if (child is { Active: true, Box: { } box }
                && child.Get<LayoutElement>() is not { Enabled: true, Ignored: true })
                Members.Add(box);
        }

        var content = MeasureMembers(axis);
        float edges = padding.Both(axis);
        measured[(int)axis] = content with { Min = content.Min + edges, Preferred = content.Preferred + edges };
    }

    /// <summary>The result of the last <see cref="Measure"/>.</summary>
    public LayoutSize Measured(Axis axis) => measured[(int)axis];

    protected abstract LayoutSize MeasureMembers(Axis axis);

    /// <summary>The room inside the padding.</summary>
    protected float Room(Axis axis) => (Object.Box?.Size[(int)axis] ?? 0) - padding.Both(axis);

    /// <summary>The offset from the left or top edge of content that leaves this much room free.</summary>
    protected float Start(Axis axis, float free) =>
        padding.Before(axis) + free * (axis == Axis.Horizontal ? alignment.X : 1 - alignment.Y);

    /// <summary>Puts a child at a distance from the left or top edge.</summary>
    protected void Place(Box child, Axis axis, float start, float size, bool keepAnchors = false)
    {
        int index = (int)axis;
        float edge = axis == Axis.Horizontal ? 0 : 1;
        if (!keepAnchors)
        {
            child.AnchorMin = child.AnchorMin.With(axis, edge);
            child.AnchorMax = child.AnchorMax.With(axis, edge);
        }

        child.SetSize(axis, size);
        float pivot = child.Pivot[index];
        float anchor = float.Lerp(child.AnchorMin[index], child.AnchorMax[index], pivot);
        float place = axis == Axis.Horizontal ? start + size * pivot : -start - size * (1 - pivot);
        float outer = Object.Box?.Size[index] ?? 0;
        child.AnchoredPosition = child.AnchoredPosition.With(axis, place + (edge - anchor) * outer);
    }
}
