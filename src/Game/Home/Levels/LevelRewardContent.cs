/*
 * Draws a run of reward levels as slots over a bar. LevelRewardTrack picks the levels and computes
 * the fill, and the private Refresh turns both into the bar, the items and the ticks. The still
 * and the animated entry points both end in that method.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Home.Levels;

/// <summary>The rewards of the home levels around the current one, over a bar.</summary>
public sealed class LevelRewardContent : UIBase
{
    private const float RiseSeconds = .5f;

    private static readonly Vector2 TooltipOffset = new(0, 50);

    public Slider slider = null!;
    public List<ItemUI> itemUIs = [];

    private static Table Tables => TableManager.It.table;

    public void Refresh(int factoryLv) => Refresh(factoryLv, LevelsAround(factoryLv));

    /// <summary>Animates the bar from the previous level to this one, and then ticks off its reward.</summary>
    public void RefreshWithAnim(int factoryLv)
    {
        // Chosen for the previous level and kept to the end, so the slots do not shift while the
        // bar moves.
        var levels = LevelsAround(factoryLv - 1);
        slider.KillTweens();
        Refresh(factoryLv - 1, levels);
        // The slots are redrawn only on completion, so the tick appears when the bar arrives. With
        // 5, 10 and 15 shown, going from 9 to 10 moves the bar from 1.3/3 to 1.5/3.
        Tweens.Number(slider.Value, LevelRewardTrack.ClcProgress(levels, factoryLv), RiseSeconds, v => slider.Value = v)
            .For(slider).OnRealTime().OnComplete(() => Refresh(factoryLv, levels));
    }

    private List<int> LevelsAround(int factoryLv) => LevelRewardTrack.ClcShowRewards(
        Tables.FactoryLevelReward.As(static row => row.Level), itemUIs.Count, factoryLv);

    private void Refresh(int factoryLv, List<int> showLvs)
    {
        slider.Value = LevelRewardTrack.ClcProgress(showLvs, factoryLv);
        foreach (var (i, slot) in itemUIs.Index())
        {
            slot.root.Active = i < showLvs.Count;
            if (i >= showLvs.Count)
                continue;
            bool isTaken = factoryLv >= showLvs[i];
            // Shows the first reward of the level only; an empty list would throw here.
            var reward = RewardSystem.ParseArray(Tables.FactoryLevelRewardByLevel[showLvs[i]].Rewards)[0];
            if (isTaken)
                reward = reward.AsTaken();
            ItemListView.DefualtShowInventoryItem(slot.rewardItem, reward, hideCountEq1: false);
            slot.rewardItem.SetClick((item, _) => UIManager.It.ShowRewardDataDetail(reward, item, TooltipOffset));
            slot.starT.Text = $"{showLvs[i]}";
            slot.rewardedTag.Active = isTaken;
        }
    }

    [Record]
    public sealed class ItemUI
    {
        public SceneObject root = null!;
        public InventoryItemUI rewardItem = null!;
        public Label starT = null!;
        public SceneObject rewardedTag = null!;
    }
}
