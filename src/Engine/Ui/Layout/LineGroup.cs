using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>
/// Children in one line. They keep their own sizes unless the group controls them or their <see cref="LayoutElement"/>
/// asks for one; a child whose anchors stretch across the line fills the room there.
/// </summary>
public abstract class LineGroup(Axis direction) : LayoutGroup
{
    [Kept] private float spacing;
    [Kept] private bool controlWidth;
    [Kept] private bool controlHeight;
    [Kept] private bool expandWidth;
    [Kept] private bool expandHeight;

    public float Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>Each child is made as wide as it asks for, as far as there is room.</summary>
    public bool ControlWidth
    {
        get => controlWidth;
        set => Set(ref controlWidth, value);
    }

    public bool ControlHeight
    {
        get => controlHeight;
        set => Set(ref controlHeight, value);
    }

    /// <summary>All children share the width that is left over, not only the flexible ones.</summary>
    public bool ExpandWidth
    {
        get => expandWidth;
        set => Set(ref expandWidth, value);
    }

    public bool ExpandHeight
    {
        get => expandHeight;
        set => Set(ref expandHeight, value);
    }

    public override void Apply(Axis axis)
    {
        if (axis == direction)
            ApplyAlong(axis);
        else
            ApplyAcross(axis);
    }

    protected override LayoutSize MeasureMembers(Axis axis)
    {
        float gaps = axis == direction ? spacing * Math.Max(0, Members.Count - 1) : 0;
        var all = new LayoutSize(gaps, gaps);
        foreach (var member in Members)
        {
            var one = Asked(member, axis);
            all = axis == direction
                ? new(all.Min + one.Min, all.Preferred + one.Preferred, all.Flexible + one.Flexible)
                : new(Math.Max(all.Min, one.Min), Math.Max(all.Preferred, one.Preferred),
                    Math.Max(all.Flexible, one.Flexible));
        }

        return all;
    }

    private void ApplyAlong(Axis axis)
    {
        var all = MeasureMembers(axis);
        float room = Room(axis);
        float free = Math.Max(0, room - all.Preferred);
        float share = all.Flexible > 0 ? free / all.Flexible : 0;
        float granted = all.Preferred > all.Min ? Math.Clamp((room - all.Min) / (all.Preferred - all.Min), 0, 1) : 1;
        // Content that is too long even at its minimum overflows as it is aligned: centred content at both ends.
        float length = float.Lerp(all.Min, all.Preferred, granted) + all.Flexible * share;
        float place = Start(axis, room - length);
        foreach (var member in Members)
        {
            var one = Asked(member, axis);
            float cell = float.Lerp(one.Min, one.Preferred, granted) + one.Flexible * share;
            float size = Controls(member, axis) ? cell : one.Preferred;
            Place(member, axis, place + Start(axis, cell - size) - Padding.Before(axis), size);
            place += cell + spacing;
        }
    }

    private void ApplyAcross(Axis axis)
    {
        float room = Room(axis);
        foreach (var member in Members)
        {
            var one = Asked(member, axis);
            bool fills = Fills(member, axis);
            float size = !Controls(member, axis) ? one.Preferred
                : Math.Max(one.Min, fills || one.Flexible > 0 ? room : Math.Min(room, one.Preferred));
            Place(member, axis, Start(axis, room - size), size, keepAnchors: fills);
        }
    }

    private LayoutSize Asked(Box member, Axis axis)
    {
        float own = member.Size[(int)axis];
        var asked = Controls(member, axis) ? Layouts.Measure(member.Object, axis) : new LayoutSize(own, own);
        bool expands = axis == Axis.Horizontal ? expandWidth : expandHeight;
        return expands ? asked with { Flexible = Math.Max(1, asked.Flexible) } : asked;
    }

    private bool Controls(Box member, Axis axis) =>
        (axis == Axis.Horizontal ? controlWidth : controlHeight) || Fills(member, axis)
        || (member.Object.Get<LayoutElement>() is { Enabled: true } element
            && element.Override(default, axis) != default);

    private bool Fills(Box member, Axis axis) => axis != direction && member.Stretches(axis);
}
