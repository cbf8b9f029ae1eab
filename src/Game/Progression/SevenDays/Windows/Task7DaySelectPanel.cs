/*
 * Runs the window of the seven-day event around two choices, the selected day and the tab for
 * tasks or gifts. A change of either, or a claim, raises Event_flushDayShow, and the window's own
 * listener answers with flushTabDayShow, which redraws everything. RefreshView is the lighter
 * path: it updates the visible task rows and the red points without sorting or scrolling, and runs
 * on a task event and every few frames. Listeners are added at each opening and bound to
 * WhileOpen.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Progression.SevenDays.Commands;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Texts;
using static Kelvory.Game.Progression.SevenDays.Windows.Task7DayBtn;

namespace Kelvory.Game.Progression.SevenDays.Windows;

/// <summary>The window of the seven-day event: its prizes, its days, and the tasks or gifts of one day.</summary>
public sealed class Task7DaySelectPanel : UIPanelModule, ISample
{
    private const int FramesBetweenRedPoints = 21;

    public Toggle btn_select_task = null!;
    public Toggle btn_select_shop = null!;
    public SceneObject task_Red_can_reward = null!;
    public SceneObject gift_Red_can_reward = null!;
    public List<Task7DayBtn> Trans_7day_btns = [];
    [Node("task_list_container")] public List<Task7DayList> taskRows = [];
    [Node("shop_list_container")] public List<Task7Day_shop_item> giftRows = [];
    public SceneObject task_list_container = null!;
    public SceneObject shop_list_container = null!;
    public ScrollView scrollRect = null!;
    public Countdown refresh_time_txt = null!;
    public Button help_btn = null!;
    public Slider box_slider = null!;
    public Label box_progress_txt = null!;
    public List<Task7Day_progress_box> boxes = [];

    private readonly Command_task7day_checkAnyTaskCanAward anyTask = new();
    private readonly Command_task7day_checkAnyGiftCanAward anyGift = new();
    private readonly Command_task7day_checkOneDayTaskCanAward dayTask = new();
    private readonly Command_task7day_checkOneDayGiftCanAward dayGift = new();

    /// <summary>From 0 to 6.</summary>
    public int SelectedDay { get; private set; }

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    private bool ShowsTasks => btn_select_task.IsOn;

    public override void OnInit()
    {
        help_btn.Clicked += ShowHelp;
        btn_select_task.Changed += _ => Announce();
        foreach (var (index, day) in Trans_7day_btns.Index())
            day.button.Clicked += () => Select(index);
    }

    public override void OnOpen()
    {
        SelectedDay = SevenDayEvent.TodayIndex;
        btn_select_task.IsOn = true;
        EventManager.instance.AddListener<TaskSelectPanel.Event_hideContent>(_ => Panel.Close(), WhileOpen);
        EventManager.instance.AddListener<Event_flushDayShow>(_ => flushTabDayShow(), WhileOpen);
        EventManager.instance.AddListener<Task7DayList.Event_listTaskFinish>(_ => RefreshView(), WhileOpen);
        // A new day can open another day button, so the buttons alone are redrawn; the list and
        // its scroll position stay put.
        GameClock.ListenToDayPassed(DrawDays, WhileOpen);
        // Has to follow the listeners above, because the first draw comes from this window hearing
        // its own event.
        Announce();
    }

    public override void RefreshView()
    {
        foreach (var row in taskRows)
        {
            // Rows are updated in place. A task that has just become claimable changes its buttons
            // here, but takes its new place in the list at the next flushTabDayShow.
            if (ShowsTasks && row.Object.Active)
                row.FlushTaskStatus();
        }

        _checkRed();
    }

    void ISample.ShowSample()
    {
        GameApp.GetSystem<TaskSystem>().Check7dayRegistor();
        SevenDayEvent.Start();
        flushTabDayShow();
    }

    protected override void OnUpdate()
    {
        // With 21 frames between redraws, a game at 60 frames a second refreshes about three times
        // a second.
        if (Clocks.Frame % FramesBetweenRedPoints == 0 && Panel.State == UIPanel.PanelState.Opened)
            RefreshView();
    }

    private static void Announce() => EventManager.instance.Raise(new Event_flushDayShow());

    private static void ShowHelp()
    {
        var box = UIManager.It.OpenPublishPanel(LL("七天任务说明标题")).SetBgExitBtn(true).SetExitBtn(false);
        box.AddMultiLineDesc(LL("七天任务说明")).Align = TextAlign.TopLeft;
        box.AddFuncBtn(LL("确定"), box.Close);
    }

    private void Select(int dayIndex)
    {
        // A locked day gives a tip and leaves the selection and the list unchanged.
        if (!SevenDayEvent.IsOpen(dayIndex))
        {
            UIManager.It.ShowTips(LL("未解锁文本"));
            return;
        }

        SelectedDay = dayIndex;
        Announce();
    }

    private void flushTabDayShow()
    {
        (task_list_container.Active, shop_list_container.Active) = (ShowsTasks, !ShowsTasks);
        if (ShowsTasks)
            _flushTaskShow();
        else
            _flushShopShow();
        // Stopped first, so that a scroll still under way does not carry the new list off; a
        // vertical position of 1 is its top.
        scrollRect.Stop();
        scrollRect.NormalizedPosition = Vector2.UnitY;
        DrawDays();
        _OnOpen_box();
        _checkRed();
        refresh_time_txt.Run(static () => SevenDayEvent.SecondsLeft);
    }

    private void DrawDays()
    {
        foreach (var (index, day) in Trans_7day_btns.Index())
        {
            // Locked is tested before selected, so a day that is not open is drawn as locked even
            // if its index is SelectedDay.
            day._flushByStatus(index, !SevenDayEvent.IsOpen(index) ? E_btn_status.locked
                : index == SelectedDay ? E_btn_status.selected
                : E_btn_status.unlocked);
        }
    }

    private void _flushTaskShow()
    {
        // Days count from 1 in the table but from 0 here: SelectedDay 2 takes the rows with Day 3.
        // The sort follows the values of E_taskState, and tasks of equal state keep their table
        // order.
        var tasks = TableManager.It.table.Task_7dayData
            .Where(task => task.Day == SelectedDay + 1).OrderBy(SevenDayEvent.StateOf).ToList();
        foreach (var (i, row) in taskRows.Index())
        {
            // With 5 tasks and 8 rows, rows 5 to 7 are hidden.
            row.Object.Active = i < tasks.Count;
            if (i < tasks.Count)
                row.SetTask(tasks[i], i);
        }
    }

    private void _flushShopShow()
    {
        // False sorts before true, so taken gifts sink to the end and the others keep their order.
        // giftRows needs at least GiftsADay entries, as it is indexed without a check.
        var ids = Enumerable.Range(0, SevenDayEvent.GiftsADay).Select(gift => SevenDayEvent.GiftId(SelectedDay, gift));
        foreach (var (i, id) in ids.OrderBy(SevenDayEvent.IsTaken).Index())
        {
            // SetData has to come first, since RefreshView draws the gift of the ID that it
            // stores.
            giftRows[i].SetData(id, i);
            giftRows[i].RefreshView();
        }
    }

    /// <summary>Draws the bar of the points with its prizes.</summary>
    private void _OnOpen_box()
    {
        int points = ActivityBoxes.Points(ActivityBoxes.SevenDays);
        box_progress_txt.Text = $"{points}";
        box_slider.Value = new TaskProgress(points, ActivityBoxes.FullBar(ActivityBoxes.SevenDays)).Ratio;
        foreach (var box in boxes)
            box._flushBoxShow();
    }

    /// <summary>Draws the red points.</summary>
    private void _checkRed()
    {
        task_Red_can_reward.Active = GameApp.SendCommand(anyTask);
        gift_Red_can_reward.Active = GameApp.SendCommand(anyGift);
        for (int i = 0; i < Trans_7day_btns.Count; i++)
        {
            // Both commands are reused for all days and get the index before either is sent. The
            // points on the days follow the open tab, while the two on the tabs ask about any day.
            dayTask.day_index = dayGift.day_index = i;
            Trans_7day_btns[i].red_img.Active = GameApp.SendCommand<int>(ShowsTasks ? dayTask : dayGift) > 0;
        }
    }
}
