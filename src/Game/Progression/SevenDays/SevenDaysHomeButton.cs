using Kelvory.Game.Home;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.SevenDays;

/// <summary>Opens the seven-day tasks, which begin when this feature opens.</summary>
public sealed class SevenDaysHomeButton() : HomeButton(E_unlock.七天任务)
{
    public override Button Button => Home.task7Day_btn;

    protected override bool IsOffered => !Unlocks.IsSevenDayEventOver;

    public override void OnStarted()
    {
        Unlocks.Registor(E_unlock.七天任务, GameApp.GetSystem<TaskSystem>().StartTask7Day);
        EventManager.instance.AddListener<HomeContent.Event_task7day_end>(_ => Button.Object.Active = false, Home.Life);
    }
}
