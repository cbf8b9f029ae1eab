using System.ComponentModel;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The only way into the mole game while no screen carries its button.</summary>
public sealed class MoleDebugEntries : IDebugEntries
{
    [Description("Mole game")]
    public void OpenMoleGame()
    {
        MoleCtrl.OpenUntil(Time.Ticks + TimeSpan.SecondsPerDay);
        UIManager.It.Open<MoleContent>();
    }
}
