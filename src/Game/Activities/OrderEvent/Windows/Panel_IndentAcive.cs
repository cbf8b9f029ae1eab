/*
 * Runs a four-tab window around one field, tab, which picks the page on show. OnOpen puts it back
 * on the first tab, TurnTo changes it when a toggle goes on, and RefreshView makes pages, podium
 * and red dots follow it. Toggles and pages share one index, so togs and tog2Panels must keep the
 * same order.
 */
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using static Kelvory.Game.Progression.Tutorial.E_click_action;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The window of the order event, with four tabs: milestones, rank rewards, ranking and packs.</summary>
public sealed class Panel_IndentAcive : UIPanelModule, IGuideTargets, ISample
{
    private const int MilestoneTab = 0;
    private const int RankingTab = 2;
    private const int ShopTab = 3;

    /// <summary>What analytics calls the pages from the second tab on.</summary>
    private static readonly string[] PageNames = ["订单积分活动排行奖励界面", "订单积分活动排行榜界面", "订单积分活动礼包界面"];

    public List<Toggle> togs = [];

    /// <summary>The pages, in the order of the tabs.</summary>
    public List<IndentActivePage> tog2Panels = [];

    [Node("frame/tog2Panels/rewardContent")] public IndentAciveRewardContent rewardContent = null!;

    /// <summary>The podium, above every page but the first.</summary>
    public IndentAciveSortContent.SperSortItemContent sperContent = new();

    public Button btnHelp = null!;

    private int tab;

    /// <summary>
    /// Built anew at each read, so the claim target follows the present first cell; it is null
    /// while there is no such cell.
    /// </summary>
    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(按钮_主页_限时活动_订单积分_排行榜, togs[RankingTab]),
        new(按钮_主页_限时活动_订单积分_任务_领奖, rewardContent.FirstCell?.btnFunc.button),
    ];

    public override void OnInit()
    {
        foreach (var (index, toggle) in togs.Index())
        {
            toggle.Changed += isOn =>
            {
                // A toggle that goes off is ignored; the one that goes on picks the page.
                if (isOn)
                    TurnTo(index);
            };
        }

        btnHelp.Clicked += static () => UIManager.It.ShowHelp("订单积分玩法说明详情");
    }

    public override void OnOpen()
    {
        tab = MilestoneTab;
        foreach (var (index, toggle) in togs.Index())
            toggle.SetQuietly(index == tab);
        foreach (var page in tog2Panels)
            page.itemList.Rewind();
    }

    public override void RefreshView()
    {
        foreach (var (index, page) in tog2Panels.Index())
            page.Object.Active = index == tab;
        tog2Panels[tab].RefreshView();
        sperContent.root.Active = tab != MilestoneTab;
        var contest = GameApp.GetSystem<IndentActiveSystem>();
        // Without contest data the podium gets an empty list, not null.
        sperContent.Show(contest.GetData()?.items ?? []);
        var dots = GameApp.GetSystem<RedPointSystem>();
        dots.Check(togs[MilestoneTab], contest.TaskHasRedpoint());
        dots.Check(togs[ShopTab], contest.ShopHasRedpoint());
    }

    void ISample.ShowSample() => rewardContent.RefreshView();

    private void TurnTo(int index)
    {
        // Set before RefreshView, which reads it to decide what is visible.
        tab = index;
        tog2Panels[tab].itemList.Rewind();
        RefreshView();
        tog2Panels[tab].SlideIn();
        // PageNames starts at the second tab: tab 1 reads entry 0 and tab 3 entry 2, while tab 0
        // would read entry -1.
        if (tab != MilestoneTab)
            SDKManager.LogOpenPanel(PageNames[tab - 1]);
    }
}
