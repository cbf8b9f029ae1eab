/*
 * Ties the seven-day event to its home button: OnStarted hooks the start of the tasks to the
 * unlock and the hiding of the button to the end event, while the red point asks three check
 * commands that are kept for reuse.
 */
using Kelvory.Game.Home;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Progression.SevenDays.Commands;
using Kelvory.Game.Progression.SevenDays.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.SevenDays;

/// <summary>Opens the seven-day tasks, which begin when this feature opens.</summary>
public sealed class SevenDaysHomeButton() : HomeButton(E_unlock.七天任务)
{
    private readonly Command_task7day_checkAnyTaskCanAward anyTask = new();
    private readonly Command_task7day_checkAnyGiftCanAward anyGift = new();
    private readonly Command_task7day_checkAnyBoxCanAward anyBox = new();

    public override Button Button => Home.task7Day_btn;

    public override bool HasRedPoint => Task7DayRedPoint();

    protected override bool IsOffered => !Unlocks.IsSevenDayEventOver;

    public override void OnStarted()
    {
        Unlocks.Registor(E_unlock.七天任务, GameApp.GetSystem<TaskSystem>().StartTask7Day);
        EventManager.instance.AddListener<HomeContent.Event_task7day_end>(_ => Button.Object.Active = false, Home.Life);
    }

    protected override void Enter() => UIManager.It.Open<Task7DaySelectPanel>(UILayer.back);

    /// <summary>
    /// Before GameApp.InitOver no check is sent. After that the checks stop at the first hit, so a
    /// gift that is due spares those of the boxes and tasks.
    /// </summary>
    private bool Task7DayRedPoint() => GameApp.InitOver
        && (GameApp.SendCommand(anyGift) || GameApp.SendCommand(anyBox) || GameApp.SendCommand(anyTask));
}
