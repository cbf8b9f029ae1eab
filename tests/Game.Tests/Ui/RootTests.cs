/*
 * Checks the services that the root of the interface offers to all windows: making and reusing
 * them, the mask over the screen, button effects, red dots, layout requests and the geometry of
 * places and rectangles. The tests stand alone. Most build small windows with the helpers of the
 * base class, change one thing, let frames pass and read the result from the scene. Where timing
 * matters, Play moves the clock by a known amount and the expected values follow from it.
 */
using System.Numerics;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.Tests.Ui;

public class RootTests : WindowTest
{
    [Theory]
    [InlineData(UIPanel.CloseType.Hide, 1)]
    [InlineData(UIPanel.CloseType.Destroy, 2)]
    public void A_kept_window_is_used_again_and_any_other_is_made_anew(UIPanel.CloseType closeType, int instances)
    {
        // The model serves as the prefab and is closed before the first Open, so its closeType
        // decides whether it is used again.
        var model = Model<Probe>("A");
        model.Panel.closeType = closeType;
        UI.Res.all_prefab.Add(model.Object);
        UI.Close<Probe>();
        Frames(1);
        UI.Open<Probe>();
        // Open is called twice, but Heard below has one init, one open and one refresh: a window
        // that is already open only moves to the new layer.
        var last = UI.Open<Probe>(UILayer.front)!;
        Settle();
        Assert.Equal(instances, UI.Object.AllBelow<Probe>().Count);
        Assert.Equal(("MainUI/canvas/front/A", last), (last.Object.Path, UI.Find<Probe>()));
        UI.Close<Probe>();
        Assert.Equal(["init", "open", "refresh", "close"], last.Heard);

        // A type without a prefab gives null and two logged errors, not an exception.
        Assert.Null(UI.Open<Constant>());
        ExpectError("PopupPanelDic 找不到 类型");
        ExpectError("PanelPrefabDic中没有找到Constant对应的prefab");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_window_without_a_way_out_is_closed_also_while_it_is_hidden_or_opening(bool isHidden)
    {
        var waiting = UI.Open<WaitingContent>()!;
        // When hidden, the window has finished opening and lies under a full-screen one. Otherwise
        // Close comes while it is still opening, with no frame in between.
        if (isHidden)
        {
            Settle();
            Opened(Make("Full", FullScreen));
        }

        UI.Close<WaitingContent>();
        Settle();
        Assert.Equal(UIPanel.PanelState.Closed, waiting.Panel.State);
    }

    [Fact]
    public void An_automatic_window_is_made_once_and_kept()
    {
        var model = Model<Constant>("Home");
        model.Panel.closeType = UIPanel.CloseType.Destroy;
        UI.Res.all_prefab.Add(model.Object);
        var holder = new AutoPanel<Constant>();
        // Reading Module makes the window. Although its closeType is Destroy, the same module must
        // be found after closing, and its name shows that it is a copy of the model.
        Opened(holder.Module).Panel.Close();
        Frames(1);
        Assert.Equal(("Home(Clone)", holder.Module), (holder.Panel.Object.Name, UI.Find<Constant>()));
    }

    [Theory]
    [InlineData(1, .5)]
    [InlineData(0, 3)]
    public void The_mask_blocks_clicks_and_always_ends_by_itself(float timeScale, double seconds)
    {
        var probe = Opened(Make("A"));
        Clocks.Scale = timeScale;
        UI.SetGlobalMask(true, .3f);
        // The mask is asked for .3 seconds. At normal speed it still blocks at .4 and is gone at
        // .5; with time standing still it blocks at 2.9 and is gone at 3, so it cannot depend on
        // scaled time alone.
        Play(seconds - .1);
        Click(probe.Panel.ExitBtns[0]!);
        Assert.Equal("A", Stacked);
        Play(.1);
        Click(probe.Panel.ExitBtns[0]!);
        Assert.Equal("", Stacked);
    }

    [Fact]
    public void A_window_that_opens_does_not_end_the_mask_of_another_owner()
    {
        // Ten frames of another window opening must leave this mask up, and only the call with the
        // same owner takes it down.
        UI.SetGlobalMask(true, owner: this);
        Make("A").Panel.Open();
        Frames(10);
        Assert.True(UI.GlobalMask!.Active);
        UI.SetGlobalMask(false, owner: this);
        Assert.False(UI.GlobalMask.Active);
    }

    [Theory]
    [InlineData(true, true, "", "ui_popup_common_click")]
    [InlineData(false, true, "ui_box_open", "ui_box_open")]
    [InlineData(true, false, "", null)]
    public void Buttons_and_their_copies_give_way_and_sound_unless_told_otherwise(bool anim, bool audio, string name,
        string? expected)
    {
        // The config goes on the original before it is copied, so the copy proves that the
        // settings are carried over. An empty name with sound switched on gives the common click.
        var panel = Opened(Make("A", one => one.ExitBtns[0]!.Object.Add(new PanelButtonConfig
        {
            use_click_anim = anim,
            use_click_audio = audio,
            click_audio_name = name,
        }))).Panel;
        var copy = panel.ExitBtns[0]!.Copy(panel.Object);
        // Mirrored, so that the press must scale by .95 and keep the sign: -1 becomes -.95.
        copy.Object.LocalScale = new Vector2(-1, 1);
        string? played = null;
        Sounds.Played += sound => played = sound;
        Hold(PlaceOf(copy));
        Settle();
        Assert.Equal(anim ? -.95f : -1, copy.Object.LocalScale.X, .001f);
        // Disabled while still held down: it must return to its full size all the same and not
        // stay pressed.
        copy.Interactable = false;
        LetGo();
        Settle();
        Assert.Equal((-1, expected), (copy.Object.LocalScale.X, played));
    }

    [Fact]
    public void A_target_has_one_red_dot_of_each_kind_made_when_it_is_first_needed()
    {
        var target = Opened(Make("A")).Panel.ExitBtns[0]!.Object;
        // Switching off or counting zero makes no dot where none exists.
        UI.SetRedpoint(target, false);
        UI.SetRedpoint(target, 0);
        Assert.Empty(target.Children);
        UI.SetRedpoint(target, true, Archor.Top, new Vector2(5, 7));
        UI.SetRedpoint(target, false, Archor.Top, new Vector2(5, 7));
        // Still one child after switching on and off: the dot is kept and made invisible by its
        // alpha.
        var dot = Assert.Single(target.Children);
        Assert.Equal((new Vector2(5, 7), 0), (dot.Box!.AnchoredPosition, dot.CG().Alpha));

        // A destroyed dot is replaced at the next call. The plain dot and the counting one are
        // separate children, hence two; counts above 99 are shown as "99+".
        dot.DestroyNow();
        UI.SetRedpoint(target, true);
        foreach (var (count, text) in new[] { (5, "5"), (99, "99"), (100, "99+") })
        {
            UI.SetRedpoint(target, count);
            Assert.Equal((2, text), (target.Children.Count, target.GetBelow<Label>()!.Text));
        }
    }

    [Fact]
    public void Requests_for_a_layout_are_refused_until_they_have_paused_for_a_second()
    {
        var hidden = Make("A");
        var fitter = hidden.Object.Add(new SizeFitter { Horizontal = Fit.Preferred });
        var element = hidden.Object.Add<LayoutElement>();
        // What counts is the pause since the last request, not since the last one that ran: after
        // .5 and .7 seconds, 1.2 have passed since the first, yet the third is refused. The fourth
        // comes after 1.2 quiet seconds and runs. A request for once needs no pause the first time
        // and is refused the second time, even after two seconds.
        foreach (var (pause, once, runs) in new[]
        {
            (2, false, true), (.5, false, false), (.7, false, false), (1.2, false, true),
            (0, true, true), (2, true, false),
        })
        {
            Play(pause);
            // The new width reaches the rectangle only if the layout has run, which makes each
            // refusal visible.
            element.PreferredWidth += 10;
            hidden.SetDirty(fitter, forOnce: once);
            Frames(1);
            Assert.Equal(runs, hidden.RT.Size.X == element.PreferredWidth);
        }
    }

    // The rectangle reaches from (-100, -50) to (100, 50).
    [Theory]
    [InlineData(0, 0, false, 0, 0)]
    [InlineData(50, 0, false, 100, 0)]
    [InlineData(0, 80, true, 0, 50)]
    [InlineData(-400, 100, true, -100, 25)]
    [InlineData(100, -100, true, 50, -50)]
    public void A_place_is_pulled_towards_the_centre(float x, float y, bool outside, float borderX, float borderY)
    {
        // The result lies where the line from the centre through the point meets the border. For
        // (-400, 100) the factor is the smaller of 100/400 and 50/100, which gives (-100, 25). A
        // point inside is moved outwards in the same way, (50, 0) to (100, 0), and the centre
        // stays where it is.
        bool result = UIManager_template.PointClampInRect(new Rect(-100, -50, 200, 100), new Vector2(x, y), out var at);
        Assert.Equal((outside, new Vector2(borderX, borderY)), (result, at));
    }

    [Fact]
    public void Head_displays_count_in_map_units()
    {
        // One map unit is 80 canvas units from the middle at 540: 540 - 9.25 * 80 = -200. That is
        // within a margin of 300 beyond the edge, but not within 100.
        var head = new SceneObject("head", UI.headUIRoot) { Position = new Vector2(-9.25f, 0) };
        Assert.Equal(new Vector2(-200, 960), UI.WorldToCanvas(head.Position));
        Assert.Equal((true, false), (UI.IsInScreen(head, 300), UI.IsInScreen(head, 100)));
    }

    [Theory]
    [InlineData(Archor.Center, 540, 960)]
    [InlineData(Archor.RightBottom, 550, 50)]
    [InlineData(Archor.LeftTop, 530, 1870)]
    [InlineData(Archor.Top, 545, 1870)]
    public void A_stretched_rectangle_keeps_its_size_at_every_preset(Archor preset, float x, float y)
    {
        var box = new SceneObject("box", UI.GetLayerRoot(UILayer.top)).Add<Box>();
        box.Full();
        box.SetRealSize(new Vector2(1060, 100));
        box.AnchoredPosition = new Vector2(5, 5);
        // The offset of 5 survives only along an axis that the preset leaves alone. On a canvas of
        // 1080 by 1920, Top gives x = 540 + 5 and y = 1920 - 50, while Center resets both and
        // LeftTop puts x at half the width, 530.
        box.SetArchor(preset);
        Assert.Equal(Rect.Around(new Vector2(x, y), new Vector2(1060, 100)), UIHelper.Position_Rect(box));
    }
}
