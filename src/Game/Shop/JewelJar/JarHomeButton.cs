/*
 * Links the jar to the home screen: OnStarted has the system start the jar once its feature is
 * open and then redraw the buttons, so that the button can appear as soon as there is a jar.
 */
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.JewelJar;

/// <summary>Opens the jewel jar.</summary>
public sealed class JarHomeButton() : HomeButton(E_unlock.金猪活动)
{
    public override Button Button => Home.IndentJewelUI.btn;

    public override bool HasRedPoint => Jars.IsFinish();

    protected override bool IsOffered => Jars.Jar != null;

    private static IndentJewelPackageSystem Jars => GameApp.GetSystem<IndentJewelPackageSystem>();

    public override void OnStarted()
    {
        Jars.SetUnlockAction(Home.DrawButtons);
        // Starts only the flight; the system adds the jewels in its own handler of the same event.
        GameApp.RegisterEvent<IndentCore.Event_IndentReward>(_ => Home.IndentJewelUI.OnIndentFinish(), Home.Life);
    }

    public override void Draw() => Home.IndentJewelUI.RefreshView();

    protected override void Enter() => UIManager.It.Open<Popup_IndentJewelPackage>();
}
