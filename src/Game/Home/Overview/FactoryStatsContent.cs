/*
 * Lists the areas with their income and lets the player jump to one. RefreshView takes a new
 * snapshot from AreaOverview, tags the extremes and gives each row a callback that redraws the
 * whole list. The box of income details shares the window and starts hidden each time it opens.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Home.Overview;

/// <summary>The overview of the base: every area with its income, and a button that goes there.</summary>
public sealed class FactoryStatsContent : UIPanelModule, IBackHandler, ISample
{
    private const float FocusSeconds = .2f;

    public StatsItem itemPrefab = null!;
    public Button btnIncome = null!;
    public Label totalIncomeT = null!;
    public IncomeDetailContent incomeDetail = new();

    /// <summary>
    /// Built on first use, because a field initialiser cannot read itemPrefab.
    /// </summary>
    private CopyList<StatsItem> areaItems => field ??= new(itemPrefab);

    public override void OnInit()
    {
        btnIncome.Clicked += incomeDetail.Show;
        incomeDetail.btnClose.Clicked += () => incomeDetail.root.Active = false;
    }

    public override void OnOpen() => incomeDetail.root.Active = false;

    public override void RefreshView()
    {
        incomeDetail.Refresh();
        totalIncomeT.Text = $"<sprite name=Income> {IncomeSources.PerMinute(IncomeSources.Total)}";
        var areas = AreaOverview.All();
        var (least, most) = AreaOverview.Extremes(areas);
        areaItems.Show(areas, (row, area) =>
        {
            row.Refresh(area, onRankBuilt: RefreshView);
            row.funcBtn.AddListener(() => GoTo(area));
            row.incomeMaxTag.Active = area.AreaId == most;
            // With one earning area both ids are equal and only the highest tag shows; with none
            // both are 0, which matches no listed area.
            row.incomeMinTag.Active = area.AreaId == least && least != most;
        });
    }

    /// <summary>
    /// True tells the caller that the step back was spent on closing the box.
    /// </summary>
    public bool OnBack()
    {
        bool wasShown = incomeDetail.root.Active;
        incomeDetail.root.Active = false;
        return wasShown;
    }

    void ISample.ShowSample() => RefreshView();

    private void GoTo(AreaOverview overview)
    {
        Panel.Close();
        // The window is closed by now even if the area is not in the scene; nothing more happens
        // then.
        if (Factory.It?.machines.GetValueOrDefault(overview.AreaId) is not { } area)
            return;
        CameraManager.FocusPos(area.center.Position, TweenOrthoSize: true, FocusSeconds);
        if (overview.Next == AreaOverview.State.NeedsPreviousArea)
        {
            // This state arises only when PreviousBuildingID is above zero, so there is an area to
            // look up.
            string previous = LL(AreaOverview.Of(overview.Row.PreviousBuildingID).Row.NameKey);
            UIManager.It.ShowTips(LanguageConfig.Format("解锁前置建筑", previous));
        }
        else if (area.Object.Active)
        {
            area.sendClickAction?.OnClick?.Invoke();
        }
    }
}
