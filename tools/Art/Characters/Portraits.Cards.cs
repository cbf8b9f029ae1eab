using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Characters;

/// <summary>Heroes as items: the card that grants one, and the same card in pieces.</summary>
public static partial class Portraits
{
    private const int CardWidth = 128, CardHeight = 160;

    /// <summary>Where a card tears: four pieces, and how each has moved.</summary>
    private static readonly (string Shape, string Move)[] shards =
    [
        ("M0,0H74L60,34L76,62L44,84L0,70Z", "translate(-5 -5) rotate(-5 40 40)"),
        ("M74,0H128V66L100,74L76,62L60,34Z", "translate(6 -4) rotate(6 100 30)"),
        ("M0,70L44,84L58,116L40,160H0Z", "translate(-6 5) rotate(4 20 120)"),
        ("M128,66V160H40L58,116L44,84L76,62L100,74Z", "translate(5 6) rotate(-3 90 120)"),
    ];

    private static IEnumerable<(string, string, int, int)> Cards()
    {
        for (int i = 0; i < Cast.Heroes.Length; i++)
        {
            string card = Card(Cast.Heroes[i], rarity[qualities[i]]);
            yield return ($"hero_card_{i + 1}", card, CardWidth, CardHeight);
            yield return ($"hero_chips_{i + 1}", Torn(card), CardWidth, CardHeight);
        }
    }

    private static string Card(Actor hero, string frame)
    {
        var ink = new Ink { Line = 4.5 }.Shape(Rect(4, 4, 120, 152, 16), frame);
        ink.Box(Rect(14, 14, 100, 116, 9), Tone.Mix(frame, White, .5), i => i
            .Group("translate(8 18) scale(.44)", g => g.Raw(Sunburst(Tone.Mix(frame, White, .72))).Raw(Bust(hero))), 4);
        string sign = LineOf(hero);
        return ink.Shape(Oval(64, 132, 17, 17), sign, 4.5).Mark(Star(64, 132, 11), White).ToString();
    }

    private static string Torn(string card)
    {
        var ink = new Ink();
        foreach (var (shape, move) in shards)
        {
            // White paper shows along the tear; the ink follows the outside.
            ink.Group($"translate(10 13) scale(.84) {move}", i => i
                .Box(shape, White, b => b.Raw(card).Stroke(shape, 8, White), 0).Stroke(shape, 3.5));
        }

        return ink.ToString();
    }
}
