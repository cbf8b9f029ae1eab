/*
 * Compares a running executable with the same scene built in this process. RunningGame sends input
 * to the real window, the inherited helpers send it to the scene here, and AwaitPicture waits
 * until the two match. Each input must therefore go to both sides before the next comparison.
 */
using Kelvory.Engine.Content;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Shell;

namespace Kelvory.Desktop.Tests;

/// <summary>
/// The executable gets real clicks and keys, and must show the same as a headless game in this process.
/// </summary>
public class RealWindowTests : InputTest
{
    private const string Gallery = "Gallery/Gallery";

    [Fact]
    public void The_window_follows_clicks_a_resize_and_the_wheel()
    {
        using var game = new RunningGame("--strict", "--show", Gallery);
        var gallery = ShowGallery(game);
        var tabs = gallery.Find("tabs")!.Children;

        ClickBoth(game, tabs[1]);
        game.AwaitPicture("the page of texts");
        // Only the window is resized, as the scene here keeps its units. At 1100x1120 the picture
        // is 1120 * 1080 / 1920 = 630 pixels wide, which leaves bars of 235 on either side.
        game.Resize(1100, 1120);
        game.AwaitPicture("the same page between bars");

        ClickBoth(game, tabs[4]);
        game.AwaitPicture("the list");
        var list = gallery.Find("List")!;
        ClickBoth(game, list);
        game.Wheel(3);
        // The signs differ because RunningGame counts notches towards the player. The click before
        // has left the mouse over the list.
        Wheel(list, -3);
        Play(1);
        game.AwaitPicture("the list further down");

        game.Close();
        game.AwaitEnd();
    }

    [Fact]
    public void Keys_write_and_the_clipboard_carries_three_scripts_from_field_to_field()
    {
        using var game = new RunningGame("--strict", "--show", Gallery);
        var fields = ShowGallery(game).Find("Widgets")!.AllBelow<InputField>();
        var (empty, filled) = (fields[0], fields[1]);

        ClickBoth(game, filled);
        game.Press("ctrl+a ctrl+c");
        ClickBoth(game, empty);
        // After the paste, Home goes to the front, and W X BackSpace W leaves "WW" there. The
        // scene here gets the same result by typing, without a clipboard.
        game.Press("ctrl+v Home W X BackSpace W Return");
        Type($"WW{filled.Text}");
        Press(Key.Enter);
        // Only this field is compared, since selecting and copying in the other one happened in
        // the window alone.
        game.AwaitPicture("the pasted text", empty.Object.Box!.Bounds());
    }

    [Fact]
    public void A_new_player_agrees_hears_music_gets_a_saved_game_and_leaves_without_an_error()
    {
        using var game = new RunningGame("--strict");
        AgreeAndAwait(
            "the music and the file", game,
            () => game.Loudest() > .01f && File.Exists(Path.Combine(game.Folder, "save.json")));
        game.Close();
        game.AwaitEnd();
    }

    [Fact]
    public void A_last_save_that_the_disk_refuses_is_no_success()
    {
        using var game = new RunningGame();
        AgreeAndAwait("the home screen", game, () => game.Log.Contains("初始化完成"));
        // In the way of the file's next version.
        Directory.CreateDirectory(Path.Combine(game.Folder, "save.json.new"));
        game.Close();
        // The game runs without --strict, so status 1 must come from the failed save and not from
        // an error in the log.
        game.AwaitEnd(status: 1);
    }

    private void AgreeAndAwait(string what, RunningGame game, Func<bool> condition)
    {
        var dialog = Templates.Preview("UI/Loading/StartDialog", GameHost.OpenEmptyScreen());
        Frames(1);
        // The place of the button is taken from a dialog opened in this process. The click is
        // repeated at each poll because the game may not show its dialog yet, so the condition
        // must bear clicks that come after the dialog has closed.
        game.Await(what, () =>
        {
            game.Click(PlaceOf(dialog.FindBelow("btnYes")!));
            return condition();
        });
    }

    private SceneObject ShowGallery(RunningGame game)
    {
        var gallery = Templates.Preview(Gallery, GameHost.OpenEmptyScreen());
        Play(.5);
        game.AwaitPicture("the first page");
        return gallery;
    }

    private void ClickBoth(RunningGame game, IPlaced target)
    {
        // The place is read before the scene here gets its click, which may move or hide the
        // target.
        game.Click(PlaceOf(target));
        Click(target);
        Play(.5);
    }
}
