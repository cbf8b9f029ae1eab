using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Game.Shell;

namespace Kelvory.Desktop.Tests;

public class RealWindowTests : InputTest
{
    [Fact]
    public void The_window_shows_what_a_headless_game_draws_through_clicks_and_a_resize()
    {
        const string Gallery = "Gallery/Gallery";
        using var game = new RunningGame("--show", Gallery);
        var tabs = Templates.Preview(Gallery, GameHost.OpenEmptyScreen()).Find("tabs")!.Children;
        Play(.5);
        game.AwaitPicture("the first page", Screen.Capture);

        game.Click(tabs[1].Position);
        Click(tabs[1]);
        Play(.5);
        game.AwaitPicture("the page of texts", Screen.Capture);

        game.Resize(1100, 1120);
        game.AwaitPicture("the same page between bars", Screen.Capture);
        game.Click(tabs[4].Position);
        Click(tabs[4]);
        Play(.5);
        game.AwaitPicture("the list", Screen.Capture);

        game.Close();
        game.AwaitCleanEnd();
    }
}
