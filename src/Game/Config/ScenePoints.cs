using System.Globalization;

namespace Kelvory.Game.Config;

/// <summary>
/// The named points on the large pictures, as the drawing kit wrote them to <c>scene_points.tsv</c>. They are pixels
/// from a picture's upper left corner, y down; exploration stations count from the camp, y up.
/// </summary>
public static class ScenePoints
{
    private const string Address = "scene_points.tsv";

    private static readonly Lazy<ILookup<(string Picture, string Point), Vector2>> Points = new(Read);

    /// <summary>All points of this name, in file order. Chapters share the picture "map_chapter_*".</summary>
    public static IEnumerable<Vector2> All(string picture, string point) => Points.Value[(picture, point)];

    /// <exception cref="InvalidOperationException">The picture has no such point.</exception>
    public static Vector2 At(string picture, string point) => All(picture, point).First();

    private static ILookup<(string, string), Vector2> Read() =>
        (Assets.ReadText(Address) ?? throw new FileNotFoundException($"The content lacks {Address}."))
        .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Skip(1)
        .Select(line => line.Split('\t'))
        .ToLookup(cells => (cells[0], cells[1]), cells => new Vector2(Number(cells[2]), Number(cells[3])));

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
