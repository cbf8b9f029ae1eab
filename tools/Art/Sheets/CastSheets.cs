using Kelvory.Art.Characters;
using Kelvory.Art.Drawing;

namespace Kelvory.Art.Sheets;

/// <summary>Contact sheets of all heroes, monsters, people and portraits, in their default pose.</summary>
public static class CastSheets
{
    private const string Grass = "#8fcf63";

    public static void Save(string folder)
    {
        string File(string name) => Path.Combine(folder, name + ".png");
        Crowd(File("heroes"), Cast.Heroes, 6, 220);
        Crowd(File("monsters"), [.. Cast.Monsters, Cast.Find("catapult")], 6, 240);
        Crowd(File("people"), [.. Looks(), .. Cast.Townsfolk], 12);
        Faces(File("portraits"));
    }

    private static IEnumerable<Actor> Looks()
    {
        string[] eras = ["1", "2", "4"];
        foreach (var change in new Func<Actor, Actor>[] { a => a, Cast.Sister, Cast.Cousin, Cast.Enemy, Cast.Behind })
        {
            foreach (var actor in Cast.All.Where(a => eras.Contains(a.Name[^1..])))
                yield return change(actor);
        }
    }

    private static void Crowd(string file, Actor[] people, int row, int width = 190, int height = 250)
    {
        string all = string.Concat(people.Select((a, i) =>
            $"<g transform='translate({100 + width * (i % row)} {height * (i / row + 1) - 20})'>{a.Picture()}</g>"));
        Png.Save(Png.Svg(0, 0, width * row + 20, height * ((people.Length + row - 1) / row) + 10, all, Grass), file,
            .7f);
    }

    private static void Faces(string file)
    {
        const int width = 1900;
        string all = "";
        int x = 8, y = 8, tall = 0;
        foreach (var (name, drawing, w, h) in Portraits.All().Where(p => p.Height <= 256))
        {
            if (x + w > width)
                (x, y, tall) = (8, y + tall + 8, 0);
            all += $"<g id='{name}' transform='translate({x} {y})'>{drawing}</g>";
            (x, tall) = (x + w + 8, Math.Max(tall, h));
        }

        Png.Save(Png.Svg(0, 0, width, y + tall + 8, all, "#b8a8c8"), file, .5f);
    }
}
