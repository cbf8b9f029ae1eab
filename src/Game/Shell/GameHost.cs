using Kelvory.Game.Config;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Shell;

/// <summary>
/// The entry point for every host: the window, a test, a tool. The host resets the loop, chooses the player's folder,
/// calls <see cref="Start"/> and steps frames.
/// </summary>
public static class GameHost
{
    /// <summary>Makes tables, texts and templates ready. That is enough to look at a window without a game.</summary>
    /// <exception cref="DamagedContentException">Without texts only the host can tell the player.</exception>
    public static void Prepare()
    {
        Templates.Register(typeof(GameHost).Assembly);
        TableManager.It.InitAllTable();
        LanguageConfig.TranslateTemplates();
        UIBase.LocalizeFunc = Time.MultiLanguageFunc = LanguageConfig.Get;
    }

    /// <summary>Puts up the loading screen. The rest happens in the frames that follow.</summary>
    /// <inheritdoc cref="Prepare" path="/exception"/>
    /// <param name="isWatched">
    /// True if a player sees the frames: then the content is verified and windows are warmed up.
    /// </param>
    public static Startup Start(bool isWatched = false)
    {
        if (isWatched)
            VerifyContent();
        Prepare();
        var startup = LockStartScene.Initialize();
        if (isWatched)
            startup.Object.Add<WarmUp>();
        return startup;
    }

    /// <summary>Instead of a game, opens a green background and an empty canvas for previews.</summary>
    public static SceneObject OpenEmptyScreen()
    {
        Prepare();
        Stage.Add(new SceneObject("Camera")).Add<Camera>().Background = Color.Parse("#8fd05a");
        var screen = Stage.Add(new SceneObject("Screen"));
        screen.Add<Box>();
        screen.Add<Canvas>();
        return screen;
    }

    private static void VerifyContent()
    {
        try
        {
            Manifest.Verify();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            throw new DamagedContentException(failure);
        }
    }
}
