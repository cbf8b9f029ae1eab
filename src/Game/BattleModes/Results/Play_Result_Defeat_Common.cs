using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Home.Offers;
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

    protected override void GoToManagers() => GoHomeTo<Panel_Shop/*I*/>(UILayer.middle);

    protected override void GoToShop() => GoHomeTo<Panel_Shop>(UILayer.back);

    protected override void GoToStatue() => GoHomeTo<Panel_Shop/*B*/>(UILayer.back);

    protected override void GoBack() => CloseBehind(Battle_map_select.Enter(Battle_map_select.LastChapter));

    private void GoHomeTo<T>(UILayer layer)
        where T : UIPanelModule
    {
        GameControl.It.ExitBattle_enterFactory();
        CloseBehind(UIManager.It.Open<T>(layer));
    }
}
