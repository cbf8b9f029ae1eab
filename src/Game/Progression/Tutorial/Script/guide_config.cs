using Kelvory.Game.Config;

namespace Kelvory.Game.Progression.Tutorial.Script;

/// <summary>Reads the tutorial's script.</summary>
public static class guide_config
{
    /// <summary>Each segment has this many step indices to itself, and starts with the one that ends in 01.</summary>
    public const int IndicesPerSegment = 100;

    private const string Address = "tutorial/TutorialSteps.tsv";

    /// <summary>The segments by their first index, each with its steps by index.</summary>
    public static Dictionary<int, Dictionary<int, guide>> Load() => TextSheet.Rows(TextSheet.Load(Address))
        .Select(cells => (Index: Cell<int>(cells, "Step"), Step: Read(cells)))
        .GroupBy(row => row.Index / IndicesPerSegment * IndicesPerSegment + 1)
        .ToDictionary(segment => segment.Key, segment => segment.ToDictionary());

    private static guide Read(Dictionary<string, string> cells) => new(
        Cell<E_before_openGuide>(cells, nameof(guide.beforeOpenGuide)),
        cells.GetValueOrDefault(nameof(guide.talk), ""),
        Cell<E_guide_click_type>(cells, nameof(guide.ClickType)),
        Cell<Vector2>(cells, nameof(guide.fingerPos)),
        Cell<E_click_action>(cells, nameof(guide.clickAction)),
        Cell<bool>(cells, nameof(guide.saveKey)));

    private static T Cell<T>(Dictionary<string, string> cells, string column)
        where T : struct =>
        cells.TryGetValue(column, out string? cell) ? (T)TextSheet.ValueOf(cell, typeof(T)) : default;
}
