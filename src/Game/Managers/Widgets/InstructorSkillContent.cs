using Kelvory.Game.Config;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>A hero's skill at one level. A tap on it shows the strength of all its levels.</summary>
public sealed class InstructorSkillContent : UIBase
{
    private static readonly Vector2 AboveIcon = new(0, 80);

    public Image icon = null!;
    public Label nameT = null!;
    public Label lvT = null!;
    public Label descT = null!;

    /// <summary>Shows the skill at this level; 0 stands for the hero's present one.</summary>
    public void Show(int instructorId, int lv)
    {
        var skill = InstructorRows.Skill(instructorId, lv == 0 ? InstructorUtil.GetSkillLevel(instructorId) : lv);
        Object.Active = skill != null;
        if (skill == null)
            return;
        icon.Sprite = SpriteHelper.GetSprite(skill.Icon);
        nameT.Text = LanguageConfig.Get(skill.NameKey);
        lvT.Text = $"Lv.{skill.Level}";
        descT.Text = LanguageConfig.Format(
            skill.DescriptionKey, ColorHelper.SetColor(HeroLooks.Strength(skill), ColorHelper.text_green));
        Object.Get<Button>()?.SetListener(() => UIManager.It.ShowInstructorSkillDetail(instructorId, icon, AboveIcon));
    }
}
