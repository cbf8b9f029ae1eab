using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Eras;

/// <summary>What the next era asks for, and how near it is.</summary>
public static class EraProgress
{
    /// <summary>The last era that can be entered. The table has one more, as an outlook.</summary>
    public const int MaxEvoLevel = 4;

    public static int Era => Home.EvolutionLv.Value;

    /// <summary>The row after that of the present era, if there is one.</summary>
    public static EvolutionData? Next => TableManager.It.table.EvolutionDataByID.GetValueOrDefault(Era + 1);

    public static bool HasNextEra => Era < MaxEvoLevel && Next != null;

    public static bool HasHomeLevel => Home.FactoryLevel.Value >= Next?.FactoryLevel;

    public static bool HasLandmarkStep => Landmark.GetCurrentStep() >= Next?.LandmarkLevel;

    public static bool CanEnterNext => HasNextEra && HasHomeLevel && HasLandmarkStep;

    /// <summary>The share reached of the home levels and landmark steps that the next era asks for.</summary>
    public static float Share
    {
        get
        {
            if (Next is not { } next)
                return 0;
            int needed = next.FactoryLevel + next.LandmarkLevel;
            int reached = Math.Min(Home.FactoryLevel.Value, next.FactoryLevel)
                + Math.Min(Landmark.GetCurrentStep(), next.LandmarkLevel);
            return needed > 0 ? (float)reached / needed : 1;
        }
    }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static LandmarkSystem Landmark => GameApp.GetSystem<LandmarkSystem>();
}
