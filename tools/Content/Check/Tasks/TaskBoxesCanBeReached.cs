using Kelvory.ContentTool.Tables;

namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>The daily and the seven-day tasks fill their bars up to the last box.</summary>
public sealed class TaskBoxesCanBeReached : IRule
{
    private const int FullDay = 100;
    private const int SevenDayPoints = 95;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        var sevenDays = tables["Task_7dayData"];
        faults.Require(tables["TaskDailyData"].Sum(task => task.Int("addProgress")) >= FullDay, "TaskDailyData",
            "a day's tasks do not fill the bar");
        foreach (int day in 1.To(7))
        {
            faults.Require(sevenDays.Count(task => task.Int("Day") == day) == 6, "Task_7dayData",
                $"day {day}: not six tasks");
        }
        foreach (var task in sevenDays)
        {
            faults.Require(tables.Find("TaskTemplateData", task["TargetType"])?.Int("BuildingID") != 0, task,
                "its button to go there would lead nowhere");
        }

        double points = sevenDays.SelectMany(task => RewardEntry.All(task["Reward"]))
            .Where(entry => entry.Item == SevenDayPoints).Sum(entry => entry.Amount);
        faults.RequireNotFalling(tables["TaskDailyRewardData"], "Type");
        foreach (var box in tables["TaskDailyRewardData"])
        {
            double most = box.Int("Type") switch { 1 => FullDay, 2 => 7 * FullDay, _ => points };
            faults.Require(box.Int("Progress") <= most, box, $"no more than {most} points can be had");
            faults.Require(box.Int("Type") != 3 || !box["Reward"].Contains('|'), box,
                "a seven-day box shows one entry");
        }
    }
}
