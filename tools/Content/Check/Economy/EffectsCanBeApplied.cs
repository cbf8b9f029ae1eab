/*
 * Checks the effect keys of heroes and landmark steps against EffectData, and the calls named
 * there against the game's own function table. Whether a call is for areas is read from its name
 * alone, through IsForAreas. That answer decides what a hero may use, whether StaticParams must be
 * filled, and which sums are limited.
 */
using Kelvory.Game.Config.Functions;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>
/// Effects name a known rule call, and get the arguments that it expects from the rows that use them.
/// </summary>
public sealed class EffectsCanBeApplied : IRule
{
    /// <summary>Reductions are applied as 1 minus their sum.</summary>
    private const double LargestReduction = 0.9;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var effect in tables["EffectData"].Where(effect => effect["FuncName"] != ""))
        {
            faults.Require(FunctionConfigFactory.allTypes.ContainsKey(effect["FuncName"]), effect,
                $"there is no rule call {effect["FuncName"]}");
        }

        foreach (var hero in tables["InstructorBaseData"])
        {
            // A missing effect becomes an empty call, which is not for areas, so a wrong key is
            // reported here too.
            string call = tables.Find("EffectData", hero["Data1_EffectKey"])?["FuncName"] ?? "";
            faults.Require(IsForAreas(call), hero,
                "the first effect is given the manager's area, so it must be for areas");
        }

        foreach (var steps in tables["LandmarkStep"].GroupBy(step => step["EffectKey"]))
        {
            if (tables.Find("EffectData", steps.Key) is not { } effect)
                continue;
            string call = effect["FuncName"];
            // Comparing the two answers reports both mistakes: areas missing where they are
            // needed, and areas given where none are expected.
            faults.Require(IsForAreas(call) == (effect["StaticParams"] != ""), effect,
                "StaticParams names the areas of a call for areas, and is empty for any other");
            faults.Require(call != "MachineIncomeAddPercent", steps.First(), "the landmark would count this twice");
            // Steps that share an effect add up: three of 0.25 make 0.75 and pass, but a fourth
            // makes 1.00 and is reported at the last step.
            faults.Require(!IsForAreas(call) || steps.Sum(step => step.Number("EffectValue")) < LargestReduction,
                steps.Last(), $"the steps together reduce by {LargestReduction} or more");
        }
    }

    private static bool IsForAreas(string call) => call.StartsWith("Machine");
}
