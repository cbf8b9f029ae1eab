using Kelvory.Game.Config;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers.Exploration;

/// <summary>
/// Exploration: teams of heroes spend energy to march to the points of a map, and bring back rewards and experience
/// for the camp. Every rule works from stored times, so the first update after an absence catches up with all of it.
/// </summary>
public sealed partial class ExplorationSystem : GameSystem
{
    /// <summary>The item id of energy.</summary>
    public const int EnargyID = 92;

    /// <summary>The item id of the camp's experience, which never enters the inventory.</summary>
    public const int ExpID = 93;

    public const string EnargyKey = "item_92";

    /// <summary>Seconds that a team spends at its point.</summary>
    public const int battleTime = 5;

    private readonly SaveDataAny<Data> saveData = new("Modules/Exploration", new Data());
    private bool isRunning;
    private long updatedAt;

    /// <summary>Raised when the points, the teams or the camp's level have changed.</summary>
    public event Action? Changed;

    /// <summary>Energy regenerates up to this amount. Purchases and rewards may exceed it.</summary>
    public int MaxEnargy => Const.GetIntFromParamater("探险初始体力", 100);

    public int Enargy => Inventory.GetCountByID(EnargyID);

    /// <summary>The camp has gained a level that the map has not announced yet.</summary>
    public bool show_level_up { get; set; }

    public ExplorationMap Map => field ??= new(Record);

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    private static int SecondsPerEnargy => Const.GetIntFromParamater("探险体力自动恢复间隔时间", 180);

    private Data Record => saveData.Value;

    public Data GetData() => Record;

    /// <summary>Makes the button open the map. It is hidden, and nothing runs, until the feature opens.</summary>
    public void SetEnterButton(Button btnEnter)
    {
        btnEnter.SetListener(static () => UIManager.It.Open<ExplorationContent>());
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        unlocks.ToggleShow(E_unlock.探险, btnEnter.Object);
        if (!isRunning)
            unlocks.Registor(E_unlock.探险, Start, key: nameof(ExplorationSystem));
    }

    /// <summary>Lets restocks, teams and energy run from now on. Calling it again does nothing.</summary>
    public void Start()
    {
        if (isRunning)
            return;
        isRunning = true;
        Updater.Add(UpdateState);
    }

    public bool IsMaxLevel(int Lv) => ExplorationRows.Level(Lv + 1) == null;

    /// <summary>The qualities that points can have at a level of the camp, ascending.</summary>
    public List<int> GetLevelAllQualitys(int lv) =>
    [
        .. ExplorationRows.Weights(ExplorationRows.Level(lv)!.QualityWeights).Index()
            .Where(weight => weight.Item > 0).Select(weight => weight.Index + 1),
    ];

    public long NextRefreshTime() => Record.lastRefreshTime + ExplorationRows.Level(Record.lv)!.RefreshTime * 60L;

    /// <summary>When the next point of energy is due.</summary>
    public long NextEnargyTime() => Record.lastEnargyAddTime + SecondsPerEnargy;

    /// <summary>Restocks the map. The very first time also fills the energy.</summary>
    public void Refresh()
    {
        if (Record.lastRefreshTime == 0)
            AddEnargy(MaxEnargy, force: false);
        Map.Restock();
        Store();
    }

    /// <param name="value">The energy to add.</param>
    /// <param name="force">Whether the sum may exceed <see cref="MaxEnargy"/>.</param>
    public void AddEnargy(int value, bool force) =>
        Inventory.AppendByID(EnargyID, Math.Max(0, force ? value : Math.Min(value, MaxEnargy - Enargy)));

    /// <summary>Adds experience. The camp rises by one level at most and keeps the surplus.</summary>
    public void AddExp(int exp)
    {
        Record.exp = int.CreateSaturating((long)Record.exp + exp);
        if (ExplorationRows.Level(Record.lv + 1) is { } next && Record.exp >= next.NeedExp)
        {
            (Record.lv, Record.exp, show_level_up) = (next.Lv, Record.exp - next.NeedExp, true);
            Refresh();
            AddEnargy(next.RewardEnargy, force: true);
        }

        Store();
    }

    protected override void OnInit() => GameApp.GetSystem<RewardSystem>().SpecialAddRewardFunc += GrantExp;

    protected override void OnDeinit()
    {
        Record.points.RemoveAll(point => ExplorationRows.Task(point.cfgId) == null);
        Record.lv = Math.Clamp(Record.lv, 1, TableManager.It.table.ExplorationLevel.Count);
        if (Record.lastEnargyAddTime == 0)
            Record.lastEnargyAddTime = Time.Ticks;
        saveData.Save();
        if (Inventory.GetCountByID(ExpID) is > 0 and int unused && Inventory.TryReduceByID(ExpID, unused))
            AddExp(unused);
        if (Record.lastRefreshTime != 0)
            StartWithTheGame().Forget();
    }

    /// <summary>Teams come home and light the red point, also if the player never opens the activity list.</summary>
    private async Task StartWithTheGame()
    {
        await Wait.Until(static () => GameApp.InitOver);
        Start();
    }

    private void GrantExp(int id, int count, List<RewardSystem.RewardData> granted)
    {
        if (id != ExpID)
            return;
        AddExp(count);
        granted.Add(new RewardSystem.RewardData(id, count));
    }

    private void UpdateState(float dt)
    {
        long now = Time.Ticks;
        if (now == updatedAt)
            return;
        updatedAt = now;
        // A clock that was set back must not stop the map and the energy until it has caught up.
        if (Math.Max(Record.lastRefreshTime, Record.lastEnargyAddTime) > now)
        {
            Record.lastRefreshTime = Math.Min(Record.lastRefreshTime, now);
            Record.lastEnargyAddTime = Math.Min(Record.lastEnargyAddTime, now);
            saveData.Save();
        }

        if (now > NextRefreshTime())
            Refresh();
        if (Map.ReplaceExpired(now) | AdvanceTeams(now))
            Store();
        Regenerate(now);
    }

    private void Regenerate(long now)
    {
        int interval = SecondsPerEnargy;
        long due = interval > 0 ? (now - Record.lastEnargyAddTime) / interval : 0;
        if (due < 1)
            return;
        Record.lastEnargyAddTime += due * interval;
        saveData.Save();
        AddEnargy(int.CreateSaturating(due), force: false);
    }

    private void Store()
    {
        saveData.Save();
        Failures.Raise(Changed);
    }
}
