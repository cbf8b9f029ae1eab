using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Places;

namespace Kelvory.Game.BaseMap;

// What the levels of the areas mean for walkers. Times and caps are cached; incomes are looked up at each payment.
public static partial class MapParam
{
    /// <summary>Seconds at a distribution desk.</summary>
    public const float building_fenpeiSpeed = 1;

    private static readonly Dictionary<E_study_pos, (float Seconds, int Slots)> Buildings = [];

    /// <summary>Seconds from one arrival to the next.</summary>
    public static float building_createPersonCD { get; private set; }

    /// <summary>Seconds at a recruitment desk.</summary>
    public static float building_zhaomuSpeed { get; private set; }

    /// <summary>The factor on every training time; smaller is faster.</summary>
    public static float training_speedRadio { get; private set; }

    /// <summary>A level has changed since the values were read.</summary>
    public static bool s_anyChange { get; set; }

    public static int person_Max_SceneNum { get; set; }

    public static int person_barrack_zsMax { get; set; }

    public static int person_barrack_ssMax { get; set; }

    public static int person_barrack_dsMax { get; set; }

    public static void S_TrainingTime_Flush() => training_speedRadio = FactoryBoost.It.GetFactorySpeedRate();

    /// <summary>Reads the times, the open slots and the caps again.</summary>
    public static void S_Building_Flush()
    {
        var arrivals = AreaRows.Recruit(Home.FactoryLevel.Value);
        building_createPersonCD = arrivals.SpawnSpeed / arrivals.SpawnCount;
        building_zhaomuSpeed = RecruitUtil.Speed(Home);
        person_Max_SceneNum = RecruitUtil.FactoryMaxPersonNums();
        BarrackNewUtil.Max(out _, out _, out _);

        // An area that is not built has no slots, so nobody drinks at an unbuilt tavern.
        Buildings.Clear();
        foreach (var place in StudyPlace.All.Where(place => Home.RankOf(place.AreaId) > 0))
        {
            var levels = Home.MachineDatas[place.AreaId];
            Buildings[place.Position] = (AreaRows.Level(place.AreaId, levels.speedLevel)?.Speed ?? 0,
                AreaRows.Level(place.AreaId, levels.slots.Count)?.Slot ?? 0);
        }
    }

    public static void S_flush_nececery()
    {
        if (!s_anyChange)
            return;
        s_anyChange = false;
        S_Building_Flush();
    }

    /// <summary>Seconds of one training at the place of this <see cref="StudyPlace.Key"/>.</summary>
    public static float GetTrainingTime(string type)
    {
        if (StudyPlace.Named(type) is { } place)
            return SecondsAt(place.Position) * training_speedRadio;
        Log.Error($"获取的时间不存在{type}");
        return training_speedRadio;
    }

    /// <summary>What one person pays at a camp, at recruitment ("zm") or at distribution ("fp").</summary>
    public static double GetTrainingIncome(string type)
    {
        if (type == "zm")
            return RecruitUtil.GetIncomeOnce(Home, calc_boost: true);
        if (type == "fp")
            return DistributeUtil.GetIncomeOnce(Home, calc_boost: true);
        if (StudyPlace.Named(type) is { AreaId: var area })
            return Home.RankOf(area) > 0 ? TrainingUtil.GetIncomeOnce(Home, area, calc_boost: true) : 0;
        Log.Error($"获取的收入不存在{type}");
        return 0;
    }

    private static float SecondsAt(E_study_pos place) => Buildings.GetValueOrDefault(place).Seconds;

    private static int SlotsAt(E_study_pos place) => Buildings.GetValueOrDefault(place).Slots;
}
