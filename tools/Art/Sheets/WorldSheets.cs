using Kelvory.Art.Buildings;
using Kelvory.Art.HomeMaps;
using Kelvory.Art.Packing;
using Kelvory.Art.Scenery;
using Kelvory.Art.Windows;

namespace Kelvory.Art.Sheets;

/// <summary>Contact sheets of houses, scenery, icons, window parts and scenes.</summary>
public static class WorldSheets
{
    private const string Grass = "#86cc5c";

    public static void Save(string folder)
    {
        Buildings(folder);
        Things(folder);
        IconList(folder);
        Skin(folder);
        SceneList(folder);
    }

    private static void Buildings(string folder)
    {
        string[] houses =
            ["office", "muster", "barracks", "harbour", "veterans", "gifts", "gate", "cottage_a", "ship"];
        using var sheet = new Sheet(houses.Length * 420, 3 * 360, Grass);
        for (int row = 0; row < 3; row++)
            for (int k = 0; k < houses.Length; k++)
            {
                sheet.Svg(MapSprites.Svg($"{houses[k]}_{Town.Eras[row].Number}"),
                    k * 420 + 210, row * 360 + 230, houses[k] == "barracks" ? .66f : .9f);
            }

        sheet.Save(folder + "/buildings.png", .45f);
    }

    private static void Things(string folder)
    {
        string[] names = [.. MapThings.Names];
        using var sheet = new Sheet(16 * 130, (names.Length + 15) / 16 * 170 + 30, Grass);
        for (int k = 0; k < names.Length; k++)
            sheet.Svg(MapThings.Draw(names[k], Town.Eras[1]), k % 16 * 130 + 65, k / 16 * 170 + 150);
        sheet.Save(folder + "/things.png", .6f);
    }

    private static void IconList(string folder)
    {
        IconPick[] icons = [.. IconPick.All()];
        using var sheet = new Sheet(26 * 62, (icons.Length + 25) / 26 * 62, "#e8d2a8");
        for (int k = 0; k < icons.Length; k++)
        {
            using var icon = Icons.Make(icons[k], 56);
            sheet.Paint(icon, k % 26 * 62 + 3, k / 26 * 62 + 3);
        }

        sheet.Save(folder + "/icons.png");
    }

    /// <summary>Every part of the skin, stretched a little.</summary>
    private static void Skin(string folder)
    {
        using var sheet = new Sheet(1700, 1220, "#8a7fa0");
        float x = 10, y = 10, tall = 0;
        foreach (var part in WindowSkin.All().Where(p => p.Width < 300).DistinctBy(p => p.Draw(p.Width, p.Height)))
        {
            float w = part.Left > 0 ? part.Width + 50 : part.Width;
            if (x + w > 1690)
                (x, y, tall) = (10, y + tall + 12, 0);
            sheet.Svg(part.Draw(w, part.Height), x, y);
            (x, tall) = (x + w + 12, Math.Max(tall, part.Height));
        }

        sheet.Save(folder + "/skin.png", .7f);
    }

    /// <summary>All scenes, in columns of two screen heights.</summary>
    private static void SceneList(string folder)
    {
        const int height = 2 * 1920 + 20;
        var scenes = new List<(Func<string> Draw, int X, int Y, int Width, int Height)>();
        int x = 0, y = 0, widest = 0;
        foreach (var (_, w, h, draw) in Scenes.All())
        {
            if (y + h > height)
                (x, y, widest) = (x + widest + 20, 0, 0);
            scenes.Add((draw, x, y, w, h));
            (y, widest) = (y + h + 20, Math.Max(widest, w));
        }

        using var sheet = new Sheet(x + widest, height, "#8cd0f0");
        foreach (var scene in scenes)
        {
            using var image = Picture.Framed("", scene.Draw(), scene.Width, scene.Height).Pixels;
            sheet.Paint(image, scene.X, scene.Y);
        }

        sheet.Save(folder + "/scenes.png", .25f);
    }
}
