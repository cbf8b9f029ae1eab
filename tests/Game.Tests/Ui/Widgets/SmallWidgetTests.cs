/*
 * Covers small parts of the interface, one test each: effect texts, property rows, steppers, a
 * reward bar, timed events, sprite animation, text fitting and outlines. Widgets with a template
 * are loaded through Put, while plain components are added to a rectangle from Boxed and set up in
 * code. The tests share no state of their own.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Behaviours;
using Kelvory.Game.Ui.Properties;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Tests.Ui.Widgets;

public sealed class SmallWidgetTests : WidgetTest
{
    /// <summary>
    /// Halves are rounded to the even neighbour: 12.5 becomes 12 and 37.5 becomes 38. The third
    /// type turns the sign to minus, and without a type the number is shortened, 1500 to 1.50K.
    /// </summary>
    [Theory]
    [InlineData(.125, "百分比", "+12%")]
    [InlineData(.375, "百分比", "+38%")]
    [InlineData(.5, "负数百分比", "-50%")]
    [InlineData(3, "秒", "+3.0s")]
    [InlineData(1500, "", "+1.50K")]
    public void An_effect_reads_as_its_show_type_says(double value, string type, string text) =>
        Assert.Equal(text, EffectCfgTool.ParamShow(value, type));

    [Fact]
    public void Property_rows_are_used_again_and_hide_what_is_empty()
    {
        var list = Put("Gallery/Actions").GetBelow<PropertyItemContent>()!;
        list.Clear();
        var first = list.Show("a", "1", Sprites.Get("coin"));
        var second = list.Show("b", "2");
        first.Hide();
        // GetItem counts only the rows on show, so hiding the first moves the second to index 0.
        Assert.Same(second, list.GetItem(0));

        list.Clear();
        // After Clear the same row object is handed out again, so what it showed before must not
        // linger: the empty name and the missing sprite switch their parts off.
        Assert.Same(first, list.Show("", "3"));
        Assert.Equal((false, false, "3"), (first.icon!.IsRunning, first.nameT!.IsRunning, first.valeuT!.Text));
        Assert.Null(list.GetItem(1));
    }

    [Fact]
    public void A_stepper_goes_round_or_hides_the_button_that_leads_nowhere()
    {
        var steppers = Put("Gallery/Actions").AllBelow<SelectUI>();
        var (round, straight) = (steppers[0], steppers[1]);
        Frames(1);
        Click(round.subBtn);
        Click(straight.subBtn);
        // The round stepper goes back to 98, and one step on from there gives 0, so these are its
        // two ends. The straight one has reached its lowest entry and loses the button that leads
        // further down.
        Assert.Equal(("98", "Low"), (round.descT.Text, straight.descT.Text));
        Assert.Equal((false, true), (straight.subBtn.IsRunning, straight.addBtn.IsRunning));
        Click(round.addBtn);
        Assert.Equal("0", round.descT.Text);
    }

    [Fact]
    public void A_reward_can_be_claimed_only_when_the_bar_has_run_to_its_last_step()
    {
        var bar = Put("Widgets/CountRewardSlider").Get<CountRewardSlider>()!;
        bar.Init(5, new(2, 50), () => { });
        // Steps count from 1, so 3 of 5 is (3 - 1) / (5 - 1) = .5. Although canReward is passed as
        // true, the bar refuses it before the last step.
        bar.SetData(3, canReward: true, anim: false);
        Assert.Equal((.5f, false, Look.Grey), (bar.slider.Value, bar.canReward, bar.rewardUI.img!.Look));
        bar.SetData(5, canReward: true, anim: true);
        Settle();
        Assert.Equal((1, true, Look.Normal), (bar.slider.Value, bar.canRewardEffect.Active, bar.rewardUI.img.Look));
    }

    [Fact]
    public void Timed_events_come_once_or_again_and_again()
    {
        UIFunctions.AutoExcute once = new() { delay = 1 }, again = new() { delay = .5f, loop = true, loop_delay = .5f };
        string heard = "";
        once.Event += () => heard += "o";
        again.Event += () => heard += "a";
        Boxed(1, 1).Add<UIFunctions>().autoExcutes = [once, again];
        // "a" is heard at .5, 1 and 1.5 seconds and "o" at 1, just after the second "a"; the next
        // "a", at 2, falls outside.
        Play(1.7);
        Assert.Equal("aaoa", heard);
    }

    [Fact]
    public void Sprites_follow_each_other_by_frames_and_begin_anew()
    {
        var image = Boxed(1, 1).Add<Image>();
        Sprite[] sprites = [Sprites.Get("coin"), Sprites.Get("jewel")];
        image.Object.Add(new SpriteAnim { image = image, sprites = sprites, frame_gap = 3, enableAutoPlay = true });
        string shown = "";
        for (int frame = 0; frame < 6; frame++)
        {
            Frames(1);
            shown += Array.IndexOf(sprites, image.Sprite);
        }

        // The first change comes with the third frame, and from then on one comes each three
        // frames, back to the first sprite after the last.
        Assert.Equal("001110", shown);
    }

    [Fact]
    public void A_fitted_text_takes_the_largest_size_that_its_limits_allow()
    {
        var label = Boxed(10, 10, Boxed(500, 120)).Add<Label>();
        label.Text = string.Join(' ', Enumerable.Repeat("word", 16));
        label.Object.Add(new TextSizeFitter
        {
            Horizontal = Fit.Preferred,
            Vertical = Fit.Preferred,
            m_VerticalRangeMaxedChangeFontSize = true,
            xMaxValue = 400,
            yMaxType = TextSizeFitter.SizeType.ByParent,
            yMaxValue = -20,
        });
        // The height limit is the parent's 120 less 20, so 100. One size larger must exceed it,
        // which shows that the size found is the largest.
        Frames(1);
        Assert.Equal((400, true), (label.Box.Size.X, label.Fits));
        Assert.InRange(label.Box.Size.Y, 50, 100);
        label.FontSize++;
        Assert.True(label.PreferredSize.Y > 100);

        label.Text = "word";
        Frames(1);
        // The fitter chooses anew for a short text, whatever size was set by hand before.
        Assert.Equal(40, label.FontSize);
    }

    [Fact]
    public void An_outlined_triangle_grows_with_its_picture_and_remembers_its_glyph()
    {
        Vector2[] places = [new(0, 0), new(0, 8), new(8, 8), new(1, 1)];
        OutlineMesh.Vertex[] corners = [.. places.Select(at => new OutlineMesh.Vertex(at, at / 8))];
        OutlineMesh.ModifyMesh(corners, 2, Color.Red);
        // The three corners of the triangle move outwards by 2. The fourth vertex completes no
        // triangle and stays where it was.
        Assert.Equal([new(-2, -2), new(-2, 10), new(10, 10), new(1, 1)], corners.Select(one => one.Position));
        // Uv moves along with the position, from 0 to -.25 at the first corner, so the picture
        // keeps its scale; Glyph keeps the bounds from before the growth.
        Assert.All(corners, one => Assert.Equal(one.Position / 8, one.Uv));
        Assert.Equal(Rect.Whole, corners[2].Glyph);
    }
}
