/*
 * Lays out one mark for each step, then shows which are reached, how far the bar is filled and
 * whether the reward can be claimed. Init must come first, since SetData measures progress against
 * the marks that Init made. SetData lights the marks at once, but with an animation the reward's
 * look follows, through RefreshRewardItem, only when the bar has arrived.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Ui.Properties;

/// <summary>A bar of some steps with a reward at its end.</summary>
public sealed class CountRewardSlider : UIBase, ISample
{
    private const float FillSeconds = .3f;

    public Slider slider = null!;

    /// <summary>The mark of a step. Its first child shows that the step is reached.</summary>
    public Box phasePrefab = null!;

    public SceneObject canRewardEffect = null!;
    public InventoryItemUI rewardUI = null!;

    private readonly List<SceneObject> phases = [];
    private int progress;

    public bool canReward { get; private set; }

    private SceneObject RewardRoot => rewardUI.Object.Parent!;

    public void Init(int need_count, RewardSystem.RewardData reward, Action onClick)
    {
        phases.DestroyList();
        for (int i = 0; i < need_count; i++)
        {
            var mark = phasePrefab.Copy(phasePrefab.Object.Parent);
            // Spaces the marks evenly: 5 steps stand at 0, .25, .5, .75 and 1. The divisor is at
            // least 1, so that a single step stands at 0.
            mark.AnchorMin = mark.AnchorMax = new Vector2(i / Math.Max(1f, need_count - 1), .5f);
            (mark.AnchoredPosition, mark.Object.Active) = (Vector2.Zero, true);
            phases.Add(mark.Object);
        }

        rewardUI.Init(Object);
        rewardUI.SetClick((_, _) => onClick());
        rewardUI.SetIcon(ItemRows.Of(reward.ID).Icon());
        rewardUI.ClearAllTag();
        rewardUI.SetCount(reward.CountToString());
    }

    public void SetData(int progress, bool canReward, bool anim)
    {
        (this.progress, this.canReward) = (progress, canReward);
        for (int i = 0; i < phases.Count; i++)
            phases[i].Children[0].Active = progress > i;
        // The first mark stands at 0, so 3 of 5 steps fill 2 / 4 = .5, up to the third mark, and
        // progress 0 and 1 both give 0.
        float value = Math.Max(progress - 1, 0) / Math.Max(phases.Count - 1, 1f);
        slider.KillTweens();
        if (anim)
        {
            Tweens.Number(slider.Value, value, FillSeconds, slider.SetQuietly).For(slider).OnRealTime()
                .OnComplete(RefreshRewardItem);
            return;
        }

        slider.SetQuietly(value);
        RefreshRewardItem();
    }

    /// <summary>The reward is grey until it can be claimed.</summary>
    public void RefreshRewardItem()
    {
        // Needs both the caller's consent and all steps reached. The result is stored, so once
        // false it stays so until the next SetData.
        canRewardEffect.Active = canReward &= progress >= phases.Count;
        UIManager_template.It?.SetIsGray(RewardRoot, !canReward);
    }

    /// <summary>Hides the reward, and shows the next one a second later.</summary>
    public void RewardAnim() => RewardRoot.Sequence()
        .Append(RewardRoot.ScaleTo(0, .2f)).Interval(1).Append(RewardRoot.ScaleTo(1, .3f)).OnRealTime();

    public void ShowSample()
    {
        Init(5, new RewardSystem.RewardData(Config.Const.JewelID, 50), RewardAnim);
        SetData(3, canReward: false, anim: false);
    }
}
