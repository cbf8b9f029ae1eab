using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.LuckySpin;

/// <summary>Opens the lucky spin.</summary>
public sealed class LuckySpinHomeButton() : HomeButton(E_unlock.转盘)
{
    public override Button Button => Home.btnLuckySpin;
}
