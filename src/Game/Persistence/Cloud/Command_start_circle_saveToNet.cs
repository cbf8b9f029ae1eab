using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>Starts the uploads: after half a minute, then every minute, and a last one when the game ends.</summary>
public sealed class Command_start_circle_saveToNet : Command
{
    private const int HalfPeriod = 30;

    static Command_start_circle_saveToNet() => Loop.Restarted += static () => s_needStop = false;

    /// <summary>Set when the account is switched: nothing is uploaded any more.</summary>
    public static bool s_needStop { get; set; }

    protected override void OnExecute()
    {
        Application.Quitting += static () => Application.QuitAfter(CloudSave.SaveAndUpload());
        Repeat().Forget();
    }

    private static async Task Repeat()
    {
        while (true)
        {
            await Wait.Seconds(HalfPeriod);
            if (s_needStop || Application.IsQuitting)
                return;
            Failures.Catch(static () => GameApp.SendCommand(new Command_save_forceSaveToNet()));
            await Wait.Seconds(HalfPeriod);
        }
    }
}
