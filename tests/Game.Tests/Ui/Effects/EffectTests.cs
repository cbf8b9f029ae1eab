using System.Numerics;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Effects;

namespace Kelvory.Game.Tests.Ui.Effects;

public class EffectTests : GameTest
{
    private readonly SceneObject root;

    public EffectTests() => root = Stage.Add(new SceneObject("root"));

    [Fact]
    public void The_battle_banner_meets_leaves_and_starts_anew_when_played_again()
    {
        var banner = Templates.Load<BattleStartUIControl>("Widgets/BattleStart")!.Copy(UI.GetLayerRoot(UILayer.top));
        (bool, bool) Effects() => (banner._income_effect.Active, banner._outgoing_effect.Active);
        banner.Play();
        Play(.8);
        banner.Reset();
        banner.Play();
        Play(.1);
        Assert.Equal((false, false), Effects());
        Play(.8);
        Assert.Equal((true, false), Effects());
        Assert.Equal(banner._v._points[1].LocalPosition.X, banner._v.Object.LocalPosition.X, tolerance: .01f);
        Play(.2);
        Assert.Equal((false, true), Effects());
        Play(.2);
        Assert.Equal((false, false), Effects());
        Assert.Equal(banner._s._points[0].Position, banner._s.Object.Position);
        Assert.False(banner._s._icon_1.Active || banner._s._icon_2.Active);
    }

    [Fact]
    public void Lights_run_round_their_path_also_after_it_has_moved()
    {
        SceneObject At(float x) => new("point", root) { Position = new Vector2(x, 0) };
        var (a, b) = (At(0), At(0));
        root.Add(new UIFXlightMove
        {
            _targetPoint = [At(0), At(100)],
            B_startPoint = 1,
            _lightA = a,
            _lightB = b,
            particleA = a.Add<Particles>(),
            particleB = b.Add<Particles>(),
        });
        Play(1.5);
        root.Position = new Vector2(0, 500);
        Play(.8);
        Assert.InRange(a.LocalPosition.X, 68, 76);
        Assert.InRange(b.LocalPosition.X, 24, 32);
        Assert.Equal(0, a.LocalPosition.Y);
    }

    [Fact]
    public void A_wobble_comes_again_and_always_ends_upright()
    {
        root.Add<TweenAnimPunchR>();
        Play(1.4);
        Assert.Equal(0, root.LocalRotation);
        Play(.2);
        Assert.NotEqual(0, root.LocalRotation);
    }

    [Fact]
    public void Bound_objects_switch_along_and_an_offset_reaches_hidden_ones()
    {
        var (shown, hidden) = (new SceneObject("shown", root), new SceneObject("hidden", root));
        var picture = hidden.Add<Picture>();
        var owner = new SceneObject("owner", root);
        owner.Add(new BindShowOrHide { shows = [shown], hides = [hidden] });
        root.Add(new LayerOffset { offset = 7 });
        Frames(2);
        Assert.Equal((true, false, 7), (shown.Active, hidden.Active, picture.Order));
        owner.Active = false;
        Assert.Equal((false, true), (shown.Active, hidden.Active));
    }
}
