using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers;

/// <summary>Shows while a hero could be put in charge of a camp, and leads to that camp.</summary>
public sealed class IdleHeroHomeButton() : HomeButton(E_unlock.经理上阵提醒)
{
    private const int AssignManagerTemplate = 15;

    public override Button Button => Home.btnPlanTips;

    protected override bool IsOffered => InstructorUtil.TryGetCanPlan(out _, out _);

    protected override void Enter() => GameApp.SendCommand(
        new Command_task_track { taskMainId = 1, taskType = AssignManagerTemplate, targetParameter = 9 });
}
