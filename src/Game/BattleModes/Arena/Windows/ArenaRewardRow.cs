using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>The rewards of one band of ranks.</summary>
public sealed class ArenaRewardRow : UIBase
{
    /// <summary>The visible part. It can move while the row keeps its position in the layout.</summary>
    public Box slide = null!;

    public ItemListView rewardList = null!;
    [Optional] public Image? indexBg;
    [Optional] public Label? indexT;

    /// <param name="band">The row of the reward table.</param>
    /// <param name="next">The row after it, where the band ends; null for the last one.</param>
    /// <param name="isDaily">Whether to show the daily or the final reward.</param>
    public void Show(Arena_RankReward band, Arena_RankReward? next, bool isDaily)
    {
        var medal = Rivals.MedalOf(band.Sort - 1);
        int? last = next?.Sort - 1;
        indexBg?.Sprite = medal;
        indexBg?.Object.Active = medal != null;
        indexT?.Text = last == band.Sort ? $"{band.Sort}" : $"{band.Sort}-{last}";
        indexT?.Object.Active = medal == null || last != band.Sort;
        rewardList.ShowWithDetails(RewardSystem.ParseArray(isDaily ? band.DailyRewards : band.FinalRewards));
    }
}
