using Kelvory.Game.Persistence.Records;
using R3;

namespace Kelvory.Game.Areas.Rules;

/// <summary>
/// The coins a minute that the base would earn with every slot busy. The boosted total is cached: after changing
/// something that it depends on, call <see cref="ForceRefresh"/>.
/// </summary>
public static class IncomeUtil
{
    private static bool isListening;
    private static int openActions;
    private static bool isOutOfDate;

    static IncomeUtil() =>
        Loop.Restarted += static () => (current_income, OnIncomeChange, isListening) = (0, null, false);

    /// <summary>
    /// Raised with the new boosted total and the previous one. The first total of a game is not announced.
    /// </summary>
    public static event Action<double, double>? OnIncomeChange;

    /// <summary>The boosted total; 0 until it is first asked for.</summary>
    public static double current_income { get; private set; }

    /// <summary>Brings the total up to date and subscribes it to the boosts. It is called for each era.</summary>
    public static void Init()
    {
        ForceRefresh();
        if (isListening)
            return;
        isListening = true;
        var boost = FactoryBoost.It;
        boost.FactoryIncomeRate.Subscribe(static _ => ForceRefresh());
        boost.ADIncomeRate.Subscribe(static _ => ForceRefresh());
        boost.AD_randomReward_IncomeRate.Subscribe(static _ => ForceRefresh());
        boost.AreaIncomeChanged += ForceRefresh;
    }

    public static double GetMachineIncome_PerMin(FactoryData factory, int areaID, bool calc_boost) => areaID switch
    {
        >= 1 and <= 9 => RecruitUtil.GetIncome_PerMin(factory, calc_boost),
        >= 11 and <= 19 => DistributeUtil.GetIncome_PerMin(factory, calc_boost),
        >= 191 and <= 199 => VeteranUtil.GetIncome_PerMin(calc_boost),
        _ => TrainingUtil.GetMachineIncome_PerMin(factory, areaID, calc_boost),
    };

    public static double GetAllMachineIncome_PerMin(FactoryData factory, bool calc_boost) =>
        calc_boost && current_income != 0 ? current_income : Calc(factory, calc_boost);

    public static void ForceRefresh()
    {
        if (openActions > 0)
            isOutOfDate = true;
        else
            Calc(SaveMgr.It.mainFactory, calc_boost: true);
    }

    /// <summary>
    /// Does all steps of an action before the total is refreshed. Replacing a hero, for example, first removes the old
    /// hero's bonus: announced by itself, the second step would read as a gain.
    /// </summary>
    public static void ChangeOnce(Action steps)
    {
        openActions++;
        try
        {
            steps();
        }
        finally
        {
            openActions--;
            if (openActions == 0 && isOutOfDate)
            {
                isOutOfDate = false;
                ForceRefresh();
            }
        }
    }

    /// <summary>Sums up the built areas again.</summary>
    public static double Calc(FactoryData factory, bool calc_boost)
    {
        double sum = 0;
        foreach (var (id, record) in factory.RankDatas)
        {
            if (record.rank > 0)
                sum += GetMachineIncome_PerMin(factory, id, calc_boost);
        }

        if (!calc_boost)
            return sum;
        double last = current_income;
        current_income = sum;
        if (last != 0 && sum != last)
            Failures.Raise(OnIncomeChange, sum, last);
        return sum;
    }

    internal static double Boosted(double coins, int areaId, bool calc_boost) =>
        calc_boost ? coins * FactoryBoost.It.GetIncomeRate(areaId) : coins;

    /// <summary>
    /// The coins a minute of this many stations, when each person pays these coins and stays this many seconds.
    /// </summary>
    internal static double PerMinute(int areaId, double coins, int places, float seconds)
    {
        if (seconds > 0)
            return coins * 60 * places / seconds;
        Log.Error($"【错误】{areaId}建筑速度为0，无法计算分钟收入");
        return 0;
    }
}
