/*
 * Follows one point through its whole course with a single main button. RefreshView looks up the
 * point's team and draws the fixed parts; DrawProgress then draws what depends on the clock, and
 * OnLateUpdate repeats it each second. March turns the team's times into a stage, which sets the
 * caption, the time and the price. Act reads the same team field to decide what a press does: plan
 * a team, speed one up, collect a reward or dismiss a loss.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>One point: what it asks and pays, or how its team is getting on and what it has brought home.</summary>
public sealed class ExplorationPointDetailContent : UIPanelModule, IGuideTargets, ISample
{
    private static readonly Vector2 AboveSlot = new(0, 100);

    public PointHeader header = null!;
    public ResultTags result = new();
    public PropertyItemContent needItemContent = null!;
    public SceneObject instructorItemContent = null!;
    public ExplorationPointPlanInstructorItem memberPrefab = null!;
    public ItemListView rewardContent = null!;
    public Label needTimeT = null!;
    public Label limitTimeT = null!;
    public FuncButton btnFunc = null!;
    public Button btnCancle = null!;

    /// <summary>
    /// The team sent to this point, or null. RefreshView looks it up, and DrawProgress, Act and
    /// CallBack rely on it.
    /// </summary>
    private Working? team;
    private readonly Shown<long> second = new();

    public Point data { get; private set; } = null!;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_探险开始任务, btnFunc.button)];

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    private CopyList<ExplorationPointPlanInstructorItem> currentInstructors => field ??= new(memberPrefab);

    public static void Open(Point point)
    {
        if (UIManager.It.Open<ExplorationPointDetailContent>() is not { } window)
            return;
        // Tied to WhileOpen, so the hold on the point lasts as long as this window is open.
        Camp.Map.Hold(point, window.WhileOpen);
        window.SetData(point);
    }

    public override void OnInit()
    {
        btnFunc.AddListener(Act);
        btnCancle.Clicked += () => Confirmation.Ask("确认取消出征", CallBack);
        // Reads data at the time of the click, so one handler set in OnInit serves whichever point
        // is shown later.
        rewardContent.AppendItemClickFunc =
            (slot, index) => UIManager.It.ShowRewardDataDetail(data.Rewards()[index], slot, AboveSlot);
    }

    public void SetData(Point point)
    {
        data = point;
        RefreshView();
    }

    public override void RefreshView()
    {
        header.Show(data);
        rewardContent.Show(data.Rewards());
        // Fills the team field as well; the members and DrawProgress below depend on that, so it
        // has to come first.
        bool hasTeam = Camp.HasWorking(data.id, out team);
        (instructorItemContent.Active, needItemContent.Object.Active) = (hasTeam, !hasTeam);
        currentInstructors.Show(team?.instructorIds ?? [], static (card, id) => card.Show(id, false, false));
        needItemContent.Clear();
        needItemContent.Show(LL("需要人数"), $"{data.needTeamNum}", Sprites.Get("busts_in_silhouette"));
        // A point that needs no force gets no row for it.
        if (data.needForce > 0)
            needItemContent.Show(LL("需要战力"), NumberSuffix.GetDoubleString(data.needForce), Sprites.Get("power"));
        DrawProgress();
    }

    public void ShowSample() => SetData(PointLooks.Sample());

    protected override void OnLateUpdate()
    {
        if (Panel.State == UIPanel.PanelState.Opened && second.Changes(Time.Ticks))
            DrawProgress();
    }

    private void DrawProgress()
    {
        result.Show(team);
        btnCancle.Object.Active = team != null && Camp.CanCanclePlan(team);
        // A point created at 1000 with a limit of 600 has 150 seconds left at 1450. The label is
        // shown only while no team has been sent and the point has a limit.
        long stays = data.createTime + data.limitTime - Time.Ticks;
        limitTimeT.Object.Active = team == null && data.limitTime > 0;
        limitTimeT.Text = LanguageConfig.Format("据点时限提示", Time.TimeString(Math.Max(1, stays)));

        March? march = team == null ? null : Camp.MarchOf(team);
        // Without a team this is the full needTime; with one it is what remains of the present
        // walk, shown as at least one second.
        string left = Time.TimeString(Math.Max(1, march?.SecondsLeft ?? data.needTime));
        (needTimeT.Text, string caption) = march?.Stage switch
        {
            null => ($"{LL("需要时间")} {left}", LL("进入")),
            March.Phase.Out => ($"{LL("行军中")} {left}", LL("加速")),
            March.Phase.AtPoint => ("", data.Kind() == ExTy.NotBattle ? LL("采集") : LL("战斗中")),
            March.Phase.Returning => ($"{LL("返回中")} {left}", LL("加速")),
            _ => (ResultTags.Text(team!), team!.isWin ? LL("领取") : LL("确认")),
        };
        btnFunc.SetMainText(caption);
        // Nothing can be pressed forward while the team is gathering or fighting.
        btnFunc.SetGray(march?.Stage == March.Phase.AtPoint);
        // The price counts each minute begun: 61 seconds left cost 2 time cards.
        if (march is { IsWalking: true } walk)
            btnFunc.ShowHeldOf(Const.TimeCardID, walk.SkipPrice);
        else
            btnFunc.HideSubContent();
    }

    private void Act()
    {
        if (Panel.State != UIPanel.PanelState.Opened)
            return;
        // A team that is not home yet can only be sped up, and the window stays open if SpeedUp
        // returns false.
        if (team is { isMailed: false })
        {
            if (Camp.SpeedUp(team))
                Panel.Close();
            return;
        }

        // From here on there is either no team or one that is home. No team leads to planning, a
        // winning team is paid out, and a losing one is just deleted.
        Panel.Close();
        if (team == null)
            ExplorationPointPlanContent.Open(data);
        else if (team.isWin)
            UIManager.It.ShowRewards(Camp.Reward(team));
        else
            Camp.Delete(team);
    }

    private void CallBack()
    {
        // The cancel button is shown only when DrawProgress finds a team, hence team! here.
        Camp.CanclePlan(team!);
        Panel.Close();
    }
}
