using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>Opens the order panel. The widget draws the order's state by itself.</summary>
public sealed class OrdersHomeButton() : HomeButton(E_unlock.订单按钮)
{
    public override Button Button => field ??= Home.Object.GetBelow<IndentMiniContent>()!.selfBtn;

    protected override void Enter() => UIManager.It.Open<IndentCenterContent>();
}
