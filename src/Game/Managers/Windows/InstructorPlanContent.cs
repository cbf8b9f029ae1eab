/*
 * Assigns a hero to a camp or takes the present one off. Open passes the camp to SetData, and
 * RefreshView derives everything else from it: the soldier line, the hero in charge and the
 * candidates. Taking off redraws the window, while assigning closes it; both change the plan first
 * and then send the event that refreshes the badges. The rows call back into DrawLaziness, so the
 * window and its rows judge a level by the same rule.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Home.Bubbles;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Messages;
using static Kelvory.Game.Progression.Tutorial.E_click_action;

namespace Kelvory.Game.Managers.Windows;

/// <summary>Who is in charge of a camp, and the owned heroes of its line who could be.</summary>
public sealed class InstructorPlanContent : UIPanelModule, IGuideTargets, ISample
{
    public InstructorPlanItem current = null!;
    public SceneObject nullContent = null!;
    public SceneObject nullRedpoint = null!;
    public SceneObject autoTag = null!;
    public SceneObject notAutoTag = null!;
    public Label instructorTypeTitleT = null!;
    public LoopGridLayout canSelects = null!;
    public SceneObject noCandidateT = null!;
    public Button btnGoto = null!;

    public int areaId { get; private set; }

    /// <summary>The candidates, those without a camp first.</summary>
    public List<int> instructorIds { get; private set; } = [];

    /// <summary>
    /// The first target is null while the list has no cell at position 0, for instance without
    /// candidates.
    /// </summary>
    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(按钮_经理派遣选Caspery,
            canSelects.TryGetItem(0, out var cell) ? cell.Get<InstructorPlanItem>()!.btnFunc : null),
        new(按钮_经理派遣关闭, Panel.ExitBtns[0]),
    ];

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    public static void Open(int areaId) =>
        UIManager.It.OpenWhenFree<InstructorPlanContent>(fill: (window, _) => window.SetData(areaId));

    public override void OnInit()
    {
        current.btnFunc.Clicked += TakeOff;
        canSelects.OnItemClick = index => Choose(instructorIds[index]);
        btnGoto.Clicked += static () => GameApp.SendCommand(new JumpToShopCommand());
    }

    public void SetData(int areaId)
    {
        this.areaId = areaId;
        // Only a newly set camp sends the list back to its start; RefreshView alone doesn't ask
        // for that.
        canSelects.Rewind();
        RefreshView();
    }

    public override void RefreshView()
    {
        var line = TrainingUtil.GetTrainingType(areaId);
        instructorTypeTitleT.Text = line switch
        {
            SoldierType.Shooter => "<sprite name=射手类型> " + LL("可部署射手经理"),
            SoldierType.Knight => "<sprite name=盾兵类型> " + LL("可部署盾兵经理"),
            _ => "<sprite name=战士类型> " + LL("可部署战斗经理"),
        };
        // The id is also used below when the camp is empty, in the filter and for the level, so it
        // must then match no owned hero, or that one would be missing from the candidates.
        bool isTaken = InstructorUtil.AreaHasPlan(areaId, out int hero);
        (current.Object.Active, nullContent.Active) = (isTaken, !isTaken);
        nullRedpoint.Active = InstructorUtil.HasUnplanned(line);
        if (isTaken)
            current.UpdateData(0, hero);
        // Leaves out the hero already in charge here. False sorts before true and OrderBy is
        // stable, so free heroes come first and both groups keep the order from Sort: 4, 2, 7 with
        // 2 at another camp becomes 4, 7, 2.
        instructorIds = [.. InstructorUtil.Sort(InstructorUtil.AllUnlocked(line))
            .Where(id => id != hero).OrderBy(id => InstructorUtil.InstructorIsPlaned(id, out _))];
        canSelects.ShowDatas(instructorIds);
        noCandidateT.Active = instructorIds.Count == 0;
        DrawLaziness(autoTag, notAutoTag, InstructorUtil.GetLevel(hero));
        btnGoto.Object.Active = Unlocks.CheckForceOpen(E_unlock.商城);
    }

    /// <summary>Marks whether a hero of this level keeps the camp at work, where trainees can be lazy.</summary>
    public void DrawLaziness(SceneObject enough, SceneObject tooLow, int level)
    {
        // Both marks stay off until lazy soldiers are unlocked; after that exactly one is on. The
        // needed level itself is enough: with 10 needed, level 10 passes and level 9 doesn't.
        bool matters = Unlocks.CheckForceOpen(E_unlock.士兵偷懒);
        bool isEnough = level >= InstructorUtil.CanAutoNeedLevel(areaId);
        (enough.Active, tooLow.Active) = (matters && isEnough, matters && !isEnough);
    }

    public void ShowSample()
    {
        SampleHeroes.Own();
        SetData(21);
    }

    private static void RefreshBadges() => GameApp.SendEvent<PersonTalkContent.Event_soonFlush>();

    private void TakeOff()
    {
        // The plan is cancelled before the badges and the window are refreshed, as the redraw
        // reads the new state.
        InstructorUtil.CanclePlanByAreaID(areaId);
        RefreshBadges();
        RefreshView();
    }

    private void Choose(int instructorId)
    {
        // Drops taps while the window is in another state, such as one made before it has fully
        // opened.
        if (Panel.State != UIPanel.PanelState.Opened)
            return;
        // Picking a hero who has a camp moves them away from it, so the player is asked first. The
        // callback keeps the id and not the index, which a rebuilt list could give to someone
        // else.
        if (InstructorUtil.InstructorIsPlaned(instructorId, out _))
            Confirmation.Ask("经理重新指派弹窗提示描述", () => Assign(instructorId));
        else
            Assign(instructorId);
    }

    private void Assign(int instructorId)
    {
        InstructorUtil.Assign(instructorId, areaId);
        UIManager.It.ShowTips(LL("派遣英雄成功"));
        RefreshBadges();
        Panel.Close();
    }
}
