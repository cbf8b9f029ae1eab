using System.Diagnostics;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Shell.Loading;

/// <summary>
/// Does behind the loading screen what would otherwise delay a window's first opening or the first save: draws one of
/// each widget, builds the templates and encodes the game. What it has no time for is done on first use.
/// </summary>
public sealed class WarmUp : Component
{
    /// <summary>The bar waits for it. On most machines it is done long before the bar's minimum time is over.</summary>
    private static readonly TimeSpan Longest = TimeSpan.FromSeconds(2.5);

    private static readonly TimeSpan InAFrame = TimeSpan.FromMilliseconds(25);

    /// <summary>Copying, laying out and drawing these compiles the code and the shaders that windows need.</summary>
    private static readonly string[] Rehearsed = ["Gallery/Rehearsal", "Gallery/Actions", "Gallery/Widgets"];

    public bool IsDone { get; private set; }

    protected override void OnStart()
    {
        Precompiler.Start();
        Run().Forget();
    }

    private static bool IsForWindows(string address) =>
        address.StartsWith("UI/", StringComparison.Ordinal) || address.StartsWith("Widgets/", StringComparison.Ordinal);

    private async Task Run()
    {
        await Wait.Until(static () => Startup.Inited, Life);
        var (whole, frame) = (Stopwatch.StartNew(), Stopwatch.StartNew());
        try
        {
            ResultSounds.Prepare();
            SaveDataBase.SaveHandler.Rehearse();
            foreach (string address in Templates.Addresses.Where(IsForWindows).TakeWhile(HasTime))
            {
                Templates.Load(address);
                if (frame.Elapsed < InAFrame)
                    continue;
                await Wait.Frame(Life);
                frame.Restart();
            }

            foreach (string address in Rehearsed.TakeWhile(HasTime))
                await Rehearse(address);
        }
        finally
        {
            IsDone = true;
        }

        bool HasTime(string _) => whole.Elapsed < Longest;
    }

    /// <summary>Faded as a whole, like a window that is opening.</summary>
    private async Task Rehearse(string address)
    {
        var page = Templates.Preview(address, UIManager.It.GetLayerRoot(UILayer.back));
        (page.CG().FadesAsOne, page.CG().Alpha) = (true, .5f);
        await Wait.Frames(2, Life);
        page.DestroyNow();
    }
}
