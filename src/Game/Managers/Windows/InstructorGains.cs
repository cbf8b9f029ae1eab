/*
 * Plays the effect for a raised hero and shows what was gained. ShowUpgradeEffect compares two
 * states of the same hero, for power and for single effects, and writes the differences into two
 * blocks of text. Rise moves each block up, fades it and hides it, while Clear hides both at once.
 * The save is not read here; the caller supplies both states.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Managers.Windows;

/// <summary>What a level or a rank has brought, rising over the hero's portrait.</summary>
public sealed class InstructorGains : UIBase
{
    private const float StaySeconds = 1.2f;
    private const float FadeSeconds = .5f;

    public SceneObject upgradeEffectPrefab = null!;
    public PropertyItemUI powerChangeItem = null!;
    public PropertyItemContent propertyUpContent = null!;

    public void ShowUpgradeEffect(int instructorId, FactoryData.ManagerData before, FactoryData.ManagerData after)
    {
        // A higher rank selects the star sound; a level gained at the same rank gets the plain
        // one.
        UpgradeBurst.Play(upgradeEffectPrefab, isNewStar: after.rank > before.rank);
        var fights = GameApp.GetSystem<FightSystem>();
        int power = fights.GetPowerByInstructorID(instructorId, after.rank, after.level)
            - fights.GetPowerByInstructorID(instructorId, before.rank, before.level);
        // No change in power leaves this line out, instead of showing "+0".
        if (power != 0)
        {
            powerChangeItem.Show($"<sprite name=power> +{power}", "");
            Rise(powerChangeItem, fromY: 100, toY: 250, seconds: 1);
        }

        propertyUpContent.Clear();
        for (int index = 1; index < InstructorUtil.EffectCount; index++)
        {
            float gain = InstructorUtil.GetEffectValue(instructorId, after.rank, after.level, index)
                - InstructorUtil.GetEffectValue(instructorId, before.rank, before.level, index);
            if (InstructorUtil.GetEffectRow(instructorId, index) is not { } effect)
                continue;
            // A gain that is too small for the format would read as "+0".
            string text = EffectCfgTool.ParamShow(gain, effect.ParamShowType);
            if (text != EffectCfgTool.ParamShow(0, effect.ParamShowType))
                propertyUpContent.Show($"{LL(effect.DescKey)} {text}", "");
        }

        Rise(propertyUpContent, fromY: 0, toY: 150, seconds: 1.5f);
    }

    public void Clear() => powerChangeItem.Object.Active = propertyUpContent.Object.Active = false;

    private static void Rise(UIBase lines, float fromY, float toY, float seconds)
    {
        var one = lines.Object;
        // Stops a rise that is still running when upgrades come quickly; its completion would
        // otherwise hide the new text too early.
        one.KillTweens();
        (one.Active, lines.CG.Alpha, one.LocalPosition) = (true, 1, one.LocalPosition with { Y = fromY });
        // The fade starts at 1.2 seconds and ends at 1.7. The power line has stopped by then,
        // after 1 second, while the effect lines still climb until 1.5.
        one.Sequence()
            .Append(one.LocalMoveYTo(toY, seconds))
            .Insert(StaySeconds, lines.CG.FadeTo(0, FadeSeconds))
            .OnRealTime().OnComplete(() => one.Active = false);
    }
}
