/*
 * Covers what waits on a feature: buttons, sections, registered actions and tutorials, along with
 * watchers of timed activities and the end of the seven day tasks. Most tests queue requests
 * against a row that needs home level 2, raise the level and play a little over half a second so
 * that the unlock check runs. The list ran records which callbacks fired and in what order.
 */
using Kelvory.Engine.Scene;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Rewards.Features.ECondition;
using static Kelvory.Game.Rewards.Features.UnlockUtility;

namespace Kelvory.Game.Tests.Rewards.Features;

public class UnlockGateTests : UnlockTest
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so the list starts empty every time.
    /// </summary>
    private readonly List<string> ran = [];

    [Fact]
    public void The_first_button_asked_for_appears_when_the_feature_opens()
    {
        Row(Feature, 家园星级, 2);
        Begin();
        SceneObject gone = new("gone"), first = new("first"), second = new("second");
        Unlocks.CheckUnlock_withBtn(Feature, gone);
        // Destroying the first button after it has asked must not leave its request blocking the
        // live ones.
        gone.DestroyNow();
        // The request stands first in the condition, so Active is read after it: both buttons must
        // be refused and hidden.
        Assert.All(
            [first, second], button => Assert.False(Unlocks.CheckUnlock_withBtn(Feature, button) || button.Active));

        Home.FactoryLevel.Value = 2;
        Play(.6);
        Assert.Equal((true, false, true), (first.Active, second.Active, Save.unlock_hash.Contains(Feature)));
    }

    [Fact]
    public void Actions_wait_for_the_start_up_and_for_their_feature_and_one_that_fails_stops_nothing()
    {
        Row(Feature, none);
        Row(Other, 家园星级, 2);
        // These actions are registered before the start-up and have to wait for it. The throwing
        // one sits between two good ones, and its error is reported without keeping "later" from
        // running.
        Unlocks.Registor(Feature, () => ran.Add("open"));
        Unlocks.Registor(Feature, () => throw new InvalidOperationException("broken"));
        Unlocks.Registor(Other, () => ran.Add("later"));
        Begin();
        Assert.Equal(["open"], ran);
        ExpectError("broken");

        Home.FactoryLevel.Value = 2;
        Play(.6);
        // Feature Other is open by now, so the action runs inside the call, with no frame played
        // in between.
        Unlocks.Registor(Other, () => ran.Add("at once"));
        Assert.Equal(["open", "later", "at once"], ran);
    }

    [Fact]
    public void Asking_at_every_refresh_queues_one_request_and_none_that_could_never_end()
    {
        Row(Feature, 家园星级, 2);
        Begin();
        // Taken after the start-up, so requests already waiting do not distort the count. A
        // hundred rounds may add one request for the section and none for 士兵偷懒.
        int waiting = Unlocks.WaitingCount;
        SceneObject section = new("section"), never = new("never");
        for (int i = 0; i < 100; i++)
        {
            Unlocks.ToggleShow(Feature, section);
            Unlocks.ToggleShow(E_unlock.士兵偷懒, never);
        }

        Assert.Equal((waiting + 1, false), (Unlocks.WaitingCount, section.Active));
        Home.FactoryLevel.Value = 2;
        Play(.6);
        Assert.Equal((true, false), (section.Active, never.Active));
    }

    [Fact]
    public void A_tutorial_waits_for_the_new_level_and_for_open_windows_and_holds_other_buttons_back_meanwhile()
    {
        Row(Feature, 家园星级, 2, tutorial: true);
        Row(Other, 家园星级, 2);
        Begin();
        var button = new SceneObject("button");
        Unlocks.CheckUnlock_withBtn(Other, button);
        Unlocks.Registor(Feature, () => ran.Add("never"));

        // Raises the level through a star reward rather than by setting it. After .6 seconds,
        // enough for a plain row in the other tests, the tutorial feature is still not unlocked.
        GameApp.GetSystem<RewardSystem>().AddReward(Const.StarID, 1);
        Play(.6);
        Assert.DoesNotContain(Feature, Save.unlock_hash);
        var window = new SceneObject("window", UI.Object).Add<UIPanel>();
        window.Init();
        window.Open();
        Play(3);
        // The open window holds the tutorial back, and the tutorial in turn holds back the button
        // of Other, although Other already meets its condition.
        Assert.Equal((false, false), (Save.unlock_hash.Contains(Feature), button.Active));

        UIPanelStack.It.CloseAll();
        Play(1);
        Assert.Contains(Feature, Save.unlock_hash);
        Assert.True(button.Active);
        // The action registered for the tutorial feature does not run when that feature is
        // unlocked here.
        Assert.Empty(ran);
    }

    [Fact]
    public void A_watcher_hears_the_state_at_first_and_then_each_change_and_the_later_of_two_rows_counts()
    {
        long now = Wall.GetUtcNow().Ticks / TimeSpan.TicksPerSecond;
        // The rows cover seconds 8 to 18 and 9 to 19. At about 12 both are open and row 8 is
        // reported; after 20 more seconds both have ended. Moving from one row to the other is not
        // announced, so the watcher hears just close, open, close.
        TableManager.It.table.ActiveOpen.Add(new() { ID = 7, Type = 2, StartTime = now + 8, Duration = 10 });
        TableManager.It.table.ActiveOpen.Add(new() { ID = 8, Type = 2, StartTime = now + 9, Duration = 10 });
        Unlocks.RegistorWhen(E_activeOpenType.mouse, () => ran.Add("open"), () => ran.Add("close"));
        GameApp.GetUtility<TimeUtility>().syncInternetTime();
        Play(12, 10);
        Assert.Equal((true, 8), (Unlocks.CheckActiveInOpenTime(E_activeOpenType.mouse, out int row), row));
        Play(20, 10);
        Assert.Equal(["close", "open", "close"], ran);
    }

    [Theory]
    [InlineData(14, 0)]
    [InlineData(15, 1)]
    public void The_seven_day_tasks_end_at_the_fifteenth_midnight(int daysAgo, int announced)
    {
        EventManager.instance.AddListener<HomeContent.Event_task7day_end>(_ => ran.Add("end"));
        // Days are counted by midnights. A start at 23:00 fifteen days ago has fifteen midnights
        // behind it even while the fifteenth full 24 hours are still incomplete.
        Save.Task7DayStartTime = Wall.GetLocalNow().Date.AddDays(-daysAgo).AddHours(23);
        Unlocks.CheckEvery5Seconds();
        Assert.Equal(announced, ran.Count);
    }
}
