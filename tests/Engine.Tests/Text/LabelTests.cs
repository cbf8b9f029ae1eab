/*
 * Tests the text label by measuring and by drawing. Make puts a label of size 40 into a box on Ui;
 * most tests then compare PreferredSize, CaretAt or LineCount with sums of letter widths, and the
 * drawing tests call Shoot and look at single pixels. The coordinates of the layout are 1080 wide
 * whatever the width of the shot. RichText.Strip and Escape are checked against what the label
 * shows, so the two must agree on what a tag is.
 */
using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Tests.Drawing;
using Kelvory.Engine.Text;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Text;

public class LabelTests : DrawingTest
{
    // At size 40 a Chinese character is 40 wide.
    [Theory]
    [InlineData("一二三四五六七", 125, "一二三|四五六|七")]
    [InlineData("一二三，四五", 125, "一二|三，四|五")]
    [InlineData("一二（三）四", 125, "一二|（三）|四")]
    [InlineData("一二三1250四", 165, "一二三|1250四")]
    [InlineData("一……二", 155, "一……|二")]
    [InlineData("train more soldiers", 230, "train more |soldiers")]
    [InlineData("well-known", 150, "well-|known")]
    [InlineData("아군의 공격속도", 190, "아군의 |공격속도")]
    [InlineData("一\n\n二<br>三", 500, "一\n|\n|二<br>|三")]
    [InlineData("一二<sprite name=coin>30", 150, "一二|<sprite name=coin>30")]
    [InlineData("一二", 1, "一|二")]
    public void Lines_break_where_each_script_allows(string text, float width, string lines)
    {
        var label = Make(text, width);
        // Rebuilds the line breaks from the carets: y grows upward, so a caret lower than the one
        // before it begins a new line. At width 125 three letters take 120 and the fourth would
        // need 160. A comma may not begin a line, so in the second row it takes the letter before
        // it along.
        string broken = string.Concat(text.Select((letter, i) =>
            i > 0 && label.CaretAt(i).Max.Y < label.CaretAt(i - 1).Max.Y ? $"|{letter}" : $"{letter}"));
        Assert.Equal(lines, broken);
    }

    [Theory]
    [InlineData("一<size=20>二</size>三", 100, "一二三")]
    [InlineData("<size=50%>一<size=80>二</size>三", 120, "一二三")]
    [InlineData("<color=red>一<color=#00ff00>二", 80, "一二")]
    [InlineData("一</color></size>二", 80, "一二")]
    public void Tags_nest_and_may_stay_open(string text, float width, string plain)
    {
        // Widths add up per letter: 40 + 20 + 40 = 100 in the first row. In the second, 50% of 40
        // gives 20, then 80, and the closing tag returns to 20, which makes 120. A closing tag
        // without an opening one takes no room.
        Assert.Equal(width, Make(text).PreferredSize.X, .01f);
        Assert.Equal(plain, RichText.Strip(text));
    }

    [Theory]
    [InlineData("a < b > c")]
    [InlineData("<color=nothing>x<size=-3><>")]
    [InlineData("<size=900>big<sprite name=coin><br>", true)]
    public void What_is_no_tag_or_was_escaped_is_shown(string text, bool escaped = false)
    {
        var plain = Make(text);
        // With Rich off the text is laid out as typed, so equal sizes mean that the rich label
        // swallowed none of it as a tag.
        plain.Rich = false;
        string shown = escaped ? RichText.Escape(text) : text;
        Assert.Equal(plain.PreferredSize, Make(shown).PreferredSize);
        Assert.Equal(text, RichText.Strip(shown));
    }

    [Fact]
    public void Best_fit_takes_the_largest_size_that_fits_and_says_when_none_does()
    {
        var label = Make("一二三四五六", 150, 40);
        // The width is that of one unbroken line, 6 * 40 = 240, while the height is that of the
        // two lines of 48 into which a width of 150 breaks it.
        Assert.Equal(0, Vector2.Distance(new Vector2(240, 96), label.PreferredSize), .01f);
        Assert.False(label.Fits);

        label.BestFit = true;
        // At 25 six letters fill the 150 exactly. At 26 they need 156 and a second line, for which
        // a height of 40 is too little.
        Assert.Equal((25, 1, true), (label.ShownFontSize, label.LineCount, label.Fits));
        label.Box.Size = new Vector2(150, 90);
        Assert.Equal((40, 2), (label.ShownFontSize, label.LineCount));
        label.Text = "Administrator";
        // A single word is made smaller until it fits on one line, not broken.
        Assert.Equal((1, true), (label.LineCount, label.Fits));
        label.Box.Size = new Vector2(40, 900);
        // When even the smallest size is too wide, that size is shown and Fits tells of it.
        Assert.Equal((label.MinFontSize, false), (label.ShownFontSize, label.Fits));
    }

    [Theory]
    [InlineData(TextAlign.TopLeft, -200, 100)]
    [InlineData(TextAlign.Center, -40, 48)]
    [InlineData(TextAlign.BottomRight, 120, -4)]
    public void Carets_follow_the_alignment_and_lead_back_to_their_index(TextAlign align, float x, float top)
    {
        var label = Make("一二\n三", 400, 200);
        label.Align = align;
        Assert.Equal(0, Vector2.Distance(new Vector2(x, top), label.CaretAt(0).Max), .01f);
        for (int i = 0; i <= label.Text.Length; i++)
            Assert.Equal(i, label.IndexAt(label.CaretAt(i).Center + new Vector2(9, 0)));
    }

    [Fact]
    public void Letters_are_drawn_in_their_colours_with_an_outline_that_is_heavier_below()
    {
        var label = Make("一<color=#00ff00>一", 1000, 400);
        (label.FontSize, label.Color, label.Outlined, label.OutlineColor) = (200, Color.Red, true, new Color(0, 0, 1));
        Shoot(540);
        // Two letters of 200 centred in a box of 1000 have their middles at 400 and 600.
        Expect("#f00", 400, 208);
        Expect("#0f0", 600, 208);
        // Counts the blue rows in the column through the first letter; high itself is not
        // included.
        int OutlineBetween(int low, int high) => Enumerable.Range(low, high - low).Count(y => Pixel(400, y).Blue > 128);
        Assert.InRange(OutlineBetween(208, 300), 18, 22);
        Assert.InRange(OutlineBetween(100, 208), 31, 36);
    }

    [Fact]
    public void The_background_leaves_no_second_dot_above_a_decimal_point()
    {
        Patch(Ui, Screen.Area, "#00f");
        var label = Make("8.8");
        (label.FontSize, label.Color, label.Outlined, label.OutlineColor) = (200, Color.White, true, Color.Red);
        Shoot(540);
        // Column 500 runs through the decimal point in the middle of the text. Each of the rows
        // 190 to 239 must show the red outline, with no blue of the background between.
        Assert.All(Enumerable.Range(190, 50), y => Expect("#f00", 500, y));
    }

    [Theory]
    [InlineData(405)]
    [InlineData(777)]
    [InlineData(1400)]
    public void Edges_are_at_most_one_pixel_soft_in_a_window_of_any_size(int width)
    {
        // The fractional box size puts the letter's edges off the pixel grid, where a blurred edge
        // would show.
        Make("一", 401.3f, 200.7f).FontSize = 77;
        var shot = Shoot(width);
        // Reads the red channel down the middle of the letter, with x scaled from the layout's
        // 1080 to the shot's width.
        int[] column = [.. Enumerable.Range(0, shot.Height).Select(y => shot.GetPixel(200 * width / 1080, y).Red)];
        Assert.Contains(255, column);
        // The stroke has an upper and a lower edge, so one soft pixel at each gives at most two.
        Assert.InRange(column.Count(light => light is > 3 and < 252), 0, 2);
    }

    [Fact]
    public void A_changing_number_allocates_nothing_but_its_own_text()
    {
        // The strings are made before measuring, so that their own memory does not count.
        string[] numbers = [.. Enumerable.Range(0, 100).Select(i => $"<sprite name=coin><color=green>{i * 7919}")];
        var label = Make("");
        using var surface = SKSurface.Create(new SKImageInfo(135, 240));
        var canvas = surface.Canvas;
        long allocated = 0;
        foreach (string number in numbers.Concat(numbers))
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            label.Text = number;
            Screen.Draw(canvas);
            // The list is run through twice and the sum starts again at its first string, so only
            // the second round counts, after the first has filled the caches.
            allocated = (number == numbers[0] ? 0 : allocated) + GC.GetAllocatedBytesForCurrentThread() - before;
        }

        Assert.Equal(0, allocated);
    }

    [Fact]
    public void A_copy_keeps_its_look_and_has_its_own_text()
    {
        var label = Make("一二");
        var copy = label.Copy(Ui);
        label.Text = "一";
        Assert.Equal(40, label.TextSize.X, .01f);
        Assert.Equal(80, copy.TextSize.X, .01f);
    }

    [Fact]
    public void Missing_characters_are_named_and_missing_fonts_give_boxes()
    {
        // A missing character is named once although it occurs twice.
        Assert.Equal("😀", Fonts.Missing("Lv.1 训练 獲得 보상\n😀😀"));

        string content = Assets.Folder;
        // The folder is static and shared with other tests, so the finally block must put it back
        // even when the drawing fails.
        Assets.Folder = "nowhere";
        try
        {
            Make("a一b");
            Assert.Contains(Shoot(540).Pixels, pixel => pixel == SKColors.White);
        }
        finally
        {
            Assets.Folder = content;
        }

        // Each font that could not be loaded logs an error of its own, and all three have to be
        // accounted for.
        foreach (string font in (string[])["Baloo2", "NotoSansSC", "Jua"])
            ExpectError(font);
    }

    /// <summary>
    /// The default box is wide enough to keep short texts on one line; tests about breaking pass
    /// their own width.
    /// </summary>
    private Label Make(string text, float width = 1000, float height = 400) =>
        (Label)Boxed(Ui, new Rect(0, 0, width, height)).Add(new Label { Text = text, FontSize = 40 });
}
