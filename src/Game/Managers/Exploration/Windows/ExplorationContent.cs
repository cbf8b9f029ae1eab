/*
 * Renders the camp's saved record as a map: points, routes, walking figures, team rows and the
 * level bar. OnOpen subscribes Draw to the camp's Changed event for as long as the window is open,
 * so a change redraws the whole picture instead of patching parts of it. RefreshView does the same
 * and also handles the red dot, the counters and a pending level-up. OnUpdate moves just the
 * restock countdown, which follows the clock. newestPointId is carried from one draw to the next
 * and decides which points pop in as new.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>The exploration map: the camp, the points around it, and the teams on their way.</summary>
public sealed class ExplorationContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, IBackHandler,
    ISample
{
    private const float FlightSeconds = 2;

    public Image homeImg = null!;
    public ExplorationLine linePrefab = null!;
    public ExplorationPointItem pointPrefab = null!;
    public ExplorationTeamItem teamPrefab = null!;
    public Label nextRefreshTimeT = null!;

    public Button btnLv = null!;
    public Label lvT = null!;
    public Slider expSli = null!;
    public Label expT = null!;
    public ExplorationLevelContent levelContent = null!;

    public Label workingTitleT = null!;
    public ExplorationWorkingItem workingPrefab = null!;
    public SceneObject noTeamT = null!;
    public Button btnAddTeam = null!;
    public Button btnPackage = null!;

    private readonly Shown<long> secondsToRestock = new();
    /// <summary>
    /// The record's point_id_index as of the last draw; a point with a higher id has appeared since
    /// then.
    /// </summary>
    private int newestPointId;

    public CopyList<ExplorationPointItem> pointItems => field ??= new(pointPrefab);

    public CopyList<ExplorationWorkingItem> workingItems => field ??= new(workingPrefab);

    /// <summary>
    /// The target is null while the map shows no points.
    /// </summary>
    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_探险选择任务, Guide_getOnePoint()?.button)];

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    private static ExplorationVIPSystem Membership => GameApp.GetSystem<ExplorationVIPSystem>();

    private CopyList<ExplorationLine> lines => field ??= new(linePrefab);

    private CopyList<ExplorationTeamItem> teams => field ??= new(teamPrefab);

    public override void OnInit()
    {
        btnLv.Clicked += () => levelContent.Show(Camp.GetData().lv, isReached: false);
        btnAddTeam.Clicked += static () => UIManager.It.Open<ExplorationAddTeamContent>();
        btnPackage.Clicked += static () => UIManager.It.Open<Panel_ExplorationVIP>();
        // The click handler goes only to a counter whose btnAdd is still null; one that has a
        // button is left as it is.
        if (UIManager.It.UpdateStatusBar(EnargyID, autoCreate: true, anim: 0) is { btnAdd: null } counter)
            counter.AddClick(static () => UIManager.It.OpenWhenFree<ExplorationEnargyBuyContent>());
    }

    public override void OnOpen()
    {
        // Taken on opening, before any change can trigger a draw, so points that are already on
        // the map do not pop in.
        newestPointId = Camp.GetData().point_id_index;
        WhileOpen.Listen<Action>(act => Camp.Changed += act, act => Camp.Changed -= act, () => Draw(Camp.GetData()));
        var rewards = GameApp.GetSystem<RewardSystem>();
        // Bound to WhileOpen like the listener above, so that rewards do not fly towards a closed
        // window.
        WhileOpen.Listen<Action<SceneObject, RewardSystem.RewardData>>(
            act => rewards.SpecialRewardFlyUIFunc += act, act => rewards.SpecialRewardFlyUIFunc -= act, FlyExperience);
    }

    public override void OnClose() => levelContent.Close();

    public override void RefreshView()
    {
        Draw(Camp.GetData());
        UIManager.It.SetRedpoint(btnPackage, Membership.HasRedpoint());
        ShowCounters(EnargyKey);
        // After the reward popup: the claim that brings a level opens one.
        if (Camp.show_level_up && UIPanelStack.It.Top() == Panel)
            ShowLevelUp();
    }

    /// <summary>The first point, which the tutorial has the player pick.</summary>
    public ExplorationPointItem? Guide_getOnePoint() => pointItems.Shown.FirstOrDefault();

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public bool OnBack()
    {
        // Must be read before Close, which switches the object off; the result is true when there
        // was a level card to close.
        bool wasShown = levelContent.Object.Active;
        levelContent.Close();
        return wasShown;
    }

    public void ShowSample()
    {
        var record = new Data { lv = 9, exp = 1250, lastRefreshTime = 1 };
        new ExplorationMap(record).Restock();
        long now = Time.Ticks;
        // The first team is 50 seconds into a walk of 90, so it is on its way out with 40 left;
        // the second is mailed, so it counts as home and has no figure or route.
        record.workings =
        [
            new() { targetId = 1, startTime = now - 50, onceTime = 90, instructorIds = [14] },
            new() { targetId = 2, isBack = true, isWin = true, isMailed = true, instructorIds = [2] },
        ];
        // Marks the restocked sample points as known; otherwise they would be drawn scaling up
        // from nothing.
        newestPointId = record.point_id_index;
        Draw(record);
    }

    protected override void OnUpdate()
    {
        // Held at 1 or more, so the label does not reach zero or go negative while a restock is
        // due.
        long left = Math.Max(1, Camp.NextRefreshTime() - Time.Ticks);
        if (secondsToRestock.Changes(left))
            nextRefreshTimeT.Text = LanguageConfig.Format("下次刷新时间p1", Time.TimeString(left));
    }

    private void ShowLevelUp()
    {
        // Cleared first, so that the next refresh does not show the same level-up again. The camp
        // already has its new level, so the card starts one below: at level 5 it compares 4 with
        // 5.
        Camp.show_level_up = false;
        levelContent.Show(Camp.GetData().lv - 1, isReached: true);
    }

    private void Draw(Data record)
    {
        homeImg.Sprite = SaveMgr.It.mainFactory.EvolutionLv.Value switch
        {
            >= 4 => Sprites.Get("探险营地_现代@2x"),
            3 => Sprites.Get("探险营地_中世纪@2x"),
            _ => Sprites.Get("探险营地_石器@2x"),
        };
        // Find gives null for a point without a team. With newestPointId at 12, point 13 pops in
        // and point 12 does not.
        pointItems.Show(record.points, (item, point) => item.SetData(
            point, record.workings.Find(team => team.targetId == point.id), isNew: point.id > newestPointId));
        // Has to follow the drawing of the points: set earlier, it would leave none of them new.
        newestPointId = record.point_id_index;
        DrawTeams(record);

        // Null at the highest level, where the bar is shown full and the text says so.
        var next = ExplorationRows.Level(record.lv + 1);
        lvT.Text = $"Lv.{record.lv}";
        expSli.Value = next == null ? 1 : (float)record.exp / next.NeedExp;
        expT.Text = next == null ? LL("Max") : $"{record.exp}/{next.NeedExp}";
    }

    private void DrawTeams(Data record)
    {
        // The point is null when the record no longer holds the one the team was sent to; the
        // team's row is still drawn, with that null.
        var sent = record.workings.ConvertAll(
            team => (team, point: record.points.Find(one => one.id == team.targetId)));
        // Routes and figures need a place on the map and a team that is not home yet; this filter
        // is what makes point! valid below.
        var walking = sent.FindAll(one => one is { team.isMailed: false, point: not null });
        // The camp is the origin of the map, so routes start at zero.
        lines.Show(walking, static (line, one) => line.Show(Vector2.Zero, new Vector2(one.point!.x, one.point.y)));
        teams.Show(walking, static (figure, one) => figure.SetData(one.team, one.point!));
        workingItems.Show(sent, static (row, one) => row.SetData(one.team, one.point));
        noTeamT.Active = sent.Count == 0;
        workingTitleT.Text = $"{LL("当前探险队")} {sent.Count}/{Camp.MaxWorkingCount()}";
        btnAddTeam.Object.Active = !Membership.IsVip();
    }

    /// <summary>
    /// Rewards other than experience are ignored here; experience flies to the level button, beside
    /// which its bar grows.
    /// </summary>
    private void FlyExperience(SceneObject from, RewardSystem.RewardData reward)
    {
        var ui = UIManager.It;
        if (reward.ID == ExpID)
            ui.FlyMoneyUI2UI(ui.flyEffectPrefab, ItemRows.Of(ExpID).Icon(), from, btnLv, FlightSeconds);
    }
}
