using Kelvory.Game.Config;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>The strip of all eras, from the stone age to the one that nobody has seen.</summary>
[Record]
public sealed class SoldierItemsInfoClass
{
    private const int FirstEra = 2;

    /// <summary>Covers the screen; a tap on it hides the strip.</summary>
    [Node(".")] public Button siInfoGo = null!;
    public List<EraCard> soldierItems = [];

    public void OnOpenRefresh()
    {
        siInfoGo.Object.Active = true;
        foreach (var (index, card) in soldierItems.Index())
        {
            card.ShowStory(TableManager.It.table.EvolutionDataByID.GetValueOrDefault(FirstEra + index));
            card.reachedShowGo.Active = FirstEra + index < EraProgress.Era;
        }
    }
}
