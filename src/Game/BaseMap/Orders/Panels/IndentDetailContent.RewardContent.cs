/*
 * Lists the rewards of an order, marks some slots with a tag and later sends the rewards flying to
 * their counters. Init hooks Tag into the list and has to run before the first Refresh. Refresh
 * remembers the order and then fills the list, whose slots look up their item by index in that
 * remembered order.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.BaseMap.Orders.IndentCore;
using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.BaseMap.Orders.Panels;

public sealed partial class IndentDetailContent
{
    /// <summary>What the order pays. Tags tell what the landmark adds.</summary>
    [Record]
    public sealed class RewardContent
    {
        public ItemListView itemList = null!;
        public SceneObject addRadioPrefab = null!;
        public SceneObject chestLightPrefab = null!;

        private Indent? currentIndent;

        public void Init() => itemList.AppendItemUpdateDataFunc = (slot, i) => Tag(slot, currentIndent!.rewards[i].ID);

        public void Refresh(Indent order)
        {
            if (order == currentIndent)
                return;
            // Set before the list is filled, because the callback from Init reads it.
            currentIndent = order;
            itemList.ShowWithDetails(order.rewards);
        }

        /// <summary>Flies each reward from its slot to its counter.</summary>
        public void Fly(Indent order)
        {
            // Slots and rewards are paired by position, and Zip stops at the shorter of the two.
            foreach (var (slot, reward) in itemList.itemUIs.Zip(order.rewards))
                GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(slot, reward);
        }

        private void Tag(InventoryItemUI slot, int itemId)
        {
            float bonus = itemId switch
            {
                Const.CoinID => FactoryBoost.It.IndentIncomeIncrease,
                Const.ManagerRankCoinID => FactoryBoost.It.IndentInstructorRankCoinIncrease,
                _ => 0,
            };
            // A bonus of 0.125 reads "+12.5%", one of 0.2 reads "+20%". Without a bonus the item
            // may still get the chest light.
            if (bonus > 0)
            {
                slot.SetTag(addRadioPrefab, Archor.LeftTop).Get<Label>()!.Text =
                    $"<color=#fdff5a><sprite name=landmark>+{bonus * 100:0.#}%</color>";
            }
            else if (ItemRows.Of(itemId).Type == Const.ItemType_Chest)
            {
                slot.SetTag(chestLightPrefab, Archor.Center).MoveToBack();
            }
        }
    }
}
