using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Brings the fight records up to date after heroes have changed.</summary>
public sealed class Command_battle_instructor_flushAll : Command
{
    protected override void OnExecute() => GameApp.GetSystem<FightSystem>().FlushManager();
}
