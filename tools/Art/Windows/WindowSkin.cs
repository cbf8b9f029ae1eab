namespace Kelvory.Art.Windows;

/// <summary>
/// The skin of the windows. Each part can be drawn at any size; the game takes the smallest one and stretches it as a
/// nine-slice. So marks have fixed sizes and hang on an edge: whatever is not a border looks the same everywhere.
/// </summary>
public static class WindowSkin
{
    public static IReadOnlyCollection<Slice> All()
    {
        Slice[] skin = [.. Buttons.All(), .. Panels.All(), .. Bars.All(), .. Cards.All(), .. Marks.All(),
            .. BattleParts.All(), .. TutorialParts.All()];
        return [.. skin, .. Aliases.For(skin)];
    }

    /// <summary>A part with equal borders all round.</summary>
    internal static Slice Even(string name, int size, int border, Func<double, double, string> draw) =>
        new(name, size, size, border, border, border, border, draw);

    /// <summary>A part that never stretches.</summary>
    internal static Slice Whole(string name, int w, int h, Func<string> draw) =>
        new(name, w, h, 0, 0, 0, 0, (_, _) => draw());
}
