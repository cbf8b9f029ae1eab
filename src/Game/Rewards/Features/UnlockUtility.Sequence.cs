using Kelvory.Game.Home;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.Rewards.Features;

// The sequence that returns to the home screen for a feature's tutorial. One runs at a time, and none interrupts the
// player.
public sealed partial class UnlockUtility
{
    private bool _backMainShowGetSequence;
    private bool _showHomeLevelUpdate;
    private Action? _whenPopPanelClose;

    /// <summary>Whether the start-up has queued its popups, the level gifts among them.</summary>
    public bool GiftAdded { get; private set; }

    /// <summary>Whether a new feature is being presented or taught on the home screen.</summary>
    public bool IsPresenting => _backMainShowGetSequence && _whenPopPanelClose == null;

    private static GuideSystem Guide => GameApp.GetSystem<GuideSystem>();

    /// <summary>The tutorial has ended or was skipped: other features may open again.</summary>
    public void EndNewForceSequence()
    {
        _backMainShowGetSequence = false;
        // Features that became due meanwhile must not wait for the next change.
        Array.Clear(_c_gameValues);
    }

    /// <summary>The home level has risen: tutorials wait until that has been shown.</summary>
    public void SetLevelUpdateWillShow()
    {
        _showHomeLevelUpdate = true;
        GameApp.SendEvent<AreaBarrackHeadUIContent.Event_flushMaxValue>();
    }

    public void SetLevelUpdateShowEnd()
    {
        _showHomeLevelUpdate = false;
        _whenAllPopCloseCheck();
    }

    public void checkLevelGift() => GiftAdded = true;

    /// <summary>The last step of the sequence: starts the feature's tutorial, or simply opens the feature.</summary>
    internal void Teach(E_unlock type, SceneObject? button)
    {
        bool started = false;
        Failures.Catch(() => started = Guide.StartFuncGuide(type));
        // Only a running tutorial ends the sequence; without one, nothing would ever open again.
        if (started)
            return;
        Open(type, button);
        EndNewForceSequence();
    }

    private static void GoHome()
    {
        UIPanelStack.It.ClosePopPanelExceptConstView();
        if (UIManager.It.Exists())
            UIManager.It.lobbyContent.Panel.Open();
    }

    private void ReturnHomeFor(E_unlock type, SceneObject? button, E_unlockOpen mode)
    {
        _backMainShowGetSequence = true;
        if (mode == E_unlockOpen.跳回主页开启新功能)
        {
            PresentAtHome(type, button);
            return;
        }

        _whenPopPanelClose = mode == E_unlockOpen.回到主页再开启新功能
            ? () => PresentAtHome(type, button)
            : () => TeachIfStillPossible(type, button);
        _whenAllPopCloseCheck();
    }

    private void _whenAllPopCloseCheck()
    {
        if (_whenPopPanelClose is not { } pending || _showHomeLevelUpdate)
            return;
        if (GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen())
            return;
        _whenPopPanelClose = null;
        pending();
    }

    private void PresentAtHome(E_unlock type, SceneObject? button)
    {
        GoHome();
        if (UIManager.It.Open<UnlockForce>(UILayer.top) is { } popup)
            popup.SetNewForce(type, button);
        else
            Teach(type, button);
    }

    /// <summary>What the tutorial needs, such as a running event, may have gone while a window was open.</summary>
    private void TeachIfStillPossible(E_unlock type, SceneObject? button)
    {
        if (Guide.CanTeach(type))
        {
            TeachAtHome(type, button);
            return;
        }

        _unlockBtns[type] = button;
        EndNewForceSequence();
    }

    private void TeachAtHome(E_unlock type, SceneObject? button)
    {
        _backMainShowGetSequence = true;
        Failures.Catch(GoHome);
        Teach(type, button);
    }

    /// <summary>Two tutorials follow the state of the order centre instead of a row of the table.</summary>
    private void OfferOrderTutorials(IndentState state)
    {
        if (state == IndentState.Finished && CheckForceOpen(E_unlock.引导_订单) && AwaitsLesson(E_unlock.引导_订单完成))
            ReturnHomeFor(E_unlock.引导_订单完成, null, E_unlockOpen.回到主页再开启引导);
        else if (state == IndentState.CanReceive
            && CheckForceOpen(E_unlock.引导_经理抽奖) && AwaitsLesson(E_unlock.引导_宝箱订单))
        {
            _whenPopPanelClose ??= _checkCanShowGuide_boxOrder;
            _whenAllPopCloseCheck();
        }
    }

    private void _checkCanShowGuide_boxOrder()
    {
        if (AwaitsLesson(E_unlock.引导_宝箱订单))
            TeachAtHome(E_unlock.引导_宝箱订单, null);
    }

    private bool AwaitsLesson(E_unlock type) => !CheckForceOpen(type) && !Guide._guideShow && Guide.CanTeach(type);
}
