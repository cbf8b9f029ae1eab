/*
 * Fades and slides a skill's icon and name in, holds them and fades them out, in one real-time
 * sequence of .14 + .8 + .2 = 1.14 seconds.
 */
namespace Kelvory.Game.Battle.Skills.Shows;

/// <summary>Names the skill that has stopped the time. It outlasts the stop, to be legible at any speed.</summary>
public sealed class SkillBanner : Component
{
    private const float SlideFrom = -260, SlideTo = 36;
    private const float InSeconds = .14f, HoldSeconds = .8f, OutSeconds = .2f;

    public Image icon = null!;
    public Label nameT = null!;

    [Node(".")] private CanvasGroup group = null!;
    [Node(".")] private Box box = null!;

    public void Show(int skillId)
    {
        // Ends a banner that is still running, so that its tweens don't compete with the new
        // sequence, and starts the fade from alpha 0.
        Hide();
        (icon.Sprite, nameT.Text) = (SkillLooks.IconOf(skillId), SkillLooks.NameOf(skillId));
        box.AnchoredPosition = box.AnchoredPosition with { X = SlideFrom };
        Object.Sequence().OnRealTime()
            .Append(group.FadeTo(1, InSeconds))
            .Join(box.SlideXTo(SlideTo, InSeconds).Ease(Ease.OutQuad))
            .Interval(HoldSeconds)
            .Append(group.FadeTo(0, OutSeconds));
    }

    public void Hide()
    {
        Object.KillTweens();
        group.Alpha = 0;
    }
}
