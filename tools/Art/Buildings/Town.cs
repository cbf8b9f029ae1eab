using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>The houses of the home map. Every drawing has the middle of its footprint at 0,0.</summary>
public static partial class Town
{
    public static readonly Era[] Eras =
    [
        new(2, "#e3ac66", "#b9b0b4", Bone, "#a5683a", "#f2c04e", "#e9c48a", "#8fd05a", "#5a3a3f"),
        new(3, "#fbe6bd", "#c9c3cf", "#fff6dc", "#9a5f38", "#f0634a", "#dfc9a6", "#86cc5c", "#ffe27a"),
        new(4, "#eef2f8", "#b9c4d6", "#ffffff", "#51607e", "#5fb6e8", "#b6bfce", "#79c46c", "#8fdcff"),
    ];

    public static Era EraOf(int number) => Eras.First(era => era.Number == number);

    /// <summary>Red warriors, green shooters, blue shield bearers, gold for everybody else.</summary>
    public static string LineColour(string line) => line switch
    {
        "warrior" => Red,
        "shooter" => Green,
        "guard" => Blue,
        _ => Gold,
    };
}
