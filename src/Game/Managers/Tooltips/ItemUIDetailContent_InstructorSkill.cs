using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Managers.Tooltips;

/// <summary>The bubble for a manager's skill: what it does, and at how many stars it gets better.</summary>
public sealed class ItemUIDetailContent_InstructorSkill : UIBase, ISample
{
    private const int RanksInAStar = 3;

    public Image icon = null!;
    public Label nameT = null!;
    public Label lvT = null!;
    public Label descT = null!;
    public Label nextLvTipsT = null!;

    /// <summary>Shows the skill at this level; managers begin at the first.</summary>
    public void Show(int instructorId, int level = 1)
    {
        var rows = TableManager.It.table.InstructorSkillData.FindAll(row => row.ManagerID == instructorId);
        var skill = rows.Find(row => row.Level == level);
        Object.Active = skill != null;
        if (skill == null)
            return;
        icon.Sprite = SpriteHelper.GetSprite(skill.Icon);
        nameT.Text = LanguageConfig.Get(skill.NameKey);
        lvT.Text = $"Lv.{level}";
        var strengths = rows.Select(row => row == skill
            ? ColorHelper.SetColor(Strength(row), ColorHelper.text_green)
            : Strength(row));
        descT.Text = LanguageConfig.Format(skill.DescriptionKey, $"({string.Join('/', strengths)})");

        var next = rows.Find(row => row.Level == level + 1);
        nextLvTipsT.Text = next == null ? "" : LanguageConfig.Format("下一级P1", Stars(next.ManagerRank));
        nextLvTipsT.Object.Active = next != null;
    }

    public void ShowSample() => Show(1);

    private static string Strength(InstructorSkillData row) => $"{row.DamageCoefficient * 100:0}%";

    private static string Stars(int rank) => string.Concat(Enumerable.Range(0, rank).Chunk(RanksInAStar)
        .Select(star => $"<sprite name=star_lv_{star.Length}>"));
}
