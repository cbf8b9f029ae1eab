/*
 * Starts swings of position, scale or rotation that add offsets to a resting value. Punch or Shake
 * first works out the offsets, then OfPosition, OfScale or OfRotation picks the property, and
 * Swing starts the tween and ties it to the component. The tween reads the resting value once,
 * when it begins, and writes that value plus an offset, so other changes to the property during
 * the swing are overwritten.
 */
using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Tween;

/// <summary>
/// Punches and shakes, which end where they began. The vibrato is swings a second. A punch swings back past its rest
/// by its elasticity, 0 to 1; a shake's swing misses the opposite of the last by up to its randomness, in degrees.
/// </summary>
public static class SwingTweens
{
    /// <summary>
    /// Half a second at 10 a second makes five swings: a strength of 10 gives 10, -8, 6, -4 and 0.
    /// </summary>
    public static Tween PunchPosition(this IPlaced one, Vector2 strength, float seconds, int vibrato = 10,
        float elasticity = 1) => OfPosition(one, SwingTween.Punch(strength, seconds, vibrato, elasticity), seconds);

    /// <summary>
    /// The strength is added to the scale, not multiplied: .2 on a scale of 1 swings out to 1.2.
    /// </summary>
    public static Tween PunchScale(this IPlaced one, Vector2 strength, float seconds, int vibrato = 10,
        float elasticity = 1) => OfScale(one, SwingTween.Punch(strength, seconds, vibrato, elasticity), seconds);

    public static Tween PunchRotation(this IPlaced one, float degrees, float seconds, int vibrato = 10,
        float elasticity = 1) => OfRotation(one, SwingTween.Punch(new(degrees), seconds, vibrato, elasticity), seconds);

    /// <summary>
    /// Without fadeOut the swings keep their full strength up to the last one, which leads back to
    /// rest.
    /// </summary>
    public static Tween ShakePosition(this IPlaced one, Vector2 strength, float seconds, int vibrato = 10,
        float randomness = 90, bool fadeOut = true) =>
        OfPosition(one, SwingTween.Shake(strength, seconds, vibrato, randomness, fadeOut), seconds);

    public static Tween ShakeScale(this IPlaced one, Vector2 strength, float seconds, int vibrato = 10,
        float randomness = 90, bool fadeOut = true) =>
        OfScale(one, SwingTween.Shake(strength, seconds, vibrato, randomness, fadeOut), seconds);

    /// <summary>
    /// The degrees are multiplied by a random direction of which X alone counts, so the swings
    /// differ in size.
    /// </summary>
    public static Tween ShakeRotation(this IPlaced one, float degrees, float seconds, int vibrato = 10,
        float randomness = 90, bool fadeOut = true) =>
        OfRotation(one, SwingTween.Shake(new(degrees), seconds, vibrato, randomness, fadeOut), seconds);

    private static SwingTween OfPosition(IPlaced one, Vector2[] swings, float seconds) =>
        Swing(one, () => one.Object.LocalPosition, value => one.Object.LocalPosition = value, swings, seconds);

    private static SwingTween OfScale(IPlaced one, Vector2[] swings, float seconds) =>
        Swing(one, () => one.Object.LocalScale, value => one.Object.LocalScale = value, swings, seconds);

    /// <summary>
    /// Swings work on vectors, so the angle fills both parts and X is written back.
    /// </summary>
    private static SwingTween OfRotation(IPlaced one, Vector2[] swings, float seconds) =>
        Swing(one, () => new(one.Object.LocalRotation), value => one.Object.LocalRotation = value.X, swings, seconds);

    private static SwingTween Swing(IPlaced one, Func<Vector2> read, Action<Vector2> write, Vector2[] swings,
        float seconds) => Tweens.Start(new SwingTween(read, write, swings, seconds)).For(one);
}
