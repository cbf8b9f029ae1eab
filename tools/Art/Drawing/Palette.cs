namespace Kelvory.Art.Drawing;

/// <summary>The colours that all drawings share.</summary>
public static class Palette
{
    public const string Skin = "#ffcf9c", Tan = "#e8a46c", Brown = "#a8683f";
    public const string Red = "#f0503c", Green = "#56bf45", Blue = "#3f8ff5", Gold = "#ffc62e", Purple = "#9a5be0";
    public const string Fur = "#d1924e", Bone = "#fff0d2", Wood = "#c07c3e", Leather = "#a05c34", Stone = "#b7b5c6";
    public const string Steel = "#cfdaee", Iron = "#8d97b5", Dark = "#4b4560", Khaki = "#b9b36a";
    public const string Cream = "#fff2d0", White = "#ffffff";

    private static readonly Dictionary<string, string> byName = new()
    {
        ["wood"] = Wood,
        ["leather"] = Leather,
        ["stone"] = Stone,
        ["steel"] = Steel,
        ["iron"] = Iron,
        ["gold"] = Gold,
        ["red"] = Red,
        ["blue"] = Blue,
        ["green"] = Green,
        ["purple"] = Purple,
        ["cream"] = Cream,
        ["white"] = White,
        ["dark"] = Dark,
        ["bone"] = Bone,
        ["fur"] = Fur,
        ["skin"] = Skin,
        ["ink"] = Tone.Line,
        ["orange"] = "#ff9a2e",
        ["leaf"] = "#4fb544",
        ["fir"] = "#2f9e63",
        ["moss"] = "#62c24e",
        ["straw"] = "#efc457",
        ["brick"] = "#d9704f",
        ["water"] = "#5cc8ee",
        ["pink"] = "#f58fb8",
        ["glow"] = "#ffe98a",
        ["shadow"] = "#2a1a3a",
    };

    /// <summary>A colour by the name that it has in drawings that are kept as text.</summary>
    public static string Named(string name) => byName[name];
}
