/*
 * Ties the home screen's sign-in button to Daily7DayCtrl for its red dot and to the card window
 * for its tap.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.SignIn;

/// <summary>Opens the seven-day sign-in.</summary>
public sealed class SignInHomeButton() : HomeButton(E_unlock.签到)
{
    public override Button Button => Home.btn7Day;

    public override bool HasRedPoint => Daily7DayCtrl.CheckNeedShow();

    protected override void Enter() => UIManager.It.Open<Daily7DayContent>(UILayer.front);
}
