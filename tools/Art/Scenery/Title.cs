using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>
/// The first things a player sees: window icon, logo, loading picture, and the clouds that change an era.
/// </summary>
public static class Title
{
    /// <summary>
    /// A shield with club and sword under a crown, 440 units high around 0,0. Also the window's icon.
    /// </summary>
    public static string Emblem()
    {
        var pen = new Ink { Line = 12, ShadeRim = (12, 16), LightRim = (12, 12) };
        pen.Group("translate(0 14) rotate(-43) scale(3)", g => g.Raw(Club().Draw));
        pen.Group("translate(0 14) rotate(43) scale(3)", g => g.Raw(Sword().Draw));
        pen.Shape("M-134,-92Q0,-150 134,-92C146,60 84,146 0,200C-84,146 -146,60 -134,-92Z", Gold)
            .Shape("M-104,-68Q0,-112 104,-68C112,50 66,116 0,160C-66,116 -112,50 -104,-68Z", Red, 9)
            .Mark("M-104,-68Q-50,-90 0,-91V160C-66,116 -112,50 -104,-68Z", "#ff7a5e")
            .Stroke("M-104,-68Q0,-112 104,-68C112,50 66,116 0,160C-66,116 -112,50 -104,-68Z", 9)
            .Shape(Poly(6, 0, -62, 22, -10, 76, -8, 34, 26, 48, 80, 0, 50, -48, 80, -34, 26, -76, -8, -22, -10),
                "#fff3b0", 9);
        return pen.Shape("M-78,-120L-96,-206L-44,-166L0,-226L44,-166L96,-206L78,-120Q0,-146 -78,-120Z", Gold, 10)
            .Mark(Oval(0, -160, 13, 15), Red).Mark(Oval(-48, -148, 9, 10) + Oval(48, -148, 9, 10), Blue).ToString();
    }

    /// <summary>
    /// The emblem on a board that the game writes its name on: 900 x 620, the board's middle at 450,500.
    /// </summary>
    public static string Logo()
    {
        var pen = new Ink { Line = 11, ShadeRim = (8, 12), LightRim = (8, 10) }
            .Group("translate(450 232)", g => g.Raw(Emblem()));
        pen.Flat("M40,420H170V560H40L84,490Z", Tone.Shade(Red, 1.3))
            .Flat("M860,420H730V560H860L816,490Z", Tone.Shade(Red, 1.3));
        return pen.Shape("M110,418Q450,360 790,418V572Q450,514 110,572Z", "#f0704f")
            .Mark("M136,436Q450,384 764,436L764,446Q450,394 136,446Z", "#ffb08e").ToString();
    }

    /// <summary>The three eras side by side; calm above for the logo, dark below for the bar.</summary>
    public static string Loading()
    {
        var pen = new Ink { Line = 5 }.Sky("#4aa8ea", "#fff0c8", 1080, 1300).Raw("<g opacity='.3'>");
        for (int k = 0; k < 14; k++)
            pen.Group($"rotate({k * 360 / 14.0:0} 540 980)", g => g.Mark("M540,980L440,-500H640Z", "#fff8d0"));
        pen.Raw("</g>").Mark(Oval(540, 980, 190, 190), "#fff8d8");
        foreach (var (x, y, k) in new[] { (140.0, 760.0, 1.3), (930, 690, 1.5), (820, 150, 1.1), (170, 120, 1.2) })
            Put(pen, "cloud", x, y, k);
        pen.Mark("M-40,1130Q180,960 420,1080T860,1050T1130,1090V1400H-40Z", "#8fd3a0")
            .Mark("M-40,1200Q300,1080 620,1170T1130,1150V1500H-40Z", "#7cc474");
        foreach (var (k, x, y, size) in new[] { (0, 190, 1130, .95), (1, 560, 1094, 1.05), (2, 900, 1150, .9) })
            pen.Put(Town.Landmark(Town.Eras[k], Town.LandmarkLooks(Town.Eras[k])), x, y, size);

        pen.Mark("M-40,1330Q260,1230 560,1296T1130,1270V1930H-40Z", "#93d65c")
            .Mark("M-40,1560Q300,1470 640,1530T1130,1500V1930H-40Z", "#6fae4c");
        (string Who, double X, double Y, double Size, bool Left)[] heroes =
        [
            ("shooter_2", 150, 1420, 1.25, false), ("warrior_4", 950, 1410, 1.25, true),
            ("warrior_1", 330, 1500, 1.6, false), ("princess", 770, 1500, 1.65, true),
            ("chief", 550, 1560, 1.9, false),
        ];
        foreach (var (who, x, y, size, left) in heroes)
            pen.Put(MapPeople.Draw(who, who is "princess" or "chief" ? "" : "cheer", .4), x, y, size, left);

        Put(pen, "bush", 60, 1520, 1.7);
        Put(pen, "flowers", 170, 1500, 1.8);
        Put(pen, "chicken", 990, 1510, 1.7);
        return pen.Mark("M0,1700Q540,1640 1080,1700V1920H0Z", "#4a7f42").ToString();
    }

    /// <summary>A bank of clouds, 1400 x 900; two of them close like a curtain.</summary>
    public static string Clouds()
    {
        var pen = new Ink();
        foreach (var (grow, colour) in new[] { (26, "#cfe6f5"), (0, "#ffffff") })
        {
            string puffs = "";
            for (int k = 0; k < 16; k++)
            {
                double turn = k * Math.Tau / 16;
                puffs += Oval(700 + Math.Cos(turn) * 470, 450 + Math.Sin(turn) * 230 + grow,
                    190 + k % 3 * 24, 170 + k % 3 * 20);
            }

            pen.Mark(puffs, colour).Mark(Oval(700, 450 + grow, 520, 300), colour);
        }

        return pen.ToString();
    }

    private static void Put(Ink pen, string thing, double x, double y, double scale) =>
        pen.Put(MapThings.Draw(thing, Town.Eras[0]), x, y, scale);
}
