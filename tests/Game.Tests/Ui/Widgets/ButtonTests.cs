/*
 * Tests FuncButton as its template builds it, and a bare UniqButton for long presses. xUnit
 * creates the class anew for each test, so the constructor gives each one a fresh button and a
 * click count of zero. Tests act through pointer helpers and then read clicks, sizes or looks.
 */
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Tests.Ui.Widgets;

public sealed class ButtonTests : WidgetTest
{
    private readonly FuncButton button;
    private int clicks;

    public ButtonTests()
    {
        button = Put("Widgets/FuncButton").Get<FuncButton>()!;
        button.AddListener(() => clicks++);
        Frames(1);
    }

    /// <summary>
    /// Both calls on the button show the price, yet the caption ends at .75 of its size and not at
    /// .75 * .75. The copy is made while shrunk and must still know the plain size, to which hiding
    /// the price returns it.
    /// </summary>
    [Fact]
    public void A_price_shrinks_the_caption_once_also_in_a_copy()
    {
        var plain = (button.mainText.FontSize, button.mainContent.Size.Y);
        button.ShowSpendItem(Sprites.Get("jewel"), "30");
        button.SetSubText("40", ColorHelper.text_red);
        var copy = button.Copy(button.Object.Parent);
        copy.SetSubText("50");

        Assert.Equal((plain.FontSize * .75f, plain.Y * .75f), (copy.mainText.FontSize, copy.mainContent.Size.Y));
        Assert.Equal(("40", "50"), (button.spendItem.countT.Text, copy.spendItem.countT.Text));
        Assert.True(copy.spendItem.countT.IsRunning);
        copy.HideSubContent();
        copy.async_SetSubText("60");
        Assert.Equal(plain, (copy.mainText.FontSize, copy.mainContent.Size.Y));
    }

    [Fact]
    public void Only_the_last_action_runs_also_when_grey_but_not_while_it_cools_down()
    {
        // Replaces the constructor's listener: the later click gives 10, where two listeners would
        // give 11.
        button.AddListener(() => clicks += 10);
        button.SetGray(true);
        // With scaled time halted, the cooldown of 2 seconds has to run out in unscaled time.
        Clocks.Scale = 0;
        button.SetInnerCD(2);
        Click(button);
        Assert.Equal(0, clicks);

        Play(2);
        Click(button);
        Assert.Equal((10, Look.Grey), (clicks, button.bgImg.Look));
        button.SetSubText("30");
        Assert.Equal(Look.Grey, button.spendItem.icon.Look);
    }

    [Fact]
    public void A_held_button_repeats_until_it_is_out_of_use_and_comes_back_to_its_size()
    {
        button.Object.Add<LongPress>();
        Hold(PlaceOf(button));
        Play(.45);
        Assert.Equal(0, clicks);
        Play(.6);
        Assert.Equal(3, clicks);

        // One frame out of use ends the repeats for good. The second held afterwards and the
        // release together add a single click, from 3 to 4.
        button.button.Interactable = false;
        Frames(1);
        button.button.Interactable = true;
        Play(1);
        LetGo();
        Play(.3);
        Assert.Equal((4, 1), (clicks, button.Object.LocalScale.X));
    }

    [Fact]
    public void A_long_press_repeats_ever_faster_and_is_no_click()
    {
        var held = Boxed(200, 200).Add<Image>().Object.Add<UniqButton>();
        List<double> times = [];
        held.OnLongPress += () => times.Add(Clocks.Now);
        held.Clicked += () => clicks++;
        Click(held);
        Hold(PlaceOf(held));
        Play(2.5);
        LetGo();

        // The one click is the short press; letting go after a long press adds none.
        Assert.Equal(1, clicks);
        Assert.InRange(times[1] - times[0], .15, .2);
        Assert.InRange(times[^1] - times[^2], .06, .08);
    }
}
