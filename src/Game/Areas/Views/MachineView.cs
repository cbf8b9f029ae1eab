using Kelvory.Game.Areas.Stations;

namespace Kelvory.Game.Areas.Views;

/// <summary>Shows the state of a station on its model.</summary>
public class MachineView : Component
{
    private MachineBase.State lastState;

    /// <param name="state">The station's state.</param>
    /// <param name="force">Shows it even if it is the same as before.</param>
    public void SetState(MachineBase.State state, bool force)
    {
        if (state == lastState && !force)
            return;
        lastState = state;
        OnStateChange(state);
    }

    protected virtual void OnStateChange(MachineBase.State state)
    {
    }
}
