using Kelvory.Engine.Animation;
using Kelvory.Engine.Behaviour;
using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap.Behaviours;
using Kelvory.Game.BaseMap.Paths;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

/// <summary>
/// A walker on the home map: his status, his position on its path, and the queue places and slots that he holds. His
/// behaviour tree moves him; between uses he is in the pool.
/// </summary>
public sealed partial class MapPersonControl : Component
{
    /// <summary>Map units a second.</summary>
    public const float WalkingSpeed = 1.5f;

    /// <summary>This many frames after an era begins to change, nobody is left on the map.</summary>
    internal const int FramesUntilGone = 3;

    [Node(".")] public Figure skeleton = null!;

    private readonly List<string> tags = [];
    [Node(".")] private BehaviourTree tree = null!;
    private bool isUnderWay;
    private float lane;

    public Status status { get; private set; }

    /// <summary>The line whose clothes he wears; none for an ordinary person.</summary>
    public SoldierType Line { get; private set; }

    /// <summary>The way points of his status; null if the map has no such path.</summary>
    public MapMoveNode[]? path { get; private set; }

    /// <summary>The way point that he takes next.</summary>
    public int pathIndex { get; private set; }

    /// <summary>The way point that he goes to or stands at.</summary>
    public MapMoveNode? MoveTarget { get; private set; }

    /// <summary>Where he heads: on open roads each keeps his own lane, so that a crowd spreads out.</summary>
    public Vector2 Destination { get; private set; }

    public float moveSpeed { get; internal set; } = WalkingSpeed;

    /// <summary>The queue in which he last booked a place.</summary>
    public PlaceList? dispense_sequence { get; private set; }

    /// <summary>His place in that queue, where he has to stop; 0 is the desk.</summary>
    public int wait_stay_sequence { get; private set; }

    /// <summary>The last desk or door that he reached.</summary>
    public E_study_pos temp_study_type { get; internal set; }

    /// <summary>The camp in which he last took a slot.</summary>
    public E_study_pos temp_training_type { get; internal set; }

    public int temp_training_index { get; internal set; }

    /// <summary>Takes a status and starts on its path.</summary>
    public void SetStatus(Status status, bool clearTarget)
    {
        if (clearTarget)
            MoveTarget = null;
        this.status = status;
        var map = GameApp.GetSystem<MapSystem>();
        (path, pathIndex, lane) = (map.GetPathByStatus(status), 0, map.NextLane(status));
        if (!isUnderWay && path is [var first, ..])
            Object.Position = first.Position;
    }

    /// <summary>Heads for the next way point; false at the end of the path.</summary>
    public bool SetNextMoveTarget()
    {
        if (path == null)
            return false;
        MoveTarget = pathIndex < path.Length ? path[pathIndex++] : null;
        if (MoveTarget == null)
            return false;
        bool isOpenRoad = MoveTarget is { PointType: MapMoveNode.E_point.road, 改变层级: false };
        (Destination, isUnderWay) = (MoveTarget.Position + new Vector2(lane, -lane) * (isOpenRoad ? 1 : 0), true);
        return true;
    }

    /// <summary>Binds him to a queue. He holds no place in it before <see cref="BookPlace"/>.</summary>
    /// <param name="needReset">Whether he leaves his path for the branch that leads into this queue.</param>
    public void SetTrainingSubRoad(E_sequence fenpeiSequence, bool needReset)
    {
        dispense_sequence = S_Sequence[fenpeiSequence];
        if (needReset)
            SetStatus(GetStatusBy_sequence(fenpeiSequence), clearTarget: false);
    }

    /// <summary>Books the place behind the last one booked in his queue, which must not be full.</summary>
    public void BookPlace() => wait_stay_sequence = dispense_sequence!.Join(this);

    /// <summary>Books the place in front of his own, if it is free, and releases his own.</summary>
    public bool TryMoveUp(int place)
    {
        if (dispense_sequence?.TryTake(place, this) == false)
            return false;
        dispense_sequence?.Free(place + 1, this);
        wait_stay_sequence = place;
        return true;
    }

    public void LeaveDesk() => dispense_sequence?.Free(0, this);

    public void LeaveSlot() => S_StudyPos.GetValueOrDefault(temp_training_type)?.Release(this);

    public bool HasTag(string tag) => tags.Contains(tag);

    /// <summary>Marks a way point as handled.</summary>
    public void AddTag(string tag)
    {
        if (HasTag(tag))
            Log.Warning($"标签重复添加 {tag}");
        else
            tags.Add(tag);
    }

    public void ResetMoveSpeed() => moveSpeed = WalkingSpeed;

    /// <summary>Releases whatever he still holds and returns him to the pool.</summary>
    public void RecyclePerson()
    {
        tree.Stop();
        dispense_sequence?.Release(this);
        LeaveSlot();
        release_ss3_slot(this);
        GameApp.GetSystem<MapSystem>().EndWork(this);
        if (person_at_zhaomu0 == this)
            person_at_zhaomu0 = null;

        (path, pathIndex, MoveTarget, isUnderWay) = (null, 0, null, false);
        (dispense_sequence, wait_stay_sequence) = (null, 0);
        (temp_study_type, temp_training_type, temp_training_index) = (E_study_pos.none, E_study_pos.none, 0);
        tags.Clear();
        ResetMoveSpeed();
        ForgetTraps();
        ResetLook();
        Pool.Recycle(Object.Name, Object);
    }

    /// <summary>Takes a walker from the pool and starts him; does nothing during a change of era.</summary>
    /// <param name="line">None for an ordinary person.</param>
    internal static void Create(SoldierLine? line, Status status)
    {
        if (s_forceEnd_whenShidaibianqian)
            return;
        string name = line == null ? MapUtility.OrdinaryPerson : $"age{(Era < 4 ? 2 : 4)}_{line.Key}";
        var one = Pool.Fetch(name, GameApp.GetUtility<MapUtility>().personsDic[name], GameControl.It.Map_Layer_person);
        one.Name = name;
        var person = one.Get<MapPersonControl>()!;
        person.Line = line?.Type ?? SoldierType.None;
        person._taskWeapon = status == Status.兵营出发登船;
        person.SetSkin($"{Era}-{line?.Key ?? OrdinaryKey}");
        person.tree.Enabled = !s_pause_person_action;
        person.tree.Start();
        person.SetStatus(status, clearTarget: false);
        if (status != Status.入口)
            person.TryDirectEnter(status);
    }

    protected override void OnCreate()
    {
        tree.Plan = WalkerPlan.Plan;
        GameApp.RegisterEvent<Event_stopPersonBehaviorTree>(_ => tree.Enabled = false, Life);
        GameApp.RegisterEvent<Event_resumePersonBehaviorTree>(_ => tree.Enabled = true, Life);
        GameApp.RegisterEvent<Event_EvolutionLevel_change_start>(_ => LeaveWithEra().Forget(), Life);
        GameApp.RegisterEvent<Event_trapHappen>(OnTrap, Life);
    }

    private async Task LeaveWithEra()
    {
        if (!tree.IsBusy)
            return;
        tree.Stop();
        await Wait.Frames(FramesUntilGone, Use);
        RecyclePerson();
    }

    /// <summary>A battle begins: everybody stands still.</summary>
    public sealed class Event_stopPersonBehaviorTree;

    /// <summary>The battle is over.</summary>
    public sealed class Event_resumePersonBehaviorTree;
}
