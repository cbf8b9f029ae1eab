using Kelvory.Game.Progression.Tutorial;

namespace Kelvory.Game.Activities.Lists;

/// <summary>The list of timed events. It closes when none is left.</summary>
public sealed class LimitActiveListContent : UIPanelModule, IGuideTargets
{
    public ActiveListItem_IndentActive indentActive = null!;

    private readonly LowFrame lowFrame = new(20);

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_主页_限时活动_订单积分, indentActive.btnFunc)];

    public override void OnInit() => indentActive.Init(Panel);

    public override void RefreshView() => indentActive.RefreshView();

    protected override void OnUpdate()
    {
        if (Panel.State != UIPanel.PanelState.Opened || !lowFrame.CanUpdate())
            return;
        indentActive.DrawTimeLeft();
        if (indentActive.Object.Active)
            return;
        Panel.Close();
        // For a moment: a click that was meant for the row must not open the building behind it.
        UIManager.It.SetGlobalMask(true, owner: this);
    }
}
