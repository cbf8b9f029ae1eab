using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>A rival with one button, in the choice of rivals and in the list of fights.</summary>
public sealed class ArenaRivalRow : UIBase
{
    public ArenaEntryUI entry = new();
    public FuncButton btnFunc = null!;

    /// <summary>Shown for a fight that the player began.</summary>
    [Optional] public SceneObject? myShow;

    /// <summary>Shown for a fight that the rival began.</summary>
    [Optional] public SceneObject? otherShow;
}
