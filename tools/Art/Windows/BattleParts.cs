using Kelvory.Art.Drawing;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>What only the battle's screen needs: formation slots, control buttons, the transition mask.</summary>
public static class BattleParts
{
    private const string Plus = "M-7,-22H7V-7H22V7H7V22H-7V7H-22V-7H-7Z";

    public static IEnumerable<Slice> All() =>
    [
        WindowSkin.Whole("formation_slot", 176, 84, FreeSlot),
        WindowSkin.Whole("formation_slot_locked", 176, 84, () => new Ink()
            .Mark(Oval(88, 42, 82, 36), Tone.Line, .22).ToString()),
        WindowSkin.Whole("formation_slot_aimed", 208, 104, () => new Ink()
            .Mark(Oval(104, 52, 96, 44), "#fff27a", .55).Stroke(Oval(104, 52, 96, 44), 9, "#fff27a").ToString()),
        WindowSkin.Whole("battle_pause", 56, 56, () => new Ink()
            .Flat(Rect(9, 7, 14, 42, 5), Palette.White).Flat(Rect(33, 7, 14, 42, 5), Palette.White).ToString()),
        WindowSkin.Whole("battle_button", 128, 128, () => RoundButton("#6a5890")),
        WindowSkin.Whole("battle_button_on", 128, 128, () => RoundButton("#ffbd2e")),
        WindowSkin.Whole("battle_auto_arrows", 96, 96, CirclingArrows),
        WindowSkin.Even("battle_head_shade", 48, 22, (w, h) => new Ink()
            .Mark(Rect(0, 0, w, h, 20), "#2a1a3a", .62).ToString()),
        // White, because the game tints it. The hole touches the edges; the window covers the rest of the screen.
        WindowSkin.Whole("battle_iris", 512, 512, () => new Ink()
            .Raw($"<path d=\"M0,0H512V512H0Z{Oval(256, 256, 250, 250)}\" fill=\"#ffffff\" fill-rule=\"evenodd\"/>")
            .ToString()),
    ];

    private static string FreeSlot() => new Ink()
        .Mark(Oval(88, 42, 82, 36), Palette.White, .4)
        .Stroke(Oval(88, 42, 80, 34), 9, "#4c9a3c").Stroke(Oval(88, 42, 80, 34), 4.5, Palette.White)
        .Group("translate(88 42) scale(1.15 .75)", pen => pen.Mark(Plus, "#4c9a3c")).ToString();

    private static string RoundButton(string colour) => new Ink()
        .Flat(Oval(64, 67, 58, 58), Tone.Shade(colour, 1.3)).Shape(Oval(64, 61, 58, 57), colour).ToString();

    private static string CirclingArrows()
    {
        const string Arc = "M-29,-8A30,30 0 0 1 17,-25", Tip = "M8,-12L34,-11L25,-38Z";
        var ink = new Ink();
        foreach (int turn in (int[])[0, 180])
        {
            ink.Group(Invariant($"translate(48 48) rotate({turn})"), pen => pen
                .Stroke(Arc, 19).Flat(Tip, Palette.White).Stroke(Arc, 10, Palette.White));
        }

        return ink.ToString();
    }
}
