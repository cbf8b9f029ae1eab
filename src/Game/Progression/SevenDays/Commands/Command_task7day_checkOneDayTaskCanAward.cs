using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tasks;

namespace Kelvory.Game.Progression.SevenDays.Commands;

/// <summary>Answers -1 for a day that is not open, 1 for one with a task to claim, else 0.</summary>
public sealed class Command_task7day_checkOneDayTaskCanAward : Command<int>
{
    public int day_index;

    protected override int OnExecute()
    {
        if (!SevenDayEvent.IsOpen(day_index))
            return -1;
        foreach (var task in TableManager.It.table.Task_7dayData)
        {
            if (task.Day == day_index + 1 && SevenDayEvent.StateOf(task) == E_taskState.Claimable)
                return 1;
        }

        return 0;
    }
}
