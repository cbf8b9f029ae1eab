using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Figures;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;
using R3;
using static Kelvory.Game.Areas.ProductLine.MachineAreaID;

namespace Kelvory.Game.Areas;

/// <summary>
/// The root of the home base: it owns the areas, keeps them in step with the saved game and completes their ranks. It
/// gets its records by <see cref="Init"/>, runs once it has a view by <see cref="SetView"/>, and lasts for one era.
/// </summary>
public sealed partial class Factory : Component
{
    /// <summary>The address of the template that holds it and all its areas.</summary>
    public const string Address = "Factory/FactoryLogic";

    private const int FramesPerIncomeNews = 60;

    public IndentCenter indentCenter = null!;
    public InstructorFigureConfig managers = null!;

    /// <summary>Where people leave the map.</summary>
    public SceneObject leaveSto = null!;

    private readonly List<int> upgrading = [];
    private readonly StatusBar_dynamic.Event_flush_statusBar_show_num incomeNews =
        new() { flag = Const.StatusIncomekey };
    private readonly Shown<double> shownIncome = new();
    private Area[] _machines = [];

    /// <summary>Null before the base is entered and during a change of era.</summary>
    public static Factory? It { get; private set; }

    /// <summary>The areas by id.</summary>
    public Dictionary<int, Area> machines { get; } = [];

    public FactoryData Data { get; private set; } = null!;

    public FactoryView? view { get; private set; }

    /// <summary>True once the view is bound.</summary>
    public bool Inited { get; private set; }

    public void Init(FactoryData data)
    {
        Data = data;
        InstructorUtil.Init();
        TrainingUtil.UnlockDefaults(data);
        TrainingUtil.Repair(data);
        Object.Active = true;

        EventManager.instance.AddListener<EventAreaUpdate>(OnUnlockArea, Life);
        data.FactoryLevel.AddListener(OnFactoryLevelUpgrade, excute: false, Life);
        IncomeUtil.OnIncomeChange += OnIncomeChange;
        Life.OnEnd(() => IncomeUtil.OnIncomeChange -= OnIncomeChange);
        LanguageConfig.ListenToChange(AnnounceIncome, Life);
        var boost = FactoryBoost.It;
        Life.Add(boost.AD_randomReward_TrainTimeRate.Subscribe(_ => RefreshAreas()));
        Life.Add(boost.TimeRatio.Subscribe(_ => RefreshAreas()));
        var era = TableManager.It.table.EvolutionDataByID[data.EvolutionLv.Value];
        boost.EvolutionIncomeRate.Value = era.IncomeIncrease;
    }

    /// <summary>Binds the areas to the era's view and starts those that are built.</summary>
    public void SetView(FactoryView view)
    {
        this.view = view;
        if (view.出生点 is { } spawn)
            machines[出生点].Object.Position = spawn.Position;
        if (view.离开点 is { } leave)
            leaveSto.Position = leave.Position;

        foreach (var area in _machines)
        {
            if (!Inited)
                area.Init(this);
            if (view.Get(area.AreaID) is not { } config)
                continue;
            area.SetView(config);
            if (area.Rank > 0)
            {
                area.Object.Active = true;
                area.OnLoad();
            }
        }

        audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.factory);
        Inited = true;
        CheckCanUnlock();
        managers.InitFromViewAfter();
        // The feature may open in a later era, with another instance of this class.
        if (!IsUnlocked(时代地标))
        {
            GameApp.GetUtility<UnlockUtility>()
                .Registor(E_unlock.时代地标, static () => It?.ShowCanUnlockUI(时代地标), key: nameof(Factory));
        }

        GameApp.GetSystem<LandmarkSystem>().InitByFactory();
        IncomeUtil.Init();
        IndentCore.Init(Data);
    }

    public bool IsUnlocked(int areaID) => Data.RankOf(areaID) > 0;

    /// <summary>Shows every area that has come on offer, and labels those and the built ones.</summary>
    public void CheckCanUnlock()
    {
        foreach (var area in _machines)
        {
            if (area.Rank > 0)
                AddLabel(area);
            else if (TrainingUtil.IsOnOffer(Data, area.AreaID))
                ShowCanUnlockUI(area.AreaID);
        }
    }

    /// <summary>Shows an area that is not built, as a site that can be tapped.</summary>
    public void ShowCanUnlockUI(int id)
    {
        machines[id].Object.Active = true;
        AddLabel(machines[id]);
    }

    /// <summary>Writes the work in progress into the records, before they are saved.</summary>
    public void ForceSave()
    {
        FinishTransmits();
        for (int i = _machines.Length - 1; i >= 0; i--)
        {
            if (IsShown(_machines[i]))
                _machines[i].OnSave();
        }

        Data.Indents.Value = indentCenter.Data;
    }

    protected override void OnCreate()
    {
        It = this;
        _machines = [.. Object.AllBelow<Area>()];
        storages = Object.AllBelow<Storage>();
        foreach (var area in _machines)
        {
            machines.Add(area.AreaID, area);
            area.Object.Active = false;
        }
    }

    protected override void OnUpdate()
    {
        if (!Inited)
            return;
        foreach (var area in _machines)
        {
            if (area.Rank > 0)
                area.UpdateFunc();
        }

        CompleteDueRanks();
        if (Clocks.Frame % FramesPerIncomeNews == 0)
            AnnounceIncome();
    }

    protected override void OnDestroy()
    {
        if (It == this)
            It = null;
        view?.Object.Destroy();
        Pool.Dispose(productPrefab);
    }

    private static bool IsShown(Area area) => area.Exists() && area.Object.Active;

    private void CompleteDueRanks()
    {
        // Collected first: a listener of a new rank may add records.
        upgrading.Clear();
        foreach (var (id, record) in Data.RankDatas)
        {
            if (record.rank_upgrading)
                upgrading.Add(id);
        }

        foreach (int id in upgrading)
            TrainingUtil.CheckRankUpgradeFinish(Data, id);
    }

    private void AnnounceIncome()
    {
        double total = IncomeUtil.GetAllMachineIncome_PerMin(Data, calc_boost: true);
        if (shownIncome.Changes(total))
        {
            incomeNews.showNum = total;
            incomeNews.showStr = NumberSuffix.GetDoubleString(total) + LanguageConfig.GetFull("每分钟");
        }

        EventManager.instance.Raise(incomeNews);
    }

    private void OnUnlockArea(EventAreaUpdate e)
    {
        if (machines.TryGetValue(e.id, out var area) && Inited)
        {
            if (e.type == UpdateAreaType.unlock)
            {
                area.Object.Active = true;
                area.Unlock();
                CheckCanUnlock();
            }
            else if (IsShown(area))
            {
                area.Refresh();
            }
        }

        IncomeUtil.ForceRefresh();
    }

    private void OnFactoryLevelUpgrade()
    {
        RefreshAreas();
        CheckCanUnlock();
        // The offices' income depends on the home level.
        IncomeUtil.ForceRefresh();
    }

    private void OnIncomeChange(double current, double last) => RefreshAreas();

    private void RefreshAreas()
    {
        foreach (var area in _machines)
        {
            if (IsShown(area))
                area.Refresh();
        }
    }
}
