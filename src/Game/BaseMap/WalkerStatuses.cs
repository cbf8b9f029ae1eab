using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

/// <summary>Helpers that derive facts from the name of a walker's status.</summary>
public static class WalkerStatuses
{
    private static readonly Dictionary<Status, Status> Families = Enum.GetValues<Status>()
        .ToDictionary(status => status, status => Enum.Parse<Status>(status.ToString().Split('_')[0]));

    /// <summary>
    /// The camp for a training slot's status, the office for a recruitment queue's, and otherwise the status itself.
    /// </summary>
    public static Status Family(this Status status) => Families.GetValueOrDefault(status, status);
}
