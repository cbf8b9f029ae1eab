using System.Numerics;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Content.Building;

/// <summary>Turns edges and sizes into the anchors of a box, and into what it asks of a layout.</summary>
internal sealed class Placement
{
    /// <summary>The height of a line of text whose box has none, in font sizes.</summary>
    private const float LineHeight = 1.45f;

    private static readonly string[] EdgeNames = ["left", "top", "right", "bottom"];

    private readonly SceneObject node;
    private readonly Extent[] extents;
    private readonly Value? pivot;
    private readonly Value? grow;
    private readonly bool hasOwnPicture;

    /// <summary>Takes its attributes from the tag.</summary>
    public Placement(SceneObject node, Tag tag)
    {
        // An empty attribute cancels the value from a style.
        Value? Take(string name) => tag.Take(name) is { Text.Length: > 0 } value ? value : null;

        this.node = node;
        var inset = Take("inset") is { } all ? Values.Edges(all) : null;
        var edges = EdgeNames.Select((name, i) => Take(name) ?? inset?[i]).ToArray();
        Vector2? size = Take("size") is { } both ? Values.Vector(both) : null;
        var fit = Take("fit");
        if (fit is { Text: not ("width" or "height" or "both") } wrong)
            throw wrong.Fault("fit is width, height or both");
        extents =
        [
            new(edges[0], edges[2], Take("x"), Take("width") is { } width ? Values.Number(width) : size?.X,
                fit?.Text is "width" or "both"),
            new(edges[3], edges[1], Take("y"), Take("height") is { } height ? Values.Number(height) : size?.Y,
                fit?.Text is "height" or "both"),
        ];
        (pivot, grow) = (Take("pivot"), Take("grow"));
        hasOwnPicture = tag["sprite"] != null;
    }

    /// <summary>Runs when the other attributes are set: a picture or a text may give the size.</summary>
    public void Apply()
    {
        var group = node.Parent?.Get<LayoutGroup>();
        if (group != null && extents.Any(extent => extent.IsPlaced))
        {
            node.GetOrAdd<LayoutElement>().Ignored = true;
            group = null;
        }

        Apply(Axis.Horizontal, inLine: group is HorizontalGroup);
        Apply(Axis.Vertical, inLine: group is VerticalGroup);
    }

    /// <summary>Reads "24", "50%" or "50%-8": a share of the parent, and units on top of it.</summary>
    private static (float Share, float Units) Distance(Value? value) => value is not { } given
        ? default
        : Values.Split(given, '%') is [var share, var units]
            ? (Values.Number(share) / 100, units.Text.Length == 0 ? 0 : Values.Number(units))
            : (0, Values.Number(given));

    private void Apply(Axis axis, bool inLine)
    {
        var extent = extents[(int)axis];
        var (low, high, middle) = (Distance(extent.Low), Distance(extent.High), Distance(extent.Middle));
        float? size = extent is { Low: not null, High: not null } ? null : extent.Size ?? NaturalSize(axis, extent);
        if (inLine && (size == null || grow != null))
            AskForRoom(axis, size);
        if (extent.Fits)
            FitToContent(axis);
        if (inLine || extent.Fits)
            size ??= 0;

        // A box that fits its content grows away from the edge that it is anchored to.
        float turn = pivot is { } given ? Values.Vector(given)[(int)axis]
            : !extent.Fits ? .5f : extent.Low != null ? 0 : extent.High != null ? 1 : .5f;
        var (from, to, start, length) = size is not { } fixedSize
            ? (low.Share, 1 - high.Share, low.Units + middle.Units, -low.Units - high.Units)
            : extent.Low != null ? (low.Share, low.Share, low.Units, fixedSize)
            : extent.High != null ? (1 - high.Share, 1 - high.Share, -high.Units - fixedSize, fixedSize)
            : (.5f + middle.Share, .5f + middle.Share, middle.Units - fixedSize / 2, fixedSize);
        var box = node.Box!;
        box.AnchorMin = box.AnchorMin.With(axis, from);
        box.AnchorMax = box.AnchorMax.With(axis, to);
        box.Pivot = box.Pivot.With(axis, turn);
        box.SizeDelta = box.SizeDelta.With(axis, length);
        box.AnchoredPosition = box.AnchoredPosition.With(axis, start + length * turn);
    }

    /// <summary>A picture that cannot stretch has its own size, a placed text one line; nothing else has one.</summary>
    private float? NaturalSize(Axis axis, Extent extent)
    {
        if (node.Get<Label>() is { } label)
            return axis == Axis.Vertical && extent.IsPlaced ? MathF.Round(label.FontSize * LineHeight) : null;
        return hasOwnPicture && node.Get<Image>()?.Sprite is { HasBorder: false } own ? own.Size[(int)axis] : null;
    }

    /// <summary>In a line, a node without a size gets that of its content, or its share of what is left.</summary>
    private void AskForRoom(Axis axis, float? size)
    {
        var element = node.GetOrAdd<LayoutElement>();
        (float Min, float Preferred, float Flexible) asked =
            grow is { } share ? (size ?? 0, size ?? 0, Values.Number(share)) : (1, -1, -1);
        if (axis == Axis.Horizontal)
            (element.MinWidth, element.PreferredWidth, element.FlexibleWidth) = asked;
        else
            (element.MinHeight, element.PreferredHeight, element.FlexibleHeight) = asked;
    }

    private void FitToContent(Axis axis)
    {
        var fitter = node.GetOrAdd<SizeFitter>();
        if (axis == Axis.Horizontal)
            fitter.Horizontal = Fit.Preferred;
        else
            fitter.Vertical = Fit.Preferred;
    }

    /// <summary>What is written about one axis: low is left or bottom.</summary>
    private sealed record Extent(Value? Low, Value? High, Value? Middle, float? Size, bool Fits)
    {
        public bool IsPlaced => (Low ?? High ?? Middle) != null;
    }
}
