using Kelvory.Art.Drawing;
using Kelvory.Art.Motions;
using Kelvory.Art.Rigging;
using static System.FormattableString;

namespace Kelvory.Art.SpecialEffects;

/// <summary>
/// Short drawn effects. Each is a small figure of its own: every cut-out hangs on a bone of its own name, and its
/// motions are the moments that the game asks for ("Play", "Hit0", "Fly", "boom"). The game plays them like any figure.
/// Light and air have no ink outline; what is solid has one.
/// </summary>
public sealed record Effect(string Name, (string Name, Ink Drawing)[] Pieces, string Motions)
{
    /// <summary>
    /// In battle a unit's position lies this many pixels above its feet, so that life bars sit right over heads.
    /// </summary>
    public const int UnitAboveGround = 88;

    /// <summary>How far below the position that the game gives it the effect's 0,0 lies.</summary>
    public int Below { get; init; }

    /// <summary>Lines of a motion in which the copies of a piece (piece0, piece1 ...) fly apart.</summary>
    /// <param name="piece">Its name without the number.</param>
    /// <param name="count">How many.</param>
    /// <param name="reach">How far they fly, in pixels.</param>
    /// <param name="life">Seconds until they are gone.</param>
    /// <param name="start">Seconds before they start.</param>
    /// <param name="from">First direction in degrees; 0 is right, 90 down.</param>
    /// <param name="spread">Degrees between the first and the last.</param>
    /// <param name="flat">Height of the burst by its width; below 1 it lies on the ground.</param>
    /// <param name="fall">How far they fall while they fly.</param>
    /// <param name="spin">Degrees that each turns.</param>
    /// <param name="x">Where they start.</param>
    /// <param name="y">Where they start.</param>
    /// <param name="along">Length of the line to the right of x on which they start.</param>
    public static string Burst(
        string piece, int count, double reach, double life, double start = 0, double from = 0, double spread = 360,
        double flat = 1, double fall = 0, double spin = 0, double x = 0, double y = 0, double along = 0)
    {
        var lines = new List<string>();
        double end = start + life, half = start + life * .5;
        for (int i = 0; i < count; i++)
        {
            // Every other one flies less far, so that a burst looks thrown and not printed.
            double part = (double)i / (spread < 360 ? Math.Max(1, count - 1) : count),
                far = reach * (i % 2 == 0 ? 1 : .72);
            double angle = (from + spread * (along > 0 ? i * .618 % 1 : part)) * Math.PI / 180;
            double x0 = x + along * part, dx = Math.Cos(angle) * far, dy = Math.Sin(angle) * far * flat;
            string bone = $"  {piece}{i}";
            lines.Add(Invariant($"{bone} move 0:{x0:0},{y:0} {start:0.###}:{x0:0},{y:0} ")
                + Invariant($"{half:0.###}:{x0 + dx * .8:0},{y + dy * .8 + fall * .2:0}/out ")
                + Invariant($"{end:0.###}:{x0 + dx:0},{y + dy + fall:0}/in"));
            lines.Add(Invariant($"{bone} size 0:0,0 {start:0.###}:.4,.4/jump ")
                + Invariant($"{start + life * .25:0.###}:1,1/out {end:0.###}:.3,.3/in"));
            lines.Add(Invariant($"{bone} fade 0:0 {start:0.###}:1/jump {end - life * .3:0.###}:1 {end:0.###}:0"));
            if (spin != 0)
                lines.Add(Invariant($"{bone} turn 0:0 {end:0.###}:{(i % 2 == 0 ? spin : -spin):0}/line"));
        }

        return string.Join('\n', lines);
    }

    /// <summary>Copies of one drawing for <see cref="Burst"/>.</summary>
    public static (string, Ink)[] Copies(string piece, int count, Func<int, Ink> draw) =>
        [.. Enumerable.Range(0, count).Select(i => (piece + i, draw(i)))];

    /// <summary>The motions; a piece that one of them does not name is not there.</summary>
    public IEnumerable<Motion> Read()
    {
        foreach (var motion in Motion.Read(Motions))
        {
            foreach (var (piece, _) in Pieces.Where(p => !motion.Tracks.Exists(t => t.Target == p.Name)))
                motion.Tracks.Add(new(piece, "fade", [new(0, [0])]));
            yield return motion;
        }
    }

    public Skeleton Skeleton =>
        new(Name, [new("root", null, 0, Below), .. Pieces.Select(p => new Skeleton.Joint(p.Name, "root", 0, 0))],
        [.. Pieces.Select(p => new Skeleton.Slot(p.Name, p.Name))], 0);
}
