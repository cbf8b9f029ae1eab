using Kelvory.Game.Areas.Training.Camps;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A station in the shield bearers' third camp; its vehicle leaves the field when the work ends.</summary>
public sealed class Machine_Knight3 : MachineBase
{
    public override void WorkEnd()
    {
        (area as AreaTraining_Knight3)?.RemovePlayer(this);
        base.WorkEnd();
    }
}
