/*
 * Finds a skill's row by its id, anew on each call, and takes the icon or name from it.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Battle.Skills;

/// <summary>The icon and the name of a hero's skill. Monsters' skills have neither.</summary>
public static class SkillLooks
{
    private const string DefaultIcon = "技能_Caspery";

    /// <summary>
    /// Without a row this is null, on which Battle_skill_fire_icon removes itself; an empty icon
    /// name gives the default.
    /// </summary>
    public static Sprite? IconOf(int skillId) => RowOf(skillId) is { } row
        ? SpriteHelper.GetSprite(row.Icon is "" ? DefaultIcon : row.Icon, SpriteHelper.AtlasType.Instructor)
        : null;

    public static string NameOf(int skillId) => RowOf(skillId) is { } row ? LanguageConfig.Get(row.NameKey) : "";

    private static InstructorSkillData? RowOf(int skillId) =>
        TableManager.It.table.InstructorSkillData.Find(row => row.SkillID == skillId);
}
