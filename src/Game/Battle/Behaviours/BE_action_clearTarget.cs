/*
 * Drops the target at its start, so that a later search chooses anew.
 */
namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Forgets the target.</summary>
public sealed class BE_action_clearTarget : FighterTask
{
    protected override void OnStart() => Unit.ResetAttackTarget();
}
