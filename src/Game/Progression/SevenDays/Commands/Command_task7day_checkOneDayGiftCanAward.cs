namespace Kelvory.Game.Progression.SevenDays.Commands;

/// <summary>Answers -1 for a day that is not open, 1 for one whose free gift is not taken, else 0.</summary>
public sealed class Command_task7day_checkOneDayGiftCanAward : Command<int>
{
    public int day_index;

    protected override int OnExecute() =>
        !SevenDayEvent.IsOpen(day_index) ? -1 : SevenDayEvent.IsTaken(SevenDayEvent.GiftId(day_index, 0)) ? 0 : 1;
}
