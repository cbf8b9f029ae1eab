/*
 * Checks the order of open windows and who is hidden, refreshed or closed when it changes. Stacked
 * writes the stack from bottom to top, with hidden windows in parentheses, and most tests compare
 * that text after each step. A window whose Work is a pending task stands for one that takes time
 * to close, which lets a test look at the moment in between. Escape is pressed as a key, so the
 * back key is tested together with the stack.
 */
using Kelvory.Engine.Input;
using Kelvory.Engine.Ui;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Modules;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

public class StackTests : WindowTest
{
    [Theory]
    [InlineData(0, "B C", "C")]
    [InlineData(1, "A C", "C")]
    [InlineData(2, "A B", "B")]
    public void When_a_window_has_closed_the_one_on_top_is_refreshed_once(int closed, string left, string refreshed)
    {
        Probe[] all = [Opened(Make("A")), Opened(Make("B")), Opened(Make("C"))];
        all[closed].Panel.Close();
        Assert.Equal(left, Stacked);
        // Lists a name once for each refresh, so a second refresh, or one of a window further
        // down, would fail as well.
        Assert.Equal([refreshed],
            all.SelectMany(one => one.Heard.Where(h => h == "refresh").Select(_ => one.Object.Name)));
    }

    [Fact]
    public void A_full_screen_window_hides_the_others_and_the_head_displays_but_not_the_tutorial()
    {
        Opened(Make<Constant>("Home"));
        var kept = Opened(Make("A", panel => panel.Object.Add<Canvas>()));
        Opened(Make("GuideUI"));
        var full = Opened(Make("Full", FullScreen));
        Assert.Equal("(Home) (A) GuideUI Full", Stacked);
        Assert.Equal((false, false, true), (UI.IsOpen<Constant>(), UI.headUIRoot.Active, UI.headUIRoot0.Active));

        // Closed while hidden, then opened again after the full-screen window has gone: it must
        // come back visible and on top, without a leftover of having been hidden.
        kept.Panel.Close();
        full.Panel.Close();
        Opened(kept);
        Assert.Equal(("Home GuideUI A", true), (Stacked, UI.headUIRoot.Active));
    }

    [Fact]
    public void Bulk_closes_leave_constant_views_and_what_is_still_opening()
    {
        Opened(Make<Constant>("Home"));
        Opened(Make("A"));
        // Destroyed without being closed, so the bulk closes meet an entry whose object no longer
        // exists.
        Opened(Make("Gone")).Object.DestroyNow();
        Opened(Make("B"));
        // No frame passes after Open, so this window is still opening during all three calls and
        // outlasts them.
        Make("Late").Panel.Open();
        Stack.ClosePopPanelExceptConstView();
        Stack.CloseStackTop();
        Stack.CloseAll();
        Settle();
        Assert.Equal("Late", Stacked);
    }

    [Fact]
    public void The_home_button_closes_one_window_after_the_other()
    {
        Opened(Make("Below"));
        Opened(Make<PopupPanel_Home>("Home"));
        Opened(Make("A", panel => panel.Object.Add<Canvas>()));
        var work = new TaskCompletionSource();
        Opened(Make("Slow")).Work = work.Task;
        // Top and Slow leave the stack at once, but A has to wait until the work of Slow is done.
        // The chain ends at the window with PopupPanel_Home, which stays, as does the one below
        // it.
        Opened(Make<PopupPanel_HomeBtn>("Top")).BackHome();
        Settle();
        Assert.Equal("Below Home A", Stacked);
        work.SetResult();
        Settle();
        Assert.Equal("Below Home", Stacked);
    }

    [Fact]
    public void A_jump_shows_its_window_alone_until_it_closes()
    {
        Opened(Make("A"));
        var below = Opened(Make("B"));
        var target = Make<Constant>("Target");
        GameApp.SendCommand(new JumpToAnyContentCommand<Constant>());
        Frames(2);
        Assert.Equal("(A) (B) Target", Stacked);
        target.Panel.Close();
        // Both windows are shown again, and the upper one is refreshed last, as after any other
        // close.
        Assert.Equal(("A B", "refresh"), (Stacked, below.Heard[^1]));
    }

    [Fact]
    public void The_back_key_closes_the_window_in_front_even_if_it_is_not_the_newest()
    {
        // Opened first but moved to the front layer: what is drawn in front decides, not the order
        // of opening.
        Opened(Make("Front")).Object.Parent = UI.GetLayerRoot(Game.Ui.UILayer.front);
        Opened(Make("Newer"));
        Press(Key.Escape);
        Assert.Equal("Newer", Stacked);
    }

    [Fact]
    public void The_back_key_does_only_what_the_pointer_could_and_counts_for_quitting_only_on_the_bare_home_screen()
    {
        int quits = 0;
        BackKey.PressedOnHome += () => quits++;
        Opened(Make<Constant>("Home"));
        var slow = Opened(Make("A"));
        var locked = Opened(Make("Locked", panel => panel.ExitBtns = []));
        // Locked has no exit button. Escape must neither close it nor reach past it to A.
        Back("Home A Locked");
        locked.Panel.Close();

        var guide = Opened(Make<Constant>("GuideUI"));
        Back("Home A GuideUI");
        // Once the guide lets the pointer through, Escape reaches A below it.
        guide.CG.BlocksPointer = false;
        var work = new TaskCompletionSource();
        slow.Work = work.Task;
        Back("Home GuideUI");
        // A has left the stack but its work is still pending, so this press closes nothing and
        // does not count for quitting either.
        Back("Home GuideUI");
        work.SetResult();
        Frames(1);
        // With nothing left to close, the guide alone keeps the home screen from being bare.
        guide.CG.BlocksPointer = true;
        Back("Home GuideUI");
        guide.Panel.Close();
        Assert.Equal(0, quits);
        Back("Home");
        Assert.Equal(1, quits);

        void Back(string expected)
        {
            Press(Key.Escape);
            Assert.Equal(expected, Stacked);
        }
    }
}
