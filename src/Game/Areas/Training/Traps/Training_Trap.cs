using Kelvory.Game.Areas.Stations;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Training.Traps;

/// <summary>A trap of the warriors' obstacle course. Its area updates it.</summary>
public abstract class Training_Trap : Component
{
    /// <summary>Once a frame.</summary>
    public virtual void UpdateAnim()
    {
    }

    /// <summary>Once a frame for each station that works.</summary>
    public virtual void UpdateFunc(MachineBase machine)
    {
    }

    /// <summary>Notifies the walkers, who check for themselves whether they are in range.</summary>
    protected void Strike(float delay, float distance) =>
        GameApp.SendEvent(new MapPersonControl.Event_trapHappen(delay, Object, distance));
}
