using System.Diagnostics.CodeAnalysis;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers;

// A hero has six effects, counted from 1: on the camp, attack, life, the soldiers' attack and life, soldiers led.
public static partial class InstructorUtil
{
    public const int AreaEffect = 1;
    public const int EffectCount = 6;

    private static readonly Dictionary<int, Onwer> onwers = [];

    static InstructorUtil() => Loop.Restarted += onwers.Clear;

    /// <summary>An effect and its value at the hero's saved rank and level; false if there is none.</summary>
    public static bool GetEffect(
        FactoryData factory, int instructorId, int index, [NotNullWhen(true)] out EffectData? effect, out double arg)
    {
        effect = GetEffectRow(instructorId, index);
        arg = effect == null ? 0 : GetEffectValue(factory, instructorId, index);
        return effect != null;
    }

    public static EffectData? GetEffectRow(int instructorId, int index) =>
        TableManager.It.table.EffectDataByKey.GetValueOrDefault(GetEffectKey(instructorId, index));

    /// <summary>Empty for an effect or a hero that does not exist.</summary>
    public static string GetEffectKey(int instructorId, int index) =>
        InstructorRows.Exists(instructorId) ? GetEffectKey(InstructorRows.Base(instructorId), index) : "";

    /// <inheritdoc cref="GetEffectKey(int, int)"/>
    public static string GetEffectKey(InstructorBaseData cfg, int index) => Nth(index, cfg.Data1_EffectKey,
        cfg.Data2_EffectKey, cfg.Data3_EffectKey, cfg.Data4_EffectKey, cfg.Data5_EffectKey, cfg.Data6_EffectKey) ?? "";

    public static int GetEffectUnlockRank(int index) => index switch { 4 => 2, 5 => 4, 6 => 6, _ => 1 };

    public static float GetEffectValue(FactoryData factory, int instructorId, int index)
    {
        var (rank, level) = factory.ManagerDatas[instructorId];
        return GetEffectValue(instructorId, rank, level, index);
    }

    /// <summary>What all levels and ranks up to these add, and for the battle effects the statue on top.</summary>
    public static float GetEffectValue(int instructorId, int rank, int level, int index)
    {
        if (index is < 1 or > EffectCount)
        {
            Log.Error(index < 1 ? $"InstructorLevelData  {index}索引的数据不存在" : $"InstructorRankData  {index}索引的数据不存在");
            return 0;
        }

        double sum = 0;
        for (int i = 1; i <= level && InstructorRows.Level(instructorId, i) is { } row; i++)
            sum += Nth(index, row.Data1_Value, row.Data2_Value, row.Data3_Value, row.Data4_Value, row.Data5_Value);
        for (int i = 0; i <= rank && InstructorRows.Rank(instructorId, i) is { } row; i++)
        {
            sum += Nth(index, row.Data1_Value, row.Data2_Value, row.Data3_Value, row.Data4_Value, row.Data5_Value,
                row.Data6_Value);
        }

        if (index != AreaEffect)
            sum *= 1 + GameApp.GetSystem<InstructorBlessSystem>().GetInstructorPropertyAppend(index);
        return (float)sum;
    }

    /// <summary>Moves an owned hero's area effect to this area, at its present value. Area 0 removes it.</summary>
    public static void Apply(FactoryData factory, int instructorId, int areaId)
    {
        if (factory.ManagerDatas[instructorId].level < 1
            || !GetEffect(factory, instructorId, AreaEffect, out var effect, out double value))
        {
            return;
        }

        if (!onwers.TryGetValue(instructorId, out var owner))
            onwers[instructorId] = owner = new Onwer();
        EffectsUtil.Apply(owner, effect, areaId, value);
    }

    private static T? Nth<T>(int index, params ReadOnlySpan<T> columns) =>
        index >= 1 && index <= columns.Length ? columns[index - 1] : default;

    /// <summary>The key under which a hero's rule function is in force. It outlives the factory of an era.</summary>
    private sealed class Onwer;
}
