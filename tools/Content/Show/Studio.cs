using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.ContentTool.Show;

/// <summary>An empty scene with the game's tables and texts, but no game, in which one thing is looked at.</summary>
public static class Studio
{
    private const float FrameSeconds = 1f / 60;

    /// <summary>The era in which a game begins.</summary>
    private const int FirstEra = 2;

    public static IReadOnlyList<string> Languages { get; } = ["zh", "en", "zh-TW", "ko"];

    /// <summary>
    /// The fraction of the screen's height that a wide subject fills; only that strip is captured, enlarged.
    /// </summary>
    public static float? Strip { get; set; }

    /// <summary>Clears the scene and gives the canvas that covers its screen.</summary>
    public static SceneObject Open(string language)
    {
        Loop.Reset();
        Chance.Seed(1);
        Strip = null;
        var screen = GameHost.OpenEmptyScreen();
        LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale(language));
        SaveMgr.It.mainFactory.EvolutionLv.Value = FirstEra;
        return screen;
    }

    /// <summary>Puts a template with its samples on the screen, or on the map if it has no box.</summary>
    public static SceneObject Put(string address, SceneObject screen) =>
        Templates.Preview(address, Templates.Load(address).Box != null ? screen : Stage.Add(new SceneObject("Map")));

    public static void Run(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += FrameSeconds)
            Loop.Step(FrameSeconds);
    }
}
