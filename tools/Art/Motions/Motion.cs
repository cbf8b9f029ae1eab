using System.Globalization;
using System.Text.RegularExpressions;
using Kelvory.Art.Rigging;

namespace Kelvory.Art.Motions;

/// <summary>
/// One animation as text, read from the files beside this one. A motion starts with its name and length in seconds;
/// the lines below it move bones and slots, each with keys "time:value":
/// <code>
/// nod 0.6
///   head turn 0:0 .2:12/out .6:0
/// </code>
/// Values come on top of the stance: "turn" in degrees, "move" in units (x,y), "size" as factors (x,y). For the hands,
/// "near" and "far" name the angle of the arm and of what it holds, both as seen on the screen (without the second one
/// the thing keeps its angle), and "-" is the stance.
/// "look" exchanges a slot's picture ("-": the usual one), "fade" sets its opacity, "event" tells the game something.
/// A line that begins with a key goes on with the one before.
/// The way to a key may be /line, /in (speeds up), /out (slows down), /over (swings past) or /jump; the rest is soft.
/// </summary>
public sealed partial class Motion
{
    public required string Name { get; init; }

    public required double Length { get; init; }

    public List<Track> Tracks { get; } = [];

    public List<(double Time, string Name)> Events { get; } = [];

    /// <summary>Two angles for a hand, which only mean something on top of a stance.</summary>
    public bool NeedsStance => Tracks.Exists(t => t.Kind == "hold");

    public static IEnumerable<Motion> Read(string text)
    {
        Motion? motion = null;
        foreach (string line in LongLine().Replace(text, " $1").Split('\n').Where(l => l.Trim() != ""))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (line[0] != ' ')
            {
                if (motion != null)
                    yield return motion;
                motion = new Motion { Name = words[0], Length = Number(words[1]) };
            }
            else if (words[0] == "event")
            {
                motion!.Events.AddRange(words.Skip(1).Select(w => (Number(w.Split(':')[0]), w.Split(':')[1])));
            }
            else if (words[0] is "near" or "far")
            {
                motion!.Tracks.Add(FromRest(new(words[0], "hold", [.. words.Skip(1).Select(Key.Read)])));
            }
            else
            {
                motion!.Tracks.Add(FromRest(new(words[0], words[1], [.. words.Skip(2).Select(Key.Read)])));
            }
        }

        if (motion != null)
            yield return motion;
    }

    /// <summary>The same motion with the angles of the hands worked out for a stance.</summary>
    public Motion On(string name, IReadOnlyDictionary<string, Turn> stance)
    {
        var bound = new Motion { Name = name, Length = Length };
        bound.Events.AddRange(Events);
        foreach (var track in Tracks)
        {
            if (track.Kind == "hold")
                bound.Tracks.AddRange(Hand(track, stance));
            else
                bound.Tracks.Add(track);
        }

        return bound;
    }

    public Motion Named(string name) => On(name, new Dictionary<string, Turn>());

    /// <summary>A track that names no start begins at rest.</summary>
    private static Track FromRest(Track track)
    {
        if (track.Keys[0].Time == 0)
            return track;
        Key start = track.Kind switch
        {
            "hold" or "look" => new(0, [], "soft", "-"),
            "size" => new(0, [1, 1]),
            "move" => new(0, [0, 0]),
            "fade" => new(0, [1]),
            _ => new(0, [0]),
        };
        return track with { Keys = [start, .. track.Keys] };
    }

    /// <summary>Where the bones stand at a moment. Needs a motion without angles of its own for the hands.</summary>
    public Dictionary<string, Turn> At(double time, IReadOnlyDictionary<string, Turn> stance)
    {
        var pose = new Dictionary<string, Turn>(stance);
        foreach (var track in Tracks.Where(t => t.Kind is "turn" or "move" or "size"))
        {
            double[] v = track.At(time);
            var change = track.Kind switch
            {
                "turn" => new Turn(v[0]),
                "move" => new Turn(0, v[0], v[1]),
                _ => new Turn(0, 0, 0, v[0], v[1]),
            };
            pose[track.Target] = pose.GetValueOrDefault(track.Target, Turn.None).Plus(change);
        }

        return pose;
    }

    /// <summary>The eased progress at the fraction t of the time.</summary>
    public static double Ease(string name, double t) => name switch
    {
        "line" => t,
        "in" => t * t,
        "out" => 1 - (1 - t) * (1 - t),
        "over" => 1 + 2.7 * Math.Pow(t - 1, 3) + 1.7 * Math.Pow(t - 1, 2),
        "jump" => t < 1 ? 0 : 1,
        _ => .5 - .5 * Math.Cos(Math.PI * t),
    };

    private static IEnumerable<Track> Hand(Track track, IReadOnlyDictionary<string, Turn> stance)
    {
        string armBone = "arm_" + track.Target, handBone = "hand_" + track.Target;
        double armRest = stance.GetValueOrDefault(armBone, Turn.None).Degrees;
        double handRest = stance.GetValueOrDefault(handBone, Turn.None).Degrees;
        var arm = new List<Key>();
        var hand = new List<Key>();
        double lastArm = armRest, lastHeld = armRest + handRest;
        foreach (var key in track.Keys)
        {
            lastArm = key.Look == "-" ? Nearest(armRest, lastArm) : key.Values[0];
            lastHeld = key.Values.Length < 2 ? Nearest(armRest + handRest, lastHeld) : key.Values[1];
            arm.Add(new(key.Time, [lastArm - armRest], key.Ease));
            hand.Add(new(key.Time, [lastHeld - lastArm - handRest], key.Ease));
        }

        yield return new(armBone, "turn", Unwind(arm));
        yield return new(handBone, "turn", Unwind(hand));
    }

    /// <summary>The full turn of an angle that lies closest to another one.</summary>
    private static double Nearest(double angle, double to) => angle + 360 * Math.Round((to - angle) / 360);

    /// <summary>A motion that ends a full turn further on must end at 0, or the next one would spin back.</summary>
    private static Key[] Unwind(List<Key> keys)
    {
        double turns = Math.Round(keys[^1].Values[0] / 360) * 360;
        if (turns == 0)
            return [.. keys];
        int far = keys.FindIndex(k => Math.Abs(k.Values[0]) == keys.Max(j => Math.Abs(j.Values[0])));
        far = Math.Min(far, keys.Count - 2);
        Key Back(Key k) => k with { Values = [k.Values[0] - turns] };
        return [.. keys.Take(far + 1), Back(keys[far]) with { Ease = "jump" }, .. keys.Skip(far + 1).Select(Back)];
    }

    [GeneratedRegex(@"\n +(-?[\d.]+:)")]
    private static partial Regex LongLine();

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>What happens to one bone or slot.</summary>
    public sealed record Track(string Target, string Kind, Key[] Keys)
    {
        public double[] At(double time)
        {
            int next = Array.FindIndex(Keys, k => k.Time > time);
            if (next <= 0)
                return Keys[next == 0 ? 0 : ^1].Values;
            var (from, to) = (Keys[next - 1], Keys[next]);
            double done = Ease(to.Ease, (time - from.Time) / (to.Time - from.Time));
            return [.. from.Values.Zip(to.Values, (a, b) => a + (b - a) * done)];
        }
    }

    /// <summary>A key: its values at a time, and the ease that leads to it.</summary>
    public sealed record Key(double Time, double[] Values, string Ease = "soft", string Look = "")
    {
        public static Key Read(string text)
        {
            string[] parts = text.Split('/');
            int colon = parts[0].IndexOf(':', StringComparison.Ordinal);
            string value = parts[0][(colon + 1)..];
            bool named = value == "-" || char.IsLetter(value[0]);
            double[] values = named ? [] : [.. value.Split(',').Select(Number)];
            return new(Number(parts[0][..colon]), values, parts.Length > 1 ? parts[1] : "soft", named ? value : "");
        }
    }
}
