using Kelvory.Art.Drawing;
using Kelvory.Art.Motions;
using Kelvory.Art.Packing;
using Kelvory.Art.Rigging;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Heads and shoulders, cards and large pictures of heroes, customers and rivals.</summary>
public static partial class Portraits
{
    /// <summary>The avatars and customers' heads are squares of this many pixels, without a frame.</summary>
    private const int Side = 256;

    private static readonly int[] qualities = [3, 4, 3, 4, 3, 3, 3, 3, 4, 4, 5, 4, 4, 5, 4, 5, 4, 5];

    private static readonly Dictionary<int, string> rarity = new() { [3] = Blue, [4] = "#a45cf0", [5] = "#ff9a2e" };

    private static readonly string[] guides = ["huntress", "huntress", "officer_2", "officer_4"];

    private static readonly string[] customerNames = ["冰河世纪头像", "石器时代头像", "中世纪头像", "现代头像"];

    /// <summary>Name, drawing from 0,0 to the lower right, width and height.</summary>
    public static IEnumerable<(string Name, string Drawing, int Width, int Height)> All() =>
        [.. Avatars(), .. Customers(), .. Guides(), .. Cards(), .. Previews(), .. Rivals(), .. Faces()];

    private static IEnumerable<(string, string, int, int)> Avatars()
    {
        yield return ("默认头像", Square(Cast.Find("recruit_2"), Gold), Side, Side);
        foreach (var hero in Cast.Heroes)
            yield return (hero.Name, Square(hero, LineOf(hero)), Side, Side);
    }

    private static IEnumerable<(string, string, int, int)> Customers() =>
        Cast.Customers.Select((c, i) =>
            ($"{customerNames[c.Era - 1]}{i % 3 + 1}", Square(c.Look, "#8fb4d8"), Side, Side));

    /// <summary>The tutorial's guide in each era, at the size that is shown beside the talk box.</summary>
    private static IEnumerable<(string, string, int, int)> Guides() =>
        guides.Select((who, i) => ($"mission_pic_role_{i + 1}", Standing(Cast.Find(who), 460), 420, 520));

    private static IEnumerable<(string, string, int, int)> Previews() =>
        Cast.Heroes.Select((hero, i) => ($"hero_preview_{i + 1}", Standing(hero, 400), 480, 520));

    /// <summary>Heads for the arena's invented rivals.</summary>
    private static IEnumerable<(string, string, int, int)> Rivals()
    {
        string[] backs = ["#8fb4d8", "#e8a06a", "#9bc47a", "#c79be0", "#f0c35a"];
        var people = Cast.All.SelectMany(a => new[] { a, Cast.Sister(a), Cast.Cousin(a) })
            .Where((_, i) => i % 6 != 5);
        return people.Select((who, i) =>
            ($"head_{i + 1}", $"<g transform='scale(.5)'>{Square(who, backs[i % 5])}</g>", Side / 2, Side / 2));
    }

    private static string LineOf(Actor hero) => hero.Hold switch
    {
        "guard" or "pike" => Blue,
        "bow" or "crossbow" or "pistols" or "staff" or "throw" or "javelin" => Green,
        _ => Red,
    };

    private static string Square(Actor who, string colour) =>
        new Ink().Group("scale(1)", i => i.Box($"M0,0H{Side}V{Side}H0Z", Tone.Mix(colour, White, .36), pen => pen
            .Raw(Sunburst(Tone.Mix(colour, White, .56))).Raw(Bust(who)), 0)).ToString();

    private static string Sunburst(string colour)
    {
        string rays = "";
        for (int i = 0; i < 10; i++)
        {
            double a = (i * 36 + 8) * Math.PI / 180, b = a + .3;
            (double, double) Tip(double angle) => (128 + Math.Cos(angle) * 260, 140 + Math.Sin(angle) * 260);
            rays += Lines((128, 140), Tip(a), Tip(b)) + "Z";
        }

        return new Ink().Mark(rays, colour).Mark(Oval(128, 140, 92, 92), colour).ToString();
    }

    /// <summary>Head and shoulders in a square of <see cref="Side"/>; tall hats make the rest smaller.</summary>
    private static string Bust(Actor who)
    {
        const int chest = 46;
        var parts = who.Parts.Where(p => p.Slot is not ("weapon" or "weapon2" or "shield" or "bag" or "strap"))
            .ToArray();
        var pose = Holds.Merge(Holds.Stance(who.Hold == "fists" ? "fists" : ""), who.Build);
        string figure = Rig.Compose(parts, pose, shadow: false);
        double top = Picture.Draw("", figure, .25, 320).OriginY / .25;
        double scale = Math.Clamp((Side - 8) / (top - chest), 1.28, 1.95);
        double x = Side / 2 - 9 * scale, y = Side + chest * scale;
        return Invariant($"<g transform='translate({x:0.#} {y:0.#}) scale({scale:0.###})'>{figure}</g>\n");
    }

    /// <summary>The whole figure with its weapons, this many pixels tall, its feet near the lower edge.</summary>
    private static string Standing(Actor who, int height)
    {
        string figure = who.Picture(shadow: false);
        double top = Picture.Draw("", figure, .25, 320).OriginY / .25, scale = Math.Min(2.3, height / top);
        return Invariant($"<g transform='translate(230 500) scale({scale:0.###})'>{figure}</g>\n");
    }
}
