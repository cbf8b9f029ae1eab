using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.SevenDays;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue.E_countType;
using static Kelvory.Game.Progression.Tasks.TaskSystem.E_taskKind;

namespace Kelvory.Game.Tests.Progression;

public class TaskRuleTests : TaskTest
{
    private const int Camp = 21;

    [Fact]
    public void Every_template_has_a_description_and_follows_what_it_asks_for()
    {
        var dungeons = GameApp.GetSystem<ChallegeSystem>();
        var landmark = GameApp.GetSystem<LandmarkSystem>();
        (int Template, int Parameter, Action Step)[] cases =
        [
            (1, Camp, () => TrainingUtil.UpgradeIncome(Base, Camp)),
            (2, Camp, () => TrainingUtil.UpgradeSlot(Base, Camp)),
            (3, Camp, () => TrainingUtil.UpgradeSpeed(Base, Camp)),
            (4, 1, () => TrainingUtil.UpgradeIncome(Base, 1)),
            (5, 1, () => TrainingUtil.UpgradeSpeed(Base, 1)),
            (7, 201, () => landmark.Upgrade(SoldierType.Warrior)),
            (9, 22, () => Base.RankDatas[22] = new() { rank = 1 }),
            (10, 22, () => Base.RankDatas[22] = new() { rank = 2 }),
            (11, 0, () => Count(indent)),
            (12, 0, () => GameApp.GetSystem<RewardSystem>().AddFactoryCoin(5000)),
            (13, 0, () => Count(openChest)),
            (14, 0, () => Save.battle_map_index = 2),
            (15, 0, () => Base.managerPlanDatas.Add(new(1, Camp))),
            (16, 0, () => Count(indent)),
            (17, 0, () => Count(arena)),
            (18, 0, () => Count(arena)),
            (19, 0, () => Base.FactoryLevel.Value++),
            (20, 0, () => dungeons.ChallegeResult(ChallegeSystem.ChallegeType.Type1, 1, isWin: true)),
            (21, 1, () => Base.ManagerDatas[1] = new(1, 1)),
            (22, 0, () => Save.task_history_loginNum++),
            (23, 0, () => Count(open_gold_box)),
            (24, 0, () => landmark.Upgrade(SoldierType.Warrior)),
            (25, 0, () => landmark.Upgrade(SoldierType.Shooter)),
            (26, 0, () => landmark.Upgrade(SoldierType.Knight)),
            (30, 3, () => Base.EvolutionLv.Value = 3),
            (31, 0, () => Count(updateInstructorTimes)),
            (32, 0, () => Count(joinBattleTimes)),
            (33, 0, () => Count(ad_doubleIncome)),
            (34, 0, () => Count(see_ad)),
            (35, 0, () => Count(get_offline)),
            (36, 0, () => Count(get_fightIdle)),
            (37, 0, () => TrainingUtil.UpgradeIncome(Base, 1)),
            (38, 0, () => Count(challege_1)),
            (40, 0, () => Count(tanxian)),
        ];
        Assert.Equal(Tables.TaskTemplateData.Select(row => row.TaskID), cases.Select(one => one.Template));
        Base.Coin.Value = 1e9;
        Items.AppendByID(Const.MineID, 10_000);
        landmark.Unlock();

        foreach (var (template, parameter, step) in cases)
        {
            Tasks.Registor(daily, template);
            int target = template == 14 ? 1 : Tasks.CheckRegisteTaskFinish(daily, template, 999, parameter).Current + 1;
            Assert.False(Tasks.CheckRegisteTaskFinish(daily, template, target, parameter).Done, $"{template} before");
            step();
            Assert.True(Tasks.CheckRegisteTaskFinish(daily, template, target, parameter).Done, $"{template} after");
            Assert.Matches(@"^[^{}_]+$", Tasks.GetTaskDes(template, target, parameter));
        }
    }

    [Fact]
    public void Counting_a_payment_and_polling_the_tasks_allocate_nothing()
    {
        var payment = new Command_task_addValue { type = money, value = 5000 };
        var buttons = Lobby.Buttons
            .Where(one => one is TasksHomeButton or SevenDaysHomeButton or PassHomeButton).ToArray();
        var tracker = Lobby.Object.GetBelow<Home_TaskTrack>()!;
        Tasks.Registor(daily, 12);
        Poll();

        long before = GC.GetAllocatedBytesForCurrentThread();
        Poll();
        long allocated = GC.GetAllocatedBytesForCurrentThread() - before;

        Assert.Equal(0, allocated);
        Assert.Equal(2, Tasks.GetTaskFinishNum(daily, 12));

        void Poll()
        {
            GameApp.SendCommand(payment);
            tracker.RefreshView();
            foreach (var button in buttons)
                _ = (button.HasRedPoint, button.RedPointCount);
        }
    }

    [Fact]
    public void A_counted_main_task_counts_from_when_it_is_shown_and_a_finished_one_stays_finished()
    {
        var counted = Tables.TaskMainData[1];
        var (type, value) = (counted.TargetType, counted.TargetValue);
        (counted.TargetType, counted.TargetValue) = (11, 2);
        try
        {
            Count(indent, 5);
            GameApp.SendCommand(new Command_task_finish { task = Tables.TaskMainData[0] });
            Count(indent);
            Assert.Equal("1/2", Tasks.CheckRegisteTaskFinish(main, 11, 2, 0).Text);
            Count(indent);
            Play(.6);
            Save.task_progress.Clear();
            Assert.True(Tasks.CanClaim(counted));
        }
        finally
        {
            (counted.TargetType, counted.TargetValue) = (type, value);
        }
    }

    [Theory]
    [InlineData(0, 1, 0, 100, 100)]
    [InlineData(33, 1, 33, 100, 70)]
    [InlineData(99, 1, 99, 100, 0)]
    [InlineData(150, 2, 50, 100, 50)]
    [InlineData(450, 3, 250, 0, 0)]
    public void The_pass_level_and_the_price_of_the_next_follow_from_the_experience(
        int experience, int level, int left, int need, int price)
    {
        var info = PassInfo.Of(experience, [new(), new() { exp = 100, price = 95 }, new() { exp = 100, price = 95 }]);

        Assert.Equal((level, left, need, price), (info.Level, info.Exp, info.Need, info.PriceOfRest));
    }
}
