using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Managers.Statues;

/// <summary>The statue's blessings. Each track is fed with stones of its own; an "append" is a share added.</summary>
public sealed class InstructorBlessSystem : GameSystem
{
    public const int StarsInATier = 10;

    private const int Type3StoneID = 16;

    private readonly SaveDictionary<string, Data> saveDatas = new("modules/instructorblessdatas")
    {
        Lasting = tracks => tracks.Keys,
    };

    /// <summary>The names are the keys in the saved game.</summary>
    public enum BlessType
    {
        battle = 0,
        factory = 1,

        /// <summary>Defence against critical hits. No window offers it, and no battle reads it.</summary>
        type3 = 2,
    }

    /// <summary>The row of a level; null for level 0 and beyond the last.</summary>
    public static InstructorBlessData? RowOf(int level) =>
        TableManager.It.table.InstructorBlessDataByLevel.GetValueOrDefault(level);

    public Data GetData(BlessType bless) => saveDatas[KeyOf(bless)];

    /// <summary>The item id of the track's stone.</summary>
    public int GetCostID(BlessType bless) => bless switch
    {
        BlessType.battle => Const.BlessID1,
        BlessType.factory => Const.BlessID2,
        BlessType.type3 => Type3StoneID,
        _ => 0,
    };

    public string GetCostTopbarKey(BlessType bless) => $"item_{GetCostID(bless)}";

    public int GetStoneCount(BlessType bless) => SaveMgr.It.InventoryCtrl.GetCountByID(GetCostID(bless));

    public string GetTitleKey(BlessType bless) => bless switch
    {
        BlessType.battle => "战斗祝福",
        BlessType.factory => "经营祝福",
        BlessType.type3 => "爆抗祝福",
        _ => "",
    };

    public string GetLevelShow(int level) => LanguageConfig.Format("阶星", level / StarsInATier, level % StarsInATier);

    /// <summary>The experience that one stone gives.</summary>
    public float BlessStoneToExpRadio() => Const.GetFloatFromParamater("雕像经验转化比例", 1);

    /// <summary>The experience that the next level takes in all; 0 at the last level.</summary>
    public int UpgradeToNextLvNeedExp(BlessType bless) => (bless, RowOf(GetData(bless).level + 1)) switch
    {
        (BlessType.battle, { } next) => next.NeedExp_Battle,
        (BlessType.factory, { } next) => next.NeedExp_Factory,
        (BlessType.type3, { } next) => next.NeedExp_Type3,
        _ => 0,
    };

    /// <summary>The stones that are missing to the next level; 0 when surplus experience covers it.</summary>
    public int UpgradeToNextLvNeedBlessStoneCount(BlessType bless) =>
        Math.Max(0, (int)MathF.Ceiling((UpgradeToNextLvNeedExp(bless) - GetData(bless).exp) / BlessStoneToExpRadio()));

    /// <summary>Whether the track has a next level.</summary>
    public bool CanUpgrade(BlessType bless, out int needExp)
    {
        needExp = UpgradeToNextLvNeedExp(bless);
        return RowOf(GetData(bless).level + 1) != null;
    }

    /// <summary>Feeds stones. The track rises by one level at most and keeps the surplus experience.</summary>
    public bool Upgrade(BlessType bless, int useBlessStoneCount)
    {
        if (!CanUpgrade(bless, out int need)
            || !GameApp.GetUtility<UIUtility>().UseCoin(GetCostID(bless), useBlessStoneCount))
        {
            return false;
        }

        var (level, exp) = GetData(bless);
        exp += (int)MathF.Ceiling(BlessStoneToExpRadio() * useBlessStoneCount);
        saveDatas[KeyOf(bless)] = exp < need ? new Data(level, exp) : new Data(level + 1, exp - need);
        if (exp >= need)
        {
            IncomeUtil.ForceRefresh();
            SDKManager.LogInstructorBlessUpgrade((int)bless, level + 1);
        }

        return true;
    }

    /// <summary>Puts a track on a level without any stones: for simulations.</summary>
    public void SetLevel(BlessType bless, int level) => saveDatas[KeyOf(bless)] = new Data(level, 0);

    public bool HasRedPoint(BlessType bless) =>
        CanUpgrade(bless, out _) && GetStoneCount(bless) > UpgradeToNextLvNeedBlessStoneCount(bless);

    /// <summary>The red point of the home screen's button, for the tracks that the player can feed.</summary>
    public bool HasRedPoint() => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.雕像)
        && (HasRedPoint(BlessType.battle) || HasRedPoint(BlessType.factory));

    /// <returns>False at level 0.</returns>
    public bool GetIncomeAppend(out float incomeRadio)
    {
        var row = RowOf(BlessType.factory);
        incomeRadio = row?.Income_Append ?? 0;
        return row != null;
    }

    /// <returns>False at level 0.</returns>
    public bool GetPropertyAppend(out float ackRadio, out float hpRadio, out float critRadio)
    {
        var row = RowOf(BlessType.battle);
        (ackRadio, hpRadio, critRadio) = row == null ? default : (row.ATK_Append, row.HP_Append, row.Crit_Append);
        return row != null;
    }

    /// <returns>False at level 0.</returns>
    public bool GetType3Append(out float critDefenseRadio)
    {
        var row = RowOf(BlessType.type3);
        critDefenseRadio = row?.Append_Type3 ?? 0;
        return row != null;
    }

    /// <summary>The share that the blessings add to income (1), attack (2) or life (3).</summary>
    public float GetInstructorPropertyAppend(int index) => index switch
    {
        1 => RowOf(BlessType.factory)?.Income_Append,
        2 => RowOf(BlessType.battle)?.ATK_Append,
        3 => RowOf(BlessType.battle)?.HP_Append,
        _ => null,
    } ?? 0;

    private static string KeyOf(BlessType bless) => Enum.GetName(bless) ?? "";

    private InstructorBlessData? RowOf(BlessType bless) => RowOf(GetData(bless).level);

    /// <summary>How far one track has come.</summary>
    public record struct Data(int level, int exp);
}
