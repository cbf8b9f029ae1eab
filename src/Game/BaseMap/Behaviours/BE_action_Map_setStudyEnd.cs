using Kelvory.Engine.Behaviour;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>Frees the desk for the next in the queue.</summary>
public sealed class BE_action_Map_setStudyEnd : WalkerTask
{
    protected override Outcome Step()
    {
        mapPerson.LeaveDesk();
        return Outcome.Success;
    }
}
