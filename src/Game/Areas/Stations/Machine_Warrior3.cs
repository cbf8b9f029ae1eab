using Kelvory.Game.Areas.Training.Camps;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A station in the warriors' third camp, which has a fighter on the field while it works.</summary>
public sealed class Machine_Warrior3 : MachineBase
{
    public override void WorkStart()
    {
        base.WorkStart();
        if (state.Value == State.Working)
            (area as AreaTraining_Warrior3)?.CreatePlayer(this);
    }

    public override void WorkEnd()
    {
        (area as AreaTraining_Warrior3)?.RemovePlayer(this);
        base.WorkEnd();
    }
}
