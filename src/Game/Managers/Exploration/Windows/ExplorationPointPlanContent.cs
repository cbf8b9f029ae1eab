/*
 * Lets the player edit a TeamDraft and turns it into a departure. Open holds the point and hands
 * it to SetData, which starts an empty draft. Clicks on cards and the one-key button change that
 * draft, and Draw then shows slots, candidates, requirements and chance from it anew. Depart
 * checks the team and the energy, and DepartInFreeSlot picks the way out: directly, after a
 * question, or through the advert slot. The camp's Plan has the last word, and the window closes
 * only if it accepts.
 */
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Properties;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;
using static Kelvory.Game.Progression.Tutorial.E_click_action;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>Puts a team together for a point, tells its chance, and sends it out.</summary>
public sealed class ExplorationPointPlanContent : UIPanelModule, IGuideTargets, ISample
{
    public PointHeader header = null!;
    public PropertyItemContent needItemContent = null!;
    public ExplorationPointPlanInstructorItem slotPrefab = null!;
    public ExplorationPointPlanInstructorItem candidatePrefab = null!;
    public Label currentForceT = null!;
    public Image winRadioIcon = null!;
    public Label forceTipsT = null!;

    /// <summary>The advice for a team that is sure to lose.</summary>
    public SceneObject win0Show = null!;

    public Label needTimeT = null!;
    public Button btnOnekey = null!;
    public FuncButton btnFunc = null!;

    /// <summary>
    /// Holds the picks until departure. SetData replaces it, so choices do not carry over from one
    /// point to another.
    /// </summary>
    private TeamDraft draft = null!;

    public Point data { get; private set; } = null!;

    public CopyList<ExplorationPointPlanInstructorItem> allInstructors => field ??= new(candidatePrefab);

    public IEnumerable<GuideTarget> GuideTargets => [new(按钮_探险_一键上阵, btnOnekey), new(按钮_探险_出征, btnFunc.button)];

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    private CopyList<ExplorationPointPlanInstructorItem> currentInstructors => field ??= new(slotPrefab);

    public static void Open(Point point)
    {
        if (UIManager.It.Open<ExplorationPointPlanContent>() is not { } window)
            return;
        Camp.Map.Hold(point, window.WhileOpen);
        window.SetData(point);
    }

    public override void OnInit()
    {
        btnFunc.AddListener(Depart);
        btnOnekey.Clicked += () =>
        {
            draft.FillUp();
            Draw();
        };
    }

    /// <summary>
    /// The price is shown against the energy held, so it is redrawn when that changes.
    /// </summary>
    public override void OnOpen() => SaveMgr.It.InventoryCtrl.AddListener(EnargyID, DrawPrice, WhileOpen);

    /// <summary>
    /// Draws nothing itself; RefreshView or ShowSample does that afterwards.
    /// </summary>
    public void SetData(Point point) => (data, draft) = (point, new TeamDraft(point));

    public override void RefreshView()
    {
        Draw();
        ShowCounters(EnargyKey);
    }

    public void ShowSample()
    {
        SampleHeroes.Own();
        SetData(PointLooks.Sample());
        // Candidates run from strong to weak, so the last ones make a team with a poor chance.
        foreach (int weakest in draft.Candidates.TakeLast(data.needTeamNum))
            draft.Toggle(weakest);
        Draw();
    }

    /// <summary>
    /// An unmet requirement is written in red.
    /// </summary>
    private static string Requirement(string amount, bool isMet) =>
        isMet ? amount : ColorHelper.SetColor(amount, ColorHelper.text_red);

    private void Draw()
    {
        header.Show(data);
        // An empty slot is drawn as hero 0, and Choose ignores a click on it.
        currentInstructors.Show(draft.Slots, (card, id) => DrawCard(card, id, selected: false));
        allInstructors.Show(draft.Candidates, (card, id) => DrawCard(card, id, draft.Slots.Contains(id)));
        needItemContent.Clear();
        needItemContent.Show(LL("需要人数"), Requirement($"{data.needTeamNum}", draft.IsComplete));
        if (data.needForce > 0)
        {
            needItemContent.Show(
                LL("需要战力"), Requirement(NumberSuffix.GetDoubleString(data.needForce), draft.Power >= data.needForce));
        }

        currentForceT.Text = HeroLooks.PowerText(draft.Power);
        DrawChance();
        needTimeT.Text = $"{LL("需要时间")} {Time.TimeString(data.needTime)}";
        DrawPrice();
    }

    private void DrawPrice() => btnFunc.ShowHeldOf(EnargyID, data.Row().CostEnargy);

    /// <summary>
    /// Slots and candidates share this click, so a member can be taken out from either list.
    /// </summary>
    private void DrawCard(ExplorationPointPlanInstructorItem card, int instructorId, bool selected)
    {
        card.Show(instructorId, selected, Camp.IsAway(instructorId));
        card.SetClick(() => Choose(instructorId));
    }

    private void DrawChance()
    {
        // Has to look before the next line switches the icon on: the animation plays when the team
        // becomes complete, not at each redraw of a complete one.
        if (draft.IsComplete && !winRadioIcon.Object.Active)
            FuncButton.DoClickAnim(winRadioIcon);
        winRadioIcon.Object.Active = forceTipsT.Object.Active = draft.IsComplete;
        win0Show.Active = draft.IsComplete && draft.WinPercent == 0;
        // The percentage picks the sprite as well as the text. For a needed force of 1000, a power
        // of 1000 gives 100, 950 gives 75, 850 gives 50 and 800 gives 0.
        winRadioIcon.Sprite = SpriteHelper.GetSprite($"win{draft.WinPercent}");
        (forceTipsT.Text, string colour) = draft.WinPercent switch
        {
            100 => (LL("探险必胜"), "#08d111"),
            75 => (LL("探险75%胜"), "#006eff"),
            50 => (LL("探险50%胜"), "#dc5e12"),
            _ => (LL("探险必败"), "#ff4141"),
        };
        forceTipsT.Color = Color.Parse(colour);
    }

    private void Choose(int instructorId)
    {
        if (instructorId == 0)
            return;
        // Away and NoRoom leave the draft as it was, so they need a tip but no redraw.
        var choice = draft.Toggle(instructorId);
        if (choice == TeamDraft.Choice.Changed)
            Draw();
        else
            UIManager.It.ShowTips(choice == TeamDraft.Choice.Away ? LL("正在其他探险队伍中") : LL("没有空位"));
    }

    private void Depart()
    {
        if (Panel.State != UIPanel.PanelState.Opened)
            return;
        // The size of the team is checked before the energy, so an incomplete team gets its tip
        // whatever energy there is.
        if (!draft.IsComplete)
            UIManager.It.ShowTips(LL("出征经理数量不足"));
        else if (Camp.HasEnargyFor(data))
            DepartInFreeSlot();
    }

    private void DepartInFreeSlot()
    {
        // Send may run much later, from the question or after the advert, so it keeps the point
        // and draft of this press even if SetData changes the fields meanwhile.
        var (point, team) = (data, draft);
        // With a free slot, a team below the needed force is sent only once the player confirms.
        // Without one, a member whose advert slot is taken is told that the limit is reached;
        // otherwise the window for one more team opens.
        bool hasSlot = Camp.HasWorkingCount() < Camp.MaxWorkingCount();
        if (hasSlot && team.Power >= point.needForce)
            Send(useAd: false);
        else if (hasSlot)
            Confirmation.Ask("战力过低提示", () => Send(useAd: false));
        else if (GameApp.GetSystem<ExplorationVIPSystem>().IsVip() && Camp.HasWorking_withAD())
            UIManager.It.ShowTips(LL("探险队列数量已达到最大"));
        else
            UIManager.It.Open<ExplorationAddTeamContent>()?.RegistorADCall(() => Send(useAd: true));

        void Send(bool useAd)
        {
            // If Plan refuses, the window stays open with the draft intact.
            if (Camp.Plan(point.id, team.Slots, useAd))
                Panel.Close();
        }
    }
}
