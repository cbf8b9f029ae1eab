using Kelvory.Engine.Behaviour;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Waits in a queue until the place in front is free, and takes it.</summary>
public sealed class BE_action_Map_waitSequenceEmpty : WalkerTask
{
    private int _waitIndex;

    protected override void Begin() => _waitIndex = Tree.Variable<int>(WalkerPlan.SequenceIndex).Value;

    protected override Outcome Step() => mapPerson.TryMoveUp(_waitIndex) ? Outcome.Success : StandAndWait();
}
