using Kelvory.Art.Buildings;

namespace Kelvory.Art.Scenery;

/// <summary>All large pictures by name, and the points on them at which the game places something.</summary>
public static class Scenes
{
    public static IEnumerable<(string Name, int W, int H, Func<string> Draw)> All()
    {
        foreach (var ground in BattleGround.All)
            yield return (ground.Name, 1080, 1920, ground.Draw);
        yield return ("campaign_world", 1080, 1920, Campaign.World);
        for (int chapter = 1; chapter <= Campaign.Tiles; chapter++)
        {
            int tile = chapter;
            yield return ($"map_chapter_{tile}", 1080, 1920, () => Campaign.Tile(tile));
        }

        yield return ("exploration_map", (int)Exploration.Width, (int)Exploration.Height, Exploration.Draw);
        foreach (var scene in HeroScenes.All())
            yield return scene;
        foreach (var (name, draw) in Banners.All)
            yield return (name, 900, 420, draw);
        foreach (var (name, draw) in Emblems.All)
            yield return (name, Emblems.Width, Emblems.Height, draw);
        yield return ("banner_seven_days", TaskBanners.Width, TaskBanners.Height, TaskBanners.BootCamp);
        yield return ("banner_pass", TaskBanners.Width, TaskBanners.Height, TaskBanners.Festival);
        for (int page = 0; page < Comic.Pages.Length; page++)
            yield return ($"comic_{page}", (int)Comic.Width, (int)Comic.Height, Comic.Pages[page]);
        foreach (var era in Town.Eras)
            yield return ($"era_picture_{era.Number}", EraPictures.Side, EraPictures.Side, () => EraPictures.Draw(era));
        yield return ("flow_arrow", 56, 80, EraPictures.Arrow);
        yield return ("landmark_backdrop", 900, 570, EraPictures.Meadow);
        foreach (var picture in Fairground.All)
            yield return picture;
        yield return ("loading", 1080, 1920, Title.Loading);
        yield return ("logo", 900, 620, Title.Logo);
        yield return ("clouds", 1400, 900, Title.Clouds);
        yield return ("backdrop", Backdrop.Size, Backdrop.Size, Backdrop.Draw);
        yield return ("window_icon", 256, 256, () =>
            $"<g transform='translate(128 134) scale(.56)'>{Title.Emblem()}</g>");
    }

    /// <summary>Pixels from the upper left corner; exploration stations count from the camp, up is positive.</summary>
    public static IEnumerable<string> Points()
    {
        yield return "picture\tpoint\tx\ty";
        foreach (var (spot, k) in Campaign.Markers.Select((m, k) => (m, k)))
            yield return FormattableString.Invariant($"campaign_world\tcontinent_{k + 1}\t{spot.X}\t{spot.Y}");
        foreach (var (spot, k) in Campaign.Stages.Select((s, k) => (s, k)))
            yield return FormattableString.Invariant($"map_chapter_*\tstage_{k + 1}\t{spot.X}\t{spot.Y}");
        for (int ring = 0; ring < Exploration.Stations.Length; ring++)
            foreach (var (x, y) in Exploration.Stations[ring])
                yield return FormattableString.Invariant($"exploration_map\tstation_Lv{ring + 1}\t{x}\t{y}");
    }
}
