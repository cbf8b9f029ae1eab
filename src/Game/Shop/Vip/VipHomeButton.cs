using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Vip;

/// <summary>Opens the VIP window. A light runs over it until a player without the status has looked that day.</summary>
public sealed class VipHomeButton() : HomeButton(E_unlock.Vip)
{
    private const string ClicksKey = "clicked_vip_button";

    private Image? icon;

    public override Button Button => Home.btnVip;

    public override bool HasRedPoint => Vip.HasRedpoint();

    private static VIPSystem Vip => GameApp.GetSystem<VIPSystem>();

    public override void Draw() => UIManager.It.SetFlow(
        icon ??= Button.Object.Find("icon")!.Get<Image>()!, !Vip.IsVip() && SaveMgr.It.dailyStats.Get(ClicksKey) == 0);

    protected override void Enter()
    {
        UIManager.It.Open<VIPContent>(UILayer.front);
        SaveMgr.It.dailyStats.Add(ClicksKey);
        Draw();
    }
}
