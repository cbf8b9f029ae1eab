using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Buttons;

/// <summary>How near the next era is.</summary>
public static class EraProgress
{
    public const int MaxEvoLevel = 4;

    public static bool HasNextEra => Home.EvolutionLv.Value < MaxEvoLevel;

    /// <summary>The share reached of the home levels and landmark steps that the next era asks for.</summary>
    public static float Share
    {
        get
        {
            var next = TableManager.It.table.EvolutionDataByID[Home.EvolutionLv.Value + 1];
            int needed = next.FactoryLevel + next.LandmarkLevel;
            int reached = Math.Min(Home.FactoryLevel.Value, next.FactoryLevel)
                + Math.Min(GameApp.GetSystem<LandmarkSystem>().GetCurrentStep(), next.LandmarkLevel);
            return needed > 0 ? (float)reached / needed : 1;
        }
    }

    private static FactoryData Home => SaveMgr.It.mainFactory;
}
