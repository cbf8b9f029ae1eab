using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Home;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Home;

namespace Kelvory.Game.Tests.Activities;

public class ActivityListTests : HomeTest
{
    [Fact]
    public void Each_mode_joins_the_list_when_it_opens_and_its_row_leads_to_it()
    {
        Boot();
        Open(E_unlock.活动, E_unlock.挑战1);
        var list = Enter<ActiveListContent>(Lobby.btnActive);
        Assert.False(list.explorationItem.Object.Active);
        Assert.False(list.arenaItem.Object.Active);
        Visit<ChallegeContent>(list.challegeItem1.btnFunc);

        Open(E_unlock.探险, E_unlock.竞技场);
        list.RefreshView();
        Play(1, 20);
        Picture("activities");
        Visit<ExplorationContent>(list.explorationItem.btnFunc);
        Click(list.arenaItem.btnFunc);
        Settle();
        Assert.True(UI.IsOpen<ArenaContent>());
    }

    [Fact]
    public void The_timed_list_leads_to_the_order_event_and_goes_with_its_button_when_that_ends()
    {
        Boot();
        Open(E_unlock.限时活动, E_unlock.限时活动_订单积分);
        var contest = GameApp.GetSystem<IndentActiveSystem>();
        PlayUntil(() => contest.IsOpen);
        Visit<Panel_IndentAcive>(Enter<LimitActiveListContent>(Lobby.btnLimitActive).indentActive.btnFunc);

        Enter<LimitActiveListContent>(Lobby.btnLimitActive);
        Picture("timed activities");
        Wall.Advance(TimeSpan.FromSeconds(contest.SecondsLeft));
        Play(2);
        Assert.NotNull(OnTop<HomeContent>());
        Assert.False(Lobby.btnLimitActive.Object.Active);
    }

    private void Visit<T>(IPlaced button)
        where T : class
    {
        Click(button);
        Play(1, 20);
        Assert.NotNull(OnTop<T>());
        Press(Key.Escape);
        Play(1, 20);
    }
}
