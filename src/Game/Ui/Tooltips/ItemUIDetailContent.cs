using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Ui.Tooltips;

/// <summary>
/// A tooltip: a bubble over something, or under it where there is no room, and always inside the screen. While it shows
/// it takes every tap; a tap closes it, and is passed on to a slot under the pointer.
/// </summary>
public sealed class ItemUIDetailContent : UIBase, IPointerHandler, IBackHandler
{
    private const float Margin = 20;

    /// <summary>How far the arrow reaches into the bubble, to cover its outline.</summary>
    private const float Overlap = 9;

    private const float StartScale = .8f;
    private const float PopSeconds = .14f;

    /// <summary>The bubble for a plain name and description.</summary>
    public Box Content = null!;

    public SceneObject arrow = null!;
    public Label nameT = null!;
    public Label descT = null!;

    private SceneObject? customContent;
    private Vector2 offset;
    private bool isPlaced;

    /// <summary>What it was last shown for.</summary>
    public SceneObject? currentTarget { get; private set; }

    public PointerEventKind Handles => PointerEventKind.Click | PointerEventKind.Scroll;

    private Box Bubble => customContent?.Box ?? Content;

    public void Show(string name, string desc, IPlaced target, Vector2 offset)
    {
        Replace(null);
        (nameT.Text, descT.Text) = (name, desc);
        SetPosition(target, offset);
    }

    /// <summary>Shows a copy of the template as the bubble. It may be filled until the frame is drawn.</summary>
    public T ShowCustom<T>(T template, IPlaced target, Vector2 offset)
        where T : Component
    {
        var content = template.Copy(Object);
        Replace(content.Object);
        SetPosition(target, offset);
        return content;
    }

    /// <summary>
    /// Shows it in front of its siblings, with the tip of the arrow this far from the target's middle.
    /// </summary>
    public void SetPosition(IPlaced target, Vector2 offset)
    {
        (currentTarget, this.offset, isPlaced) = (target.Object, offset, false);
        Object.MoveToFront();
        Object.Active = true;
    }

    public void ForceClose() => Object.Active = false;

    public bool OnBack()
    {
        ForceClose();
        return true;
    }

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        ForceClose();
        // Only what the pointer could reach without the tooltip: never a slot behind a backdrop.
        var hit = Ray.Topmost(e.Position);
        if (kind == PointerEventKind.Click && hit?.GetAbove<InventoryItemUI>() is { } slot)
            PointerEvents.Send(slot.Object, kind, e with { Hit = hit });
    }

    protected override void OnLateUpdate()
    {
        if (currentTarget is not { IsActiveInTree: true })
            ForceClose();
        else if (!isPlaced)
            Place(currentTarget.PlaceOnScreen());
    }

    private void Replace(SceneObject? content)
    {
        customContent?.DestroyNow();
        customContent = content;
        content?.Active = true;
        Content.Object.Active = content == null;
        arrow.MoveToFront();
    }

    private void Place(Vector2 target)
    {
        isPlaced = true;
        Layouts.RebuildNow(Bubble.Object);
        var room = Screen.Area.Grown(-Margin);
        var half = Bubble.Size / 2;
        float arrowHeight = arrow.Box!.Size.Y, rise = arrowHeight - Overlap + half.Y;
        float side = target.Y + offset.Y + rise + half.Y <= room.Max.Y ? 1 : -1;
        var tip = target + offset with { Y = side * offset.Y };
        var middle = Vector2.Clamp(tip + new Vector2(0, side * rise), room.Min + half, room.Max - half);

        Object.Position = tip;
        Bubble.Object.LocalPosition = middle - tip - (Bubble.Min + Bubble.Max) / 2;
        // The arrow stays on the straight part of the bubble's edge.
        float reach = half.X - arrow.Box.Size.X, shift = middle.X - tip.X;
        arrow.LocalPosition = new Vector2(
            Math.Clamp(0, shift - reach, shift + reach), middle.Y - tip.Y - side * (rise - arrowHeight / 2));
        arrow.LocalRotation = side > 0 ? 180 : 0;

        this.KillTweens();
        Object.LocalScale = new Vector2(StartScale);
        this.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).OnRealTime();
    }
}
