using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Activities.Landmarks;

/// <summary>
/// The landmark of the era. Ore buys a level for each line of soldiers; the sum of the levels climbs through steps,
/// and each step brings an effect or a new look. A step can only be reached in the era that its row names.
/// </summary>
public sealed class LandmarkSystem : GameSystem
{
    private const int AreaID = ProductLine.MachineAreaID.时代地标;

    /// <summary>The owner of each effect, by its key. A new value replaces the owner's old one.</summary>
    private readonly Dictionary<string, object> onwers = [];
    private readonly SaveDataAny<Data> saveData = new("NewLandmark", new Data()) { Lasting = data => data.Lvs.Keys };

    /// <summary>How the purchase of a level ended.</summary>
    public enum UpgradeReward
    {
        Seccess,
        Max,
        NeedAge,
        CostNotEnough,
    }

    private static Table Tables => TableManager.It.table;

    private static int Era => SaveMgr.It.mainFactory.EvolutionLv.Value;

    private Data Saved => saveData.Value;

    /// <summary>Null for a step that does not exist.</summary>
    public Config.Rows.LandmarkStep? GetStepCfg(int step) => Tables.LandmarkStepByStep.GetValueOrDefault(step);

    /// <summary>The step reached; 0 before the first one, and until the saved game is loaded.</summary>
    public int GetCurrentStep() => Saved.StepIndex;

    /// <summary>A line's level, its cap at the present step, and the share that it adds to the line's income.</summary>
    public (int Level, int Max, float Ratio) GetLevel(SoldierType st)
    {
        int level = Saved.Lvs.GetValueOrDefault(st);
        var row = Tables.LandmarkUpgradeByLevel.GetValueOrDefault(level);
        return (level, GetStepCfg(Math.Max(1, Saved.StepIndex))?.LimitMaxLevel ?? 0,
            row == null ? 0 : OfLine(st, row.Value1, row.Value2, row.Value3));
    }

    public int GetTotalLevel()
    {
        int total = 0;
        foreach (int level in Saved.Lvs.Values)
            total += level;
        return total;
    }

    /// <summary>The ore that the line's next level costs; false if there is no such level.</summary>
    public bool GetUpgradeCost(SoldierType st, out int cost)
    {
        var row = Tables.LandmarkUpgradeByLevel.GetValueOrDefault(Saved.Lvs.GetValueOrDefault(st) + 1);
        cost = row == null ? 0 : OfLine(st, row.Cost1, row.Cost2, row.Cost3);
        return row != null;
    }

    /// <summary>The total levels that reached this step, that reach the next one, and that the player has.</summary>
    public (int Last, int Next, int Current) GetScore() => (
        GetStepCfg(Saved.StepIndex)?.NeedTotalLevel ?? 0,
        GetStepCfg(Saved.StepIndex + 1)?.NeedTotalLevel ?? int.MaxValue,
        GetTotalLevel());

    public bool StepIsFinish() => GetTotalLevel() >= GetScore().Next;

    /// <summary>Whether there is a next step and its era has come. Without that no level can be bought.</summary>
    public bool IsEnoughAge() => GetStepCfg(Saved.StepIndex + 1)?.NeedAge <= Era;

    public bool CanUpgrade(SoldierType st) =>
        IsEnoughAge() && IsOnSale(st, out int cost) && SaveMgr.It.InventoryCtrl.HasCountByID(Const.MineID, cost);

    public bool HasRedpoint() =>
        CanUpgrade(SoldierType.Warrior) || CanUpgrade(SoldierType.Shooter) || CanUpgrade(SoldierType.Knight);

    /// <summary>The effects in force.</summary>
    public Dictionary<string, float> GetAllEffect() => GetAllEffect(Saved.StepIndex);

    /// <summary>The effects of all steps up to this one, summed by their keys.</summary>
    public Dictionary<string, float> GetAllEffect(int step)
    {
        var sums = new Dictionary<string, float>();
        foreach (var row in Tables.LandmarkStep.Where(row => row.Step <= step && row.EffectKey != ""))
            sums[row.EffectKey] = sums.GetValueOrDefault(row.EffectKey) + row.EffectValue;
        return sums;
    }

    public float GetEffectTotalValue(string key, int step) => GetAllEffect(step).GetValueOrDefault(key);

    /// <summary>
    /// The share that the level of a camp's line adds to its income. The effects of steps are not in it: they reach
    /// the income through <see cref="FactoryBoost"/>, and would count twice.
    /// </summary>
    public float GetIncomeRate(int areaID) =>
        TrainingUtil.AreaIsTraining(areaID) ? GetLevel(TrainingUtil.GetTrainingType(areaID)).Ratio : 0;

    /// <summary>
    /// The look of the step reached, or the era's first look while the step belongs to an earlier era.
    /// </summary>
    public Sprite? GetPreviewSprite()
    {
        var row = GetStepCfg(Math.Max(1, Saved.StepIndex));
        if (row == null || row.NeedAge < Era)
            row = Tables.LandmarkStep.Find(static step => step.NeedAge == Era);
        return row == null ? null : Sprites.Get(row.Model);
    }

    /// <summary>Takes a step that was waiting for its era, and applies the effects. Each factory calls it.</summary>
    public void InitByFactory()
    {
        var era = SaveMgr.It.mainFactory.EvolutionLv;
        era.RemoveListener(CheckStepChange);
        era.AddListener(CheckStepChange, excute: true);
        RefreshAllEffect();
    }

    /// <summary>Gives the landmark its first rank, at once and for nothing.</summary>
    public void Unlock() => TrainingUtil.Unlock(SaveMgr.It.mainFactory, AreaID, free: true);

    /// <summary>Buys one level. A player who is short of ore is told so.</summary>
    public UpgradeReward Upgrade(SoldierType st)
    {
        if (!IsEnoughAge())
            return UpgradeReward.NeedAge;
        if (!IsOnSale(st, out int cost))
            return UpgradeReward.Max;
        if (!GameApp.GetUtility<UIUtility>().UseCoin(Const.MineID, cost))
            return UpgradeReward.CostNotEnough;

        int level = Saved.Lvs[st] = Saved.Lvs.GetValueOrDefault(st) + 1;
        IncomeUtil.ChangeOnce(() =>
        {
            CheckStepChange();
            Save();
            RefreshAllEffect();
            IncomeUtil.ForceRefresh();
        });
        SDKManager.LogTechUp((int)st, cost, Saved.StepIndex, level);
        return UpgradeReward.Seccess;
    }

    /// <summary>Advances by one step at the most, if levels and era allow it.</summary>
    public void CheckStepChange()
    {
        if (!StepIsFinish() || !IsEnoughAge())
            return;
        Saved.StepIndex++;
        Save();
        EventManager.instance.Raise(new EventAreaUpdate { id = AreaID, type = UpdateAreaType.none });
    }

    public void RefreshAllEffect()
    {
        foreach (var (key, value) in GetAllEffect())
        {
            onwers.TryAdd(key, new object());
            EffectsUtil.Apply(onwers[key], Tables.EffectDataByKey[key], value);
        }
    }

    /// <summary>Marks the record for the next save.</summary>
    public void Save() => saveData.Save();

    private static T OfLine<T>(SoldierType st, T warriors, T shooters, T shields) => st switch
    {
        SoldierType.Warrior => warriors,
        SoldierType.Shooter => shooters,
        _ => shields,
    };

    private bool IsOnSale(SoldierType st, out int cost)
    {
        var (level, max, _) = GetLevel(st);
        return GetUpgradeCost(st, out cost) && level < max;
    }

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
