using Kelvory.Engine.Scene;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Leaks;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests;

/// <summary>
/// Base of the game's tests: the real tables and templates, Chinese texts, and an empty save in memory. Models and
/// systems are created when the test first asks for one, and so is the root of the user interface.
/// </summary>
public abstract class GameTest : InputTest
{
    private readonly string[] staticsBefore = StaticState.Read();

    protected GameTest()
    {
        GameHost.Prepare();
        LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale("zh"));
    }

    /// <summary>The root of the user interface, with its sounds and no window.</summary>
    protected static UIManager UI
    {
        get
        {
            if (!UIManager.It.Exists())
                UIManager.Create().Init2();
            return UIManager.It!;
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        GC.SuppressFinalize(this);
        // What is listed here needs a handler of Loop.Restarted, or better, a place in a system.
        Assert.Empty(StaticState.Read().Except(staticsBefore));
    }

    /// <summary>Plays until a window has finished opening or closing.</summary>
    protected void Settle() => Play(.35);
}
