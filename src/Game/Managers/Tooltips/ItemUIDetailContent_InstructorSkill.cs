/*
 * Fills the bubble from the hero's skill rows: the current level picks the text and the
 * highlighted strength, and the following row supplies the rank to show as stars.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Widgets;

namespace Kelvory.Game.Managers.Tooltips;

/// <summary>The bubble for a hero's skill: its strength at each level, and the stars that the next needs.</summary>
public sealed class ItemUIDetailContent_InstructorSkill : UIBase, ISample
{
    public Image icon = null!;
    public Label nameT = null!;
    public Label lvT = null!;
    public Label descT = null!;
    public Label nextLvTipsT = null!;

    public void Show(int instructorId)
    {
        int level = InstructorUtil.GetSkillLevel(instructorId);
        var skill = InstructorRows.Skill(instructorId, level);
        // Without a row for this level the bubble hides and the method ends before touching the
        // labels.
        Object.Active = skill != null;
        if (skill == null)
            return;
        icon.Sprite = SpriteHelper.GetSprite(skill.Icon);
        nameT.Text = LanguageConfig.Get(skill.NameKey);
        lvT.Text = $"Lv.{level}";
        // Lists the strengths of all levels in one text, with only the current one in green.
        var strengths = InstructorRows.Skills(instructorId).Select(row => row == skill
            ? ColorHelper.SetColor(HeroLooks.Strength(row), ColorHelper.text_green)
            : HeroLooks.Strength(row));
        descT.Text = LanguageConfig.Format(skill.DescriptionKey, $"({string.Join('/', strengths)})");

        var next = InstructorRows.Skill(instructorId, level + 1);
        nextLvTipsT.Text = next == null ? "" : LanguageConfig.Format("下一级P1", Stars(next.ManagerRank));
        nextLvTipsT.Object.Active = next != null;
    }

    public void ShowSample() => Show(1);

    /// <summary>
    /// Cuts the rank into groups of three, one sprite each: rank 7 gives 3, 3 and 1, so two
    /// star_lv_3 and one star_lv_1.
    /// </summary>
    private static string Stars(int rank) => string.Concat(Enumerable.Range(0, rank).Chunk(HeroLooks.RanksInAStar)
        .Select(star => $"<sprite name=star_lv_{star.Length}>"));
}
