using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.SevenDays.Commands;

/// <summary>Answers whether the free gift of any open day is still there.</summary>
public sealed class Command_task7day_checkAnyGiftCanAward : Command<bool>
{
    private readonly Command_task7day_checkOneDayGiftCanAward oneDay = new();

    protected override bool OnExecute()
    {
        for (oneDay.day_index = 0; oneDay.day_index < SevenDayEvent.Days; oneDay.day_index++)
        {
            if (GameApp.SendCommand(oneDay) > 0)
                return true;
        }

        return false;
    }
}
