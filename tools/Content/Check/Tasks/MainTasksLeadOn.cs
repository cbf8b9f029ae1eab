namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>Main tasks measure the game's state, and each asks for more than those of its kind before it.</summary>
public sealed class MainTasksLeadOn : IRule
{
    /// <summary>The template whose goal is its parameter.</summary>
    private const int ReachEra = 30;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        var tasks = tables["TaskMainData"];
        faults.RequirePositive(tasks, "ItemID", "ItemCount", "TargetValue");
        faults.Require(tasks.Sum(task => task.Int("ParallelFlag")) == 1, "TaskMainData",
            "one task has the ParallelFlag");
        foreach (var task in tasks)
        {
            faults.Require(tables.Find("TaskTemplateData", task["TargetType"])?.Int("CountMethod") != 0, task,
                "events are not counted for main tasks");
        }

        foreach (var kind in tasks.GroupBy(task => (task.Int("TargetType"), task.Int("TargetParameter"))))
            faults.RequireRising(kind, "TargetValue");
        faults.RequireRising(tables.Where("TaskMainData", "TargetType", ReachEra), "TargetParameter");
        foreach (var box in tables["TaskRewardData"])
            faults.Require(box.Int("NeedTaskNumber") <= tasks.Count(), box, "there are not so many main tasks");
    }
}
