using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>Where customers order and where their soldiers leave: office, crane, pier, bridges and ships.</summary>
public static partial class Town
{
    /// <summary>The order office with its crane.</summary>
    public static string Harbour(Era era)
    {
        const double w = 116, d = 92, h = 84;
        var iso = new Iso(w / 2, d / 2).Plate(-12, -12, w + 66, d + 28, era.Path);
        iso.Walls(era, 0, 0, w, d, h,
            pen =>
            {
                Opening.Door(pen, era, 16, h, 34, 54, "#4fb3a8");
                Opening.Window(pen, era, 70, 26, 26, 26);
            },
            pen => Opening.Windows(pen, era, 2, d, 26), "#4fb3a8");
        iso.Roof(era, 0, 0, h, w, d, "#4fb3a8");
        iso.OnLeft(w / 2, d + 10, h + 34, pen => Sign.Board(pen, era, "order", 1.2));
        Crane(iso, era, w + 22, 44);
        return iso.Stand(w + 30, d, 0, MapThings.Draw(era.Modern ? "container" : "crate", era)).Pen.ToString();
    }

    private static void Crane(Iso iso, Era era, double x, double y)
    {
        string beam = era.Modern ? "#ffb52e" : Wood;
        iso.Box(x - 12, y - 12, 0, 24, 24, 116, beam, Cross(24, 116), Cross(24, 116));
        iso.Stand(x, y, 116, pen => pen
            .Stroke("M-30,-2L78,-46M0,-2V-34L78,-46", 13).Stroke("M-30,-2L78,-46M0,-2V-34L78,-46", 6, beam)
            .Shape(Rect(-42, -12, 24, 20, 4), Stone).Stroke("M76,-44V-6", 3.5)
            .Shape(Rect(64, -6, 24, 20, 3), era.Modern ? Red : Wood).Stroke("M76,-6V14", 3));
    }

    private static Action<Ink> Cross(double w, double h) => pen =>
    {
        for (double y = 0; y < h; y += 30)
            pen.Stroke($"M0,{y}L{w},{y + 30}M{w},{y}L0,{y + 30}", 3.5);
    };

    /// <summary>A landing stage that runs right-down into the water.</summary>
    public static string Pier(Era era)
    {
        const double w = 230, d = 78;
        string deck = era.Modern ? "#c5ccdb" : "#c98d56";
        var iso = new Iso(w / 2, d / 2);
        foreach (double x in new[] { 60.0, 140, 216 })
            foreach (double y in new[] { 6.0, d - 12 })
                iso.Box(x, y, -34, 11, 11, 34, era.Modern ? Stone : Wood);
        iso.Box(0, 0, -8, w, d, 10, deck, null, null, Surface.Boards(deck, w, d, 19, upright: true));
        foreach (double x in new[] { 60.0, 140, 216 })
            iso.Box(x, d - 10, 2, 10, 10, 22, era.Modern ? Stone : Wood);
        return iso.Stand(16, 14, 2, MapThings.Draw(Lamp(era), era)).Pen.ToString();
    }

    /// <summary>A bridge for a street that runs right-up.</summary>
    public static string Bridge(Era era)
    {
        const double w = 124, d = 166;
        string deck = era.Stone ? "#c98d56" : era.Modern ? "#c5ccdb" : era.Base;
        string rail = era.Stone ? Bone : era.Modern ? Blue : era.Beam;
        var iso = new Iso(w / 2, d / 2).Box(0, 0, -12, w, d, 14, deck, null,
            era.Number == 3 ? pen => pen.Flat("M40,16Q83,-12 126,16Z", "#4c9fc0", 4) : null,
            Surface.Boards(deck, w, d, era.Modern ? 60 : 18));
        foreach (double x in new[] { 0, w - 9 })
        {
            for (double y = 0; y <= d - 10; y += 39)
                iso.Box(x, y, 2, 9, 9, 20, rail);
            iso.Box(x, 0, 18, 9, d, 6, rail);
        }

        return iso.Pen.ToString();
    }

    public static string Lamp(Era era) => era.Number switch { 2 => "torch", 3 => "lamp_old", _ => "lamp_led" };

    /// <summary>
    /// A ship seen from the side with its waterline at 0: a raft, a longship, a freighter. Masts and sails are the
    /// back part, the hull the front part, so that passengers can stand between them.
    /// </summary>
    public static string Ship(Era era, string colour) => ShipBack(era, colour) + ShipFront(era, colour);

    public static string ShipBack(Era era, string colour)
    {
        var pen = new Ink { Line = 4.5 };
        if (era.Modern)
        {
            return pen.Shape(Rect(-86, -92, 52, 58, 6), White)
                .Shape(Rect(-78, -82, 36, 14, 3), "#8fdcff", 4, shade: false)
                .Shape(Rect(-74, -118, 20, 28, 4), colour).Stroke("M-72,-106H-56", 5, White).ToString();
        }

        pen.Shape(Rect(-5, -166, 10, 150, 4), Wood);
        if (era.Stone)
        {
            Sail(pen, 2, -156, 104, 84, Fur);
            pen.Mark(Oval(-14, -126, 12, 9) + Oval(22, -106, 10, 8) + Oval(26, -136, 7, 6), Tone.Shade(Fur, 1.7));
        }
        else
        {
            Sail(pen, 0, -160, 120, 84, White);
            pen.Mark("M-52,-161Q-26,-166 -8,-166L-4,-88Q-30,-86 -56,-76Q-42,-118 -52,-161Z", colour)
                .Group("translate(26 -118) scale(1.4)", g => Sign.Emblem(g, "warrior"));
        }

        return pen.Group("translate(0 -166)", g => Sign.Flag(g, colour, 20)).ToString();
    }

    public static string ShipFront(Era era, string colour)
    {
        var pen = new Ink { Line = 4.5 };
        if (era.Stone)
            Raft(pen);
        else if (era.Modern)
            Freighter(pen, colour);
        else
            Longship(pen, colour);
        const string waves = "M-136,8Q-120,-2 -104,8T-72,8T-40,8T-8,8T24,8T56,8T88,8T120,8";
        return pen.Mark($"{waves}L146,8V20H-136Z", "#5cc8ee").Stroke(waves, 4, White).ToString();
    }

    /// <summary>The foam behind a ship that sails to the right, and the spray at its bow.</summary>
    public static string ShipWake() => new Ink()
        .Stroke("M-112,4Q-140,-10 -170,-4M-120,18Q-150,16 -172,22M-96,28Q-126,40 -152,38", 7, White)
        .Stroke("M-184,-4H-194M-186,22H-196M-166,38H-178M-60,30Q10,40 84,28", 5, "#d4f3ff")
        .Mark(Oval(120, 4, 15, 11) + Oval(138, -6, 9, 8) + Oval(144, 12, 10, 7) + Oval(154, -14, 4, 4), White)
        .ToString();

    private static void Raft(Ink pen)
    {
        for (int k = 0; k < 2; k++)
            pen.Shape(Rect(-98 + k * 8, -26 + k * 17, 204 - k * 16, 21, 10), Wood);
        foreach (int x in new[] { -58, 2, 62 })
            pen.Stroke($"M{x},-28V12", 10).Stroke($"M{x},-27V11", 5, Bone);
    }

    private static void Longship(Ink pen, string colour)
    {
        pen.Shape("M-104,-58C-112,-40 -96,6 -66,14H62C92,8 108,-30 118,-66L92,-60L86,-34H-70L-78,-58Z", "#b5673a")
            .Stroke("M-92,-14Q0,-4 98,-14", 5, Tone.Shade("#b5673a", 1.6)).Stroke("M-80,-34H88", 8)
            .Stroke("M-80,-34H88", 4, Gold);
        for (int k = -2; k <= 2; k++)
            pen.Shape(Oval(k * 30, -24, 12, 12), k % 2 == 0 ? colour : Gold, 4)
                .Mark(Oval(k * 30, -24, 3.5, 3.5), White);
    }

    private static void Freighter(Ink pen, string colour)
    {
        string[] loads = [Red, Gold, Green, Blue, "#ff9a2e", Steel];
        for (int k = 0; k < 6; k++)
            pen.Shape(Rect(-22 + k % 3 * 36, -60 - k / 3 * 24, 36, 26, 3), loads[k]);
        pen.Shape("M-112,-38H118C112,-10 100,6 84,14H-84C-100,8 -108,-14 -112,-38Z", "#4c6fae")
            .Shape("M-104,-8H108C102,4 94,10 84,14H-84C-94,10 -100,2 -104,-8Z", colour, 4);
    }

    private static void Sail(Ink pen, double x, double y, double w, double h, string colour) => pen.Shape(
        $"M{x - w / 2},{y}q{w / 2},-8 {w},0q16,{h / 2} 0,{h}q{-w / 2},-12 {-w},0q14,{-h / 2} 0,{-h}Z", colour);
}
