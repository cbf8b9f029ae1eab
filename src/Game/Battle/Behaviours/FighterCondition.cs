using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>A question about the fighter whose tree it stands in.</summary>
public abstract class FighterCondition : Condition
{
    protected Fighter_control Unit { get; private set; } = null!;

    protected override void OnCreate() => Unit = Object.Get<Fighter_control>()!;
}
