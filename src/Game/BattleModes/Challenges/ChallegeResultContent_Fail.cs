using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>The defeat window of a challenge.</summary>
public sealed class ChallegeResultContent_Fail : DefeatWindow
{
    protected override void GoToHeroes()
    {
        LeaveChallenge();
        GameApp.SendCommand(new JumpToAnyContentCommand<InstrtuctorContent>());
    }

    protected override void GoToShop()
    {
        LeaveChallenge();
        GameApp.SendCommand(new JumpToShopCommand());
    }

    protected override void GoToStatue()
    {
        LeaveChallenge();
        UIManager.It.Open<InstructorBlessContent>(UILayer.back);
    }

    protected override void GoBack() => Panel.Close();

    private void LeaveChallenge()
    {
        GoBack();
        EventManager.instance.Raise(new Event_challegeFail_jumpout());
    }

    /// <summary>The player leaves for another window: the dungeon's window and the list of activities close.</summary>
    public sealed class Event_challegeFail_jumpout : BaseEvent;
}
