/*
 * Checks how a figure plays skeleton animations: when its cues and events come, what survives a
 * change of skin or skeleton, and what is seen on the screen. Stand puts a figure on the stage and
 * Listen writes its events into one list, which the tests compare as a sentence. Time moves by
 * running the loop or by calling Advance directly. Pictures are judged by the pixels that Coverage
 * finds in a capture of a quarter of the size.
 */
using Kelvory.Engine.Animation;
using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Animation;

public class FigureTests : LoopTest
{
    private readonly List<string> said = [];

    private string Said => string.Join(' ', said);

    [Theory]
    [InlineData(60, 1)]
    [InlineData(4, 1)]
    [InlineData(4, 16)]
    [InlineData(20, .5)]
    public void Cues_come_once_a_lap_and_in_order_at_any_frame_rate_and_speed(int framesPerSecond, float speed)
    {
        var figure = Listen(Stand("instructor_3"));
        figure.Speed = speed;
        figure.Play("Attack_Skill");
        // Drops the "+Attack_Skill" that Play has just caused, so that the sentence starts with
        // the first cue.
        said.Clear();
        float lap = figure.FindMotion("Attack_Skill")!.Length / speed;
        Play(2.1 * lap, framesPerSecond);
        Assert.StartsWith("Hit0 Hit1 Hit2 done Hit0 Hit1 Hit2 done", Said);
        // Long frames overshoot the 2.1 laps asked for, so the number of laps is taken from the
        // clock. At 4 frames a second and speed 16, one frame moves the motion on by 4 seconds and
        // may have to tell several cues.
        Assert.Equal((int)(Clocks.Now / lap), said.Count(word => word == "done"));
    }

    [Fact]
    public void What_a_listener_plays_replaces_the_rest_and_a_running_loop_is_not_restarted()
    {
        var figure = Listen(Stand("instructor_3"));
        // Runs after the recorder that Listen added, so Hit0 is written down before the change to
        // Idle.
        figure.Cued += _ => figure.Play("Idle");
        figure.Play("Attack_Skill", loop: false);
        // With scaled time standing still, the two calls of Advance alone move the figure, and the
        // five frames below add nothing.
        Clocks.Scale = 0;
        // Five seconds would reach the later cues too, but Hit0 makes the listener play Idle, and
        // the rest of the step is dropped: Idle starts at 0 and stands at .25 after the next call.
        figure.Advance(5);
        figure.Advance(.25f);
        figure.Play("Idle");
        Frames(5);
        Assert.Equal("+Attack_Skill Hit0 -Attack_Skill +Idle", Said);
        Assert.Equal(.25f, figure.Time);
    }

    [Fact]
    public void A_single_run_rests_at_its_end_until_it_is_shown_again()
    {
        var model = new SceneObject("effect").Add<Figure>();
        (model.Animation, model.Loops, model.Skeleton) = ("Play", false, "guide_finger");
        // The model is set up off the stage and then copied onto it. Neither showing writes a
        // "+Play", so the sentence holds nothing but the ends of the runs.
        var figure = Listen(model.Copy(Stage.Add(new SceneObject("map"))));
        Play(10, 10);
        Assert.Equal(("done", false), (Said, figure.IsPlaying));
        figure.Object.Active = false;
        figure.Object.Active = true;
        Play(10, 10);
        Assert.Equal("done done", Said);
    }

    [Fact]
    public void The_animation_goes_on_in_another_skin_and_starts_anew_on_another_skeleton()
    {
        var figure = Stand("age2_zs", "Walk");
        Play(.2);
        figure.Skin = "Lv_01_2";
        Play(.1);
        Assert.Equal(.3, figure.Time, .02);
        figure.Skeleton = "instructor_1";
        Play(.1);
        Assert.Equal(("Walk", true), (figure.Animation, figure.IsPlaying));
        // The new skeleton has a Walk too, but time counts from its arrival: .1, not .4.
        Assert.Equal(.1, figure.Time, .02);
    }

    [Fact]
    public void Slots_mirroring_and_points_show_in_the_picture()
    {
        var figure = Stand("fight_ss", "Idle");
        figure.Object.LocalScale = new(4);
        var (whole, fire) = (Coverage.OfScreen(), figure.FindPoint("fire")!.Value);
        // Both sides are heights above the lower edge in screen units. The picture counts y
        // downwards at a quarter of the size, hence the factor 4; the tolerance of 16 is four of
        // its pixels.
        Assert.Equal(Screen.Height / 2 + figure.FindPoint("top")!.Value.Y * Camera.UnitsPerMapUnit,
            Screen.Height - whole.Min(pixel => pixel.Y) * 4, 16f);
        figure.Mirrored = true;
        // Mirroring turns the picture about its middle column, so a right edge at 180 becomes a
        // left edge at 90.
        Assert.Equal(270 - whole.Max(pixel => pixel.X), Coverage.OfScreen().Min(pixel => pixel.X), 2f);
        Assert.Equal(fire with { X = -fire.X }, figure.FindPoint("fire"));
        figure.SetSlotAlpha("hat", 0);
        figure.SetSlotAlpha("武器", 0);
        // Hiding two slots must cost at least 200 pixels, yet leave at least half of the figure.
        Assert.InRange(Coverage.OfScreen().Count, whole.Count / 2, whole.Count - 200);
    }

    [Theory]
    [InlineData("nobody", "", "Idle", "no figure \"nobody\"")]
    [InlineData("age2_zs", "silk", "Idle", "no skin \"silk\"")]
    [InlineData("age2_zs", "", "Dance", "no animation \"Dance\"")]
    public void What_is_missing_is_logged_once_and_something_is_seen(string name, string skin, string play, string line)
    {
        Stand(name, play).Skin = skin;
        // A second figure with the same fault must not bring a second line.
        Stand(name, play).Skin = skin;
        Frames(3);
        Assert.NotEmpty(Coverage.OfScreen());
        ExpectError(line);
    }

    [Fact]
    public void Every_animation_of_every_figure_is_drawn_with_pictures_that_exist()
    {
        var figure = Stand("");
        // A null surface throws its pixels away, so the figures go through the drawing code
        // without the cost of painting.
        using var surface = SKSurface.CreateNull(54, 96);
        Assert.NotEmpty(SkeletonBook.Names);
        foreach (string name in SkeletonBook.Names)
        {
            figure.Skeleton = name;
            foreach (var skin in figure.Data!.Skins)
            {
                figure.Skin = skin.Name;
                foreach (var (animation, motion) in skin.Motions)
                {
                    Assert.True(figure.Play(animation));
                    figure.Advance(motion.Length * .4f);
                    Screen.Draw(surface.Canvas);
                }
            }
        }
    }

    private static Figure Stand(string skeleton, string animation = "")
    {
        var figure = Stage.Add(new SceneObject("figure")).Add<Figure>();
        (figure.Skeleton, figure.Animation) = (skeleton, animation);
        return figure;
    }

    /// <summary>
    /// Writes a bare word for a cue, "+" for a beginning, "-" for an ending and "done" for a
    /// completed run. It returns the figure it was given, so it can wrap the call that makes one.
    /// </summary>
    private Figure Listen(Figure figure)
    {
        figure.Cued += said.Add;
        figure.Began += name => said.Add($"+{name}");
        figure.Ended += name => said.Add($"-{name}");
        figure.Completed += _ => said.Add("done");
        return figure;
    }
}
