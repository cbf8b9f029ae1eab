using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Announces that a stun has stopped a skill. It needs no work: a cast notices the stun by itself.</summary>
public sealed class Command_battle_skill_stop : Command
{
    public Fighter_control? fighterControl;
    public float faintTime;

    protected override void OnExecute()
    {
    }
}
