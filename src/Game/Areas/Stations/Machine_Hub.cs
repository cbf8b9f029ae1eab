using Pose = Kelvory.Game.Areas.Pipeline.Product.State;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A seat in the tavern. Its goblet moves to the drinker's hand.</summary>
public sealed class Machine_Hub : MachineBase
{
    public SceneObject? Goblet { get; set; }

    public override void WorkStart()
    {
        Goblet?.Active = false;
        pmono?.state.Value = Pose.Drink;
        base.WorkStart();
    }

    public override void WorkEnd()
    {
        Goblet?.Active = true;
        base.WorkEnd();
    }
}
