namespace Kelvory.Game.Home.Levels;

/// <summary>Which of the home levels that pay a reward are shown, and how far the bar under them is filled.</summary>
public static class LevelRewardTrack
{
    /// <summary>The bar is never quite empty.</summary>
    private const float BeforeFirst = .02f;

    /// <summary>
    /// This many consecutive levels, at most half of them reached; the last ones if there is no such run.
    /// </summary>
    public static List<int> ClcShowRewards(IReadOnlyList<int> levels, int slots, int factoryLv)
    {
        int first = Math.Min(levels.Count(level => level <= factoryLv) - slots / 2, levels.Count - slots);
        return [.. levels.Skip(first).Take(slots)];
    }

    /// <summary>The bar reaches the middle of a slot at its level, and moves evenly between two slots.</summary>
    public static float ClcProgress(List<int> showLvs, int factoryLv)
    {
        if (showLvs.Count == 0)
            return 0;
        if (factoryLv < showLvs[0])
            return BeforeFirst;
        int next = showLvs.FindIndex(level => level >= factoryLv);
        if (next < 0)
            return 1;
        float missing = next == 0 ? 0 : (float)(showLvs[next] - factoryLv) / (showLvs[next] - showLvs[next - 1]);
        return (next + .5f - missing) / showLvs.Count;
    }
}
