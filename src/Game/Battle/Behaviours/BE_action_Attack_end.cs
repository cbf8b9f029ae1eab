using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Lets the unit idle, once the attack or skill that it is showing has played out.</summary>
public sealed class BE_action_Attack_end : FighterTask
{
    protected override void OnStart()
    {
        if (Unit.skeleton is not { IsPlaying: true, Loops: false })
            Unit.Play(FighterMotions.Idle, loop: true);
    }
}
