/*
 * Toggles one hero in the current formation list, which is edited in place, and then tells the
 * views through events. A hero found in the list is removed; otherwise FreeSlot looks for a place
 * among the open slots, and a tip appears if there is none. The save request and the two refresh
 * events follow in all three cases.
 */
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Formation.BattleView_drag_fighter;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Takes a hero out of the current formation, or puts him on its first free slot.</summary>
public sealed class Command_battle_instructor_click : Command
{
    /// <summary>The tutorial leaves the second slot free and uses the third, if it can.</summary>
    private const int SkippedInTutorial = 1;

    public int id;

    protected override void OnExecute()
    {
        var (rules, bus) = (GameApp.GetSystem<FightSystem>(), EventManager.instance);
        var formation = rules.GetBuzhenList();
        if (formation.IndexOf(id) is >= 0 and var taken)
        {
            formation[taken] = FightSystem.EmptySlot;
            bus.Raise(new Event_InstructorDown { index = taken, personId = id });
        }
        else if (FreeSlot(formation, rules.Online_maxNum) is { } free)
        {
            formation[free] = id;
            bus.Raise(new Event_addNewInstructorOnline { index = free, personId = id });
        }
        else
        {
            UIManager.It.ShowTips(LanguageConfig.Get("位置已满"));
        }

        GameApp.GetModel<SaveModel>().RequestSave();
        bus.Raise(new Event_flushHeadShow());
        bus.Raise(new PB_battle_map_drag_pos.Event_flush_rect_showOrHide());
    }

    /// <summary>
    /// Gives null if no open slot is free. In the tutorial, with slot 0 taken, 1 and 2 empty and
    /// three slots open, the result is 2; with only two open, slot 2 fails the check and the result
    /// is 1.
    /// </summary>
    private static int? FreeSlot(List<int> formation, int openSlots)
    {
        int first = formation.IndexOf(FightSystem.EmptySlot);
        if (first == SkippedInTutorial && GameApp.GetSystem<GuideSystem>()._guideShow && IsFree(first + 1))
            return first + 1;
        return IsFree(first) ? first : null;

        // IndexOf gives -1 for a full formation, so the lower bound must be tested before the list
        // is indexed.
        bool IsFree(int slot) => slot >= 0 && slot < openSlots && formation[slot] == FightSystem.EmptySlot;
    }
}
