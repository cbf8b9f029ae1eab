using System.Numerics;
using Kelvory.Engine.Drawing;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// What both sides of the benchmark show, in screen units: a crowd of cut-out people, panels with outlined texts, and a
/// clipped list of which most rows are out of sight.
/// </summary>
internal static class BenchPlan
{
    public const int People = 150;
    public const int Panels = 60;
    public const int Rows = 100;
    public const float PartScale = .3f;
    public const float FontSize = 30;
    public const string PanelSprite = "btn_single_line_green";
    public const string RowSprite = "row";

    /// <summary>The sprites that each person is made of.</summary>
    public static string[] Parts { get; } =
    [
        "coin", "jewel", "key", "star", "trophy", "locked", "calendar", "sailboat", "bell", "chest_rare", "arrow_left",
        "old_key",
    ];

    public static Rect List { get; } = new(560, 40, 480, 1000);

    /// <summary>From the back of the map to its front.</summary>
    public static Vector2 PersonAt(int person, int frame) =>
        new(60 + person * 337 % 960 + 20 * MathF.Sin(frame * .05f + person), 1860 - person * 12);

    public static Vector2 PartAt(int part) => new(part % 3 * 16 - 16, part / 3 * 18);

    /// <summary>In degrees.</summary>
    public static float TurnOf(int part, int frame) => 20 * MathF.Sin(frame * .1f + part);

    public static Rect Panel(int panel) => new(20 + panel % 6 * 175, 1080 + panel / 6 * 82, 165, 84);

    public static string PanelText(int panel) => panel % 2 == 0 ? $"领取 {panel * 37}" : $"Lv.{panel}";

    public static Rect Row(int row) => new(List.Min.X, List.Max.Y - (row + 1) * 52, List.Size.X, 52);

    public static string RowText(int row) => $"训练 {row + 1} 名战士  {row * 3}/300";
}
