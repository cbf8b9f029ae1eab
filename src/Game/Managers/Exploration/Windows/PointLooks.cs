using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>The sprites, colours and words that tell a point's kind and quality.</summary>
public static class PointLooks
{
    private static readonly string[] QualityColours = ["#bdc8cf", "#76c74e", "#489cfb", "#9864c3", "#feab2f"];

    public static Sprite? QualityMark(int quality) => SpriteHelper.GetSprite($"tx_point_quality_{quality}");

    public static Color QualityColor(int quality) =>
        Color.Parse(QualityColours[Math.Clamp(quality, 1, QualityColours.Length) - 1]);

    /// <summary>The sign inside the point's mark.</summary>
    public static Sprite? Sign(Point point) => SpriteHelper.GetSprite($"tx_point_type_{Word(point)}");

    /// <summary>The picture of what a team does there.</summary>
    public static Sprite? Picture(Point point) => SpriteHelper.GetSprite($"tx_icon_{Word(point)}");

    public static string KindName(Point point) => point.Kind() switch
    {
        ExTy.NotBattle => UIBase.LL("采集"),
        ExTy.Boss => UIBase.LL("BOSS"),
        _ => UIBase.LL("战斗"),
    };

    /// <summary>A battle point that is on no map, for the samples of the windows.</summary>
    public static Point Sample() => new()
    {
        cfgId = 5,
        nameKey = "探险点_强盗收费站",
        needTeamNum = 3,
        needForce = 128_000,
        needTime = 95,
    };

    private static string Word(Point point) =>
        point.Kind() switch { ExTy.NotBattle => "caiji", ExTy.Battle => "battle", _ => "boss" };
}
