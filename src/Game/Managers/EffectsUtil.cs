using Kelvory.Game.Config.Functions;
using Kelvory.Game.Config.Rows;
using static System.FormattableString;

namespace Kelvory.Game.Managers;

/// <summary>Turns an effect row and a value into a rule function. An owner has one function in force.</summary>
public static class EffectsUtil
{
    /// <summary>The rule call: the row's fixed arguments, then the value.</summary>
    public static ConfigClassData Parse(EffectData effect, double dyParam) => Call(
        effect, effect.StaticParams == "" ? Invariant($"{dyParam}") : Invariant($"({effect.StaticParams},{dyParam})"));

    public static void Apply(object onwer, EffectData effect, double dyParam) =>
        FunctionBase.Ctrl.Add(onwer, FunctionConfigFactory.Create(Parse(effect, dyParam)));

    /// <summary>Applies the effect to one area, in place of the row's fixed arguments. Area 0 is no area.</summary>
    public static void Apply(object onwer, EffectData effect, int areaId, double dyParam) =>
        FunctionBase.Ctrl.Add(onwer, FunctionConfigFactory.Create(Call(effect, Invariant($"({areaId},{dyParam})"))));

    private static ConfigClassData Call(EffectData effect, string arguments) =>
        new() { key = effect.FuncName, args = new Params(arguments) };
}
