using System.ComponentModel;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Activities.OrderEvent;

/// <summary>The debug console's entries for the order event.</summary>
public sealed class OrderEventDebugEntries : IDebugEntries
{
    [Description("Announce the order event")]
    public void AnnounceEvent() => UIManager.It.Open<IndentActiveBeginContent>();

    /// <summary>An open announcement counts up to the new score.</summary>
    [Description("Add 100 points in the order event")]
    public void AddScore()
    {
        GameApp.GetSystem<IndentActiveSystem>().AddMyScore(100);
        if (UIManager.It.IsOpen<IndentActiveBeginContent>())
            UIManager.It.Find<IndentActiveBeginContent>()!.progress.UpdateScore(anim: true);
    }
}
