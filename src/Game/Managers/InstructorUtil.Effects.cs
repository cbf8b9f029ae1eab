using System.Diagnostics.CodeAnalysis;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers;

// A manager has six effects, counted from 1. The first works on his camp, the others in battle.
public static partial class InstructorUtil
{
    /// <summary>An effect and its value at the manager's saved rank and level; false if he has none such.</summary>
    public static bool GetEffect(
        FactoryData factory, int instructorId, int index, [NotNullWhen(true)] out EffectData? effect, out double arg)
    {
        var (rank, level) = factory.ManagerDatas[instructorId];
        effect = TableManager.It.table.EffectDataByKey.GetValueOrDefault(GetEffectKey(instructorId, index));
        arg = effect == null ? 0 : GetEffectValue(instructorId, rank, level, index);
        return effect != null;
    }

    /// <summary>Empty for an effect or a manager that does not exist.</summary>
    public static string GetEffectKey(int instructorId, int index) =>
        TableManager.It.table.InstructorBaseDataByID.GetValueOrDefault(instructorId) is { } row
            ? Nth(index, row.Data1_EffectKey, row.Data2_EffectKey, row.Data3_EffectKey, row.Data4_EffectKey,
                row.Data5_EffectKey, row.Data6_EffectKey) ?? ""
            : "";

    /// <summary>What all levels and ranks up to these add, and for the battle effects the statue on top.</summary>
    public static float GetEffectValue(int instructorId, int rank, int level, int index)
    {
        var tables = TableManager.It.table;
        double sum = tables.InstructorLevelData.Where(row => row.ID == instructorId && row.Level <= level).Sum(row =>
            (double)Nth(index, row.Data1_Value, row.Data2_Value, row.Data3_Value, row.Data4_Value, row.Data5_Value));
        sum += tables.InstructorRankData.Where(row => row.ID == instructorId && row.Rank <= rank).Sum(row =>
            (double)Nth(index, row.Data1_Value, row.Data2_Value, row.Data3_Value, row.Data4_Value, row.Data5_Value,
                row.Data6_Value));
        if (index > 1)
            sum *= 1 + GameApp.GetSystem<InstructorBlessSystem>().GetInstructorPropertyAppend(index);
        return (float)sum;
    }

    private static T? Nth<T>(int index, params ReadOnlySpan<T> columns) =>
        index >= 1 && index <= columns.Length ? columns[index - 1] : default;
}
