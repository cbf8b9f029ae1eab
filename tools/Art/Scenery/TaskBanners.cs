using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>The low pictures at the head of the seven-day event and of the battle pass.</summary>
public static class TaskBanners
{
    public const int Width = 920;
    public const int Height = 220;

    private static readonly TextDrawings things = MapThings.WithLine(4);

    /// <summary>Recruits between tent and campfire.</summary>
    public static string BootCamp() => Framed("#6cc8f5", "#d4f3ff", "#93d65c", pen =>
    {
        Put(pen, "fir", 60, 176, .8);
        Put(pen, "old_tent", 190, 190, 1);
        Put(pen, "campfire", 340, 200, .9);
        Put(pen, "dummy", 770, 204, 1.3);
        Put(pen, "fir", 870, 180, .8);
        Person(pen, "guard_1", 460);
        Person(pen, "shooter_1", 560);
        Person(pen, "warrior_1", 670, "attack");
    });

    /// <summary>An evening fair under a string of pennants.</summary>
    public static string Festival() => Framed("#5a3f9a", "#ffb07a", "#7a5aa8", pen =>
    {
        string[] colours = [Red, Gold, Blue, Green];
        pen.Stroke("M0,14Q460,70 920,14", 4);
        for (int k = 0; k < 15; k++)
        {
            double x = 40 + k * 60, y = 14 + 112 * x / Width * (1 - x / Width);
            pen.Flat(Poly(3, x - 17, y, x + 17, y, x, y + 34), colours[k % colours.Length]);
        }

        Put(pen, "torch", 50, 200, 1.1);
        Put(pen, "market", 170, 206, .85);
        Person(pen, "warrior_2", 330);
        Put(pen, "chest_buried", 440, 204, 1.1);
        Person(pen, "shooter_2", 550, left: true);
    });

    private static string Framed(string sky, string horizon, string field, Action<Ink> draw) => new Ink { Line = 5 }
        .Box(Rect(3, 3, Width - 6, Height - 6, 28), sky, pen =>
        {
            pen.Sky(sky, horizon, Width, 170).Mark("M0,160Q460,136 920,160V220H0Z", field);
            draw(pen);
        }).ToString();

    private static void Put(Ink pen, string thing, double x, double y, double scale) =>
        pen.Put(things.Draw(thing, Town.Eras[0]), x, y, scale);

    private static void Person(Ink pen, string who, double x, string motion = "", bool left = false) =>
        pen.Put(MapPeople.Draw(who, motion, .3), x, 204, .75, left);
}
