using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>
/// The recruitment office. It has as many desks as the era's map, and sets how many people the map holds.
/// </summary>
public sealed class AreaRecruit : AreaMultiQueue
{
    private Label? worldCountT;

    /// <summary>The maximum number of people on the map.</summary>
    public int factory_allow_max_product_count { get; private set; }

    public override void Init(Factory factory)
    {
        base.Init(factory);
        ListenToOwnUpdates(e => PlayEffect(e.IsNewRank ? RankEffect : LevelEffect));
        GameApp.RegisterEvent<Event_flushPersonNumShow>(_ => UpdateWorldCountT(), Life);
    }

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        if (View is not FactoryView.RecruitConfig config)
            return;
        worldCountT = config.worldCountT;
        GrowSlotsTo(config.stations.Count);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        float workTime = RecruitUtil.Speed(Data) * FactoryBoost.It.GetSpeedRate(AreaID);
        OpenStations(levelData.slots.Count, workTime, RecruitUtil.GetIncomeOnce(Data, calc_boost: true));
        MapParam.person_Max_SceneNum = factory_allow_max_product_count = RecruitUtil.FactoryMaxPersonNums();
        UpdateWorldCountT();
    }

    public override void OnClick() => UIManager.It.OpenWhenFree<AreaRecruitContent>();

    /// <summary>Only the walkers use its desks.</summary>
    public override void UpdateFunc()
    {
    }

    /// <summary>Rewrites the counter over the office: red when the map is full.</summary>
    public void UpdateWorldCountT()
    {
        if (worldCountT == null)
            return;
        int people = MapParam.person_SceneNum, cap = factory_allow_max_product_count;
        worldCountT.Text = $"{Math.Min(people, cap)}/{cap}";
        worldCountT.Color = ColorHelper.CurrencyIsEnough(people < cap);
    }

    /// <summary>Sent through the root when the number of people on the map has changed.</summary>
    public sealed class Event_flushPersonNumShow;
}
