using Kelvory.Game.Areas.Stations;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Training.Traps;

/// <summary>A trap of the warriors' obstacle course. Its area moves it on.</summary>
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

    /// <summary>Tells the walkers, who see for themselves whether they are near.</summary>
    protected void Strike(float delay, float distance) =>
        GameApp.SendEvent(new MapPersonControl.Event_trapHappen(delay, Object, distance));
}
