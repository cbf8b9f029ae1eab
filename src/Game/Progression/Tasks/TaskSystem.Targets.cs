using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Progression.Tasks;

// How far a task has come: read from the game as it stands, or from a counter.
public sealed partial class TaskSystem
{
    private const int ReadFromTheGame = 1;

    /// <param name="kind">Whose counter is read, if the template counts.</param>
    /// <param name="targetType">The task template.</param>
    /// <param name="targetValue">What must be reached.</param>
    /// <param name="param">The area that is meant.</param>
    /// <returns>Such as "3/5", whether it is done, and the same as a share from 0 to 1.</returns>
    public (string Text, bool Done, float Ratio) CheckRegisteTaskFinish(
        E_taskKind kind, int targetType, int targetValue, int param)
    {
        int reached = TableManager.It.table.TaskTemplateDataByTaskID[targetType].CountMethod == ReadFromTheGame
            ? Measure(targetType, param)
            : Save.taskCounts.Find(counter => counter.kind == kind && counter.taskId == targetType)?.finishNum ?? 0;
        reached = Math.Min(reached, targetValue);
        return ($"{reached}/{targetValue}", reached == targetValue, targetValue > 0 ? (float)reached / targetValue : 1);
    }

    private static int Measure(int targetType, int param)
    {
        var home = SaveMgr.It.mainFactory;
        switch (targetType)
        {
            case 1 or 4:
                return home.MachineDatas[param].incomeLevel;
            case 2:
                return home.MachineDatas[param].slots.Count;
            case 3 or 5:
                return home.MachineDatas[param].speedLevel;
            case 9 or 10:
                return home.RankOf(param);
            default:
                Log.Error($"非主线任务类型{targetType}没有注册完成条件");
                return 0;
        }
    }
}
