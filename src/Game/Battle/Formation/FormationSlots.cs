using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Battle.Formation;

/// <summary>The rules about the player's five slots: when each opens, and who may stay on them.</summary>
public static class FormationSlots
{
    /// <summary>How many slots the home level has opened.</summary>
    public static int OpenCount =>
        UnlockLevels.Values.Count(needed => SaveMgr.It.mainFactory.FactoryLevel.Value >= needed);

    /// <summary>The home level that each slot needs, by slot index.</summary>
    public static Dictionary<int, int> UnlockLevels => ParseUnlockLevels(Const.GetParamater("战斗位置"));

    /// <summary>
    /// The home level that each slot needs, by slot index, from a text such as "1_1|2_1|3_5" whose slots count from 1.
    /// Entries that are not two numbers are skipped.
    /// </summary>
    public static Dictionary<int, int> ParseUnlockLevels(string text)
    {
        Dictionary<int, int> levels = [];
        foreach (string entry in text.Split('|'))
        {
            if (entry.Split('_') is [var first, var second] && int.TryParse(first, out int slot)
                && int.TryParse(second, out int level))
                levels[slot - 1] = level;
        }

        return levels;
    }

    /// <summary>Empties the slots that are not open, and those whose hero is not owned or stands twice.</summary>
    public static void Clean(List<int> formation, int openSlots, Func<int, bool> isOwned)
    {
        for (int slot = 0; slot < formation.Count; slot++)
        {
            if (slot >= openSlots || !isOwned(formation[slot]) || formation.IndexOf(formation[slot]) < slot)
                formation[slot] = FightSystem.EmptySlot;
        }
    }

    public static int CountFilled(List<int> formation)
    {
        int filled = 0;
        foreach (int id in formation)
            filled += id == FightSystem.EmptySlot ? 0 : 1;
        return filled;
    }
}
