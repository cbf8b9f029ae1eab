/*
 * Ties statuses, queues and positions together through the one table Doors. Two dictionaries built
 * from it answer lookups by status: the exact status finds the queue, its family finds the
 * position. The way back from a queue to its status searches the table itself.
 */
using Kelvory.Game.BaseMap.Places;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

// The queues and the positions by name, and which status belongs to which.
public static partial class MapParam
{
    /// <summary>
    /// Must stay above the two dictionaries, since static fields are initialised in the order in
    /// which they are written. A status may appear only once, or ToDictionary throws and MapParam
    /// cannot be used.
    /// </summary>
    private static readonly (Status Status, E_sequence Queue, E_study_pos Position)[] Doors =
    [
        (Status.招募处_队列1, E_sequence.招募处1, E_study_pos.招募),
        (Status.招募处_队列2, E_sequence.招募处2, E_study_pos.招募),
        (Status.招募处_队列3, E_sequence.招募处3, E_study_pos.招募),
        (Status.招募处_队列4, E_sequence.招募处4, E_study_pos.招募),
        (Status.战士分配处, E_sequence.分配战士, E_study_pos.分配),
        (Status.射手分配处, E_sequence.分配射手, E_study_pos.分配),
        (Status.盾兵分配处, E_sequence.分配盾兵, E_study_pos.分配),
        (Status.战士兵营, E_sequence.战士兵营, E_study_pos.战士兵营),
        (Status.射手兵营, E_sequence.射手兵营, E_study_pos.射手兵营),
        (Status.盾兵兵营, E_sequence.盾兵兵营, E_study_pos.盾兵兵营),
        .. StudyPlace.All.Select(place => (place.Entry, place.Queue, place.Position)),
    ];

    private static readonly Dictionary<Status, E_sequence> _sequenceDic =
        Doors.ToDictionary(door => door.Status, door => door.Queue);

    /// <summary>
    /// Keeps the first row of each family, as a repeated key would throw; rows of one family must
    /// therefore share a position.
    /// </summary>
    private static readonly Dictionary<Status, E_study_pos> _studyDic = Doors
        .DistinctBy(door => door.Status.Family())
        .ToDictionary(door => door.Status.Family(), door => door.Position);

    /// <summary>A queue, named after what it stands in front of.</summary>
    public enum E_sequence
    {
        none = 0,
        /// <summary>
        /// The numbers count: GetMinNumLineAtZhaomuchu clamps the era to 2 to 4 and steps up to
        /// that queue, so era 3 compares queues 1 to 3.
        /// </summary>
        招募处1 = 1,
        招募处2 = 2,
        招募处3 = 3,
        招募处4 = 4,
        分配战士 = 10,
        分配射手 = 11,
        分配盾兵 = 12,
        /// <summary>
        /// Command_map_dispenseSequence treats 30 to 53 as one range of camps, so a number in a gap
        /// would count as a camp.
        /// </summary>
        战士1 = 30,
        战士2 = 31,
        战士3 = 32,
        战士4 = 33,
        射手1 = 40,
        射手2 = 41,
        射手3 = 42,
        射手4 = 43,
        盾兵1 = 50,
        盾兵2 = 51,
        盾兵3 = 52,
        盾兵4 = 53,
        战士兵营 = 1000,
        射手兵营 = 1001,
        盾兵兵营 = 1002,
        酒吧 = 2000,
    }

    /// <summary>Where a walker works, trains or waits to be let in.</summary>
    public enum E_study_pos
    {
        none = 0,
        招募 = 1,
        分配 = 2,
        战士1 = 100,
        战士2 = 101,
        战士3 = 102,
        战士4 = 103,
        射手1 = 200,
        射手2 = 201,
        射手3 = 202,
        射手4 = 203,
        盾兵1 = 300,
        盾兵2 = 301,
        盾兵3 = 302,
        盾兵4 = 303,
        战士兵营 = 1000,
        射手兵营 = 1001,
        盾兵兵营 = 1002,
        酒吧 = 2000,
    }

    public static E_sequence GetSequenceBy_status(Status status)
    {
        if (_sequenceDic.TryGetValue(status, out var queue))
            return queue;
        Log.Error($"【没找到路径】{status}");
        // A real queue rather than none, so that a lookup in S_Sequence still succeeds.
        return E_sequence.招募处1;
    }

    /// <summary>The status of those who stand in a queue.</summary>
    public static Status GetStatusBy_sequence(E_sequence queue)
    {
        // Without a match Find returns an empty row, whose status the check below catches.
        var status = Array.Find(Doors, door => door.Queue == queue).Status;
        if (status == Status.none)
            Log.Error($"缺少分配队列 {queue}");
        return status;
    }

    public static E_study_pos GetStudyPosBy_status(Status status)
    {
        if (!_studyDic.TryGetValue(status.Family(), out var position))
            Log.Error($"【没找到学位】{status}");
        // After a failed lookup this is none, the zero value.
        return position;
    }

    /// <summary>The status of whoever trains in a slot; none for a position without slots.</summary>
    public static Status GetStudyHead(E_study_pos studyPos, int emptyIndex) =>
        StudyPlace.At(studyPos)?.StatusOf(emptyIndex) ?? Status.none;
}
