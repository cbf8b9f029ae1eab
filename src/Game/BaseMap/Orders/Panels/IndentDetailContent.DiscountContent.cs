using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

public sealed partial class IndentDetailContent
{
    /// <summary>The switch that spends a discount item to halve the soldiers.</summary>
    [Record]
    public sealed class DiscountContent
    {
        public SceneObject root = null!;
        public SceneObject selectedBg = null!;
        public Label countT = null!;
        [Node(".")] public Toggle btnTog = null!;

        public bool IsOn => btnTog.IsOn;

        private static int Held => SaveMgr.It.InventoryCtrl.GetCountByID(discountID);

        public void Init(Action onSwitched) => btnTog.Changed += isOn =>
        {
            if (isOn && Held == 0)
                UIManager.It.ShowItemEnoughTips(discountID);
            onSwitched();
        };

        public void Refresh(Indent order, IndentState state)
        {
            // Later it only tells that the order was halved, which matters until the soldiers are aboard.
            root.Active = IsOpen(E_unlock.订单_半价道具)
                && (state == IndentState.CanReceive || (state == IndentState.Property && order.useDiscount));
            btnTog.Interactable = state == IndentState.CanReceive;
            btnTog.SetQuietly(btnTog.Interactable ? IsOn && Held > 0 : order.useDiscount);
            selectedBg.Active = IsOn;
            countT.Text = $"{Held}/1";
        }
    }
}
