using System.Globalization;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration;

/// <summary>Finds and reads the table rows of exploration.</summary>
public static class ExplorationRows
{
    /// <summary>Null beyond the last level.</summary>
    public static ExplorationLevel? Level(int lv) => TableManager.It.table.ExplorationLevelByLv.GetValueOrDefault(lv);

    public static ExplorationTask? Task(int id) => TableManager.It.table.ExplorationTaskByID.GetValueOrDefault(id);

    public static ExplorationTask Row(this Point point) => TableManager.It.table.ExplorationTaskByID[point.cfgId];

    public static ExTy Kind(this Point point) => (ExTy)point.Row().Type;

    /// <summary>What a win at the point pays at this moment, with the camp's experience last.</summary>
    public static List<RewardSystem.RewardData> Rewards(this Point point) =>
        [.. RewardSystem.ParseArray(point.Row().Rewards), new(ExpID, point.Row().RewardExp)];

    /// <summary>Reads numbers joined by "|".</summary>
    public static float[] Weights(string text) =>
        Array.ConvertAll(text.Split('|'), weight => float.Parse(weight, CultureInfo.InvariantCulture));
}
