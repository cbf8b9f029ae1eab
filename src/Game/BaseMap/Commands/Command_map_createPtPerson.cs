using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Puts an ordinary person on the map.</summary>
public sealed class Command_map_createPtPerson : Command
{
    /// <summary>By default he comes in through the gate.</summary>
    public Status mapStatus;

    protected override void OnExecute() =>
        MapPersonControl.Create(null, mapStatus == Status.none ? Status.入口 : mapStatus);
}
