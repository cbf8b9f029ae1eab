using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Shell.Cameras;

namespace Kelvory.Game.Home.Overview;

/// <summary>The overview of the base: every area with its income, and the way to it.</summary>
public sealed class FactoryStatsContent : UIPanelModule, IBackHandler, ISample
{
    private const float FocusSeconds = .2f;

    public StatsItem itemPrefab = null!;
    public Button btnIncome = null!;
    public Label totalIncomeT = null!;
    public IncomeDetailContent incomeDetail = new();

    private readonly List<StatsItem> areaItems = [];

    public override void OnInit()
    {
        btnIncome.Clicked += incomeDetail.Show;
        incomeDetail.btnClose.Clicked += () => incomeDetail.root.Active = false;
    }

    public override void OnOpen() => incomeDetail.root.Active = false;

    public override void RefreshView()
    {
        totalIncomeT.Text = $"<sprite name=Income> {IncomeSources.PerMinute(IncomeSources.Total)}";
        areaItems.ForEach(static row => row.Object.Active = false);
        var areas = AreaOverview.All();
        var (least, most) = AreaOverview.Extremes(areas);
        foreach (var (i, area) in areas.Index())
        {
            if (i == areaItems.Count)
            {
                areaItems.Add(itemPrefab.Copy(itemPrefab.Object.Parent));
                areaItems[i].funcBtn.AddListener(() => GoTo(areaItems[i].Area));
            }

            areaItems[i].Refresh(area);
            areaItems[i].incomeMaxTag.Active = area.AreaId == most;
            areaItems[i].incomeMinTag.Active = area.AreaId == least && least != most;
        }
    }

    public bool OnBack()
    {
        bool wasShown = incomeDetail.root.Active;
        incomeDetail.root.Active = false;
        return wasShown;
    }

    void ISample.ShowSample() => RefreshView();

    protected override void OnUpdate()
    {
        if (areaItems.Exists(static row => row.Object.Active && row.IsOutdated))
            RefreshView();
    }

    private void GoTo(AreaOverview overview)
    {
        Panel.Close();
        if (Factory.It?.machines.GetValueOrDefault(overview.AreaId) is not { } area)
            return;
        CameraManager.FocusPos(area.center.Position, TweenOrthoSize: true, FocusSeconds);
        if (overview.Next == AreaOverview.State.NeedsPreviousArea)
        {
            string previous = LL(AreaOverview.Of(overview.Row.PreviousBuildingID).Row.NameKey);
            UIManager.It.ShowTips(LanguageConfig.Format("解锁前置建筑", previous));
        }
        else if (area.Object.Active)
        {
            area.sendClickAction?.OnClick?.Invoke();
        }
    }
}
