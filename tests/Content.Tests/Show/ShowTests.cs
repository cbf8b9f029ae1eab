/*
 * Tests the command that draws views into a picture file, and the gallery that shows the controls.
 * The first test runs the command as a command line would and examines its exit code and the
 * pixels; the second clicks through the tabs in this process.
 */
using Kelvory.ContentTool.Show;
using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Layout;
using SkiaSharp;

namespace Kelvory.ContentTool.Tests.Show;

public sealed class ShowTests : LoopTest
{
    [Fact]
    public void Names_and_languages_give_one_sheet_and_an_unknown_name_gives_none()
    {
        using var checkout = new ScratchCheckout();
        string file = checkout.PathOf("sheet.png");
        Assert.Equal(2, Show("Nothing", file));
        Assert.False(File.Exists(file));

        Assert.Equal(0, Show("MailView", "coins", file, "--size", "180x320", "--language", "zh,en"));

        using var sheet = SKBitmap.Decode(file);
        // The sheet is four pictures of 180 pixels in a row. Pixel 1000 has x = 1000 % 720 = 280,
        // and 280 / 180 = 1 puts it in the second picture.
        SKColor[] Picture(int place) => [.. sheet.Pixels.Where((_, i) => i % sheet.Width / 180 == place)];
        Assert.Equal((4 * 180, 320), (sheet.Width, sheet.Height));
        // The order is both names in Chinese, then both in English. The mail view has texts and
        // must differ, while the coins look the same in either language.
        Assert.NotEqual(Picture(0), Picture(2));
        Assert.Equal(Picture(1), Picture(3));
    }

    [Fact]
    public void Each_tab_of_the_gallery_shows_its_page_alone()
    {
        var gallery = Studio.Put("Gallery/Gallery", Studio.Open("en"));
        Frames(1);
        var pages = gallery.Children.Skip(1).ToArray();
        // Going backwards, even the first tab is clicked while another page is showing.
        foreach (var (tab, page) in gallery.Find("tabs")!.Children.Zip(pages).Reverse())
        {
            Pointer.Move(tab.Box!.WorldCenter());
            Pointer.Press();
            Pointer.Release();
            Frames(2);
            Assert.Equal([page], pages.Where(one => one.Active));
        }
    }

    private static int Show(params string[] arguments) => new ShowCommand().Parse(arguments).Invoke();
}
