using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Offers a main task's reward twice for an advert. A player without adverts gets it twice at once.</summary>
public sealed class Command_task_openDoublePanel : Command
{
    public required TaskMainData task;
    public required IPlaced clickBtnTransform;

    protected override void OnExecute() => MainTaskClaim.PayInFlight(task, 2, clickBtnTransform);
}
