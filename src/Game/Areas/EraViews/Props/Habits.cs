/*
 * Maps a sprite name to a Habit, whose function turns a time into a pose. Poses keep no state, so
 * each must loop without a visible jump: Sin does so by itself, while those built on Share restart
 * at a whole turn, at alpha 0 or where they began. Ornament draws the pose and grows its bounds by
 * the habit's reach, so a wider shift needs a larger reach.
 */
namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>What moves on the home map by itself, and how.</summary>
public static class Habits
{
    /// <summary>Null for a sprite that does not move.</summary>
    public static Habit? Of(string picture) => picture switch
    {
        "oak" or "fir" or "maple" or "cherry" or "apple_tree" or "poplar" => Sway(.028f),
        "palm" or "laundry" => Sway(.06f),
        "fern" or "reeds" or "flowers" => Sway(.11f),
        "torch" or "campfire" => new(Flicker),
        "mammoth" => Roam(stride: .45f, lap: 34, hop: .03f, steps: 4),
        "cow" or "sheep" => Roam(stride: .3f, lap: 22, hop: .04f, steps: 5),
        "dog" or "chicken" => Roam(stride: .4f, lap: 9, hop: .09f, steps: 5),
        "duck" => Roam(stride: .2f, lap: 13, hop: .01f, steps: 3),
        "rowboat" or "buoy" => new(Bob),
        "whale" => new(Surface, 1.2f),
        "wave" => new(Ripple, .6f, MapOrder.Water),
        "butterfly" => new(Flutter, 1.4f, MapOrder.Air),
        "gull" => new(Soar, 3.2f, MapOrder.Air),
        "balloon" => new(time => new() { Shift = new(1.4f * Sin(time, 41), .2f * Sin(time, 7)) }, 1.6f, MapOrder.Air),
        "smoke" => new(Rise, 2.2f, MapOrder.Air),
        "mill_sails" => Spin(lap: 9),
        "turbine_blades" => Spin(lap: 4),
        _ => null,
    };

    private static float Sin(double time, double period) => (float)Math.Sin(time * Math.Tau / period);

    /// <summary>
    /// Runs from 0 up towards 1 and starts again: time 10 with period 4 gives .5.
    /// </summary>
    private static float Share(double time, double period) => (float)(time / period % 1);

    /// <summary>In gusts, and nearly in step with its neighbours.</summary>
    private static Habit Sway(float lean) =>
        new(time => new() { Lean = lean * Sin(time, 3.1) * (.7f + .3f * Sin(time, 11)) }, Scatter: .6f);

    private static Habit Spin(double lap) => new(time => new() { Degrees = -360 * Share(time, lap) }, Reach: .6f);

    /// <summary>Walks right, feeds, walks left, feeds.</summary>
    private static Habit Roam(float stride, double lap, float hop, int steps) => new(time =>
    {
        // With lap 22, side turns after 11 seconds, and leg runs from 0 to 1 in each half.
        float side = Share(time, lap) < .5f ? 1 : -1, leg = Share(time, lap / 2);
        // Walking takes 35% of a leg and feeding the rest: 3.85 and 7.15 of those 11 seconds.
        float way = Math.Min(1, leg / .35f), feeding = Math.Max(0, (leg - .35f) / .65f);
        // As steps is whole, the last hop ends on the ground; the squared sine tilts the sprite
        // twice per feed.
        return new()
        {
            Shift = new(side * stride * (2 * way - 1), hop * Math.Abs(MathF.Sin(way * steps * MathF.PI))),
            Scale = new(side, 1 + .015f * Sin(time, 2.2)),
            Degrees = -side * 7 * MathF.Pow(MathF.Sin(feeding * MathF.Tau), 2),
        };
    }, stride + .3f);

    private static Habit.Pose Bob(double time) =>
        new() { Shift = new(0, .04f * Sin(time, 2.6)), Degrees = 4 * Sin(time, 3.4) };

    private static Habit.Pose Flicker(double time) =>
        new() { Scale = new(1, 1 + .03f * Sin(time, .43) + .02f * Sin(time, .27)), Lean = .025f * Sin(time, .71) };

    /// <summary>Comes up, swims a little, and dives.</summary>
    private static Habit.Pose Surface(double time)
    {
        // Fully up after about 1.1 seconds and under from 10.5 of the 14 on, which hides the jump
        // back to the start.
        float share = Share(time, 14), up = Math.Clamp(3 * MathF.Sin(Math.Min(1, share / .75f) * MathF.PI), 0, 1);
        return new() { Shift = new(1 - 2 * share, 0), Scale = new(1, up), Alpha = Math.Min(1, 3 * up) };
    }

    private static Habit.Pose Ripple(double time)
    {
        float share = Share(time, 5);
        return new() { Shift = new(share - .5f, 0), Alpha = MathF.Sin(share * MathF.PI) };
    }

    private static Habit.Pose Flutter(double time) => new()
    {
        Shift = new(Sin(time, 9) + .2f * Sin(time, 2.3), .35f * Sin(time, 4.5) + .08f * Sin(time, .8)),
        Scale = new(.65f + .35f * Sin(time, .26), 1),
    };

    private static Habit.Pose Soar(double time)
    {
        // Four seconds is a quarter of the period, so heading has the sign of the sideways speed
        // and the gull turns at the ends of its path.
        float heading = Sin(time + 4, 16);
        return new()
        {
            Shift = new(2.6f * Sin(time, 16), heading),
            Scale = new(heading < 0 ? -1 : 1, .8f + .25f * Sin(time, .6)),
        };
    }

    private static Habit.Pose Rise(double time)
    {
        float share = Share(time, 4);
        // Alpha is 0 at both ends of the rise and peaks at 6/7 when share is 1/7.
        return new()
        {
            Shift = new(.7f * share * share, 1.5f * share - .3f),
            Scale = new(.7f + 1.6f * share),
            Alpha = Math.Min(6 * share, 1 - share),
        };
    }
}
