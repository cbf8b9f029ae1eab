/*
 * Opens TowerView through the shared UIManager, so a sender needs no window reference.
 */
using Kelvory.Game.BattleModes.Tower;

namespace Kelvory.Game.Battle.Tower;

/// <summary>Opens the tower's window.</summary>
public sealed class Command_tower_openView : Command
{
    protected override void OnExecute() => UIManager.It.Open<TowerView>();
}
