using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>A task in the tree of a fighter. The tree runs only while its unit is set up and alive.</summary>
public abstract class FighterTask : BehaviourTask
{
    protected Fighter_control Unit { get; private set; } = null!;

    protected Fighter_data myData => Unit.data!;

    protected FightSystem Rules { get; private set; } = null!;

    protected override void OnCreate() =>
        (Unit, Rules) = (Object.Get<Fighter_control>()!, GameApp.GetSystem<FightSystem>());
}
