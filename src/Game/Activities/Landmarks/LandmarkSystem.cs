using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Activities.Landmarks;

/// <summary>The landmark of the era.</summary>
public sealed class LandmarkSystem : GameSystem
{
    private SaveDataAny<Data>? saveData;

    /// <summary>The step reached; 0 before the first one, and until the saved game is loaded.</summary>
    public int GetCurrentStep() => saveData?.Value.StepIndex ?? 0;

    /// <summary>Gives the landmark its first rank, at once and for nothing.</summary>
    public void Unlock() => TrainingUtil.Unlock(SaveMgr.It.mainFactory, ProductLine.MachineAreaID.时代地标, free: true);

    /// <summary>The share that the level of a camp's line adds to its income.</summary>
    public float GetIncomeRate(int areaID)
    {
        var line = TrainingUtil.GetTrainingType(areaID);
        int level = saveData?.Value.Lvs.GetValueOrDefault(line) ?? 0;
        if (level == 0 || !TableManager.It.table.LandmarkUpgradeByLevel.TryGetValue(level, out var row))
            return 0;
        return line switch
        {
            SoldierType.Warrior => row.Value1,
            SoldierType.Shooter => row.Value2,
            _ => row.Value3,
        };
    }

    /// <summary>
    /// The look of the step reached, or the era's first look while the step belongs to an earlier era.
    /// </summary>
    public Sprite? GetPreviewSprite()
    {
        var tables = TableManager.It.table;
        int era = SaveMgr.It.mainFactory.EvolutionLv.Value;
        var row = tables.LandmarkStepByStep.GetValueOrDefault(Math.Max(1, GetCurrentStep()));
        if (row == null || row.NeedAge < era)
            row = tables.LandmarkStep.Find(step => step.NeedAge == era);
        return row == null ? null : Sprites.Get(row.Model);
    }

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
