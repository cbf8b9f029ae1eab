/*
 * Lists the day's gifts with a line for the remaining time. OnUpdate compares the current state
 * with what was last shown: a new step or a gift falling due redraws everything, a passing second
 * only the time line.
 */
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Rewards.Online;

/// <summary>The day's gifts for time played, and the time until the next.</summary>
public sealed class OnlineRewardContent : OnlineRewardWindow
{
    public Label tipsT = null!;
    public OnlineRewardItem itemPrefab = null!;

    private readonly Shown<(int Step, bool IsDue)> shownStep = new();
    private readonly Shown<long> shownSeconds = new();

    public CopyList<OnlineRewardItem> itemUIs => field ??= new(itemPrefab);

    /// <summary>
    /// Read after the claim was recorded, so it is true right after the last gift and the window
    /// stays open for earlier ones.
    /// </summary>
    protected override bool ClosesAfterClaim => system.IsFinishAll();

    public override void RefreshView()
    {
        base.RefreshView();
        itemUIs.Show(Enumerable.Range(0, system.Steps.Count), static (item, step) => item.Show(step));
        ShowTime();
    }

    protected override void OnUpdate()
    {
        if (shownStep.Changes((system.GetRewardIndex(), system.IsDue)))
            RefreshView();
        else if (shownSeconds.Changes(Math.Max(0, system.NextRewardNeedTime())))
            ShowTime();
    }

    private void ShowTime() => tipsT.Text = system.IsFinishAll() ? LL("今日已完成")
        : system.IsDue ? LL("可领取")
        : Time.TimeStringWithIcon(system.NextRewardNeedTime());
}
