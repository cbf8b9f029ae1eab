/*
 * Declares the options, and hands their parsed values to the given function as one Options record.
 * What that function returns becomes the result of invoking the command.
 */
using System.CommandLine;

namespace Kelvory.Desktop;

/// <summary>The game's command line.</summary>
public static class GameCommand
{
    /// <param name="run">Runs the game and returns the exit status.</param>
    public static RootCommand Create(Func<Options, int> run)
    {
        var folder = CommonOptions.Folder("Where the saved game, the settings and the log lie.");
        var size = CommonOptions.Size("The window's size at the start.");
        Option<bool> fullScreen = new("--full-screen") { Description = "Start on the whole screen; F11 switches." };
        Option<string> show = new("--show")
        {
            Description = "Show one template in place of the game, such as Gallery/Gallery.",
            HelpName = "TEMPLATE",
        };
        Option<bool> strict = new("--strict") { Description = "For developers: end at the first error, unsaved." };

        var command = new RootCommand("An idle game about a training base.") { folder, size, fullScreen, show, strict };
        // The order must match the record's parameters: two are strings and two are bools, so a
        // swap would still compile. An option left out arrives as null or false.
        command.SetAction(line => run(new Options(
            line.GetValue(folder), line.GetValue(size), line.GetValue(fullScreen), line.GetValue(show),
            line.GetValue(strict))));
        return command;
    }
}
