/*
 * Checks the list of all areas with its marks, and the income factor shown on the home screen and
 * in its details. The marks are computed from hand-made rows; the other tests boot the game,
 * unlock the features whose buttons they need and open the windows by clicks. Rows are fetched
 * once and read again later, so they must follow the game while the window stays open.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Home.Overview;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.Home.Overview.AreaOverview;

namespace Kelvory.Game.Tests.Home;

public class OverviewTests : HomeTest
{
    [Fact]
    public void The_marks_go_to_the_first_of_equals_among_the_areas_with_levels()
    {
        // Area 1 is lowest with 5 and area 21 highest with 9, ahead of 22 because it comes first.
        // Areas 11 and 23 are passed over, so a list of 11 alone yields (0, 0).
        AreaOverview[] areas =
            [new(11, 1, default), new(1, 5, default), new(21, 9, default), new(22, 9, default), new(23, 0, default)];
        Assert.Equal((1, 21), Extremes(areas));
        Assert.Equal((0, 0), Extremes(areas[..1]));
    }

    [Fact]
    public void The_overview_lists_the_areas_of_the_era_follows_a_rank_being_built_and_leads_to_an_area()
    {
        Boot();
        Open(E_unlock.家园概览);
        // Three seconds of the building time are left, so the wait of up to six seconds below sees
        // it finish.
        Base.RankDatas[21] = Base.RankDatas[21] with
        {
            rank_upgrading = true,
            rank_upgrade_need_time = 5,
            rank_upgrade_finish_time = GameControl.It.GetCurrentTime_s() + 3,
        };
        var window = Enter<FactoryStatsContent>(Lobby.btnStats);
        var rows = window.Object.AllBelow<StatsItem>(hidden: false);
        Assert.Equal([1, 21, 31, 22, 32, 23, 33, 11], rows.Select(row => row.Area.AreaId));
        Assert.Equal(State.RankingUp, rows[1].Area.Next);
        Assert.Equal(State.NeedsHomeLevel, rows[2].Area.Next);
        Picture("overview");
        Click(window.btnIncome);
        Picture("overview details");
        // Closes only the details; the rows beneath are used again afterwards.
        Press(Key.Escape);
        PlayUntil(() => rows[1].Area.Next == State.CanUpgrade, 6);

        Click(rows[0].funcBtn);
        Play(1);
        Assert.NotNull(OnTop<AreaRecruitContent>());
    }

    [Fact]
    public void The_readout_and_its_details_show_the_same_factor()
    {
        Boot();
        // The shown factor is 1 plus this rate, hence x2.5 in both places.
        FactoryBoost.It.FactoryIncomeRate.Value = 1.5;
        Open(E_unlock.主界面收益详情, E_unlock.双倍收益, E_unlock.时代地标);
        Click(Lobby.irContent.btnDetail);
        Settle();
        Picture("income");
        Assert.Equal("x2.5", Lobby.irContent.totalIncomeT.Text);
        Assert.Equal("x2.5", OnTop<FactoryIncomeDetailContent>()!.totalInocmeT.Text);
    }
}
