/*
 * Offers the home button while LevelPackageCtrl has a running pack, and rewrites the countdown
 * only when the time to show has changed.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.NewcomerPacks;

/// <summary>Opens the newcomer pack on offer, and counts it down.</summary>
public sealed class NewcomerHomeButton() : HomeButton(E_unlock.等级礼包_1)
{
    private readonly Shown<long> shown = new();

    public override Button Button => Home.btnNewplayerPackage;

    protected override bool IsOffered => LevelPackageCtrl.GetCurrentPackage(out _, out _);

    public override void Draw()
    {
        if (shown.Changes(Countdown.InTwoUnits(LevelPackageCtrl.SecondsLeft)))
            Home.btnNewplayerTimerT.Text = Time.TimeString(shown.Values);
    }

    /// <summary>
    /// OpenCurrent asks for the pack again, so a click just after the offer has ended opens
    /// nothing.
    /// </summary>
    protected override void Enter() => Popup_LevelPackageContent.OpenCurrent();
}
