using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Wares;

/// <summary>The room in which chests are opened, and the back of their cards.</summary>
internal static class TreasureVault
{
    public const int Width = 1080, Height = 1920;
    public const int CardWidth = 440, CardHeight = 580;

    private const string Wall = "#45336b", Niche = "#251a42", Floor = "#57427f", Pillar = "#7a68a8";
    private const int Middle = Width / 2, FloorLine = 1440;

    /// <summary>A dark niche between two pillars. The foot of a chest belongs at the height 1590.</summary>
    public static string Room()
    {
        var pen = new Ink { Line = 6, ShadeRim = (8, 10) };
        DrawWall(pen);
        DrawFloor(pen);
        foreach (int side in (int[])[-1, 1])
            pen.Group($"translate({Middle} 0) scale({side} 1)", DrawRightSide);
        return pen.Shape(Oval(Middle, 1636, 410, 104), Tone.Shade(Pillar, 1.4))
            .Shape(Oval(Middle, 1596, 400, 96), Pillar)
            .Flat(Oval(Middle, 1590, 346, 72), Gold).Flat(Oval(Middle, 1588, 326, 60), "#c8384a", 3).ToString();
    }

    public static string CardBack()
    {
        const string cloth = "#4b3a9c";
        const int x = CardWidth / 2, y = CardHeight / 2;
        var pen = new Ink { Line = 6, ShadeRim = (6, 8) };
        pen.Shape(Rect(4, 4, CardWidth - 8, CardHeight - 8, 34), Gold)
            .Box(Rect(26, 26, CardWidth - 52, CardHeight - 52, 20), cloth, inside =>
            {
                for (int k = 0; k < 63; k++)
                {
                    double left = x + (k % 7 - 3) * 72, top = y + (k / 7 - 4) * 96;
                    inside.Mark(Poly(2, left, top - 48, left + 36, top, left, top + 48, left - 36, top), White, .08);
                }
            });
        foreach (var (dx, dy) in ((int, int)[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            pen.Flat(Star(x + dx * 146, y + dy * 214, 26, tips: 4, inner: .4), Gold, 4);
        return pen.Shape(Oval(x, y, 128, 128), Gold).Flat(Oval(x, y, 104, 104), Tone.Shade(cloth, 1.5), 4)
            .Shape(Star(x, y + 4, 88), Cream).ToString();
    }

    private static void DrawWall(Ink pen)
    {
        pen.Mark(Rect(0, 0, Width, Height, 0), Tone.Shade(Wall));
        for (int row = 0; row < 16; row++)
        {
            for (int column = 0; column < 7; column++)
                pen.Mark(Rect(column * 180 - row % 2 * 90 + 4, row * 90 + 4, 172, 82, 12), Wall);
        }

        const string arch = "M90,1460V560A450,450 0 0 1 990,560V1460Z";
        pen.Stroke(arch, 104).Stroke(arch, 92, Tone.Shade(Pillar));
        for (int degrees = -75; degrees <= 75; degrees += 15)
            pen.Group($"rotate({degrees} {Middle} 560)", joint => joint.Stroke($"M{Middle},64V110", 4));
        pen.Flat(arch, Niche).Shape(Poly(10, 486, 30, 594, 30, 574, 132, 506, 132), Pillar)
            .Shape(Poly(4, Middle, 48, 564, 80, Middle, 114, 516, 80), Gold, rim: .6);
        for (int ring = 0; ring < 4; ring++)
            pen.Mark(Oval(Middle, 1340, 440 - ring * 60, 640 - ring * 110), "#9a6be0", .07);
    }

    private static void DrawFloor(Ink pen)
    {
        string seam = Tone.Shade(Floor, 1.2);
        pen.Flat(Rect(-10, FloorLine, Width + 20, Height, 0), Floor);
        foreach (int y in (int[])[1510, 1610, 1745])
            pen.Stroke($"M0,{y}H{Width}", 5, seam);
        for (int k = -4; k <= 4; k++)
            pen.Stroke(Lines((Middle + k * 130, FloorLine + 4), (Middle + k * 270, Height)), 5, seam);
        pen.Mark(Poly(0, 330, 1660, 750, 1660, 830, Height, 250, Height), Gold)
            .Mark(Poly(0, 346, 1660, 734, 1660, 810, Height, 270, Height), "#a82c44");
    }

    /// <summary>A pillar with its torch and a heap of gold, with x counted from the middle of the room.</summary>
    private static void DrawRightSide(Ink pen)
    {
        pen.Shape(Rect(432, 600, 130, 860, 6), Pillar).Stroke("M470,640V1400M510,640V1400", 5, Tone.Shade(Pillar))
            .Shape(Rect(412, 548, 160, 64, 14), Tone.Light(Pillar))
            .Mark(Oval(470, 900, 130, 130), Gold, .1).Mark(Oval(470, 900, 84, 84), Gold, .14)
            .Shape("M440,944C418,900 462,884 466,828C500,862 522,904 500,944Z", "#ff8a2e")
            .Mark("M456,940C446,914 468,906 470,882C486,902 492,920 484,940Z", "#ffe98a")
            .Shape(Poly(8, 426, 940, 514, 940, 488, 990, 478, 1060, 462, 1060, 452, 990), Leather)
            .Shape("M290,1560Q350,1440 430,1390Q500,1300 570,1320V1640Q420,1650 290,1560Z", Tone.Shade(Gold, .8));
        foreach (var (x, y) in ((int, int)[])
                 [(520, 1350), (462, 1402), (528, 1432), (402, 1454), (468, 1486), (360, 1516), (530, 1530),
                     (432, 1556), (496, 1602), (470, 1716), (414, 1760)])
            pen.Shape(Oval(x, y, 30, 20), Gold, 4, rim: .5);
        pen.Shape(Poly(4, 474, 1500, 504, 1524, 480, 1570, 446, 1534), "#7fe6ff", 4, rim: .6);
    }
}
