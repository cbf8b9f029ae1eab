using Kelvory.Maps;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap.Paths;

/// <summary>A way point on the path of one status. Its kind says what a walker does there.</summary>
public sealed class MapMoveNode
{
    /// <summary>Long enough for a recruit's cheer to be seen, and over before the next one has stepped up.</summary>
    private const float CheerSeconds = .45f;

    public MapMoveNode(Status status, WayPoint point)
    {
        PointType = Enum.TryParse(point.Kind, out E_point kind) ? kind : E_point.none;
        Position = new Vector2((float)point.At.X, (float)point.At.Y);
        Tag = $"{status}/{point.Kind}";
        (改变层级, newOrder) = (point.Order != null, point.Order ?? 0);
        training_index = point.Index;
        studyEndWaitTime = PointType == E_point.study && status.Family() == Status.招募处 ? CheerSeconds : 0;
    }

    public enum E_point
    {
        none = -1,
        road = 0,

        /// <summary>Where a place in the queue is booked, or the walker is turned away.</summary>
        dispense = 1,

        /// <summary>Start and end of the obstacle course.</summary>
        training_move = 90,
        training_move_end = 91,

        training = 99,

        /// <summary>A desk, or the door of a camp; the waiting spots behind it follow.</summary>
        study = 100,
        sequence1 = 101,
        sequence2 = 102,
        sequence3 = 103,
        sequence4 = 104,
        sequence5 = 105,

        /// <summary>These start an animation that replaces walking until the training ends.</summary>
        act_jump = 1000,
        act_run = 1001,
        act_drink = 1002,
        act_read = 1003,
        act_study = 1004,
        act_juzhong = 1005,
    }

    public E_point PointType { get; }

    public Vector2 Position { get; }

    /// <summary>The tag by which a walker remembers it, so that it acts on him only once.</summary>
    public string Tag { get; }

    /// <summary>Whether a walker takes <see cref="newOrder"/> as his drawing order here.</summary>
    public bool 改变层级 { get; }

    public int newOrder { get; }

    /// <summary>The station that a training point belongs to.</summary>
    public int training_index { get; }

    /// <summary>Seconds that a walker lingers after the work at this desk.</summary>
    public float studyEndWaitTime { get; }

    public bool IsInQueue => PointType is >= E_point.study and <= E_point.sequence5;

    /// <summary>Its place in the queue; the desk is 0.</summary>
    public int GetSequenceNum()
    {
        if (IsInQueue)
            return PointType - E_point.study;
        Log.Error($"队列没有设置索引值 {PointType}");
        return 0;
    }
}
