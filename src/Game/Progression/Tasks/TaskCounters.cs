using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue;
using static Kelvory.Game.Progression.Tasks.TaskSystem;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>
/// The saved counters of the daily and seven-day tasks: one for each kind and template. Counting and reading allocate
/// nothing, since every payment of a walker is counted.
/// </summary>
internal static class TaskCounters
{
    private static List<TaskCount> All => GameApp.GetModel<SaveModel>().taskCounts;

    /// <summary>The template that counts an action; null for a number that names no action.</summary>
    public static E_taskTemplate? TemplateOf(E_countType type) => type switch
    {
        E_countType.indent => E_taskTemplate.Orders,
        E_countType.money => E_taskTemplate.CoinGrants,
        E_countType.openChest => E_taskTemplate.ChestOpenings,
        E_countType.updateInstructorTimes => E_taskTemplate.ManagerUpgrades,
        E_countType.joinBattleTimes => E_taskTemplate.Battles,
        E_countType.ad_doubleIncome => E_taskTemplate.DoubleIncomeAdverts,
        E_countType.see_ad => E_taskTemplate.Adverts,
        E_countType.get_offline => E_taskTemplate.OfflineClaims,
        E_countType.get_fightIdle => E_taskTemplate.IdleBattleClaims,
        E_countType.updateAnyBuilding => E_taskTemplate.AreaUpgrades,
        E_countType.challege_1 => E_taskTemplate.FirstChallengeFights,
        E_countType.challege_2 => E_taskTemplate.SecondChallengeFights,
        E_countType.tanxian => E_taskTemplate.Explorations,
        E_countType.buyAny => E_taskTemplate.Purchases,
        E_countType.arena => E_taskTemplate.ArenaFights,
        E_countType.open_gold_box => E_taskTemplate.GoldChestsInAll,
        _ => null,
    };

    /// <summary>Adds the counter unless it exists.</summary>
    /// <param name="kind">Whose counter it is.</param>
    /// <param name="templateId">What it counts.</param>
    /// <returns>False if the save holds it more than once.</returns>
    public static bool Register(E_taskKind kind, int templateId)
    {
        int found = Find(kind, templateId, out _);
        if (found == 0)
            All.Add(new TaskCount(kind, templateId));
        return found <= 1;
    }

    public static int Read(E_taskKind kind, int templateId)
    {
        int found = Find(kind, templateId, out int count);
        if (found == 1)
            return count;
        if (found > 1)
            Log.Error($"任务重复注册{kind}-{templateId}");
        Log.Error($"没有注册任务{kind}-{templateId}");
        return 0;
    }

    /// <summary>Adds one to the template's counters of every kind.</summary>
    public static void Raise(E_taskTemplate template)
    {
        foreach (var counter in All)
        {
            if (counter.taskId == (int)template && counter.finishNum < int.MaxValue)
                counter.finishNum++;
        }
    }

    private static int Find(E_taskKind kind, int templateId, out int count)
    {
        int found = count = 0;
        foreach (var counter in All)
        {
            if (counter.kind == kind && counter.taskId == templateId)
                (found, count) = (found + 1, counter.finishNum);
        }

        return found;
    }
}
