using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Windows;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Offers a main task's reward twice for an advert. A player without adverts gets it twice at once.</summary>
public sealed class Command_task_openDoublePanel : Command
{
    public required TaskMainData task;
    public required IPlaced clickBtnTransform;

    protected override void OnExecute()
    {
        if (SaveMgr.It.adFree.Value)
            MainTaskClaim.PayInFlight(task, 2, clickBtnTransform);
        else
            UIManager.It.OpenWhenFree<task_double_award>(UILayer.front, (popup, _) => popup.SetTask(task));
    }
}
