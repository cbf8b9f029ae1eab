using Kelvory.Game.BaseMap.Orders.Panels;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The page of the milestones, those still to be claimed first.</summary>
public sealed class IndentAciveRewardContent : IndentActivePage
{
    public Label leftTimeT = null!;
    public Button btnGotoIndent = null!;

    private readonly Shown<long> shownSeconds = new();

    public IndentAciveRewardListItem? FirstCell =>
        itemList.TryGetItem(0, out var cell) ? cell.Get<IndentAciveRewardListItem>() : null;

    public override void RefreshView() =>
        itemList.ShowDatas(Tables.IndentActive_ScoreReward.OrderBy(system.IsClaimed));

    protected override void OnCreate() => btnGotoIndent.Clicked += static () =>
    {
        // Also the list from which the window was opened: the order panel shows the map.
        UIPanelStack.It.ClosePopPanelExceptConstView();
        UIManager.It.Open<IndentCenterContent>();
    };

    protected override void OnUpdate()
    {
        if (shownSeconds.Changes(system.SecondsLeft))
            leftTimeT.Text = "<sprite name=timer>" + Time.TimeString(system.SecondsLeft, 3);
    }
}
