using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.Progression.Talk;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap.Places;

/// <summary>The route of one kind of soldier through the base.</summary>
/// <param name="Key">The suffix of its templates' names.</param>
/// <param name="TurnedAway">What a soldier says at a camp whose queue is full.</param>
/// <param name="Create">Makes the command that puts such a soldier on the map.</param>
public sealed record SoldierLine(
    SoldierType Type, string Key, Status Desk, Status Barracks, Status Discharged, E_PersonTalks TurnedAway,
    Func<Status, Command> Create)
{
    /// <summary>In the order in which they open, and in which recruits are assigned to them.</summary>
    public static IReadOnlyList<SoldierLine> All { get; } =
    [
        new(SoldierType.Warrior, "zs", Status.战士分配处, Status.战士兵营, Status.战士退伍,
            E_PersonTalks.sequence_zs0_full, status => new Command_map_createZs { mapStatus = status }),
        new(SoldierType.Shooter, "ss", Status.射手分配处, Status.射手兵营, Status.射手退伍,
            E_PersonTalks.sequence_ss0_full, status => new Command_map_createSs { mapStatus = status }),
        new(SoldierType.Knight, "ds", Status.盾兵分配处, Status.盾兵兵营, Status.盾兵退伍,
            E_PersonTalks.sequence_ds0_full, status => new Command_map_createDs { mapStatus = status }),
    ];

    /// <summary>Lowest tier first.</summary>
    public IReadOnlyList<StudyPlace> Camps { get; } =
        [.. StudyPlace.All.Where(place => TrainingUtil.GetTrainingType(place.AreaId) == Type)];

    private static Dictionary<Status, SoldierLine> ByStatus { get; } = All
        .SelectMany(line => line.Camps.Select(camp => camp.Entry).Append(line.Desk).Append(line.Barracks),
            (line, status) => KeyValuePair.Create(status, line))
        .ToDictionary();

    public static SoldierLine Of(SoldierType type) => All[type - SoldierType.Warrior];

    /// <summary>The line whose desk, camp or barracks a status leads to; null for any other.</summary>
    public static SoldierLine? Of(Status status) => ByStatus.GetValueOrDefault(status.Family());
}
