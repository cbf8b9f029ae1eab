using System.Globalization;

namespace Kelvory.Game.Battle.Skills;

/// <summary>One entry of a skill's hit list.</summary>
/// <param name="Moment">When it lands, as a share of a ranged skill's timeline.</param>
/// <param name="Factor">Its damage as a multiple of the caster's attack; negative for healing.</param>
public readonly record struct SkillHit(float Moment, float Factor)
{
    /// <summary>The ranged hit list of a skill that does not fly and only applies its buff.</summary>
    public const string Instant = "0_0";

    /// <summary>Reads "factor_x|factor_x|...". These hits follow the animation's cues, and have no moments.</summary>
    public static SkillHit[] OfCloseSkill(string list) =>
        [.. Entries(list).Select(parts => new SkillHit(0, Number(parts[0])))];

    /// <summary>Reads "moment_factor|moment_factor|...".</summary>
    public static SkillHit[] OfRangedSkill(string list) =>
        [.. Entries(list).Select(parts => new SkillHit(Number(parts[0]), Number(parts[1])))];

    internal static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private static IEnumerable<string[]> Entries(string list) =>
        list.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(entry => entry.Split('_'));
}
