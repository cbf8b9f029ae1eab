/*
 * Builds tweens for the position, scale and rotation of an object and for the layout of a box.
 * Each method hands over a function that reads the current value, one that writes it, the end and
 * the seconds, and then ties the tween to its component with For. The reader and the writer must
 * use the same property, or the tween would start from a number of another space. TurnTo differs
 * from RotateTo in its arithmetic: from 350 to 10 it turns by 20 degrees, not by -340.
 * LocalMoveAlong tweens a share from 0 to 1 that the route turns into a point; the route clamps
 * it, so an overshooting ease does not leave the path.
 */
using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Tween;

/// <summary>Tweens of place, size and angle, for an object or any of its components. They end with its use.</summary>
public static class PlaceTweens
{
    /// <summary>To a position in the scene.</summary>
    public static ValueTween<Vector2> MoveTo(this IPlaced one, Vector2 end, float seconds) =>
        Tweens.To(() => one.Object.Position, value => one.Object.Position = value, end, seconds).For(one);

    /// <summary>
    /// The writer reads the position again at each step and replaces X alone, so a Y set meanwhile
    /// by MoveYTo or other code is kept. A captured start position would undo it.
    /// </summary>
    public static ValueTween<float> MoveXTo(this IPlaced one, float end, float seconds) =>
        Tweens.To(() => one.Object.Position.X,
            value => one.Object.Position = one.Object.Position with { X = value }, end, seconds).For(one);

    /// <summary>
    /// Keeps the X of the moment: at (3, 4) a step that writes 9 gives (3, 9).
    /// </summary>
    public static ValueTween<float> MoveYTo(this IPlaced one, float end, float seconds) =>
        Tweens.To(() => one.Object.Position.Y,
            value => one.Object.Position = one.Object.Position with { Y = value }, end, seconds).For(one);

    /// <summary>To a position seen from the parent.</summary>
    public static ValueTween<Vector2> LocalMoveTo(this IPlaced one, Vector2 end, float seconds) =>
        Tweens.To(() => one.Object.LocalPosition, value => one.Object.LocalPosition = value, end, seconds).For(one);

    /// <summary>
    /// Reads and writes LocalPosition, so the end counts from the parent and a moving parent
    /// carries the object along.
    /// </summary>
    public static ValueTween<float> LocalMoveXTo(this IPlaced one, float end, float seconds) =>
        Tweens.To(() => one.Object.LocalPosition.X,
            value => one.Object.LocalPosition = one.Object.LocalPosition with { X = value }, end, seconds).For(one);

    /// <summary>
    /// Can run beside LocalMoveXTo, but a LocalMoveTo at the same time writes both parts, and the
    /// later write of a step wins.
    /// </summary>
    public static ValueTween<float> LocalMoveYTo(this IPlaced one, float end, float seconds) =>
        Tweens.To(() => one.Object.LocalPosition.Y,
            value => one.Object.LocalPosition = one.Object.LocalPosition with { Y = value }, end, seconds).For(one);

    /// <summary>To a position seen from the anchors.</summary>
    public static ValueTween<Vector2> SlideTo(this Box box, Vector2 end, float seconds) =>
        Tweens.To(() => box.AnchoredPosition, value => box.AnchoredPosition = value, end, seconds).For(box);

    /// <summary>
    /// Keeps the Y that the box has at each step, so it can run beside SlideYTo.
    /// </summary>
    public static ValueTween<float> SlideXTo(this Box box, float end, float seconds) =>
        Tweens.To(() => box.AnchoredPosition.X,
            value => box.AnchoredPosition = box.AnchoredPosition with { X = value }, end, seconds).For(box);

    /// <summary>
    /// The counterpart for Y, which takes X afresh at each step.
    /// </summary>
    public static ValueTween<float> SlideYTo(this Box box, float end, float seconds) =>
        Tweens.To(() => box.AnchoredPosition.Y,
            value => box.AnchoredPosition = box.AnchoredPosition with { Y = value }, end, seconds).For(box);

    /// <summary>To another <see cref="Box.SizeDelta"/>.</summary>
    public static ValueTween<Vector2> ResizeTo(this Box box, Vector2 end, float seconds) =>
        Tweens.To(() => box.SizeDelta, value => box.SizeDelta = value, end, seconds).For(box);

    /// <summary>
    /// Each axis has its own end, and both are written together.
    /// </summary>
    public static ValueTween<Vector2> ScaleTo(this IPlaced one, Vector2 end, float seconds) =>
        Tweens.To(() => one.Object.LocalScale, value => one.Object.LocalScale = value, end, seconds).For(one);

    /// <summary>
    /// Both axes get the same end, so uneven proportions are lost: from (1, 3) to 2, X grows while
    /// Y shrinks until both are 2.
    /// </summary>
    public static ValueTween<Vector2> ScaleTo(this IPlaced one, float end, float seconds) =>
        one.ScaleTo(new Vector2(end), seconds);

    /// <summary>
    /// Stretches one axis and takes the Y scale afresh at each step, so ScaleYTo can run at the
    /// same time.
    /// </summary>
    public static ValueTween<float> ScaleXTo(this IPlaced one, float end, float seconds) =>
        Tweens.To(() => one.Object.LocalScale.X,
            value => one.Object.LocalScale = one.Object.LocalScale with { X = value }, end, seconds).For(one);

    /// <summary>
    /// Leaves the X scale to whatever else sets it.
    /// </summary>
    public static ValueTween<float> ScaleYTo(this IPlaced one, float end, float seconds) =>
        Tweens.To(() => one.Object.LocalScale.Y,
            value => one.Object.LocalScale = one.Object.LocalScale with { Y = value }, end, seconds).For(one);

    /// <summary>To a local angle, the whole way: from 0 to -360 is one turn clockwise.</summary>
    public static ValueTween<float> RotateTo(this IPlaced one, float degrees, float seconds) =>
        Tweens.To(() => one.Object.LocalRotation, value => one.Object.LocalRotation = value, degrees, seconds).For(one);

    /// <summary>To a local angle, the short way round.</summary>
    public static ValueTween<float> TurnTo(this IPlaced one, float degrees, float seconds) =>
        Tweens.Start(new ValueTween<float>(() => one.Object.LocalRotation, value => one.Object.LocalRotation = value,
            degrees, seconds, Arithmetics.Angle)).For(one);

    /// <summary>Along a route seen from the parent, from its first point on.</summary>
    public static Tween LocalMoveAlong(this IPlaced one, Route route, float seconds) =>
        Tweens.Number(0f, 1f, seconds, share => one.Object.LocalPosition = route.At(share)).For(one);
}
