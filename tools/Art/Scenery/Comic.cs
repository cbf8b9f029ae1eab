using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>
/// The four pages of the story that greets a new player: 1000 x 440 each, laid one below the other. The game fades the
/// balloons in above them, so their upper corners stay calm and nothing is written.
/// </summary>
public static class Comic
{
    public const double Width = 1000, Height = 440;
    private static readonly TextDrawings things = MapThings.WithLine(4.5);

    public static readonly Func<string>[] Pages = [Letter, Camp, Queue, Island];

    /// <param name="hills">What shows above the horizon.</param>
    private static string Page(string skyTop, string skyLow, string ground, Action<Ink> hills, Action<Ink> draw)
    {
        string frame = Rect(6, 6, Width - 12, Height - 12, 26);
        return new Ink { Line = 5 }
            .Box(frame, ground, pen =>
            {
                pen.Sky(skyTop, skyLow, Width, Height * .75);
                hills(pen);
                pen.Mark("M0,300Q500,270 1000,296V440H0Z", ground);
                draw(pen);
            }, 0)
            .Stroke(frame, 16, White).Stroke(frame, 8).ToString();
    }

    private static void Put(Ink pen, string thing, double x, double y, double scale = 1, double turn = 0) =>
        pen.Put(things.Draw(thing, Town.Eras[0]), x, y, scale, turn: turn);

    /// <summary>Morning before a crooked hut: the heir reads the stone letter, a hen reads along.</summary>
    private static string Letter() => Page("#ffd49a", "#fff3d0", "#a9dc6c",
        pen => pen.Mark(Oval(770, 250, 70, 70), "#fff8d0").Mark("M400,330Q700,200 1000,270V330Z", "#c4dc8c"), pen =>
    {
        pen.Put(Town.Cottage(Town.Eras[0], Gold, Red), 210, 306, 1.7, turn: -5);
        Put(pen, "laundry", 900, 350, 1.1);
        Put(pen, "bush", 60, 410, 1.3);
        Heir(pen, 560, 410, 1.3);
        Put(pen, "tablet", 612, 356, 1.25, 6);
        Put(pen, "chicken", 484, 268, 1.7, -4);
        Put(pen, "flowers", 760, 412, 1.4);
    });

    /// <summary>The inherited camp: mud, one patched tent, a sign on its last nail. A mammoth looks back.</summary>
    private static string Camp() => Page("#8fd0ee", "#e4f5f7", "#b99a6c",
        pen =>
        {
            pen.Mark("M0,296Q160,200 360,280T760,250T1000,270V330H0Z", "#9fca86");
            Put(pen, "mammoth", 850, 276, .62);
        }, pen =>
    {
        pen.Mark(Oval(420, 378, 150, 26) + Oval(770, 400, 110, 20), "#9a7a52").Mark(Oval(410, 374, 110, 14), "#b4d4dc");
        Put(pen, "old_tent", 560, 352, 1.35);
        Put(pen, "hanging_sign", 350, 336, 1.15);
        Put(pen, "dummy", 760, 372, 1.15);
        Put(pen, "stump", 880, 400, 1.2);
        Heir(pen, 190, 424, 1.35, left: true, behind: true);
        Put(pen, "bag", 144, 348, 1.5, 12);
    });

    /// <summary>A queue of would-be heroes in kitchen gear; the heir hides a broom.</summary>
    private static string Queue() => Page("#7fd0f0", "#dff6fb", "#93d65c",
        pen => pen.Mark("M0,300Q200,230 420,290T1000,260V330H0Z", "#8fd3b0"), pen =>
    {
        pen.Mark("M0,330Q500,300 1000,326V440H0Z", "#e9c98f");
        pen.Put(Town.Gate(Town.Eras[0]), 905, 318, 1.35);
        pen.Put(MapPeople.Draw("guard_1"), 60, 372, 1.0);
        pen.Put(MapPeople.Draw("recruit_1"), 200, 392, 1.5);
        pen.Put(MapPeople.Draw("recruit_2"), 206, 188, .62);
        pen.Put(MapPeople.Draw("recruit_2"), 350, 398, 1.1);
        Put(pen, "pot_hat", 353, 314, 1.1);
        Put(pen, "rolling_pin", 306, 368, 1.1, -18);
        pen.Put(MapPeople.Draw("recruit_1"), 500, 408, 1.2);
        Put(pen, "pot_hat", 503, 317, 1.2);
        Put(pen, "ladle", 544, 372, 1.2, 18);
        Put(pen, "broom", 812, 396, 1.5, 24);
        Heir(pen, 770, 416, 1.35, left: true);
        Put(pen, "sweat", 712, 240, 1.6);
        Put(pen, "sweat", 838, 250, 1.3);
    });

    /// <summary>
    /// The quartermaster runs along the pier; behind her an island full of shadows and a boat in a hurry.
    /// </summary>
    private static string Island() => Page("#ff9a8a", "#ffe2b0", "#5cc8ee", Monsters, pen =>
    {
        for (int k = 0; k < 9; k++)
            Put(pen, "wave", 480 + k * 137 % 500, 324 + k * 53 % 96);
        Put(pen, "rowboat", 600, 336, .8);
        pen.Shape(Poly(4, -20, 330, 620, 392, 560, 470, -20, 470), "#c98d56");
        for (int k = 1; k < 9; k++)
            pen.Stroke($"M{k * 74 - 10},{334 + k * 7}L{k * 66 - 40},470", 4, Tone.Shade("#c98d56", 1.6));
        Put(pen, "paper_roll", 126, 230, 1.1, -24);
        Put(pen, "paper_roll", 76, 300, .9, 30);
        Put(pen, "paper_roll", 154, 330, .8, -60);
        pen.Put(MapPeople.Draw("huntress", "run", .1), 216, 420, 1.25);
        Heir(pen, 440, 424, 1.35, left: true);
    });

    private static void Monsters(Ink pen)
    {
        pen.Mark("M560,300C600,240 650,230 690,180C730,150 760,200 800,210C860,220 900,270 940,300Z", "#6a5580");
        foreach (var (x, y, k) in new[] { (650, 250, 1.0), (740, 190, 1.3), (840, 236, .9) })
        {
            pen.Mark(Blob(1, x - 34 * k, y, x - 30 * k, y - 50 * k,
                x, y - 70 * k, x + 30 * k, y - 50 * k, x + 34 * k, y), "#4a3a66")
                .Mark(Oval(x - 11 * k, y - 42 * k, 5 * k, 6 * k) + Oval(x + 11 * k, y - 42 * k, 5 * k, 6 * k),
                    "#ffe27a");
        }
    }

    /// <summary>The player's own figure: a recruit with a red scarf.</summary>
    private static void Heir(Ink pen, double x, double y, double scale, bool left = false, bool behind = false)
    {
        pen.Put(behind ? MapPeople.Behind("recruit_1") : MapPeople.Draw("recruit_1"), x, y, scale, left);
        pen.Put(things.Draw("scarf", Town.Eras[0]), x + (left ? -3 : 3) * scale, y - 74 * scale, scale, left);
    }
}
