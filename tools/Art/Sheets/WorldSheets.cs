using Kelvory.Art.Buildings;
using Kelvory.Art.HomeMaps;
using Kelvory.Art.Packing;
using Kelvory.Art.Scenery;
using Kelvory.Art.Windows;
using Kelvory.Maps;

namespace Kelvory.Art.Sheets;

/// <summary>Contact sheets of maps, houses, icons, windows and scenes.</summary>
public static class WorldSheets
{
    private const string Grass = "#86cc5c";

    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var era in Town.Eras)
            Map(folder, era);
        Buildings(folder);
        Things(folder);
        IconList(folder);
        Skin(folder);
        Row(folder + "/windows.png", .4f, ModelWindows.All.Select(w => (Action<Mock>)(m => OnMap(m, w.Draw))));
        Row(folder + "/screens.png", .5f,
            [m => ModelScreens.Home(m, 2), m => ModelScreens.Home(m, 3),
                m => ModelScreens.Battle(m, BattleGround.All[1])]);
        var grounds = BattleGround.All.Select(g => (Action<Mock>)(m => m.Svg(g.Draw(), 0, 0)));
        Row(folder + "/battle-grounds.png", .2f, grounds);
        var chapters = Enumerable.Range(1, Campaign.Tiles).Select(c => (Action<Mock>)(m => Chapter(m, c)));
        Row(folder + "/campaign.png", .24f, chapters.Prepend(CampaignWorld));
        Story(folder);
    }

    /// <summary>The whole base, and what the player sees of it at three places.</summary>
    private static void Map(string folder, Era era)
    {
        var map = era.LoadMap();
        int[] later = era.Number switch { 2 => [41, 42, 43, 121, 131, 141, 151, 191], 3 => [131, 141, 151], _ => [] };
        int[] soon = era.Number switch { 2 => [33], 3 => [43], _ => [] };
        using var sheet = new Mock(1800 + 3 * 800, 1400);
        using (var whole = MapPainter.View(map, new(-.5, 19.5), 22.5, 1800, 1400, soon, later))
            sheet.Paint(whole);
        Spot[] views = [Spot.Parse(map.Camera), new(-3, 19), new(14, 21)];
        for (int k = 0; k < views.Length; k++)
        {
            using var view = MapPainter.View(map, views[k], 12, 788, 1400, soon, later);
            sheet.Paint(view, 1812 + k * 800);
        }

        sheet.Save($"{folder}/map-era{era.Number}.png", .5f);
    }

    private static void Buildings(string folder)
    {
        string[] houses =
            ["office", "muster", "barracks", "harbour", "veterans", "gifts", "gate", "cottage_a", "ship"];
        using var sheet = new Mock(houses.Length * 420, 3 * 360);
        sheet.Svg($"<rect width='{houses.Length * 420}' height='1080' fill='{Grass}'/>", 0, 0);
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
        using var sheet = new Mock(16 * 130, (names.Length + 15) / 16 * 170 + 30);
        sheet.Svg($"<rect width='2080' height='3000' fill='{Grass}'/>", 0, 0);
        for (int k = 0; k < names.Length; k++)
            sheet.Svg(MapThings.Draw(names[k], Town.Eras[1]), k % 16 * 130 + 65, k / 16 * 170 + 150);
        sheet.Save(folder + "/things.png", .6f);
    }

    private static void IconList(string folder)
    {
        string[] names = [.. IconPick.All().Select(i => i.Name)];
        using var sheet = new Mock(26 * 62, (names.Length + 25) / 26 * 62);
        sheet.Svg("<rect width='1612' height='2400' fill='#e8d2a8'/>", 0, 0);
        for (int k = 0; k < names.Length; k++)
            sheet.Icon(names[k], k % 26 * 62 + 3, k / 26 * 62 + 3, 56);
        sheet.Save(folder + "/icons.png");
    }

    /// <summary>Every part of the skin, stretched a little.</summary>
    private static void Skin(string folder)
    {
        using var sheet = new Mock(1700, 1220);
        sheet.Svg("<rect width='1700' height='1220' fill='#8a7fa0'/>", 0, 0);
        float x = 10, y = 10, tall = 0;
        foreach (var part in WindowSkin.All().Where(p => p.Width < 300).DistinctBy(p => p.Draw(p.Width, p.Height)))
        {
            float w = part.Left > 0 ? part.Width + 50 : part.Width;
            if (x + w > 1690)
                (x, y, tall) = (10, y + tall + 12, 0);
            sheet.Part(part.Name, x, y, w);
            (x, tall) = (x + w + 12, Math.Max(tall, part.Height));
        }

        sheet.Save(folder + "/skin.png", .7f);
    }

    private static void OnMap(Mock m, Action<Mock> draw)
    {
        using var map = MapPainter.View(Town.EraOf(2).LoadMap(), new(-18, 14.1), 12, Mock.Width, Mock.Height);
        draw(m.Paint(map).Dim());
    }

    private static void CampaignWorld(Mock m)
    {
        m.Svg(Campaign.World(), 0, 0);
        int number = 0;
        foreach (var (x, y) in Campaign.Markers)
        {
            m.Icon($"map_pic_tage{(number < 2 ? 1 : number == 2 ? 2 : 3)}", (float)x - 60, (float)y - 80, 120)
                .Text($"{++number}", (float)x, (float)y + 74, 40, align: .5f);
        }
    }

    private static void Chapter(Mock m, int chapter)
    {
        m.Svg(Campaign.Tile(chapter), 0, 0);
        int stage = 0;
        foreach (var (x, y) in Campaign.Stages)
        {
            m.Icon(stage < 3 ? "guanqia_rule" : stage == 3 ? "map_icn_spot2" : "map_icn_spot5",
                (float)x - 60, (float)y - 60, 120);
            m.Text($"{chapter}-{++stage}", (float)x, (float)y + 62, 34, align: .5f);
        }
    }

    /// <summary>All other scenes, in columns as tall as the screen.</summary>
    private static void Story(string folder)
    {
        using var sheet = new Mock(5640, Mock.Height);
        sheet.Svg($"<rect width='5640' height='{Mock.Height}' fill='#8cd0f0'/>", 0, 0);
        int x = 0, y = 0, widest = 0;
        foreach (var (_, w, h, draw) in Scenes.All().SkipWhile(s => s.Name != "exploration_map"))
        {
            if (y + h > Mock.Height)
                (x, y, widest) = (x + widest + 20, 0, 0);
            using var picture = Picture.Framed("", draw(), w, h).Pixels;
            sheet.Paint(picture, x, y);
            (y, widest) = (y + h + 20, Math.Max(widest, w));
        }

        sheet.Save(folder + "/story.png", .36f);
    }

    private static void Row(string file, float scale, IEnumerable<Action<Mock>> screens)
    {
        int x = 0;
        using var sheet = new Mock(screens.Count() * 1100 - 20, Mock.Height);
        foreach (var draw in screens)
        {
            using var screen = new Mock();
            draw(screen);
            sheet.Paint(screen.Picture, x);
            x += 1100;
        }

        sheet.Save(file, scale);
    }
}
