/*
 * Reads battle_run afresh at each query, so it holds before a fight starts as well as after
 * SetBattleEnd or Stop.
 */
using Kelvory.Engine.Behaviour;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Whether the fight is over.</summary>
public sealed class BE_conditional_battle_end : Condition
{
    private readonly BattleModel model = GameApp.GetModel<BattleModel>();

    public override bool Holds => !model.battle_run;
}
