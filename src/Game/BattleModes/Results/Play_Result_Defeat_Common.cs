/*
 * Sends the player from a lost campaign stage to a window at home or back to the map of the last
 * chapter. Each exit ends in HandOverTo, so this window closes behind the new one and its OnClose
 * does nothing more.
 */
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>The campaign's defeat window.</summary>
public sealed class Play_Result_Defeat_Common : DefeatWindow
{
    public override void OnOpen()
    {
        base.OnOpen();
        GameApp.SendCommand(new Command_appenUI_afterBattleFail());
    }

    protected override void GoToHeroes() => GoHomeTo<InstrtuctorContent>(UILayer.middle);

    protected override void GoToShop() => GoHomeTo<Panel_Shop>(UILayer.back);

    protected override void GoToStatue() => GoHomeTo<InstructorBlessContent>(UILayer.back);

    protected override void GoBack() => HandOverTo(Battle_map_select.Enter(Battle_map_select.LastChapter));

    private void GoHomeTo<T>(UILayer layer)
        where T : UIPanelModule
    {
        // Called here because the handover below makes OnClose skip it.
        GameControl.It.ExitBattle_enterFactory();
        HandOverTo(UIManager.It.Open<T>(layer));
    }
}
