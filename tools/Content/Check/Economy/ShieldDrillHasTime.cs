using Kelvory.ContentTool.Tables;
using Kelvory.Game.Areas.Training.Scenes;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>
/// A part of the drill in the first shield camp cannot be sped up, so its training must outlast that part whatever
/// shortens it: the landmark, the best hero and a random reward, all at once.
/// </summary>
public sealed class ShieldDrillHasTime : IRule
{
    private const string Camp = "23";
    private const string Reduction = "MachineWorkTimeReducePercent";
    private const string Haste = "FactorySpeed";

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        double left = (1 - OfLandmark(tables, Reduction) - OfBestManager(tables)) / (1 + OfLandmark(tables, Haste))
            * (1 - tables["RandomRewardData"].Max(row => row.Number("AccelerateTrainingTimeReduction")));
        if (tables.Where("BuildingLevel", "ID", Camp).MinBy(level => level.Number("Speed")) is not { } fastest)
            return;
        double seconds = fastest.Number("Speed") * left;
        faults.Require(seconds > DunTrainingGroundAnimation.CantScaleDuration, fastest,
            $"all reductions leave {seconds:0.#} s, too little for the drill");
    }

    private static double OfLandmark(SourceTables tables, string call) => tables["LandmarkStep"]
        .Where(step => tables.Find("EffectData", step["EffectKey"]) is { } effect && effect["FuncName"] == call
            && (effect["StaticParams"] == "" || effect["StaticParams"].Trim('(', ')').Split(',').Contains(Camp)))
        .Sum(step => step.Number("EffectValue"));

    private static double OfBestManager(SourceTables tables) => tables["InstructorBaseData"]
        .Where(hero => tables.Find("EffectData", hero["Data1_EffectKey"])?["FuncName"] == Reduction)
        .Select(hero => tables.Where("InstructorLevelData", "ID", hero["ID"])
            .Concat(tables.Where("InstructorRankData", "ID", hero["ID"])).Sum(step => step.Number("Data1_Value")))
        .DefaultIfEmpty().Max();
}
