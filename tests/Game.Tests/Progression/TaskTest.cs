using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Progression;

/// <summary>A running game in which the tasks, the seven days and the pass are open.</summary>
public abstract class TaskTest : HomeTest
{
    protected TaskTest()
    {
        Boot();
        Open(E_unlock.主线任务, E_unlock.日常任务, E_unlock.七天任务, E_unlock.主线通行证);
        Tasks.StartTask7Day();
        Play(1.1, framesPerSecond: 20);
    }

    protected static TaskSystem Tasks => GameApp.GetSystem<TaskSystem>();

    protected static Table Tables => TableManager.It.table;

    protected static InventoryCtrl Items => SaveMgr.It.InventoryCtrl;

    protected static void Count(Command_task_addValue.E_countType type, int times = 1)
    {
        for (int i = 0; i < times; i++)
            GameApp.SendCommand(new Command_task_addValue { type = type, value = 1 });
    }

    protected void CloseRewards()
    {
        Play(1.5, framesPerSecond: 20);
        Assert.True(UI.IsOpen<RewardResultContent>(), "No reward is shown.");
        UI.Close<RewardResultContent>();
        Play(.6);
    }

    protected void PayAtCashier()
    {
        Settle();
        Click(UI.Find<CashierContent>()!.btnBuy);
        Settle();
    }

    /// <summary>Moves the clock on under the running game, and plays until day and week have been checked.</summary>
    protected void Pass(TimeSpan time)
    {
        Wall.Advance(time);
        Play(6, framesPerSecond: 10);
    }
}
