/*
 * Picks heroes, overwrites the current formation with them and then announces the new line-up. The
 * list is complete and its save requested before the line-up events go out, so listeners that read
 * it find the final slots.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Formation.BattleView_drag_fighter;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Fills the open slots with the strongest heroes: shield bearers in front, shooters behind.</summary>
public sealed class Command_battle_oneKey_up : Command
{
    /// <summary>The number of open slots.</summary>
    public int onlineMaxNum;

    protected override void OnExecute()
    {
        var (rules, bus) = (GameApp.GetSystem<FightSystem>(), EventManager.instance);
        // Power decides who is chosen, the type only where he stands. With three slots and a
        // Shooter of 90, Knights of 80 and 60 and another type of 70, the Knight of 60 drops out
        // and the order is 80, 70, 90. The sort is stable, so the stronger comes first within a
        // type.
        int[] chosen =
        [
            .. rules.FightInstructors.Values.Where(CanFight).OrderByDescending(hero => hero.power).Take(onlineMaxNum)
                .OrderBy(hero => hero.takeType switch { SoldierType.Knight => 0, SoldierType.Shooter => 2, _ => 1 })
                .Select(hero => hero.ID),
        ];
        bus.Raise(new Event_buzhenEnd_startFight_clear_drag());
        var formation = rules.GetBuzhenList();
        // Slots past the chosen heroes are emptied, so nobody from the old formation remains.
        for (int slot = 0; slot < formation.Count; slot++)
            formation[slot] = slot < chosen.Length ? chosen[slot] : FightSystem.EmptySlot;
        GameApp.GetModel<SaveModel>().RequestSave();

        foreach (var (slot, id) in chosen.Index())
            bus.Raise(new Event_addNewInstructorOnline { index = slot, personId = id });
        bus.Raise(new Event_flushPosFromSaveIndex());
        bus.Raise(new Event_flushHeadShow());
    }

    /// <summary>
    /// Heroes with no life progress left in the tower are passed over, whichever battle the
    /// formation is for.
    /// </summary>
    private static bool CanFight(Fight_instructor hero) =>
        GameApp.SendCommand(new Command_tower_getInstructorLifeProgress { instructorId = hero.ID }) > 0;
}
