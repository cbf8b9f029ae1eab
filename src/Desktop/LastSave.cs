using Kelvory.Desktop.Sdl;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Desktop;

/// <summary>The save that ends the game. If the disk refuses it, the player can make room and try again.</summary>
internal static class LastSave
{
    /// <param name="window">Comes to the front for the question.</param>
    /// <param name="answerTo">Runs the game until the question is answered.</param>
    /// <returns>False if the player's latest progress could not be saved.</returns>
    public static bool Store(Window window, Func<Task<bool>, bool> answerTo)
    {
        // A start that has not ended must leave the saved game as it was.
        if (!Startup.Inited)
            return true;
        bool isLastTry = false;
        while (!SaveDataBase.SaveHandler.StoreFile())
        {
            if (isLastTry)
                return false;
            Console.Error.WriteLine(LanguageConfig.Get("存档写入失败"));
            window.Raise();
            // There may be room by now, also if the player chose to leave.
            isLastTry = !answerTo(StartDialog.AskAboutLastSave());
        }

        return true;
    }
}
