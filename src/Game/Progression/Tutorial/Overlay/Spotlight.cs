using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Progression.Hints;

namespace Kelvory.Game.Progression.Tutorial.Overlay;

/// <summary>The finger, and the hole in a dimmed screen through which the player clicks a step's target.</summary>
public sealed class Spotlight : Component
{
    private const float FadeSeconds = .2f, ShrinkSeconds = .68f;
    private const float StartScale = 5, EndScale = .7f;
    private const float Margin = 22;

    /// <summary>A control that covers the screen gets a hole around the finger.</summary>
    private static readonly Vector2 HoleInScreen = new(620, 540);

    private static readonly Vector2 SmallestHole = new(130);

    public PointingFinger finger_trans = null!;
    public Box mask_image = null!;

    /// <summary>Dims what lies around the hole.</summary>
    [Node("mask_image/veil")] public SceneObject veil = null!;

    public Button guide_click_box_btn = null!;

    private GuideTarget followed;

    /// <summary>Where the finger points, while there is a hole to click into.</summary>
    public Vector2? ClickPosition => guide_click_box_btn.Object.Active ? finger_trans.Object.Position : null;

    /// <summary>The part of the screen that the talk box must leave free; null without a finger.</summary>
    public Rect? Covered { get; private set; }

    /// <summary>All that the target's window shows; null for a target that is no control.</summary>
    public Rect? Window => followed.Control is { } control ? WindowOf(control.Object) : null;

    public void Hide()
    {
        (followed, Covered) = (default, null);
        mask_image.Object.KillTweens();
        finger_trans.Object.Active = mask_image.Object.Active = guide_click_box_btn.Object.Active = false;
    }

    /// <summary>Shows only the finger.</summary>
    public void PointAt(Vector2 position)
    {
        finger_trans.PointAt(position);
        Covered = Rect.Around(position, SmallestHole);
    }

    /// <summary>Stays on the control when it moves.</summary>
    public void Highlight(GuideTarget target)
    {
        followed = target;
        Highlight(HoleAround(target));
    }

    public void Highlight(Rect hole)
    {
        Place(hole);
        var mask = mask_image.Object;
        mask.Active = guide_click_box_btn.Object.Active = true;
        (mask.CG().Alpha, mask.LocalScale) = (0, new Vector2(StartScale));
        mask.Sequence().OnRealTime()
            .Append(mask.CG().FadeTo(1, FadeSeconds))
            .Append(mask.ScaleTo(EndScale, ShrinkSeconds).Ease(Ease.OutQuart));
    }

    protected override void OnLateUpdate()
    {
        if (followed.Control is { IsRunning: true })
            Place(HoleAround(followed));
    }

    private static Rect HoleAround(GuideTarget target)
    {
        var (control, box) = (target.Control!.Object, target.Control.Object.Box!);
        var size = Vector2.Abs(control.ToWorld(box.Max) - control.ToWorld(box.Min)) + new Vector2(2 * Margin);
        return size.Y > Screen.Size.Y
            ? Rect.Around(box.WorldCenter() + target.Offset, HoleInScreen)
            : Rect.Around(box.WorldCenter(), Vector2.Max(size, SmallestHole));
    }

    /// <summary>Around the control and all that lies with it on the nearest node that covers the screen.</summary>
    private static Rect WindowOf(SceneObject control)
    {
        var all = control.Box!.Bounds();
        var window = control.Parent!;
        while (!CoversScreen(window))
            window = window.Parent!;
        foreach (var part in window.Children)
        {
            if (!part.Active || part.Box == null || CoversScreen(part))
                continue;
            var area = part.Box.TreeBounds();
            all = new Rect(Vector2.Min(all.Min, area.Min), Vector2.Max(all.Max, area.Max));
        }

        return all;
    }

    private static bool CoversScreen(SceneObject one) => one.Box?.Size.Y >= Screen.Size.Y;

    private void Place(Rect hole)
    {
        Covered = hole;
        (mask_image.Size, guide_click_box_btn.Object.Box!.Size) = (hole.Size / EndScale, hole.Size);
        mask_image.Object.Position = guide_click_box_btn.Object.Position = hole.Center;
        finger_trans.PointAt(followed.Control?.Object.Box!.WorldCenter() + followed.Offset ?? hole.Center);
    }
}
