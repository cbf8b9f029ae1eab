/*
 * Asks the one-day command about the event's days in turn, reusing one instance, and stops at the
 * first hit.
 */
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.SevenDays.Commands;

/// <summary>Answers whether any open day has a task to claim.</summary>
public sealed class Command_task7day_checkAnyTaskCanAward : Command<bool>
{
    private readonly Command_task7day_checkOneDayTaskCanAward oneDay = new();

    protected override bool OnExecute()
    {
        for (oneDay.day_index = 0; oneDay.day_index < SevenDayEvent.Days; oneDay.day_index++)
        {
            // Passes over both 0 and the -1 of an unopened day.
            if (GameApp.SendCommand(oneDay) > 0)
                return true;
        }

        return false;
    }
}
