using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>
/// Runs layouts. Whatever changes a size, a text or the children of a group marks it stale; everything stale is laid
/// out once, just before the frame is drawn.
/// </summary>
public static class Layouts
{
    /// <summary>Layouts that keep changing each other go on in the next frame, so that they cannot hang it.</summary>
    private const int MostRounds = 8;

    private static readonly HashSet<SceneObject> Stale = [];
    private static readonly List<SceneObject> Round = [];
    private static SceneObject? rebuilding;

    static Layouts()
    {
        Loop.Restarted += Stale.Clear;
        Graphic.PreferredSizeChanged += static graphic => MarkStale(graphic.Object);
    }

    public static bool IsRebuilding => rebuilding != null;

    /// <summary>Schedules the layout that the object takes part in, if there is one, for the next drawing.</summary>
    public static void MarkStale(SceneObject one)
    {
        var root = RootOf(one);
        if (root != rebuilding && root.IsActiveInTree && root.Get<LayoutController>() != null)
            Stale.Add(root);
    }

    /// <summary>Lays out at once what the object takes part in and all below it, also in a hidden window.</summary>
    public static void RebuildNow(SceneObject one)
    {
        Rebuild(RootOf(one));
        RebuildBelow(one);
    }

    /// <summary>Runs the pending layout that the object takes part in now.</summary>
    public static void Settle(SceneObject one)
    {
        if (Stale.Count > 0 && RootOf(one) is var root && Stale.Contains(root))
            Rebuild(root);
    }

    /// <summary>What the object asks for: as its element says, else its group, else its picture or text.</summary>
    public static LayoutSize Measure(SceneObject one, Axis axis)
    {
        var graphic = one.Get<Graphic>() is { Enabled: true } shown ? shown : null;
        var size = GroupOf(one)?.Measured(axis) ?? new LayoutSize(0, graphic?.PreferredSize[(int)axis] ?? 0);
        return one.Get<LayoutElement>() is { Enabled: true } element ? element.Override(size, axis) : size;
    }

    internal static void Step()
    {
        for (int round = 0; round < MostRounds && Stale.Count > 0; round++)
        {
            foreach (var root in Stale)
                Round.Add(root);
            foreach (var root in Round)
            {
                if (Stale.Remove(root) && root.IsActiveInTree)
                    Rebuild(RootOf(root));
            }

            Round.Clear();
        }
    }

    /// <summary>A child came, went, was switched or changed places.</summary>
    internal static void ChildrenChanged(SceneObject? parent)
    {
        if (parent is { IsActiveInTree: true, Box: not null } && GroupOf(parent) != null)
            MarkStale(parent);
    }

    /// <summary>The object has another size, and so has all below it that stretches along.</summary>
    internal static void Resized(SceneObject one)
    {
        if (!one.IsActiveInTree)
            return;
        MarkStale(one);
        for (int i = 0; i < one.Children.Count; i++)
        {
            if (one.Children[i].Box is { } box && box.AnchorMin != box.AnchorMax)
                Resized(box.Object);
        }
    }

    private static LayoutGroup? GroupOf(SceneObject? one) =>
        one?.Get<LayoutGroup>() is { Enabled: true } group ? group : null;

    private static SceneObject RootOf(SceneObject one)
    {
        while (GroupOf(one.Parent) != null)
            one = one.Parent!;
        return one;
    }

    private static void RebuildBelow(SceneObject one)
    {
        bool isGroup = GroupOf(one) != null;
        for (int i = 0; i < one.Children.Count; i++)
        {
            var child = one.Children[i];
            if (!child.Active)
                continue;
            if (!isGroup && child.Get<LayoutController>() != null)
                Rebuild(child);
            RebuildBelow(child);
        }
    }

    private static void Rebuild(SceneObject root)
    {
        var outer = rebuilding;
        rebuilding = root;
        Stale.Remove(root);
        try
        {
            for (var axis = Axis.Horizontal; axis <= Axis.Vertical; axis++)
            {
                MeasureAndFit(root, axis);
                Arrange(root, axis);
            }
        }
        catch (Exception failure)
        {
            Failures.Report(failure, root);
        }

        rebuilding = outer;
    }

    /// <summary>From the leaves up, so that a group finds its children fitted and one pass is enough.</summary>
    private static void MeasureAndFit(SceneObject one, Axis axis)
    {
        if (GroupOf(one) is { } group)
        {
            for (int i = 0; i < one.Children.Count; i++)
            {
                if (one.Children[i].Active)
                    MeasureAndFit(one.Children[i], axis);
            }

            group.Measure(axis);
        }

        for (int i = 0; i < one.Components.Count; i++)
        {
            if (one.Components[i] is LayoutController { Enabled: true } fitter and not LayoutGroup)
                fitter.Apply(axis);
        }
    }

    private static void Arrange(SceneObject one, Axis axis)
    {
        if (GroupOf(one) is not { } group)
            return;
        group.Apply(axis);
        for (int i = 0; i < one.Children.Count; i++)
        {
            if (one.Children[i].Active)
                Arrange(one.Children[i], axis);
        }
    }
}
