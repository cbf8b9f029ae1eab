using Kelvory.Game.Areas;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Activities.Landmarks;

/// <summary>The landmark of the era.</summary>
public sealed class LandmarkSystem : GameSystem
{
    private SaveDataAny<Data>? saveData;

    /// <summary>The step reached; 0 before the first one, and until the saved game is loaded.</summary>
    public int GetCurrentStep() => saveData?.Value.StepIndex ?? 0;

    protected override void OnDeinit() => saveData = new SaveDataAny<Data>("NewLandmark", new Data());

    public sealed class Data
    {
        public int StepIndex;

        /// <summary>The level of each line of soldiers.</summary>
        public Dictionary<SoldierType, int> Lvs = new()
        {
            [SoldierType.Warrior] = 0,
            [SoldierType.Shooter] = 0,
            [SoldierType.Knight] = 0,
        };
    }
}
