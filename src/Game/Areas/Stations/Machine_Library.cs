/*
 * Follows the ordinary station cycle and adds only the reading pose when work starts.
 */
using Pose = Kelvory.Game.Areas.Pipeline.Product.State;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A reading desk.</summary>
public sealed class Machine_Library : MachineBase
{
    public override void WorkStart()
    {
        base.WorkStart();
        pmono?.state.Value = Pose.ReadBook;
    }
}
