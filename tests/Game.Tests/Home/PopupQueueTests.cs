/*
 * Checks the queue of actions that wait for the home screen, and the presentation of a newly
 * unlocked button. Actions are queued with Window or as plain lambdas and write their names to
 * ran, so the list shows the order in which they really ran. CloseTop uncovers the home screen
 * again, which lets the queue go on.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Unlocks;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

public class PopupQueueTests : HomeTest
{
    private readonly List<string> ran = [];

    private static BackLobbyExcuteSystem Queue => GameApp.GetSystem<BackLobbyExcuteSystem>();

    [Fact]
    public void The_newest_offer_comes_first_and_each_waits_until_the_home_screen_is_on_top()
    {
        Boot();
        Assert.False(Queue.AnyPopOpen());
        // The home screen is free, so this one runs at once and its window holds back all that
        // follow.
        Queue.Append(Window("cover"));
        Queue.Append(Window("A"));
        Queue.Append(() => ran.Add("toast"));
        // The failure is reported but must not stop the queue: after B closes, the toast and A
        // still run.
        Queue.Append(() => throw new InvalidOperationException("broken offer"));
        Queue.Append(Window("B"));
        Assert.True(Queue.AnyPopOpen());

        Assert.Equal(["cover"], ran);
        CloseTop();
        Assert.Equal(["cover", "B"], ran);
        CloseTop();
        // The toast opens no window, so A follows it without another close.
        Assert.Equal(["cover", "B", "toast", "A"], ran);
        ExpectError("broken offer");

        Queue.Append(Window("dropped"));
        // The new empty list replaces what was waiting, so "dropped" never runs and the count
        // stays at four.
        Queue.AppendActions([]);
        CloseTop();
        Assert.Equal(4, ran.Count);
    }

    [Fact]
    public void A_new_button_is_presented_once_in_a_players_life_and_flies_to_its_place()
    {
        Boot();
        var button = Lobby.starBtn.Object;
        new FuncButtonOpen("vip_shown", button).Apply(null);
        Settle();
        var box = OnTop<PublishPanel>()!;
        // The button is in place but invisible until the copy from the box has flown to it.
        Assert.Equal((LanguageConfig.Get("开启新功能"), 0), (box.titleT.Text, button.CG().Alpha));

        Click(box.Object.AllBelow<FuncButton>(hidden: false)[0]);
        Play(1.2);
        Assert.Equal((true, 1), (button.Active, button.CG().Alpha));
        // The flying copy in the front layer must be gone after landing.
        Assert.Null(UIManager.It.GetLayerRoot(UILayer.front).Find("starBtn"));

        Restart();
        // The key was saved, so this time the button is simply switched on and nothing is queued.
        new FuncButtonOpen("vip_shown", Lobby.starBtn.Object).Apply(null);
        Assert.Equal((true, false), (Lobby.starBtn.Object.Active, Queue.AnyPopOpen()));
        // The key is this test's own, so the catalogue of the saved game does not list it.
        Quit();
    }

    /// <summary>
    /// The name is recorded when the action runs, not when it is queued.
    /// </summary>
    private Action Window(string name) => () =>
    {
        ran.Add(name);
        UIManager.It.OpenPublishPanel(name);
    };

    private void CloseTop()
    {
        // The first wait lets the window finish opening; the second gives the queue time to run
        // its next action.
        Settle();
        UIPanelStack.It.CloseStackTop();
        Settle();
    }
}
