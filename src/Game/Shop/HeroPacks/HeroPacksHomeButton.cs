/*
 * Puts the hero packs on the home screen: InstructorPackageCtrl is initialised in OnStarted and
 * decides whether the button is offered, and entering opens the popup.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.HeroPacks;

/// <summary>Opens the hero packs while one is on offer.</summary>
public sealed class HeroPacksHomeButton() : HomeButton(E_unlock.英雄礼包)
{
    public override Button Button => Home.btnInstructorPackage;

    protected override bool IsOffered => InstructorPackageCtrl.ShowEnterButton();

    public override void OnStarted() => InstructorPackageCtrl.Init();

    protected override void Enter() => UIManager.It.Open<Popup_InstructorPackageContent>(UILayer.front);
}
