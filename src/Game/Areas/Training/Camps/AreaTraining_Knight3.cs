using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The shield bearers' third camp, in which a station may have a vehicle on the field.</summary>
public sealed class AreaTraining_Knight3 : AreaTraining
{
    /// <summary>The vehicles on the field, by their stations.</summary>
    public Dictionary<MachineBase, Machine_Knight3_Car> roleGroup { get; } = [];

    public override int ProductExit(int productId)
    {
        GetOccupiedStation(productId)?.ReturnFigure();
        return base.ProductExit(productId);
    }

    public void RemovePlayer(MachineBase machine)
    {
        if (roleGroup.Remove(machine, out var car))
            car.Object.Destroy();
    }
}
