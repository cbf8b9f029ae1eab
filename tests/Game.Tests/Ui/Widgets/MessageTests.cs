/*
 * Tests the short toasts and the message box that UI opens. The toast tests measure time in steps
 * just before and just after an expected moment, so their durations depend on each other in
 * sequence. The box tests fill a panel with lines and buttons, let it settle into its layout, and
 * then compare places on the screen and the panel's state.
 */
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui.Widgets;

public sealed class MessageTests : WidgetTest
{
    [Fact]
    public void A_toast_within_a_second_of_the_last_is_dropped_and_delays_no_other()
    {
        Assert.NotNull(UI.ShowTips("a"));
        Play(.5);
        Assert.Null(UI.ShowTips("b"));
        // Now 1.2 seconds after "a" but only .7 after "b", so "d" can appear only if the dropped
        // toast did not restart the wait.
        Play(.7);
        TipsContent.Ban = true;
        Assert.Null(UI.ShowTips("c"));
        // Ban is static and would silence toasts elsewhere if it stayed set.
        TipsContent.Ban = false;
        Assert.NotNull(UI.ShowTips("d"));
    }

    [Fact]
    public void A_toast_rises_lets_clicks_through_and_goes_while_time_stands_still()
    {
        Clocks.Scale = 0;
        var toast = UI.ShowTips("a")!;
        Play(1.1);
        Assert.Equal(200, toast.Object.LocalPosition.Y, .01);
        Assert.Null(Ray.Topmost(PlaceOf(toast)));
        // 2.7 seconds in, the toast is still opaque; at 3.1 it is gone, all in unscaled time.
        Play(1.6);
        Assert.Equal(1, toast.CG.Alpha);
        Play(.4);
        Assert.False(toast.Exists());
    }

    [Fact]
    public void A_fast_battle_shortens_its_toasts()
    {
        var toast = Put("Widgets/TipsContent").Get<TipsContent>()!;
        // At scale 2 the 3 seconds last 1.5, which lies between the checks at 1.4 and 1.6.
        Clocks.Scale = 2;
        toast.ShowInBattle("a", 3);
        Play(1.4);
        Assert.True(toast.Exists());
        Play(.2);
        Assert.False(toast.Exists());
    }

    [Fact]
    public void A_box_without_exits_holds_what_was_added_and_closes_only_by_its_action()
    {
        var box = UI.OpenPublishPanel("title").SetExitBtn(false).SetBgExitBtn(false);
        box.SetContentWidth(500);
        var (first, second) = (box.AddOneLineDesc("one"), box.AddOneLineDesc("two"));
        box.AddFuncBtn("no", null);
        var yes = box.AddFuncBtn("yes", box.Close);
        Settle();
        // A point near the corner of the screen, outside the box, where a click would otherwise
        // close it.
        Click(Screen.Size / 10);
        Press(Key.Escape);

        Assert.Equal(UIPanel.PanelState.Opened, box.State);
        Assert.Equal(("one", "two"), (first.Text, second.Text));
        // Y grows upwards, so the parts stand in the order in which they were added.
        Assert.True(PlaceOf(first).Y > PlaceOf(second).Y && PlaceOf(second).Y > PlaceOf(yes).Y);
        var body = box.VerticalLayout.Object.Box!.Bounds();
        // The content width of 500 plus 100 for the frame around it.
        Assert.Equal(600, body.Size.X, .01);
        Assert.True(body.Contains(yes.RT.Bounds().Max));
        Click(yes);
        Settle();
        Assert.False(box.Exists());
    }

    [Fact]
    public void A_text_longer_than_the_screen_scrolls_inside_the_box()
    {
        var box = UI.OpenPublishPanel("title");
        var text = box.AddMultiLineDesc(string.Join('\n', Enumerable.Repeat(LanguageConfig.Get("存档损坏"), 40)));
        var ok = box.AddFuncBtn("ok", box.Close);
        Settle();
        float before = PlaceOf(text).Y;
        Wheel(box, -3);
        Settle();

        // Turning the wheel down moves the text up, while the title stays on the screen and the
        // button can still be clicked.
        Assert.True(PlaceOf(text).Y > before + 300);
        Assert.True(Screen.Area.Contains(PlaceOf(box.titleT)));
        Click(ok);
        Assert.Equal(UIPanel.PanelState.Closing, box.State);
    }
}
