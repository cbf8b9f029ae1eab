using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Opens the tasks.</summary>
public sealed class TasksHomeButton() : HomeButton(E_unlock.主线任务)
{
    public override Button Button => Home.task_btn;
}
