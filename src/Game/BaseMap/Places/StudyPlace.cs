using Kelvory.Game.Progression.Talk;
using static Kelvory.Game.BaseMap.MapParam;
using static Kelvory.Game.Progression.Talk.E_PersonTalks;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap.Places;

/// <summary>A camp or the tavern: a place with a queue at its door and slots inside.</summary>
/// <param name="Key">Its key for looking up times and incomes.</param>
/// <param name="Entry">The status of those who go there; the statuses of its slots follow this one.</param>
/// <param name="Talk">What a walker says as he begins.</param>
public sealed record StudyPlace(
    string Key, int AreaId, E_study_pos Position, E_sequence Queue, Status Entry, int MostSlots,
    E_PersonTalks? Talk = null)
{
    public static IReadOnlyList<StudyPlace> All { get; } =
    [
        new("zs1", 21, E_study_pos.战士1, E_sequence.战士1, Status.训练营战士1, 8, xunlian_0_zhanshi),
        new("zs2", 31, E_study_pos.战士2, E_sequence.战士2, Status.训练营战士2, 8),
        new("zs3", 41, E_study_pos.战士3, E_sequence.战士3, Status.训练营战士3, 6, xunlian_2_zhanshi),
        new("zs4", 131, E_study_pos.战士4, E_sequence.战士4, Status.训练营战士4, 9),
        new("ss1", 22, E_study_pos.射手1, E_sequence.射手1, Status.训练营射手1, 6, xunlian_0_sheshou),
        new("ss2", 32, E_study_pos.射手2, E_sequence.射手2, Status.训练营射手2, 6, xunlian_1_sheshou),
        new("ss3", 42, E_study_pos.射手3, E_sequence.射手3, Status.训练营射手3, 6),
        new("ss4", 141, E_study_pos.射手4, E_sequence.射手4, Status.训练营射手4, 9),
        new("ds1", 23, E_study_pos.盾兵1, E_sequence.盾兵1, Status.训练营盾兵1, 6),
        new("ds2", 33, E_study_pos.盾兵2, E_sequence.盾兵2, Status.训练营盾兵2, 6, xunlian_1_dunbing),
        new("ds3", 43, E_study_pos.盾兵3, E_sequence.盾兵3, Status.训练营盾兵3, 6, xunlian_2_dunbing),
        new("ds4", 151, E_study_pos.盾兵4, E_sequence.盾兵4, Status.训练营盾兵4, 9),
        new("bar", 121, E_study_pos.酒吧, E_sequence.酒吧, Status.兵营满离开喝酒, 20),
    ];

    private static Dictionary<E_study_pos, StudyPlace> ByPosition { get; } = All.ToDictionary(one => one.Position);

    private static Dictionary<string, StudyPlace> ByKey { get; } = All.ToDictionary(one => one.Key);

    /// <summary>Whether a figure of the station trains instead of the walker, who is hidden.</summary>
    public bool HasStandIn => Position is not
        (E_study_pos.战士2 or E_study_pos.战士4 or E_study_pos.射手4 or E_study_pos.盾兵4 or E_study_pos.酒吧);

    /// <summary>Null for a desk or a door of the barracks.</summary>
    public static StudyPlace? At(E_study_pos position) => ByPosition.GetValueOrDefault(position);

    public static StudyPlace? Named(string key) => ByKey.GetValueOrDefault(key);

    /// <summary>On the obstacle course and at the carts all walk the path of the first slot.</summary>
    public Status StatusOf(int slot) => Entry + 1 + (Position is E_study_pos.战士2 or E_study_pos.射手3 ? 0 : slot);
}
