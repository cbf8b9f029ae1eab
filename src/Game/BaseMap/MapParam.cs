using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap;

/// <summary>What all walkers share: queues, slots, caps and work times. Nothing of it is saved.</summary>
public static partial class MapParam
{
    /// <summary>The desk and the waiting spots behind it.</summary>
    private const int QueueLength = 5;

    private static readonly List<(SceneObject Spot, MapPersonControl? Rider)> _ss3UseDic = [];

    /// <summary>
    /// For each line, the pool use (a life) of the last soldier who was let in. It ends when he is inside.
    /// </summary>
    private static readonly Dictionary<SoldierType, Life> inBarracksDoor = [];

    static MapParam() => Loop.Restarted += Clear;

    /// <summary>An era is changing: no walker does anything, and none is made.</summary>
    public static bool s_forceEnd_whenShidaibianqian { get; set; }

    /// <summary>A battle is on: nobody arrives and no work goes on.</summary>
    public static bool s_pause_person_action { get; set; }

    /// <summary>Who was last kept waiting at a recruitment desk.</summary>
    public static MapPersonControl? person_at_zhaomu0 { get; set; }

    /// <summary>People who have been recruited and are neither in the barracks nor discharged.</summary>
    public static int person_SceneNum { get; set; }

    public static IReadOnlyDictionary<E_sequence, PlaceList> S_Sequence { get; private set; } = EmptyQueues();

    public static IReadOnlyDictionary<E_study_pos, PlaceList> S_StudyPos { get; private set; } = EmptySlots();

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>Frees every place, as for a map without people.</summary>
    public static void ResetData()
    {
        S_TrainingTime_Flush();
        (S_Sequence, S_StudyPos) = (EmptyQueues(), EmptySlots());
        resetSS3_slots();
        inBarracksDoor.Clear();
        person_SceneNum = 0;
    }

    /// <summary>Gives the walker the first free slot among the open ones; -1 if there is none.</summary>
    public static int CheckStudyPosEmpty(E_study_pos studyPos, MapPersonControl person)
    {
        if (S_StudyPos.TryGetValue(studyPos, out var slots))
            return slots.TakeFirst(SlotsAt(studyPos), person);
        Log.Warning($"刷新队列等待未定义{(int)studyPos}");
        Log.Error($"【学习位队列不存在{(int)studyPos}】");
        return -1;
    }

    /// <summary>The shortest recruitment queue of the era; none if even that is full.</summary>
    public static E_sequence GetMinNumLineAtZhaomuchu()
    {
        var last = (E_sequence)Math.Clamp(Home.EvolutionLv.Value, (int)E_sequence.招募处2, (int)E_sequence.招募处4);
        var shortest = E_sequence.招募处1;
        for (var queue = E_sequence.招募处2; queue <= last; queue++)
        {
            if (S_Sequence[queue].Booked < S_Sequence[shortest].Booked)
                shortest = queue;
        }

        return S_Sequence[shortest].IsFull ? E_sequence.none : shortest;
    }

    public static bool s_checkSceneCanEnter() =>
        person_SceneNum < person_Max_SceneNum && !GameApp.GetSystem<GuideSystem>().CheckNeedStopRecruit();

    public static bool s_checkBarrackCanEnter(SoldierType type)
    {
        BarrackNewUtil.Total(out int warriors, out int shooters, out int knights);
        return type switch
        {
            SoldierType.Warrior => warriors < person_barrack_zsMax,
            SoldierType.Shooter => shooters < person_barrack_ssMax,
            SoldierType.Knight => knights < person_barrack_dsMax,
            _ => false,
        };
    }

    /// <summary>
    /// One at a time: a soldier is counted only once he is inside, so the next one could take his space.
    /// </summary>
    public static bool TryEnterBarracks(MapPersonControl soldier)
    {
        bool isDoorTaken = inBarracksDoor.GetValueOrDefault(soldier.Line) is { IsOver: false };
        if (isDoorTaken || !s_checkBarrackCanEnter(soldier.Line))
            return false;
        inBarracksDoor[soldier.Line] = soldier.Use;
        return true;
    }

    public static void CutSceneNum()
    {
        person_SceneNum--;
        GameApp.SendEvent<AreaRecruit.Event_flushPersonNumShow>();
    }

    /// <summary>Offers a seat in a cart of the third shooter camp.</summary>
    public static void Add_ss3_slot(SceneObject spot)
    {
        if (!_ss3UseDic.Exists(seat => seat.Spot == spot))
            _ss3UseDic.Add((spot, null));
    }

    public static void Remove_ss3_slot(SceneObject spot) => _ss3UseDic.RemoveAll(seat => seat.Spot == spot);

    public static bool IsSs3SlotTaken(SceneObject spot)
    {
        foreach (var seat in _ss3UseDic)
        {
            if (seat.Spot == spot)
                return seat.Rider != null;
        }

        return false;
    }

    /// <summary>Gives the walker the first free seat; null if all are taken.</summary>
    public static SceneObject? Get_ss3_slot(MapPersonControl person)
    {
        int free = _ss3UseDic.FindIndex(static seat => seat.Rider == null && seat.Spot.Exists());
        if (free < 0)
            return null;
        _ss3UseDic[free] = _ss3UseDic[free] with { Rider = person };
        return _ss3UseDic[free].Spot;
    }

    public static void release_ss3_slot(MapPersonControl person)
    {
        for (int i = 0; i < _ss3UseDic.Count; i++)
        {
            if (_ss3UseDic[i].Rider == person)
                _ss3UseDic[i] = _ss3UseDic[i] with { Rider = null };
        }
    }

    public static void resetSS3_slots()
    {
        for (int i = 0; i < _ss3UseDic.Count; i++)
            _ss3UseDic[i] = _ss3UseDic[i] with { Rider = null };
    }

    private static Dictionary<E_sequence, PlaceList> EmptyQueues() => Enum.GetValues<E_sequence>()
        .Where(queue => queue != E_sequence.none)
        .ToDictionary(queue => queue, _ => new PlaceList(QueueLength));

    private static Dictionary<E_study_pos, PlaceList> EmptySlots() =>
        StudyPlace.All.ToDictionary(place => place.Position, place => new PlaceList(place.MostSlots));

    private static void Clear()
    {
        (S_Sequence, S_StudyPos) = (EmptyQueues(), EmptySlots());
        _ss3UseDic.Clear();
        inBarracksDoor.Clear();
        Buildings.Clear();
        s_forceEnd_whenShidaibianqian = s_pause_person_action = s_anyChange = false;
        person_at_zhaomu0 = null;
        person_SceneNum = person_Max_SceneNum = 0;
        person_barrack_zsMax = person_barrack_ssMax = person_barrack_dsMax = 0;
        building_createPersonCD = building_zhaomuSpeed = training_speedRadio = 0;
    }
}
