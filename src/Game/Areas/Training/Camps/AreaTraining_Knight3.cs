using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The shield bearers' third camp, in which a station may have a vehicle on the field.</summary>
public sealed class AreaTraining_Knight3 : AreaTraining
{
    /// <summary>The vehicles on the field.</summary>
    public GameobjectGroup roleGroup { get; } = new();

    public List<RoleAppendData> roleApendDatas { get; } = [];

    public override int ProductExit(int productId)
    {
        GetOccupiedStation(productId)?.ReturnFigure();
        return base.ProductExit(productId);
    }

    public void RemovePlayer(MachineBase machine)
    {
        int index = Stations.IndexOf(machine);
        if (roleApendDatas.Find(role => role.machine_index == index) is not { } record)
            return;
        roleGroup.Remvoe(record.onwer.Object);
        roleApendDatas.Remove(record);
        record.onwer.Object.Destroy();
    }

    /// <summary>A vehicle and the station that it belongs to.</summary>
    public sealed record RoleAppendData(Machine_Knight3_Car onwer, int machine_index);
}
