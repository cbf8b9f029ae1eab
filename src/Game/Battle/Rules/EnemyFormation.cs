/*
 * Turns a formation text into battle slots, in text order. The text is split at "|", and each slot
 * becomes a default entry, a lone monster, or a hero with soldiers whose stats come from
 * UnitStats. One unreadable slot rejects the whole text, so callers must handle null.
 */
using System.Globalization;
using static Kelvory.Game.Battle.FightSystem;

namespace Kelvory.Game.Battle.Rules;

/// <summary>Reads the formation texts of the tables.</summary>
internal static class EnemyFormation
{
    private const int Slots = 5;

    /// <summary>
    /// Reads up to five slots between "|": nothing, a monster id, or "hero,soldier,count". A faulty text is logged and
    /// gives null.
    /// </summary>
    public static List<fight_buzhen>? Parse(string text, int skillLevel)
    {
        string[] slots = text.Split('|');
        if (slots.Length > Slots)
        {
            Log.Error($"布阵数据错误 超出5个{text}");
            return null;
        }

        try
        {
            // The spread runs the lazy Select here, inside the try, so that errors from ParseSlot
            // are caught. A slot under two characters becomes a default entry instead of being
            // dropped, which keeps later indexes in place: in "|301" the monster gets index 1.
            return [.. slots.Select((slot, index) => slot.Length < 2 ? default : ParseSlot(slot, index, skillLevel))];
        }
        catch (Exception failure) when (failure is FormatException or OverflowException)
        {
            Log.Error($"The formation \"{text}\" cannot be read.", failure);
            return null;
        }
    }

    /// <summary>
    /// The skill level goes to the monster or hero; soldiers take level 1.
    /// </summary>
    private static fight_buzhen ParseSlot(string slot, int index, int skillLevel) =>
        Array.ConvertAll(slot.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture)) switch
        {
            [int monster] => new fight_buzhen
            {
                type = fight_buzhen.E_buzhenType.oneEnemy,
                posIndex = index,
                instructor = UnitStats.OfMonster(monster, skillLevel, mustFight: true),
            },
            [int hero, int soldier, int count] => new fight_buzhen
            {
                type = fight_buzhen.E_buzhenType.instructorTakeSoldier,
                instructor = UnitStats.OfMonster(hero, skillLevel, mustFight: true),
                soldier = UnitStats.OfMonster(soldier, 1, mustFight: true),
                takeNum = Math.Min(BattleModel.s_takeSoldierMax, count),
            },
            _ => throw new FormatException($"The slot \"{slot}\" has neither one number nor three."),
        };
}
