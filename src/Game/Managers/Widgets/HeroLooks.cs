using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Managers.Widgets;

/// <summary>The sprites, colours and number formats that all views of a hero share.</summary>
public static class HeroLooks
{
    public const int RanksInAStar = 3;

    private const string GainColour = "#339033";

    /// <summary>The rank and level at which a hero who is not owned is presented.</summary>
    public static FactoryData.ManagerData Preview => new(rank: 15, level: 160);

    public static string Skeleton(int instructorId) => $"instructor_{instructorId}";

    public static Sprite? LineIcon(int instructorId) => InstructorUtil.GetLine(instructorId) switch
    {
        SoldierType.Shooter => Sprites.Get("manage_icn_shooter"),
        SoldierType.Knight => Sprites.Get("manage_icn_shield"),
        _ => Sprites.Get("manage_icn_warrior"),
    };

    public static Sprite? QualityTag(int instructorId) =>
        SpriteHelper.GetSprite($"quality_tag_{Quality(instructorId)}");

    public static Sprite? Card(int instructorId) => Quality(instructorId) switch
    {
        5 => Sprites.Get("ty_cardorange"),
        4 => Sprites.Get("ty_cardpurple"),
        3 => Sprites.Get("ty_cardblue"),
        _ => Sprites.Get("manager_card_green"),
    };

    public static Color QualityColor(int instructorId) => Color.Parse(Quality(instructorId) switch
    {
        5 => "#e39c4f",
        4 => "#944aeb",
        3 => "#3a99d6",
        _ => "#19aa4f",
    });

    /// <summary>Fills a row of stars by thirds, one third for each rank.</summary>
    public static void DrawStars(IReadOnlyList<Image> stars, int rank)
    {
        for (int i = 0; i < stars.Count; i++)
        {
            int thirds = Math.Clamp(rank - i * RanksInAStar, 0, RanksInAStar);
            stars[i].Sprite = SpriteHelper.GetSprite($"manager_icn_star0{RanksInAStar + 1 - thirds}");
        }
    }

    public static string PowerText(long power) => $"<sprite name=power> {NumberSuffix.GetDoubleString(power)}";

    public static string Strength(Config.Rows.InstructorSkillData skill) => $"{skill.DamageCoefficient * 100:0}%";

    /// <summary>A value, and behind an arrow what it becomes, if that differs.</summary>
    public static string Change(string now, string next) =>
        now == next ? now : $"{now} <sprite name=arrow> {ColorHelper.SetColor(next, GainColour)}";

    /// <summary>An effect's name, icon and value at a rank and level; null if the hero lacks the effect.</summary>
    public static PropertyItemUI.PropertyData? Effect(int instructorId, int rank, int level, int index)
    {
        if (InstructorUtil.GetEffectRow(instructorId, index) is not { } effect)
            return null;
        string value = EffectCfgTool.ParamShow(
            InstructorUtil.GetEffectValue(instructorId, rank, level, index), effect.ParamShowType);
        return new(SpriteHelper.GetSprite(effect.Icon), LanguageConfig.Get(effect.DescKey),
            index == InstructorUtil.AreaEffect ? value : value.TrimStart('+'));
    }

    private static int Quality(int instructorId) => InstructorRows.Base(instructorId).Quality;
}
