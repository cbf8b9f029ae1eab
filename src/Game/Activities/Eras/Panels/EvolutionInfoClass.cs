using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>The present era beside the next.</summary>
[Record]
public sealed class EvolutionInfoClass
{
    /// <summary>Opens the strip of all eras.</summary>
    [Node(".")] public Button contentBtn = null!;
    public EraCard currentContent = null!;
    public EraCard nextContent = null!;

    public void Refresh(EvolutionData present, EvolutionData? next)
    {
        currentContent.ShowIncome(present);
        nextContent.ShowIncome(next);
    }
}
