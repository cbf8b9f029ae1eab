using Kelvory.Game.Home;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Chests;

namespace Kelvory.Game.Managers;

/// <summary>Opens the list of heroes, and has each new hero presented.</summary>
public sealed class HeroesHomeButton() : HomeButton(E_unlock.经理按钮)
{
    public override Button Button => Home.btnInstructor;

    public override bool HasRedPoint => InstructorUtil.HasRedpoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "经理开启条件";

    public override void OnStarted() =>
        GameApp.RegisterEvent<InstructorUtil.Event_NewInstructor>(e => Present(e.instructorID).Forget(), Home.Life);

    protected override void Enter() => UIManager.It.Open<InstrtuctorContent>();

    private async Task Present(int instructorId)
    {
        HomeContent.s_need_flushRed_soon = true;
        // A chest opens its window in the frame of the grant, and presents its heroes itself.
        await Wait.Frame(Home.Life);
        if (UIPanelStack.It.Top()?.HasModule<OpenChestContent2>() != true)
            NewInstructorAutoPopopContent.Present(instructorId);
    }
}
