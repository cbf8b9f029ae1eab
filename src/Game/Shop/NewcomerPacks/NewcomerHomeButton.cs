using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.NewcomerPacks;

/// <summary>Opens the newcomer pack on offer, and counts it down.</summary>
public sealed class NewcomerHomeButton() : HomeButton(E_unlock.等级礼包_1)
{
    public override Button Button => Home.btnNewplayerPackage;

    protected override bool IsOffered => LevelPackageCtrl.GetCurrentPackage(out _, out _);

    public override void Draw() => Home.btnNewplayerTimerT.Text = Time.TimeString(LevelPackageCtrl.SecondsLeft);

    protected override void Enter() => Popup_LevelPackageContent.OpenCurrent();
}
