using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.SignIn;

/// <summary>Opens the seven-day sign-in.</summary>
public sealed class SignInHomeButton() : HomeButton(E_unlock.签到)
{
    public override Button Button => Home.btn7Day;
}
