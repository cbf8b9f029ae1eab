using System.Numerics;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>
/// Moves content that is larger than its parent, the viewport: by dragging, with inertia after release, and by the
/// wheel. Code may move the content too; what it puts out of range comes back. It runs on real time.
/// </summary>
public sealed class ScrollView : Component, IPointerHandler
{
    private const float WheelStep = 180;
    private const float WheelSeconds = .06f;
    private const float SwingLeftAfterASecond = .1f;
    private const float LeastSpeed = 12;
    private const float Close = .25f;

    private Vector2 velocity;
    private Vector2 wheelLeft;
    private Vector2 grabPointer;
    private Vector2 grabPlace;
    private Vector2 lastPlace;
    private bool isDragged;

    /// <summary>The enclosing view, while it handles a drag that went across this one's direction.</summary>
    private ScrollView? handedTo;

    /// <summary>
    /// Raised with <see cref="NormalizedPosition"/> in each frame in which the content moved, by anyone.
    /// </summary>
    public event Action<Vector2>? Moved;

    public Box? Content { get; set; }

    public Box Viewport => Content?.Object.Parent?.Box ?? Object.Box!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>
    /// About the seconds that content needs to come back from beyond an end. At 0 it never gets there.
    /// </summary>
    public float Elasticity { get; set; } = .1f;

    public bool Inertia { get; set; } = true;

    /// <summary>(0, 1) shows the top left of the content, (1, 0) its bottom right.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            if (Content == null)
                return Vector2.UnitY;
            var (low, high) = Range(Content);
            var share = (high - Content.AnchoredPosition) / (high - low);
            return new Vector2(high.X - low.X > Close ? share.X : 0, high.Y - low.Y > Close ? share.Y : 1);
        }

        set
        {
            if (Content == null)
                return;
            Stop();
            Layouts.RebuildNow(Content.Object);
            var (low, high) = Range(Content);
            MoveTo(Content, high + (low - high) * value);
        }
    }

    public PointerEventKind Handles => PointerEventKind.Dragging | PointerEventKind.Scroll;

    private Vector2 Free => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    private ScrollView? Outer => Object.Parent?.GetAbove<ScrollView>();

    /// <summary>Stops the inertia and any remaining wheel movement.</summary>
    public void Stop() => velocity = wheelLeft = default;

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (kind == PointerEventKind.DragBegin)
            handedTo = Follows(e.Position - e.PressPosition) ? null : Outer;
        var outer = kind == PointerEventKind.Scroll ? Follows(e.Delta) ? null : Outer
            : kind == PointerEventKind.DragReady ? null : handedTo;
        if (outer != null)
            outer.OnPointer(kind, e);
        else if (Content != null)
            Handle(Content, kind, e);
    }

    protected internal override void OnDisable()
    {
        isDragged = false;
        Stop();
    }

    protected internal override void OnLateUpdate()
    {
        float seconds = Clocks.RealFrameTime;
        if (Content == null || seconds <= 0)
            return;
        isDragged &= Pointer.IsDragging;
        if (isDragged)
            velocity = Vector2.Lerp(velocity, (Content.AnchoredPosition - lastPlace) / seconds, Part(seconds, .04f));
        else
            Coast(Content, seconds);
        if (Content.AnchoredPosition == lastPlace)
            return;
        lastPlace = Content.AnchoredPosition;
        Failures.Raise(Moved, NormalizedPosition);
    }

    /// <summary>The fraction of a distance covered in one frame, when most of it takes this many seconds.</summary>
    private static float Part(float frame, float seconds) => seconds <= 0 ? 1 : 1 - MathF.Exp(-frame / seconds);

    private static float Approach(float place, float goal, float part) =>
        Math.Abs(goal - place) < Close ? goal : goal + (place - goal) * (1 - part);

    private bool Follows(Vector2 way) => Math.Abs(way.X) > Math.Abs(way.Y) ? Horizontal : Vertical;

    private void Handle(Box content, PointerEventKind kind, PointerEvent e)
    {
        switch (kind)
        {
            case PointerEventKind.DragReady:
                Stop();
                break;
            case PointerEventKind.DragBegin:
                Stop();
                (isDragged, grabPlace) = (true, content.AnchoredPosition);
                grabPointer = Viewport.Object.ToLocal(e.PressPosition);
                break;
            case PointerEventKind.Drag when isDragged:
                Pull(content, grabPlace + Viewport.Object.ToLocal(e.Position) - grabPointer);
                break;
            case PointerEventKind.DragEnd:
                isDragged = false;
                if (!Inertia)
                    Stop();
                break;
            case PointerEventKind.Scroll:
                // Most mice have one wheel, so it also turns a view that only goes sideways.
                var notches = Vertical ? e.Delta : new Vector2(e.Delta.X - e.Delta.Y, 0);
                velocity = default;
                wheelLeft -= notches * Free * WheelStep;
                break;
        }
    }

    /// <summary>Beyond an end the content follows less and less, as on a rubber band.</summary>
    private void Pull(Box content, Vector2 wanted)
    {
        var (low, high) = Range(content);
        var inside = Vector2.Clamp(wanted, low, high);
        var half = (wanted - inside) * (Elasticity > 0 ? .5f : 0);
        MoveTo(content, inside + half / (Vector2.One + Vector2.Abs(half) / Vector2.Max(Viewport.Size, Vector2.One)));
    }

    private void Coast(Box content, float seconds)
    {
        // Rows that came in this frame count already, or a place set by code would be taken for out of range.
        Layouts.Settle(content.Object);
        var (low, high) = Range(content);
        var place = content.AnchoredPosition;
        for (int i = 0; i < 2; i++)
        {
            if (wheelLeft[i] != 0)
            {
                float goal = Math.Clamp(place[i] + wheelLeft[i], low[i], high[i]);
                place[i] = Approach(place[i], goal, Part(seconds, WheelSeconds));
                wheelLeft[i] = goal - place[i];
                continue;
            }

            place[i] += velocity[i] * seconds;
            velocity[i] *= MathF.Pow(SwingLeftAfterASecond, seconds);
            float end = Math.Clamp(place[i], low[i], high[i]);
            if (place[i] != end)
            {
                velocity[i] *= 1 - Part(seconds, Elasticity / 3);
                place[i] = Approach(place[i], end, Part(seconds, Elasticity));
            }

            if (Math.Abs(velocity[i]) < LeastSpeed)
                velocity[i] = 0;
        }

        MoveTo(content, place);
    }

    private void MoveTo(Box content, Vector2 place) => content.AnchoredPosition = new Vector2(
        Horizontal ? place.X : content.AnchoredPosition.X, Vertical ? place.Y : content.AnchoredPosition.Y);

    /// <summary>
    /// The anchored positions between which the content fills the view. Small content stands by its pivot.
    /// </summary>
    private (Vector2 Low, Vector2 High) Range(Box content)
    {
        var view = Viewport;
        var scale = content.Object.LocalScale;
        var anchor = view.Min + Vector2.Lerp(content.AnchorMin, content.AnchorMax, content.Pivot) * view.Size;
        var low = view.Max - anchor - content.Max * scale;
        var high = view.Min - anchor - content.Min * scale;
        var spare = Vector2.Max(low - high, Vector2.Zero);
        low -= spare * (Vector2.One - content.Pivot);
        return (low, Vector2.Max(low, high));
    }
}
