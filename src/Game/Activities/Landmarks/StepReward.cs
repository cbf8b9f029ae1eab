using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Activities.Landmarks;

/// <summary>What a step of the landmark brings, as the windows show it.</summary>
/// <param name="Name">The effect, or the word that only the look changes.</param>
/// <param name="Value">The effect's total over all steps up to this one; empty for a new look.</param>
public readonly record struct StepReward(Sprite? Icon, string Name, string Value)
{
    public bool HasEffect => Value != "";

    /// <summary>The value, or the name if there is none.</summary>
    public string Brief => HasEffect ? Value : Name;

    public static StepReward Of(LandmarkStep step)
    {
        if (!TableManager.It.table.EffectDataByKey.TryGetValue(step.EffectKey, out var effect))
            return new(SpriteHelper.GetSprite(step.Model), LanguageConfig.Get("地标形象改变"), "");
        float total = GameApp.GetSystem<LandmarkSystem>().GetEffectTotalValue(step.EffectKey, step.Step);
        return new(
            SpriteHelper.GetSprite(effect.Icon), LanguageConfig.Get(effect.DescKey),
            EffectCfgTool.ParamShow(total, effect.ParamShowType));
    }
}
