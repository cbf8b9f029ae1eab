using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Counts the finished main tasks that are not claimed, and a milestone that is due.</summary>
public sealed class Command_task_checkMainCanFinishOrGetBox : Command<int>
{
    protected override int OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        int box = GameApp.GetSystem<TaskSystem>().CanGetBox ? 1 : 0;
        return save.task_finishId.Count - save.task_getAwardId.Count + box;
    }
}
