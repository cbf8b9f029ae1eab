using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tween;

/// <summary>
/// All tweens that are alive: makes those of plain values, finds them by target or id, and moves them on. An object
/// counts as the target of its components' tweens too.
/// </summary>
public static class Tweens
{
    private static readonly List<Tween> Alive = [];

    static Tweens() => Loop.Restarted += Alive.Clear;

    /// <summary>How many there are. The number must not grow while the game is idle.</summary>
    public static int Count => Alive.Count;

    /// <summary>Tweens any value. Tie it to an object with <c>For</c>, else it lives as long as the game.</summary>
    public static ValueTween<float> To(Func<float> read, Action<float> write, float end, float seconds) =>
        Start(new ValueTween<float>(read, write, end, seconds, Arithmetics.Float));

    /// <inheritdoc cref="To(Func{float}, Action{float}, float, float)"/>
    public static ValueTween<Vector2> To(Func<Vector2> read, Action<Vector2> write, Vector2 end, float seconds) =>
        Start(new ValueTween<Vector2>(read, write, end, seconds, Arithmetics.Vector));

    /// <inheritdoc cref="To(Func{float}, Action{float}, float, float)"/>
    public static ValueTween<Color> To(Func<Color> read, Action<Color> write, Color end, float seconds) =>
        Start(new ValueTween<Color>(read, write, end, seconds, Arithmetics.Colors));

    /// <inheritdoc cref="To(Func{float}, Action{float}, float, float)"/>
    public static ValueTween<Rect> To(Func<Rect> read, Action<Rect> write, Rect end, float seconds) =>
        Start(new ValueTween<Rect>(read, write, end, seconds, Arithmetics.Rects));

    /// <summary>Counts from one number to another and reports each step.</summary>
    public static ValueTween<float> Number(float start, float end, float seconds, Action<float> write) =>
        To(() => start, write, end, seconds);

    /// <inheritdoc cref="Number(float, float, float, Action{float})"/>
    public static ValueTween<double> Number(double start, double end, float seconds, Action<double> write) =>
        Start(new ValueTween<double>(() => start, write, end, seconds, Arithmetics.Double));

    /// <summary>An empty sequence, to be filled before the next tween phase.</summary>
    public static Sequence Sequence()
    {
        var sequence = new Sequence();
        Alive.Add(sequence);
        return sequence;
    }

    /// <summary>An empty sequence that is found by this object or component and ends with its use.</summary>
    public static Sequence Sequence(this IPlaced target) => Sequence().For(target);

    /// <summary>Kills the tweens with this target or id, where they are or completed first.</summary>
    public static void Kill(object key, bool complete = false)
    {
        // Tweens that their callbacks start are not killed.
        for (int i = 0, count = Alive.Count; i < count; i++)
        {
            if (Matches(Alive[i], key))
                Alive[i].Kill(complete);
        }
    }

    /// <inheritdoc cref="Kill"/>
    public static void KillTweens(this IPlaced target, bool complete = false) => Kill(target, complete);

    /// <summary>Whether a tween with this target or id is playing.</summary>
    public static bool IsPlaying(object key)
    {
        foreach (var tween in Alive)
        {
            if (tween.IsPlaying && Matches(tween, key))
                return true;
        }

        return false;
    }

    internal static T Start<T>(T tween)
        where T : Tween
    {
        Alive.Add(tween);
        tween.FinishIfInstant();
        return tween;
    }

    internal static void Step()
    {
        for (int i = 0, count = Alive.Count; i < count; i++)
        {
            var tween = Alive[i];
            if (tween.IsPlaying && !tween.IsNested)
                tween.Advance(Clocks.FrameTimeOf(tween.Clock) * (double)tween.SpeedFactor);
        }

        Alive.RemoveAll(static tween => !tween.IsAlive || tween.IsNested);
    }

    private static bool Matches(Tween tween, object key) =>
        !tween.IsNested && (key.Equals(tween.Id) || key == tween.Target || key == (tween.Target as IPlaced)?.Object);
}
