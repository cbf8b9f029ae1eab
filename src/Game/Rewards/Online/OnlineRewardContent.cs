namespace Kelvory.Game.Rewards.Online;

/// <summary>The day's gifts for time played, and the time until the next.</summary>
public sealed class OnlineRewardContent : OnlineRewardWindow
{
    public Label tipsT = null!;
    public OnlineRewardItem itemPrefab = null!;

    private readonly Shown<(int Step, bool IsDue)> shownStep = new();
    private readonly Shown<long> shownSeconds = new();

    public List<OnlineRewardItem> itemUIs { get; } = [];

    protected override bool ClosesAfterClaim => system.IsFinishAll();

    public override void RefreshView()
    {
        base.RefreshView();
        while (itemUIs.Count < system.Steps.Count)
            itemUIs.Add(itemPrefab.Copy(itemPrefab.Object.Parent));
        foreach (var (step, item) in itemUIs.Index())
            item.Show(step);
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
