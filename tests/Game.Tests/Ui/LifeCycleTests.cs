using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui;
using Kelvory.Game.Ui.Modules;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Ui.Modules.Panel_QuickAnim;
using static Kelvory.Game.Ui.Panels.UIPanel;

namespace Kelvory.Game.Tests.Ui;

public class LifeCycleTests : WindowTest
{
    // The state right after Init, Open and Close, and the error that the Open logs.
    [Theory]
    [InlineData(PanelState.NoInit, "Inited NoInit NoInit", "没有初始化")]
    [InlineData(PanelState.Inited, "Inited Opening Closing", null)]
    [InlineData(PanelState.Opening, "Opening Opening Opening", null)]
    [InlineData(PanelState.Opened, "Opened Opened Closing", null)]
    [InlineData(PanelState.Closing, "Closing Closing Closing", "禁止打开")]
    [InlineData(PanelState.Closed, "Closed Opening Closed", null)]
    public void Each_state_answers_each_call(PanelState from, string expected, string? error)
    {
        Action<UIPanel>[] calls = [panel => panel.Init(), panel => panel.Open(), panel => panel.Close()];
        Assert.Equal(expected, string.Join(" ", calls.Select(call =>
        {
            var probe = from == PanelState.NoInit ? Model<Probe>("A") : Make("A");
            if (from == PanelState.Opening)
                probe.Panel.Open();
            if (from >= PanelState.Opened)
                Opened(probe);
            if (from == PanelState.Closed)
                probe.Panel.Close();
            probe.Work = new TaskCompletionSource().Task;
            if (from == PanelState.Closing)
                probe.Panel.Close();
            Assert.Equal(from, probe.Panel.State);
            call(probe.Panel);
            Assert.True(Stack.StackPanels.Count(panel => panel == probe.Panel) <= 1);
            return probe.Panel.State;
        })));
        if (error != null)
            ExpectError(error);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_is_stacked_at_once_opens_unseen_a_frame_later_and_shows_in_the_next(bool ownCanvas)
    {
        var probe = Make("A", panel => _ = ownCanvas ? panel.Object.Add<Canvas>() : null);
        var panel = probe.Panel;
        panel.OnOpenAct += () => probe.Heard.Add("act");
        panel.OnHideAct += () => probe.Heard.Add("hide");
        OnAnyOpenBegin += _ => probe.Heard.Add($"begin:{Stack.Top()}");
        OnAnyOpenEnd += _ => probe.Heard.Add("end");
        OnAnyCloseBegin += _ => probe.Heard.Add($"begin:{Stack.Top()}");
        OnAnyCloseEnd += _ => probe.Heard.Add("end");
        Assert.Equal("init", Note());
        panel.Open();
        panel.WhileOpen.OnEnd(() => probe.Heard.Add("over"));
        Assert.Equal("act begin:A masked", Note());
        Frames(1);
        Assert.Equal("open masked", Note());
        Frames(1);
        Assert.Equal("refresh end seen", Note());
        Frames(1);
        Assert.Equal("seen exit", Note());
        Click(panel.ExitBtns[0]!);
        Assert.Equal("begin: over close end hide exit", Note());
        Assert.Equal(ownCanvas, panel.Object.Active);

        string Note()
        {
            bool seen = panel.Object.Active && panel.Object.Get<Canvas>() is not { Enabled: false };
            string?[] notes =
            [
                .. probe.Heard, UI.GlobalMask!.Active ? "masked" : null, seen ? "seen" : null,
                panel.State > PanelState.Opening && panel.ExitBtns[0]!.Enabled ? "exit" : null,
            ];
            probe.Heard.Clear();
            return string.Join(" ", notes.OfType<string>());
        }
    }

    [Fact]
    public void A_failing_module_is_logged_and_the_window_still_opens_and_closes()
    {
        var probe = Make("A", panel => panel.handlers.Add(panel.Object.Add<Broken>()));
        probe.Panel.closeType = CloseType.Destroy;
        probe.Panel.Open();
        Settle();
        Click(probe.Panel.ExitBtns[0]!);
        Assert.Equal(["init", "open", "refresh", "close"], probe.Heard);
        Assert.False(probe.Exists());
        foreach (string step in (string[])["init", "open", "work", "refresh", "close"])
            ExpectError($"broken {step}");
    }

    [Fact]
    public void A_double_click_counts_once_when_the_first_closes_the_window()
    {
        var probe = Opened(Make("A"));
        var button = probe.Panel.ExitBtns[0]!;
        int bought = 0;
        button.Clicked += () => bought++;
        probe.Work = new TaskCompletionSource().Task;
        Click(button);
        Click(button);
        Assert.Equal(1, bought);
    }

    [Fact]
    public void A_window_that_a_listener_opens_again_as_it_goes_lives_on()
    {
        var probe = Opened(Make("A", panel => panel.closeType = CloseType.Destroy));
        probe.Panel.OnHideAct += () => probe.Panel.Open();
        probe.Panel.Close();
        Settle();
        Assert.Equal(("A", PanelState.Opened), (Stacked, probe.Panel.State));
    }

    [Theory]
    [InlineData(AnimType.Scale, AnimType.Fade)]
    [InlineData(AnimType.Fade, AnimType.MoveFromTop)]
    [InlineData(AnimType.MoveFromBottom, AnimType.Scale)]
    public void Animations_run_while_time_stands_still_and_always_end_in_the_same_pose(AnimType open, AnimType close)
    {
        Clocks.Scale = 0;
        var panel = Make("A", one =>
        {
            one.closeBtnShowTime = .5f;
            one.Object.Add(new Panel_QuickAnim { open_anim_type = open, close_anim_type = close });
        }).Panel;
        for (int round = 0; round < 2; round++)
        {
            panel.Open();
            Frames(11);
            Assert.Equal(PanelState.Opening, panel.State);
            Frames(3);
            Assert.Equal((PanelState.Opened, Vector2.Zero, Vector2.One, 1f),
                (panel.State, panel.Object.LocalPosition, panel.Object.LocalScale, panel.CG.Alpha));
            Click(panel.ExitBtns[0]!);
            Play(.5);
            Assert.Equal(PanelState.Opened, panel.State);
            Click(panel.ExitBtns[0]!);
            Assert.Equal(PanelState.Closing, panel.State);
            Frames(13);
            Assert.Equal(PanelState.Closed, panel.State);
        }
    }

    [Fact]
    public void Work_that_never_ends_does_not_keep_the_window_for_ever()
    {
        var probe = Make("A");
        probe.Work = new TaskCompletionSource().Task;
        probe.Panel.Open();
        Play(11, framesPerSecond: 10);
        ExpectError("is still Opening");
        Click(probe.Panel.ExitBtns[0]!);
        Play(11, framesPerSecond: 10);
        ExpectError("is still Closing");
        Assert.False(probe.Object.Active);
    }

    private sealed class Broken : UIPanelModule
    {
        public override void OnInit() => throw new InvalidOperationException("broken init");

        public override void OnOpen() => throw new InvalidOperationException("broken open");

        public override async Task OnOpenSync()
        {
            await Wait.Frames(3);
            throw new InvalidOperationException("broken work");
        }

        public override void RefreshView() => throw new InvalidOperationException("broken refresh");

        public override void OnClose() => throw new InvalidOperationException("broken close");
    }
}
