/*
 * Compares what Reach says a player can attain in each era with what the next row of EvolutionData
 * asks for. It then follows the landmark steps in table order, to see that each one's required
 * total fits under the cap of the step before it.
 */
using Kelvory.Game.Config;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>In each era the home level and the landmark step that the next one asks for can be reached.</summary>
public sealed class ErasHaveNoDeadEnd : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        var steps = tables["LandmarkStep"].ToList();
        foreach (int era in Reach.FirstEra.To(Reach.LastEra))
        {
            if (tables.Find("EvolutionData", era + 1) is not { } next)
                continue;
            // The last era is measured against the game's highest home level, not the next row's
            // FactoryLevel.
            int need = era == Reach.LastEra ? Const.FactoryMaxLevel : next.Int("FactoryLevel");
            int highest = Reach.HighestHomeLevel(tables, era);
            faults.Require(highest >= need, next, $"era {era} ends at home level {highest}, but {need} is needed");
            // A step that isn't found compares as null, which is not greater than the era, so only
            // a step that exists is reported here.
            faults.Require(!(tables.Find("LandmarkStep", next["LandmarkLevel"])?.Int("NeedAge") > era), next,
                $"landmark step {next["LandmarkLevel"]} cannot be built in era {era}");
            faults.Require(steps.Find(step => step.Int("NeedAge") == era)?.Int("AgeIsChange") == 1, "LandmarkStep",
                $"era {era} must begin with a step that has AgeIsChange");
        }

        // Before the first step, its own cap holds.
        foreach (var (before, step) in steps.Prepend(steps[0]).Zip(steps))
        {
            // With a cap of 10 before it, a step may ask for a total of 30, but not 31.
            faults.Require(3 * before.Int("LimitMaxLevel") >= step.Int("NeedTotalLevel"), step,
                "the step is out of reach");
        }
        faults.RequireKeys(tables, "LandmarkUpgrade", [steps.Max(step => step.Int("LimitMaxLevel"))]);
    }
}
