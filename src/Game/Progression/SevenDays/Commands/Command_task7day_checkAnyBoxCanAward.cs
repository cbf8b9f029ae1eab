using Kelvory.Game.Progression.Tasks;

namespace Kelvory.Game.Progression.SevenDays.Commands;

/// <summary>Answers whether a box of the seven-day event can be opened.</summary>
public sealed class Command_task7day_checkAnyBoxCanAward : Command<bool>
{
    protected override bool OnExecute() => ActivityBoxes.CountDue(ActivityBoxes.SevenDays) > 0;
}
