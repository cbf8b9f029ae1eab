using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.SevenDays;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>The boxes that points open: those of the day, of the week and of the seven-day event.</summary>
public static class ActivityBoxes
{
    // The values of the column Type of the table TaskDailyRewardData.
    public const int Daily = 1;
    public const int Weekly = 2;
    public const int SevenDays = 3;

    private const int FullDay = 100;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static List<TaskDailyRewardData> Rows => TableManager.It.table.TaskDailyRewardData;

    public static List<TaskDailyRewardData> OfType(int type) => Rows.FindAll(box => box.Type == type);

    /// <summary>The points that fill the bar: a fixed number for the day, else those of the last box.</summary>
    public static int FullBar(int type) => type == Daily ? FullDay : OfType(type).LastOrDefault()?.Progress ?? 0;

    public static int Points(int type) => type switch
    {
        Daily => Save.taskDailyProgressNum,
        Weekly => Save.taskWeeklyProgressNum,
        _ => SaveMgr.It.InventoryCtrl.GetCountByID(SevenDayEvent.PointsItem),
    };

    /// <summary>The saved ids of the boxes that are claimed.</summary>
    public static HashSet<int> Claimed(int type) => type switch
    {
        Daily => Save.taskDaily_getBox,
        Weekly => Save.taskWeekly_getBox,
        _ => Save.task7Day_getBox,
    };

    public static box_status StatusOf(TaskDailyRewardData box) =>
        Claimed(box.Type).Contains(box.ID) ? box_status.opened
        : Points(box.Type) >= box.Progress ? box_status.canOpen
        : box_status.locked;

    /// <summary>How many boxes of a type can be opened now.</summary>
    public static int CountDue(int type)
    {
        int due = 0;
        foreach (var box in Rows)
        {
            if (box.Type == type && StatusOf(box) == box_status.canOpen)
                due++;
        }

        return due;
    }
}
