using System.Text;
using System.Text.Json;
using Kelvory.Art.Characters;
using Kelvory.Art.Motions;
using Kelvory.Art.Packing;
using Kelvory.Art.Rigging;
using Kelvory.Art.SpecialEffects;
using static System.FormattableString;

namespace Kelvory.Art.Packages;

/// <summary>
/// Collects every figure that the game asks for by name and writes figures.json: skeletons, motions, holds (a stance
/// and the game's names for its motions), pictures common to all, and figures with their skins.
/// </summary>
public sealed class RigBook(double scale)
{
    /// <summary>Slots that the game's code knows by these names, for example to take weapons out of hands.</summary>
    private static readonly Dictionary<string, string> gameSlots = new()
    {
        ["weapon"] = "武器",
        ["shield"] = "武器1",
        ["weapon2"] = "武器2",
        ["bag"] = "行李包",
        ["strap"] = "背带",
    };

    private static readonly JsonSerializerOptions plain = new()
    {
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private readonly Cutouts shared = new("cut");
    private readonly List<Cutouts> large = [];
    private readonly Dictionary<string, string> holds = [];
    private readonly SortedDictionary<string, Motion> motions = new(StringComparer.Ordinal);
    private readonly Dictionary<string, string> common = [];
    private readonly List<string> figures = [];
    private readonly List<Skeleton> effects = [];

    /// <summary>The cut-outs that are packed together.</summary>
    public IEnumerable<(string Name, string Drawing)> Drawings => shared.All;

    /// <summary>The cut-outs of each <see cref="Figure.LargeSkin"/>, which are packed apart.</summary>
    public IEnumerable<Cutouts> LargeSkins => large;

    public void AddCommon(IEnumerable<Part> parts)
    {
        foreach (var part in parts)
        {
            foreach (var (look, drawing) in part.Looks)
                common[$"{GameSlot(part.Slot)}.{look}"] = shared.Keep(part.Slot, drawing);
        }
    }

    public void Add(Figure figure)
    {
        var look = figure.Skins[0].Look;
        var skins = figure.Skins.Select(s =>
            $"  {Json(s.Skin)}: " + Json(new
            {
                hold = Keep(s.Look, figure.Role),
                pictures = Pictures(s.Look, s.Skin == Figure.LargeSkin ? AddLarge(figure) : shared),
            }));
        string about = Json(new { skeleton = look.Skeleton.Name, size = figure.Size, points = Points(look) });
        figures.Add($"{Json(figure.Name)}: {about[..^1]},\"skins\":{{\n{string.Join(",\n", skins)}}}}}");
    }

    /// <summary>Where things belong that the game adds: over the head, and at the muzzle of a shot.</summary>
    private static Dictionary<string, double[]> Points(Actor look)
    {
        const double measure = .25;
        double top = -Picture.Draw("", look.Picture(shadow: false), measure, 320).OriginY / measure;
        var points = new Dictionary<string, double[]> { ["top"] = [0, top] };
        if (Holds.Muzzle(look.Hold) is { } muzzle)
            points["fire"] = [muzzle.X, muzzle.Y];
        return points;
    }

    /// <summary>Effects have a skeleton each and nothing but their motions.</summary>
    public void Add(Effect effect)
    {
        effects.Add(effect.Skeleton);
        var names = new Dictionary<string, string>();
        foreach (var motion in effect.Read())
        {
            names[motion.Name] = $"{effect.Name}/{motion.Name}";
            motions[names[motion.Name]] = motion.Named(names[motion.Name]);
        }

        holds[Json(new { stance = new { }, motions = names })] = effect.Name;
        var pictures = effect.Pieces.ToDictionary(p => p.Name, p => shared.Keep("fx", p.Drawing.ToString()));
        figures.Add($"{Json(effect.Name)}: " + Json(new
        {
            skeleton = effect.Name,
            size = 1,
            points = new { },
            skins = new Dictionary<string, object> { ["default"] = new { hold = effect.Name, pictures } },
        }));
    }

    public string Write()
    {
        var text = new StringBuilder("{\n").Append(Invariant($"\"scale\": {scale},\n"));
        Section(text, "skeletons", Skeleton.All.Concat(effects).Select(s => $"\"{s.Name}\": " + Json(new
        {
            bones = s.Bones.Select(b => new object?[] { b.Name, b.Parent, b.X, b.Y }),
            slots = s.Slots.Select(slot => new object[] { GameSlot(slot.Name), slot.Bone, slot.X, slot.Y }),
        })));
        Section(text, "motions", motions.Values.Select(Write));
        Section(text, "holds", holds.Select(h => $"\"{h.Value}\": {h.Key}"));
        Section(text, "common", common.Select(c => $"\"{c.Key}\": \"{c.Value}\""));
        Section(text, "figures", figures);
        return text.Remove(text.Length - 2, 1).Append('}').Append('\n').ToString();
    }

    private static void Section(StringBuilder text, string name, IEnumerable<string> lines) =>
        text.Append($"\"{name}\": {{\n").AppendJoin(",\n", lines).Append("\n},\n");

    private static string Write(Motion motion)
    {
        var tracks = motion.Tracks.GroupBy(t => GameSlot(t.Target)).ToDictionary(
            target => target.Key, target =>
                target.ToDictionary(t => t.Kind, t => t.Keys.Select(k => Write(t.Kind, k))));
        var events = motion.Events.Select(e => new object[] { Round(e.Time), e.Name });
        return $"\"{motion.Name}\": " + Json(new { length = Round(motion.Length), tracks, events });
    }

    private static object[] Write(string kind, Motion.Key key)
    {
        if (kind == "look")
            return [Round(key.Time), key.Look == "-" ? "" : key.Look];
        object[] values = [Round(key.Time), .. key.Values.Select(v => (object)Round(v))];
        return key.Ease == "soft" ? values : [.. values, key.Ease];
    }

    private Cutouts AddLarge(Figure figure)
    {
        large.Add(new Cutouts($"large_{figure.Name}"));
        return large[^1];
    }

    /// <summary>Several cut-outs in one slot become one picture, and so does each of their looks.</summary>
    private static Dictionary<string, string> Pictures(Actor actor, Cutouts cutouts)
    {
        var pictures = new Dictionary<string, string>();
        if (actor.Skeleton.ShadowWidth > 0)
            pictures["shadow"] = cutouts.Keep("shadow", actor.Skeleton.Shadow);
        foreach (var slot in actor.Parts.GroupBy(p => p.Slot))
        {
            string name = GameSlot(slot.Key);
            pictures[name] = cutouts.Keep(slot.Key, string.Concat(slot.Select(p => p.Draw)));
            foreach (string look in slot.SelectMany(p => p.Looks.Keys).Distinct())
                pictures[$"{name}.{look}"] =
                    cutouts.Keep(slot.Key, string.Concat(slot.Select(p => p.Looks.GetValueOrDefault(look, p.Draw))));
        }

        return pictures;
    }

    /// <summary>
    /// Remembers how the actor stands and moves; equal holds are kept once under their first owner's name.
    /// </summary>
    private string Keep(Actor actor, string role)
    {
        var names = new Dictionary<string, string>();
        foreach (var (game, motion) in Poses.For(actor, role))
        {
            names[game] = motion.Name;
            motions[motion.Name] = motion;
        }

        var stance = actor.Stance.ToDictionary(
            t => t.Key,
            t => new[] { t.Value.Degrees, t.Value.X, t.Value.Y, t.Value.ScaleX, t.Value.ScaleY }.Select(Round));
        string hold = Json(new { stance, motions = names });
        if (!holds.TryGetValue(hold, out string? name))
            holds[hold] = name = $"{actor.Name}_{role}";
        return name;
    }

    private static string GameSlot(string slot) => gameSlots.GetValueOrDefault(slot, slot);

    private static double Round(double value) => Math.Round(value, 3);

    private static string Json(object value) => JsonSerializer.Serialize(value, plain);
}
