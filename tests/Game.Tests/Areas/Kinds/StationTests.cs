/*
 * Checks the stations of the camps and offices: how many are open, what they pay, how long a work
 * takes and how a new one appears. Levels come from the records, either written by Set before
 * EnterFactory or raised by TrainingUtil while the factory runs. Open lists the active stations of
 * an area, and the expected figures are worked out from the same tables that the game uses.
 */
using System.Numerics;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Areas.Kinds;

public sealed class StationTests : FactoryTest
{
    [Fact]
    public void A_camp_opens_a_station_for_each_slot_whose_pay_and_time_follow_levels_and_boosts()
    {
        Set(21, rank: 3, income: 4, speed: 2, slots: 2);
        EnterFactory();
        Assert.Empty(Open(22));
        Home.Coin.Value = 1e9;
        TrainingUtil.UpgradeIncome(Home, 21);
        // A rate of 1 is added to the normal pay and so doubles it, while .5 halves the work time.
        // The income level is 5 after the upgrade from 4, and the speed level stays at 2.
        Boost.ADIncomeRate.Value = 1;
        Boost.AD_randomReward_TrainTimeRate.Value = .5f;

        double pay = AreaRows.Coins(AreaRows.Level(21, 5)!.Income) * 2 * Boost.EvolutionIncomeRate.Value;
        var figures = (pay, AreaRows.Level(21, 2)!.Speed / 2);
        Assert.Equal([figures, figures], Open(21).Select(station => (station.income, station.CurWorkTime)));
        Assert.True(Camp(21).View!.root!.Find(AreaTraining.SpeedEffect)!.Active);
        Assert.False(Camp(22).View!.root!.Find(AreaTraining.SpeedEffect)!.Active);
    }

    [Fact]
    public void A_new_station_pops_up_to_its_own_size()
    {
        Set(21, rank: 3, slots: 3);
        EnterFactory();
        // With three slots open, index 3 is the fourth gear, still closed. Its scale is mirrored
        // and smaller than 1, to show that the pop-up ends at the gear's own size and sign after
        // overshooting it.
        var gear = ((FactoryView.SingleQueueTrainingConfig)Camp(21).View!).stations[3].model!;
        gear.LocalScale = new Vector2(-.8f, .8f);
        Home.Coin.Value = 1e9;
        TrainingUtil.UpgradeSlot(Home, 21);
        Assert.Equal(Vector2.Zero, gear.LocalScale);
        Play(.4);
        Assert.True(gear.Active && gear.LocalScale.Y > 1);
        Play(.7);
        Assert.Equal(new Vector2(-.8f, .8f), gear.LocalScale);
    }

    [Fact]
    public void A_work_keeps_its_fraction_when_its_time_changes_and_the_station_is_free_afterwards()
    {
        EnterFactory();
        var station = Camp(21).Stations[0];
        // A time of zero comes first to make sure that it does not upset the fraction kept at the
        // next change.
        station.SetWorkTime(0);
        station.SetWorkTime(4);
        station.WorkStart();
        Play(2);
        // Half of the 4 seconds are done, so with a time of 2 one second is left: the station
        // still works after .9 and is free after 1.1.
        station.SetWorkTime(2);
        Play(.9);
        Assert.Equal(MachineBase.State.Working, station.state.Value);
        Play(.2);
        Assert.Equal((MachineBase.State.None, 0), (station.state.Value, station.CurWorkProressTimer));
    }

    /// <summary>
    /// The counter stops at the cap: one below shows cap - 1, while 5 over still shows the cap.
    /// Only below the cap does the colour say that there is room.
    /// </summary>
    [Theory]
    [InlineData(-1, true)]
    [InlineData(0, false)]
    [InlineData(5, false)]
    public void The_recruitment_office_has_its_maps_desks_and_counts_people_against_its_cap(int over, bool room)
    {
        EnterFactory();
        Home.Coin.Value = 1e9;
        TrainingUtil.UpgradeSpeed(Home, 1);
        int cap = (int)AreaRows.Level(1, 2)!.Speed;
        MapParam.person_SceneNum = cap + over;
        // The number of people is set directly, so the office is told by this event to write its
        // counter again.
        GameApp.SendEvent<AreaRecruit.Event_flushPersonNumShow>();

        var counter = ((FactoryView.RecruitConfig)Root.machines[1].View!).worldCountT!;
        Assert.Equal($"{cap + Math.Min(0, over)}/{cap}", counter.Text);
        Assert.Equal(ColorHelper.CurrencyIsEnough(room), counter.Color);
        Assert.Equal((3, cap), (Open(1).Count, MapParam.person_Max_SceneNum));
    }

    [Fact]
    public void The_distribution_opens_a_desk_for_each_first_camp_and_pays_by_the_home_level()
    {
        EnterFactory();
        Assert.Single(Open(11));
        // Camp 21 stands from the start and accounts for the first desk; building 22 opens the
        // second. Both desks pay the same, by the home level.
        Build(22);
        Home.FactoryLevel.Value = 20;
        double pay = AreaRows.Coins(Tables.AreaDistributeByFactoryLevel[20].Income) * Boost.EvolutionIncomeRate.Value;
        Assert.Equal([pay, pay], Open(11).Select(desk => desk.income));
    }

    private static List<MachineBase> Open(int area) =>
        Area<AreaWithStations>(area).Stations.FindAll(station => station.Object.Active);
}
