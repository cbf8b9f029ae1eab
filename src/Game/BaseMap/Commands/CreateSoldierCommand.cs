using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap.Places;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Puts a soldier of a line on the map.</summary>
public abstract class CreateSoldierCommand(SoldierType type) : Command
{
    /// <summary>By default he leaves the distribution office for the first camp.</summary>
    public Status mapStatus;

    protected sealed override void OnExecute()
    {
        var line = SoldierLine.Of(type);
        MapPersonControl.Create(line, mapStatus == Status.none ? line.Camps[0].Entry : mapStatus);
    }
}
