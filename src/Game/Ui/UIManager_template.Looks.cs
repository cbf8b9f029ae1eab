using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui;

/// <summary>Red points, and the grey and shining looks.</summary>
public partial class UIManager_template
{
    private const int MostCounted = 99;

    private readonly Dictionary<int, Box> redPoints = [];
    private readonly Dictionary<int, Box> countRedPoints = [];

    /// <summary>
    /// Greys all active images in the target's tree, or restores them. Texts stay, and buttons still work.
    /// </summary>
    public void SetIsGray(IPlaced target, bool value)
    {
        foreach (var image in target.Object.AllBelow<Image>(hidden: false))
        {
            if (image.Object.Get<Mask>() is not { ShowGraphic: false })
                image.Look = value ? Look.Grey : Look.Normal;
        }
    }

    /// <summary>Starts or stops a shine that sweeps over the image repeatedly.</summary>
    public void SetFlow(Image img, bool value) => img.Look = value ? Look.Flow : Look.Normal;

    /// <summary>Shows or hides the target's plain red point.</summary>
    public void SetRedpoint(IPlaced target, bool has,
        RectTransformUtil.Archor archor = RectTransformUtil.Archor.RightTop, Vector2 offset = default) =>
        SetDot(redPoints, "RedPoint", target.Object, has, archor, offset);

    /// <summary>Shows the target's red point with a number; below 1 it is hidden.</summary>
    public void SetRedpoint(IPlaced target, int count,
        RectTransformUtil.Archor archor = RectTransformUtil.Archor.RightTop, Vector2 offset = default)
    {
        var dot = SetDot(countRedPoints, "RedPoint_Count", target.Object, count > 0, archor, offset);
        if (dot?.Object.GetBelow<Label>() is not { } label)
            return;
        label.Text = count > MostCounted ? $"{MostCounted}+" : $"{count}";
        label.Object.Active = true;
    }

    private Box? SetDot(Dictionary<int, Box> dots, string template, SceneObject target, bool has,
        RectTransformUtil.Archor archor, Vector2 offset)
    {
        if (!dots.TryGetValue(target.Id, out var dot))
        {
            if (!has || target.IsDestroyed || Res.GetPrefab(template) is not { } model)
                return null;
            dot = NewDot(dots, model, target);
        }

        dot.Show(has);
        // Some presets place one axis only; the offset must not add up along the other.
        dot.AnchoredPosition = Vector2.Zero;
        dot.SetArchor(archor);
        dot.AnchoredPosition += offset;
        return dot;
    }

    private static Box NewDot(Dictionary<int, Box> dots, SceneObject model, SceneObject target)
    {
        var dot = model.Copy(target);
        dot.GetOrAdd<LayoutElement>().Ignored = true;
        dot.Life.OnEnd(() => dots.Remove(target.Id));
        return dots[target.Id] = dot.Box!;
    }
}
