namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The page of what each band of ranks is paid, with the player's own line below.</summary>
public sealed class IndentActiveSortRewardContent : IndentActivePage
{
    public IndentAciveSortItem myItem = null!;

    public override void RefreshView()
    {
        itemList.ShowDatas(Tables.IndentActive_RankReward);
        myItem.ShowPlayer(system.GetData());
    }
}
