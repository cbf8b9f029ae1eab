using Kelvory.Game.Config;
using Kelvory.Game.Config.Functions;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Rewards.Effects;

// The lasting effects of the strongholds that the player owns.
public sealed partial class EffectSystem
{
    private readonly Dictionary<E_tech_effect, float> sums = [];

    /// <summary>One owner for each area's boost, so that a new sum replaces the old one.</summary>
    private readonly Dictionary<E_tech_effect, object> owners = Enum.GetValues<E_tech_effect>()
        .Where(effect => effect < E_tech_effect.case_offlineTime)
        .ToDictionary(effect => effect, _ => new object());

    /// <summary>The number of an income effect is the id of its area.</summary>
    public enum E_tech_effect
    {
        income_zm = 1,
        income_fp = 11,
        income_jg = 121,
        income_tsg = 131,
        income_js = 141,
        income_jsf = 151,
        income_jygz = 161,
        income_tw = 191,
        case_offlineTime = 10000,
        case_doubleIncome_percent = 10001,
        case_randomAward_speed_percent = 10002,
        case_randomAward_money_percent = 10003,
        case_onlineAward_percent = 10004,
        case_upRankTime_percent = 10005,
    }

    public float GetTechEffect(E_tech_effect techEffect) => sums.GetValueOrDefault(techEffect);

    /// <summary>A stronghold's effect and its strength, as text for the player.</summary>
    public (string Description, string Value) Get_buff_des(string buffKey, float buffvalue)
    {
        var row = TableManager.It.table.EffectDataByKey[buffKey];
        return (LanguageConfig.Get(row.DescKey), EffectCfgTool.ParamShow(buffvalue, row.ParamShowType));
    }

    /// <summary>The sum of the effect with this key, as text for the player.</summary>
    /// <param name="willValue">Is not part of the sum.</param>
    public string GetTotalValueByEffectstr(string str, float willValue = 0) =>
        Get_buff_des(str, EffectOf(str) is { } effect ? GetTechEffect(effect) : 0).Value;

    public void AddCaseEffect(Map_WorldBuffData mapData)
    {
        if (EffectOf(mapData.BuffType) is not { } effect)
            return;
        float sum = sums[effect] = GetTechEffect(effect) + mapData.BuffValue;
        if (owners.TryGetValue(effect, out object? owner))
        {
            var call = ConfigClassData.Parse($"MachineIncomeAddPercent({(int)effect},{sum})");
            FunctionBase.Ctrl.Add(owner, FunctionConfigFactory.Create(call));
        }
    }

    /// <summary>Removes all lasting effects.</summary>
    public void cheat_ClearEffect()
    {
        sums.Clear();
        foreach (object owner in owners.Values)
            FunctionBase.Ctrl.Add(owner, null);
    }

    private static E_tech_effect? EffectOf(string key)
    {
        string name = TableManager.It.table.EffectDataByKey.GetValueOrDefault(key)?.StaticParams ?? key;
        if (Enum.TryParse(name, out E_tech_effect effect) && Enum.IsDefined(effect))
            return effect;
        Log.Error($"BaseEffect不存在于枚举{name}");
        return null;
    }

    private void SumStrongholds()
    {
        cheat_ClearEffect();
        foreach (var row in TableManager.It.table.Map_WorldBuffData)
        {
            if (Save.battle_own_case_id.Contains(row.ID))
                AddCaseEffect(row);
        }
    }
}
