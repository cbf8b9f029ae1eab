using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Tells the guiding finger which view the panel of an area shows.</summary>
public sealed class Command_task_openViewStatus : Command
{
    public int viewStatus;

    protected override void OnExecute() => GameApp.GetUtility<BtnUtility>().SetOpenViewStatus(viewStatus);
}
