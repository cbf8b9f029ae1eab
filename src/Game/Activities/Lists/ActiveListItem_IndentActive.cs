/*
 * Draws the order event's row from IndentActiveSystem, in two depths. RefreshView does the whole
 * row, with dates and red point; DrawTimeLeft does only visibility and countdown, so that the list
 * can call it again and again while open. Init belongs to the set-up, since each call adds another
 * click handler.
 */
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Lists;

/// <summary>The order event's row in the list of timed events. It is hidden while no event runs.</summary>
public sealed class ActiveListItem_IndentActive : UIBase, ISample
{
    private const int TimeUnits = 3;

    [Node(".")] public Button btnFunc = null!;
    public Label leftTimeT = null!;

    /// <summary>The first and the last day.</summary>
    public Label leftTimeFullT = null!;

    private readonly Shown<long> shownSeconds = new();

    private static IndentActiveSystem system => GameApp.GetSystem<IndentActiveSystem>();

    public void Init(UIPanel list) => btnFunc.Clicked += () =>
    {
        // The event may have ended since the row was last drawn, so the click asks again.
        if (system.GetData() == null)
        {
            UIManager.It.ShowTips(LL("活动未开启"));
            return;
        }

        UIManager.It.Open<Panel_IndentAcive>();
        list.Close();
    };

    public override void RefreshView()
    {
        // Comes before the data check, so that visibility follows IsOpen even when there are no
        // dates to draw.
        DrawTimeLeft();
        if (system.GetData() is not { } data)
            return;
        DrawDates(data.start_time, data.end_time);
        GameApp.GetSystem<RedPointSystem>().Check(btnFunc, system.HasRedpoint());
    }

    public void DrawTimeLeft()
    {
        Object.Active = system.IsOpen;
        if (shownSeconds.Changes(system.SecondsLeft))
            DrawTimeLeft(system.SecondsLeft);
    }

    void ISample.ShowSample()
    {
        // Three days are 259200 seconds; the sample shows 259199 left, and dates from 2026-12-07
        // to 2026-12-10.
        long length = 3 * TimeSpan.SecondsPerDay, start = new DateTime(2026, 12, 7).Ticks / TimeSpan.TicksPerSecond;
        DrawTimeLeft(length - 1);
        DrawDates(start, start + length);
    }

    private void DrawTimeLeft(long seconds) =>
        leftTimeT.Text = "<sprite name=timer>" + Time.TimeString(seconds, TimeUnits);

    private void DrawDates(long start, long end) => leftTimeFullT.Text =
        $"{LL("活动时间")} {Time.TickToDateTime(start):yyyy-MM-dd} - {Time.TickToDateTime(end):yyyy-MM-dd}";
}
