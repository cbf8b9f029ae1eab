using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

/// <summary>What the name of a walker's status tells.</summary>
public static class WalkerStatuses
{
    private static readonly Dictionary<Status, Status> Families = Enum.GetValues<Status>()
        .ToDictionary(status => status, status => Enum.Parse<Status>(status.ToString().Split('_')[0]));

    /// <summary>The camp of a training slot and the office of a recruitment queue; any other is its own.</summary>
    public static Status Family(this Status status) => Families.GetValueOrDefault(status, status);
}
