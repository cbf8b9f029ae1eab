/*
 * Shows the daily or the weekly packs with the time left in their period. A toggle that turns on
 * sets currentShowType and calls RefreshView, which shows that list, hides the other and redraws
 * only the visible rows. The red points of both tabs are checked each time, so a free weekly pack
 * is signalled from the daily tab too.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.DailyPacks;

/// <summary>The daily and the weekly packs, on two tabs.</summary>
public sealed class DailyPackgeContent : UIPanelModule, ISample
{
    public PackageListContent dailyContent = new();
    public PackageListContent weekContent = new();
    public Toggle btnDaily = null!;
    public Toggle btnWeek = null!;

    public enum PackageType
    {
        Daily = 0,
        Week = 1,

        /// <summary>An offer of an activity. It is not counted.</summary>
        Once = 2,
    }

    public PackageType currentShowType { get; private set; }

    public override void OnInit()
    {
        btnDaily.Changed += isOn => Turn(PackageType.Daily, isOn);
        btnWeek.Changed += isOn => Turn(PackageType.Week, isOn);
    }

    public override void RefreshView()
    {
        // The countdown's function captures this local, so it stays with the period it was started
        // for.
        var type = currentShowType;
        var shown = type == PackageType.Daily ? dailyContent : weekContent;
        (dailyContent.content.Active, weekContent.content.Active) = (shown == dailyContent, shown == weekContent);
        foreach (var row in shown.packageItems)
            row.RefreshView();
        // On a Thursday the weekly tab shows the seconds to midnight plus 2 × 86400, since
        // Saturday is the last day of the week.
        shown.leftTimeT.Run(() => DailyGoods.SecondsLeft(type));
        GameApp.GetSystem<RedPointSystem>().Check(btnDaily, DailyGoods.DailyPackageRedPoint());
        GameApp.GetSystem<RedPointSystem>().Check(btnWeek, DailyGoods.WeekPackageRedPoint());
    }

    public void ShowSample()
    {
        foreach (var row in dailyContent.packageItems)
            row.RefreshView();
        dailyContent.leftTimeT.Run(Time.GetSecondsToTomorrow);
    }

    private void Turn(PackageType type, bool isOn)
    {
        // Changed also reports a toggle that turns off; without this test that one could select
        // its own tab again.
        if (!isOn)
            return;
        currentShowType = type;
        RefreshView();
        if (type == PackageType.Week)
            SDKManager.LogOpenPanel("周礼包界面");
    }

    [Record]
    public sealed class PackageListContent
    {
        [Node(".")] public SceneObject content = null!;
        public List<DailyPackageItem> packageItems = [];
        public Countdown leftTimeT = null!;
    }
}
