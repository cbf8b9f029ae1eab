using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.BaseMap.Paths;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using R3;

namespace Kelvory.Game.BaseMap;

/// <summary>Runs the walkers of the base: spawns them, times their work, and resets them for each era.</summary>
public sealed partial class MapSystem : GameSystem
{
    /// <summary>The remaining time of a walker who has no work timer.</summary>
    public const float NoTimer = -2;

    private const int QueueOfNewGame = 8;
    private const double QuietSecondsAfterEra = 10;
    private const double EraPollSeconds = .2;

    /// <summary>
    /// The lanes' offsets from the middle of a road, ordered so that consecutive walkers are far apart.
    /// </summary>
    private static readonly float[] Lanes = [-.34f, .1f, -.22f, .34f, -.1f, .22f];

    /// <summary>The lane of the next one to set out on each path.</summary>
    private readonly Dictionary<E_map_person_status, int> nextLanes = [];

    /// <summary>When the work of each walker ends, by <see cref="workClock"/>.</summary>
    private readonly Dictionary<MapPersonControl, double> _Dic_personStudy = [];

    private MapUtility mapUtility = null!;
    private double _shidaibianqianTime = double.NegativeInfinity;

    /// <summary>Seconds of play without those spent in battles.</summary>
    private double workClock;

    /// <summary>A walker has paid this many coins.</summary>
    public event Action<double>? Paid;

    /// <summary>Sets the walker to work and shows the ring over him.</summary>
    public void SetPersonStudyTime(MapPersonControl person, float seconds) =>
        SetPersonStudyTime_withBindTransformString(person, seconds, null);

    /// <summary>Sets the walker to work and shows the ring over another object, if one is given.</summary>
    public void SetPersonStudyTime_withBindTransformString(MapPersonControl person, float seconds, SceneObject? bindTo)
    {
        _Dic_personStudy[person] = workClock + seconds;
        GameApp.SendCommand(new Command_map_showStudyCircle
        {
            mapPersonControl = person,
            studyTotalTime = seconds,
            bindTransform_ = bindTo,
        });
    }

    /// <summary>Seconds of work left: 0 when it is done, <see cref="NoTimer"/> when there never was any.</summary>
    public float GetTimeByPersonControl(MapPersonControl person)
    {
        if (_Dic_personStudy.TryGetValue(person, out double end))
            return (float)Math.Max(0, end - workClock);
        Log.Error($"人物工作时间不存在{person.status}");
        return NoTimer;
    }

    public MapMoveNode[]? GetPathByStatus(E_map_person_status status)
    {
        var path = mapUtility.personMovePath?.GetValueOrDefault(status);
        if (path == null)
            Log.Error($"未发现路径  {status}");
        return path;
    }

    /// <summary>Everybody walks at one speed, so those who set out together can only be separated sideways.</summary>
    internal float NextLane(E_map_person_status status)
    {
        // Neighbouring paths begin with different lanes, because the desks of an office work in step.
        int lane = nextLanes.GetValueOrDefault(status, (int)status % Lanes.Length);
        nextLanes[status] = (lane + 1) % Lanes.Length;
        return Lanes[lane];
    }

    /// <summary>Cancels the work of a walker who leaves the map, and with it his ring.</summary>
    internal void EndWork(MapPersonControl person)
    {
        if (_Dic_personStudy.ContainsKey(person))
            _Dic_personStudy[person] = workClock;
    }

    internal void AnnouncePayment(double coins) => Paid?.Invoke(coins);

    protected override void OnInit()
    {
        mapUtility = GameApp.GetUtility<MapUtility>();
        StartWhenReady().Forget();
        Loop.Updated += () => workClock += MapParam.s_pause_person_action ? 0 : Clocks.FrameTime;
        GameApp.RegisterEvent<Event_EvolutionLevel_change_start>(_ => ClearForNextEra().Forget());
        MapParam.ResetData();
    }

    protected override void OnDeinit()
    {
        // Building, buying and boosting affect the walkers immediately.
        EventManager.instance.AddListener<EventAreaUpdate>(_ => MapParam.S_Building_Flush(), Life.Game);
        SaveMgr.It.mainFactory.FactoryLevel.AddListener(MapParam.S_Building_Flush, false, Life.Game);
        FactoryBoost.It.AD_randomReward_TrainTimeRate.Subscribe(static _ => MapParam.S_TrainingTime_Flush());
        FactoryBoost.It.TimeRatio.Subscribe(static _ => MapParam.S_TrainingTime_Flush());
        _flushPersonOnInit();
    }

    private static void _flushPersonOnInit()
    {
        // A new game that starts past the tutorial has its queue too.
        if (GameApp.GetModel<SaveModel>().guide_index != 0 && !(TutorialSkip.IsOn && SaveMgr.It.IsFirstEnter))
            return;
        for (int i = 0; i < QueueOfNewGame; i++)
            GameApp.SendCommand(new Command_map_createPtPerson { mapStatus = E_map_person_status.招募处_队列1 });
    }

    /// <summary>A game never starts with an empty base: one recruit comes, and a soldier for each early camp.</summary>
    private static void _flushPersonByLevel()
    {
        GameApp.SendCommand(new Command_map_createPtPerson { mapStatus = E_map_person_status.招募处_队列1 });
        foreach (var line in SoldierLine.All)
        {
            foreach (var camp in line.Camps.Take(2).Where(camp => SaveMgr.It.mainFactory.RankOf(camp.AreaId) > 0))
            {
                GameApp.SendCommand(line.Create(camp.Entry));
                MapParam.person_SceneNum++;
            }
        }
    }

    private async Task StartWhenReady()
    {
        await Wait.Until(() => mapUtility.dataReady && Startup.Inited);
        _startBuildPersons().Forget();
        _flushPersonByLevel();
    }

    private async Task _startBuildPersons()
    {
        var guide = GameApp.GetSystem<GuideSystem>();
        double due = Clocks.Now;
        while (true)
        {
            // Counted from when the last one was due, not from the frame in which he came, so that the frame rate does
            // not matter.
            due = Math.Max(due, Clocks.Now - Clocks.LongestFrame)
                + (GameControl.S_updateEvolutionEnd ? MapParam.building_createPersonCD : EraPollSeconds);
            await Wait.Seconds(due - Clocks.Now);
            if (!GameControl.S_updateEvolutionEnd || Clocks.Now - _shidaibianqianTime < QuietSecondsAfterEra)
                continue;
            MapParam.s_forceEnd_whenShidaibianqian = false;
            if (!MapParam.s_pause_person_action && !guide.CheckNeedStopRecruit())
                GameApp.SendCommand(new Command_map_createPtPerson());
        }
    }

    private async Task ClearForNextEra()
    {
        // Also set immediately, or an arrival during these frames would lift the freeze.
        (MapParam.s_forceEnd_whenShidaibianqian, _shidaibianqianTime) = (true, Clocks.Now);
        await Wait.Frames(MapPersonControl.FramesUntilGone + 2);
        _Dic_personStudy.Clear();
        MapParam.ResetData();
        BarrackNewUtil.RecallSoldiersUnderWay();
        _shidaibianqianTime = Clocks.Now;
    }
}
