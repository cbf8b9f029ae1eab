/*
 * Runs TweenAnims and TweenPitch records against real scene objects and reads scale, alpha or
 * viewport after a measured time. The first test drives a TweenAnims directly, the second through
 * the opening of a window, and the last two initialise single records without a list around them.
 * Growth supplies the scaling record for the first two, whose expected numbers follow from its
 * duration of .4 and its linear ease.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;
using Kelvory.Engine.Ui;
using Kelvory.Game.Ui.Animations;
using Kelvory.Game.Ui.Modules;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

public class TweenAnimsTests : WindowTest
{
    /// <summary>
    /// At speed 2, .3 seconds cover .6 of the timeline. Less the delay of .5, that is .1 of .4, a
    /// quarter of the way: 1.5 when growing from 1 to 3, and 2.5 when isFrom runs from 3 to 1.
    /// Three loops change nothing here, as the first is still running.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 1.5f)]
    [InlineData(true, 1, 2.5f)]
    [InlineData(true, 3, 2.5f)]
    public void A_play_waits_for_the_first_frame_and_stopping_it_restores_the_rest(bool from, int loops, float midway)
    {
        var model = new SceneObject("icon") { Active = false };
        model.Add<TweenAnims>().anims = [Growth(model, from, loops)];
        var anims = Stage.Add(model.Copy()).Get<TweenAnims>()!;
        anims.Play(extraDelay: .5f, speed: 2);
        Frames(1);
        // Duration counts the delay and all loops but not the speed: .9 for one loop, 1.7 for
        // three.
        Assert.Equal(.5f + loops * .4f, anims.Duration, .001f);
        Play(.3);
        Assert.Equal(midway, anims.Object.LocalScale.X, .01f);
        anims.Play();
        Play(.1);
        anims.Stop();
        Assert.Equal((Vector2.One, false), (anims.Object.LocalScale, Tweens.IsPlaying(anims.Object)));
    }

    [Fact]
    public void A_window_takes_its_starting_pose_unseen_and_is_opened_when_its_list_has_played()
    {
        // Scaled time stands still, so the opening can finish only if it runs on unscaled time.
        Clocks.Scale = 0;
        var panel = Make("A", one =>
        {
            var anims = one.Object.Add<TweenAnims>();
            anims.anims = [Growth(one.Object, from: true, loops: 1)];
            one.Object.Add<Panel_TweenAnim>().open_anim = anims;
        }).Panel;
        panel.Open();
        Frames(1);
        // The window is still inactive after one frame but already has the scale of 3 from which
        // it shrinks.
        Assert.Equal((false, 3), (panel.Object.Active, panel.Object.LocalScale.X));
        // .35 is just short of the record's .4 seconds, and the next .1 goes past it.
        Play(.35);
        Assert.Equal(UIPanel.PanelState.Opening, panel.State);
        Play(.1);
        Assert.Equal((UIPanel.PanelState.Opened, 1), (panel.State, panel.Object.LocalScale.X));
    }

    /// <summary>
    /// Unset fades the CanvasGroup and Image the image. The object has no label, so Label changes
    /// nothing, and neither does an invalid record.
    /// </summary>
    [Theory]
    [InlineData(TweenPitch.TargetType.Unset, true, 0, 1)]
    [InlineData(TweenPitch.TargetType.Image, true, 1, 0)]
    [InlineData(TweenPitch.TargetType.Label, true, 1, 1)]
    [InlineData(TweenPitch.TargetType.Unset, false, 1, 1)]
    public void A_valid_record_fades_only_the_kind_of_target_that_it_names(
        TweenPitch.TargetType kind, bool valid, float groupAlpha, float imageAlpha)
    {
        var icon = Stage.Add(new SceneObject("icon"));
        var (group, image) = (icon.Add<CanvasGroup>(), icon.Add<Image>());
        new TweenPitch
        {
            targetGO = icon,
            targetType = kind,
            isValid = valid,
            animationType = TweenPitch.AnimationType.Fade,
        }.Init(icon);
        Play(.2);
        Assert.Equal((groupAlpha, imageAlpha), (group.Alpha, image.Alpha));
    }

    [Fact]
    public void A_record_moves_the_viewport_of_its_target_and_keeps_its_tween_until_that_is_killed()
    {
        var (owner, camera) = (Stage.Add(new SceneObject("owner")), Stage.Add(new SceneObject("eye")).Add<Camera>());
        var record = new TweenPitch
        {
            targetGO = owner,
            target = camera,
            animationType = TweenPitch.AnimationType.CameraPixelRect,
            endValueRect = new Rect(0, 960, 540, 960),
        };
        record.Init(owner);
        var first = record.tween!;
        Play(.2);
        record.Init(owner);
        // The record gives pixels and the camera holds shares of the screen: 540 of 1080 across
        // and 960 of 1920 up are both .5.
        Assert.Equal(new Rect(0, .5f, .5f, .5f), camera.Viewport);
        Assert.Same(first, record.tween);

        // The second Init kept the first tween; only regenerating kills it and puts another in its
        // place.
        record.CreateTween(regenerate: true);
        Assert.False(first.IsAlive);
        Assert.NotNull(record.tween);
    }

    private static TweenPitch Growth(SceneObject target, bool from, int loops) => new()
    {
        targetGO = target,
        animationType = TweenPitch.AnimationType.Scale,
        optionalBool0 = true,
        endValueFloat = 3,
        duration = .4f,
        easeType = Ease.Linear,
        isFrom = from,
        loops = loops,
    };
}
