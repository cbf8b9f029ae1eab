/*
 * Compares one click with three quick ones on real buttons. The constructor boots a released save,
 * goes home and claims the finished main tasks, so that the clicks change no more than which
 * window is on top. One test tries the buttons of the home screen and the exits of what they open;
 * the other lays a reward over the buttons of four windows and records each change of the
 * inventory while it clicks. Both find their buttons by what the pointer would really hit, and
 * return home by Escape between trials.
 */
using Kelvory.Engine.Input;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Tests.Persistence;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Ui;

/// <summary>
/// Three quick clicks at one position do what one does, whatever the first has opened or closed. Played in the newest
/// released game, which has all buttons of the home screen.
/// </summary>
public sealed class QuickClickTests : HomeTest
{
    public QuickClickTests()
    {
        Boot(() =>
        {
            Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
            Settings.Set("adverts", "unattended");
        });
        GoHome();

        // Otherwise each click on the task strip would claim another task.
        var tasks = GameApp.GetSystem<TaskSystem>();
        // The tasks are looked up anew after each claim, because a claim may bring up another task
        // that can be claimed. The loop ends once no main task on the strip can be; empty places
        // and other kinds of task are dropped by OfType.
        while (Enumerable.Range(0, TaskSystem.MostShown).Select(tasks.GetTaskByIndex).OfType<TaskMainData>()
                   .FirstOrDefault(tasks.CanClaim) is { } task)
        {
            GameApp.SendCommand(new Command_task_finish { task = task });
        }
    }

    private static string TopWindow => UIPanelStack.It.Top()!.Object.Name;

    [Fact]
    public void They_open_the_same_window_and_close_no_more_than_that()
    {
        // The offers of a random bonus come and go.
        var buttons = ButtonsOnTop().FindAll(button => button.Object.GetAbove<RandomBuff>() == null);
        // Guards against a loop that passes because it found next to nothing to click.
        Assert.True(buttons.Count > 20, $"The home screen has only {buttons.Count} buttons.");
        foreach (var button in buttons)
        {
            // The single click sets the standard. A button that opens nothing gives the name of
            // the home screen, and three clicks must then leave that on top as well.
            Click(button, times: 1);
            string opened = TopWindow;
            GoHome();
            Click(button, times: 3);
            // The button is in both tuples only so that a failure names it.
            Assert.Equal((button, opened), (button, TopWindow));

            // Only an exit that the pointer can reach is tried. Its three clicks must end at home,
            // without opening anything through a button that lies below it.
            if (UIPanelStack.It.Top()!.ExitBtns is [{ } exit, ..] && ButtonsOnTop().Contains(exit))
            {
                Click(exit, times: 3);
                Assert.Equal((opened, Lobby.Panel.Object.Name), (opened, TopWindow));
            }

            GoHome();
        }
    }

    [Fact]
    public void They_dismiss_a_reward_and_buy_nothing_below_it()
    {
        var spent = new List<string>();
        int tried = 0;
        foreach (var entrance in (Button[])[Lobby.btnShop, Lobby.btnVip, Lobby.btnLuckySpin, Lobby.btnInstructorBless])
        {
            Click(entrance, times: 1);
            foreach (var button in ButtonsOnTop())
            {
                string window = TopWindow;
                UIManager.It.ShowRewards(RewardSystem.ParseArray("(1,50)|"), UILayer.front);
                Play(1, framesPerSecond: 10);
                // Listens only during the clicks, so that changes made while the reward was
                // opening are not taken for purchases.
                SaveMgr.It.InventoryCtrl.OnChanged += Note;
                Click(button, times: 3);
                SaveMgr.It.InventoryCtrl.OnChanged -= Note;
                if (OnTop<RewardResultContent>() is { } rewards)
                {
                    // The clicks hit the icon of the reward itself, which explains it.
                    rewards.Panel.Close();
                    Play(.5, framesPerSecond: 10);
                }

                // The reward is gone by now, so the window must be the one from before: the second
                // and third click have neither closed it nor opened another.
                Assert.Equal((button, window), (button, TopWindow));
                tried++;

                // Captures the button of this turn. Adding and removing it still match, as both
                // delegates share one closure.
                void Note(string key, InventoryCtrl.InventoryChangeData change) =>
                    spent.Add($"{button.Object.Path}: {change.change} of item {change.id}");
            }

            GoHome();
        }

        // Checked after all windows, so that a failure lists every change at once.
        Assert.Empty(spent);
        Assert.True(tried > 30, $"Only {tried} buttons.");
    }

    /// <summary>The buttons that a click would reach.</summary>
    private static List<Button> ButtonsOnTop() => UIPanelStack.It.Top()!.Object.AllBelow<Button>(hidden: false)
        .FindAll(one => PointerEvents.FindHandler(Ray.Topmost(PlaceOf(one)), PointerEventKind.Click) == one.Object);

    private void Click(Button button, int times)
    {
        // The player's hand stays, even if the button moves.
        var place = PlaceOf(button);
        // At 20 frames a second, .15 seconds are three frames between clicks, so windows are still
        // moving when the next one lands.
        for (int i = 0; i < times; i++)
        {
            Click(place);
            Play(.15, framesPerSecond: 20);
        }

        Play(1.2, framesPerSecond: 10);
    }

    private void GoHome()
    {
        // The condition itself does the work: each time it is asked, it presses Escape and plays
        // half a second. A closing window is waited for, or it could catch the next click.
        PlayUntil(() =>
        {
            Press(Key.Escape);
            Play(.5, framesPerSecond: 10);
            return OnTop<HomeContent>() != null && !UIManager.It.IsAnyClosing;
        });
    }
}
