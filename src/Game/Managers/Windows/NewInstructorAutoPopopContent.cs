using Kelvory.Engine.Animation;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Managers.Windows;

/// <summary>Presents heroes who have just joined, one at each press of its button.</summary>
public sealed class NewInstructorAutoPopopContent : UIPanelModule, IGuideTargets, ISample
{
    private const float PopSeconds = .45f;

    public InstructorIconTable iconTable = null!;
    public SceneObject stage = null!;
    public Image rays = null!;
    public Image qualityTagIcon = null!;
    public Image typeIcon = null!;
    public Label nameT = null!;
    public Label descT = null!;
    public Particles confetti = null!;

    private readonly Queue<int> nextIds = [];
    private int presentedId;

    public int currentInstructorId { get; private set; }

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_商城_抽奖_新经理确认, Panel.ExitBtns[0])];

    /// <summary>Opens the popup for a hero, or adds them to the queue of the one that is up.</summary>
    public static void Present(int instructorId) =>
        UIManager.It.OpenWhenFree<NewInstructorAutoPopopContent>(UILayer.front, (popup, wasUp) =>
        {
            if (wasUp)
                popup.AppendData(instructorId);
            else
                popup.SetData(instructorId);
        });

    public override void OnInit() => Panel.ExitBtns[0]!.SetListener(ShowNext);

    public override void OnOpen() => presentedId = 0;

    public void SetData(int instructorId)
    {
        currentInstructorId = instructorId;
        GameApp.SendEvent<Play_Result_Victory_Common.Event_getNewHero_stopAutoNextBattle>();
    }

    /// <exception cref="InvalidOperationException">The popup is neither opening nor open.</exception>
    public void AppendData(int instructorId)
    {
        if (Panel.State is not (UIPanel.PanelState.Opening or UIPanel.PanelState.Opened))
            throw new InvalidOperationException("只能在界面打开时使用");
        nextIds.Enqueue(instructorId);
    }

    public override void RefreshView()
    {
        if (presentedId == currentInstructorId)
            return;
        Draw(presentedId = currentInstructorId);
        stage.KillTweens(complete: true);
        stage.ScaleTo(.2f, PopSeconds).From().Ease(Ease.OutBack).OnRealTime();
        iconTable.Perform();
        confetti.Restart();
    }

    public void ShowSample() => Draw(currentInstructorId = 14);

    private void Draw(int instructorId)
    {
        iconTable.Show(instructorId);
        qualityTagIcon.Sprite = HeroLooks.QualityTag(instructorId);
        typeIcon.Sprite = HeroLooks.LineIcon(instructorId);
        nameT.Text = InstructorUtil.GetShowName(instructorId);
        nameT.Color = HeroLooks.QualityColor(instructorId);
        rays.Color = ColorHelper.ColorByQuality(InstructorRows.Base(instructorId).Quality);
        descT.Text = LL(ItemRows.Of(InstructorItems.CardOf(instructorId)).DescriptionKey);
    }

    private void ShowNext()
    {
        if (!nextIds.TryDequeue(out int next))
        {
            Panel.Close();
            return;
        }

        currentInstructorId = next;
        RefreshView();
    }
}
