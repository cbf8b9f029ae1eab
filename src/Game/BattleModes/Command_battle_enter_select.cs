using Kelvory.Game.Home;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes;

/// <summary>The way to the campaign's map. The game has no such map, and tells the player so.</summary>
public sealed class Command_battle_enter_select : Command
{
    /// <summary>Asks for the idle income as well.</summary>
    public bool needOpenIdle;

    protected override void OnExecute() => GameApp.GetUtility<UIUtility>().ShowNotOpenYet();
}
