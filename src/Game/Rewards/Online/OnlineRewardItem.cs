/*
 * Draws one step by comparing it with the next step to claim: lower ones are taken, the equal one
 * is current, higher ones are locked. With a next step of 2, steps 0 and 1 are taken and 3 is
 * locked. A tap opens the popup for a due gift and otherwise shows a tip with the reason.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards.Online;

/// <summary>One of the day's gifts: claimed, next, or still to come.</summary>
public sealed class OnlineRewardItem : UIBase
{
    public Label titleT = null!;
    public InventoryItemUI item = null!;
    public SceneObject rewardedTag = null!;
    public SceneObject canRewardTag = null!;
    public Image todayBg = null!;
    [Node(".")] public Button btn = null!;

    private static OnlineRewardSystem Gifts => GameApp.GetSystem<OnlineRewardSystem>();

    public void Show(int step)
    {
        int next = Gifts.GetRewardIndex();
        rewardedTag.Active = step < next;
        todayBg.Object.Active = step == next;
        canRewardTag.Active = step == next && Gifts.IsDue;
        // Steps count from 0 but are labelled from 1.
        titleT.Text = canRewardTag.Active ? LL("领取") : LanguageConfig.Format("第N栏", step + 1);
        var reward = RewardSystem.Parse(Gifts.GetRewardData(step));
        ItemListView.DefualtShowInventoryItem(item, step < next ? reward.AsTaken() : reward, hideCountEq1: false);
        btn.SetListener(() => Tap(step));
    }

    protected override void OnStart() => todayBg.FadeTo(0, 1).Forever(LoopKind.Yoyo).OnRealTime();

    /// <summary>
    /// Reads the state again at the tap, because a gift may have fallen due or been claimed since
    /// Show.
    /// </summary>
    private static void Tap(int step)
    {
        int next = Gifts.GetRewardIndex();
        if (step == next && Gifts.IsDue)
            UIManager.It.Open<OnlineRewardPopupContent>(UILayer.front);
        else
            UIManager.It.ShowTips(step < next ? LL("已领取") : step == next ? LL("在线时间不足") : LL("不可领取"));
    }
}
