/*
 * Turns one player action into task progress by two routes. TaskSystem.taskAddCount raises the
 * counters and the records of main tasks on show, then the switch below raises the lifetime totals
 * in SaveModel that TaskMeasures reads.
 */
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Reports something that the player has done, for the counters that tasks look at.</summary>
public sealed class Command_task_addValue : Command
{
    public E_countType type;

    /// <summary>Read only for gold chests. Every other type counts once, whatever this holds.</summary>
    public double value;

    /// <summary>
    /// The numeric order matters: taskAddCount skips the main tasks for values above
    /// joinBattleTimes, so see_ad (6) reaches only the shared counters.
    /// </summary>
    public enum E_countType
    {
        indent = 0,
        money = 1,
        openChest = 2,
        updateInstructorTimes = 3,
        joinBattleTimes = 4,
        ad_doubleIncome = 5,
        see_ad = 6,
        get_offline = 7,
        get_fightIdle = 8,
        updateAnyBuilding = 9,
        challege_1 = 10,
        challege_2 = 11,
        tanxian = 12,
        buyAny = 13,
        arena = 14,
        open_gold_box = 15,
    }

    protected override void OnExecute()
    {
        GameApp.GetSystem<TaskSystem>().taskAddCount(type);
        var save = GameApp.GetModel<SaveModel>();
        switch (type)
        {
            case E_countType.indent:
                save.task_history_orderFinishNum++;
                save.finishAnyOrder = true;
                GameApp.SendCommand(new Command_save());
                break;
            case E_countType.arena:
                save.task_history_arenaNum++;
                break;
            case E_countType.open_gold_box:
                // The cast drops fractions, so 2.9 adds 2, while the counter raised above still
                // goes up by one.
                save.task_history_openGoldBoxNum += (int)value;
                break;
        }
    }
}
