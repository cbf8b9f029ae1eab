namespace Kelvory.Art.Characters;

/// <summary>
/// What the game creates under one name. Size is pixels for each drawing unit; the first skin is its default.
/// </summary>
public record Figure(string Name, string Role, double Size, (string Skin, Actor Look)[] Skins)
{
    /// <summary>A skin of this name is drawn with more pixels, for windows that show the figure up close.</summary>
    public const string LargeSkin = "large";
}
