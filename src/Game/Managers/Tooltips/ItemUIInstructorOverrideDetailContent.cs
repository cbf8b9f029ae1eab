/*
 * Fills the bubble from the hero's card and table rows, taking values and skill at the preview
 * rank rather than at the rank the player has reached.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Managers.Tooltips;

/// <summary>The bubble for a hero's card: who it is, and their values and skill when fully raised.</summary>
public sealed class ItemUIInstructorOverrideDetailContent : UIBase, ISample
{
    /// <summary>
    /// Replaces the preview's level of 160 in Best, while the rank stays the preview's 15.
    /// </summary>
    private const int EveryLevel = 200;

    public Image icon = null!;
    public Label nameT = null!;
    public Image typeIcon = null!;
    public Label descT = null!;
    public Label incomeT = null!;
    public Label atkT = null!;
    public Label hpT = null!;
    public InstructorSkillContent instructorSkill = null!;

    public void Show(int instructorId)
    {
        var card = ItemRows.Of(InstructorItems.CardOf(instructorId));
        icon.Sprite = card.Icon();
        nameT.Text = InstructorUtil.GetShowName(instructorId);
        nameT.Color = ColorHelper.ColorByQuality(card.Quality);
        typeIcon.Sprite = HeroLooks.LineIcon(instructorId);
        descT.Text = LanguageConfig.Get(card.DescriptionKey);
        (incomeT.Text, atkT.Text, hpT.Text) = (Best(1), Best(2), Best(3));
        instructorSkill.Show(instructorId, InstructorUtil.GetSkillLevel(instructorId, HeroLooks.Preview.rank));

        // An effect that the hero lacks gives an empty text. The plus is trimmed here because
        // HeroLooks.Effect leaves it on the area effect.
        string Best(int effect) =>
            HeroLooks.Effect(instructorId, HeroLooks.Preview.rank, EveryLevel, effect)?.value.TrimStart('+') ?? "";
    }

    public void ShowSample() => Show(1);
}
