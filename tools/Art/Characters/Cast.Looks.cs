using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Other looks of the same figure: relatives, enemies, and everybody seen from behind.</summary>
public static partial class Cast
{
    /// <summary>Long red hair and lashes.</summary>
    public static Actor Sister(Actor a) => Kin(a, "#e2703a", null, [HairLong("#d8622e")]);

    /// <summary>Darker skin, black hair.</summary>
    public static Actor Cousin(Actor a) =>
        Kin(a, "#3f3040", a.Name.EndsWith('1') || a.Hold == "pike" ? Brown : Tan, []);

    /// <summary>
    /// The same soldier in the service of somebody else: whatever shows his line turns violet, skin and wood stay.
    /// </summary>
    public static Actor Enemy(Actor a) =>
        Redrawn(a, a.Name + "_enemy", p => p.Slot is "head" or "face" or "hand_near" or "hand_far"
        ? p.Draw
        : Tone.Remap(p.Draw, Violet));

    /// <summary>
    /// Seen from behind. The game mirrors figures that walk up, so hats are turned round here; what hangs on the back
    /// comes to the front.
    /// </summary>
    public static Actor Behind(Actor a) => a with
    {
        Name = a.Name + "_behind",
        Parts = [.. a.Parts.Where(p => p.Slot != "face").Select(TurnRound), Nape(a.Nape)],
    };

    private static Part TurnRound(Part part)
    {
        string drawing = part.Looks.GetValueOrDefault("behind", Ink.SeenFromBehind(part.Draw));
        string mirrored = $"<g transform='translate(11 0) scale(-1 1)'>{drawing}</g>\n";
        return part.Slot switch
        {
            "hat" => new(part.Slot, mirrored),
            // Long hair now hangs in front of the body, where the face was.
            "hair_back" => new("face", $"<g transform='translate(9 0) scale(-.8 .9)'>{drawing}</g>\n"),
            "back" or "bag" => new("back_top", drawing),
            _ => new(part.Slot, drawing),
        };
    }

    private static Actor Kin(Actor a, string hair, string? skin, Part[] more)
    {
        string mood = a.Hold switch { "" => "happy", "warrior" => "fierce", _ => "calm" };
        var map = new Dictionary<string, string>();
        bool bareheaded = a.Nape is not (Steel or Iron or Green or Dark);
        if (bareheaded)
            Swap(map, a.Nape, hair);
        if (skin != null)
        {
            Swap(map, Skin, skin);
            Swap(map, Tan, skin);
        }

        var kin = Redrawn(a, a.Name + (skin == null ? "_sister" : "_cousin"), p =>
            Tone.Remap(p.Draw, c => map.GetValueOrDefault(c, c)));
        return kin with
        {
            Nape = map.GetValueOrDefault(a.Nape, a.Nape),
            Parts = [.. kin.Parts.Select(p => p.Slot == "face" ? Face(mood, hair, skin == null) : p), .. more],
        };
    }

    private static Actor Redrawn(Actor a, string name, Func<Part, string> draw) =>
        a with
        {
            Name = name,
            Parts = [.. a.Parts.Select(p => new Part(p.Slot, draw(p))
            {
                Looks = p.Looks.ToDictionary(l => l.Key, l => draw(new Part(p.Slot, l.Value))),
            })],
        };

    /// <summary>Exchanges a colour and all the shades and lights that drawings make of it.</summary>
    private static void Swap(Dictionary<string, string> map, string from, string to)
    {
        map[from] = to;
        for (double t = .3; t < 2.05; t += .1)
        {
            map.TryAdd(Tone.Shade(from, t), Tone.Shade(to, t));
            map.TryAdd(Tone.Light(from, t), Tone.Light(to, t));
        }

        // Very bright lights all end in white, which other things are made of too.
        map.Remove(White);
    }

    private static string Violet(string colour)
    {
        var c = SkiaSharp.SKColor.Parse(colour);
        c.ToHsv(out float hue, out float saturation, out float value);
        bool ofALine = saturation > 34 && value > 45 && (hue < 14 || hue is > 70 and < 265);
        return ofALine ? Hex(SkiaSharp.SKColor.FromHsv(276, saturation * .72f, value * .86f)) : colour;
    }

    private static string Hex(SkiaSharp.SKColor c) => $"#{c.Red:x2}{c.Green:x2}{c.Blue:x2}";
}
