using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using static Kelvory.Game.BaseMap.Orders.IndentCore;
using static Kelvory.Game.Progression.Tutorial.E_click_action;

namespace Kelvory.Game.BaseMap.Orders.Panels;

/// <summary>
/// The order panel: the three offers to choose from, or the accepted order. It is refreshed when the record changes.
/// </summary>
public sealed partial class IndentCenterContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets
{
    private const int AreaId = ProductLine.MachineAreaID.订单中心;
    private const float ZoomSeconds = .2f;

    /// <summary>From the area's centre to where the camera looks: house and ship are seen above the panel.</summary>
    private static readonly Vector2 ViewOffset = new(2.4f, -3.2f);

    [Node("slide/Content/selectContent")] public StateContent stateContent = new();
    public NoIndentContent noIndentContent = null!;
    public IndentDetailContent indentContent = null!;
    public Button btnHelp = null!;

    private IndentState lastState;
    private List<Indent>? shownOffers;

    /// <summary>Suspends refreshing during an animation.</summary>
    public bool BanAutoRefresh { get; set; }

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(按钮_选择订单, stateContent.currentHeads.ElementAtOrDefault(2)?.toggle),
        new(按钮_选择中间订单, TeachesChestOffer ? stateContent.currentHeads.ElementAtOrDefault(1)?.toggle : null),
        new(按钮_接受订单, indentContent.btns.btnReceive), new(按钮_完成订单, indentContent.btns.btnReward_big),
        new(按钮_关闭订单, Panel.ExitBtns[1]),
    ];

    private static bool IsTutorialShown => GameApp.GetSystem<GuideSystem>()._guideShow;

    private static bool TeachesChestOffer =>
        IsTutorialShown && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.引导_订单完成);

    public override void OnInit()
    {
        noIndentContent.Init(RefreshView);
        indentContent.Init(Panel);
        stateContent.Init(indentContent.Show);
        btnHelp.Clicked += static () => UIManager.It.ShowHelp("订单玩法说明详情");
    }

    public override void OnOpen()
    {
        if (Factory.It?.indentCenter.center is { } centre)
            CameraManager.FocusPos(centre.Position + ViewOffset, TweenOrthoSize: true, ZoomSeconds);
        if (!IsTutorialShown && CurrentState() == IndentState.CanReceive)
            stateContent.Select(CanReceiveBestIndent());
        RefreshView();
    }

    public override void OnClose()
    {
        AreaCamera.Release(AreaId);
        MapOverlay.Show(true);
    }

    public override void RefreshView()
    {
        // At every refresh: a full-screen window that closes above this one shows all that lay under it.
        if (Panel.State is UIPanel.PanelState.Opening or UIPanel.PanelState.Opened)
            MapOverlay.Show(false);
        if (BanAutoRefresh)
            return;
        (lastState, shownOffers) = (CurrentState(), Data.indents);
        stateContent.selectContent.Active = lastState == IndentState.CanReceive;
        if (lastState == IndentState.None)
        {
            indentContent.Hide();
            noIndentContent.Show();
            return;
        }

        noIndentContent.Hide();
        if (lastState == IndentState.CanReceive)
            stateContent.Show(shownOffers);
        else
            indentContent.Show(Data.currentIndent);
    }

    public E_status_dynamic Status_show() => E_status_dynamic.managerCoin;

    protected override void OnUpdate()
    {
        // While it slides away it keeps showing the order that was just collected.
        if (Panel.State == UIPanel.PanelState.Opened && (lastState != CurrentState() || shownOffers != Data.indents))
            RefreshView();
    }
}
