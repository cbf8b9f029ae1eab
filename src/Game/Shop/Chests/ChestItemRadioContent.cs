using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The possible contents of a chest that are of one quality, each with its chance below it.</summary>
public sealed class ChestItemRadioContent : UIBase
{
    public ItemListView itemList = null!;

    public static RewardSystem.RewardData RewardOf(RewardSystem.RewardRadio chance)
    {
        var row = TableManager.It.table.RewardInfoData.Find(row => row.ID == chance.infoId)!;
        return new(row.ItemID, row.ItemCount);
    }

    /// <summary>Hides the block if there are none.</summary>
    public void Show(List<RewardSystem.RewardRadio> radios)
    {
        Object.Active = radios.Count > 0;
        var rewards = radios.ConvertAll(RewardOf);
        itemList.AppendItemClickFunc = (slot, index) => slot.ShowTooltip(rewards[index]);
        itemList.AppendItemUpdateDataFunc = (slot, index) =>
            slot.Object.Find("ItemFrame/radioT")!.Get<Label>()!.Text = Percent(radios[index].radio);
        itemList.Show(rewards, hideCountEq1: true);
    }

    private static string Percent(float share) => share > .01f ? $"{share * 100:f1}%" : $"{share * 100:f2}%";
}
