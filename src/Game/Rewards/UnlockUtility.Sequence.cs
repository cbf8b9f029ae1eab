using Kelvory.Game.Home;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.Rewards;

// The way back to the home screen for a feature's tutorial. One runs at a time, and none interrupts the player.
public sealed partial class UnlockUtility
{
    private bool isReturningHome;
    private bool isCelebratingLevel;
    private Action? whenPopupsClose;

    /// <summary>Whether the start-up has queued its popups, the level gifts among them.</summary>
    public bool GiftAdded { get; private set; }

    private static GuideSystem Guide => GameApp.GetSystem<GuideSystem>();

    /// <summary>The tutorial has ended or was skipped: other features may open again.</summary>
    public void EndNewForceSequence()
    {
        isReturningHome = false;
        // What came due meanwhile must not wait for the next change.
        Array.Clear(seenValues);
    }

    /// <summary>The home level has risen: tutorials wait until that has been shown.</summary>
    public void SetLevelUpdateWillShow()
    {
        isCelebratingLevel = true;
        GameApp.SendEvent<AreaBarrackHeadUIContent.Event_flushMaxValue>();
    }

    public void SetLevelUpdateShowEnd()
    {
        isCelebratingLevel = false;
        RunIfUndisturbed();
    }

    public void checkLevelGift() => GiftAdded = true;

    private static void GoHome()
    {
        UIPanelStack.It.ClosePopPanelExceptConstView();
        if (UIManager.It.Exists())
            UIManager.It.lobbyContent.Panel.Open();
    }

    private void ReturnHomeFor(E_unlock type, SceneObject? button)
    {
        isReturningHome = true;
        whenPopupsClose = () => TeachAtHome(type, button);
        RunIfUndisturbed();
    }

    private void RunIfUndisturbed()
    {
        if (whenPopupsClose is not { } pending || isCelebratingLevel)
            return;
        if (GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen())
            return;
        whenPopupsClose = null;
        pending();
    }

    private void TeachAtHome(E_unlock type, SceneObject? button)
    {
        isReturningHome = true;
        bool started = false;
        try
        {
            GoHome();
            started = Guide.StartFuncGuide(type);
        }
        finally
        {
            // Only a running tutorial ends the sequence; without one, nothing would ever open again.
            if (!started)
            {
                Open(type, button);
                EndNewForceSequence();
            }
        }
    }

    /// <summary>Two tutorials follow the state of the order centre and no row of the table.</summary>
    private void OfferOrderTutorials(IndentState state)
    {
        if (state == IndentState.Finished && !CheckForceOpen(E_unlock.引导_订单完成) && CheckForceOpen(E_unlock.引导_订单))
        {
            TeachAtHome(E_unlock.引导_订单完成, null);
        }
        else if (state == IndentState.CanReceive
            && !CheckForceOpen(E_unlock.引导_宝箱订单) && CheckForceOpen(E_unlock.引导_经理抽奖))
        {
            whenPopupsClose ??= TeachChestOrder;
            RunIfUndisturbed();
        }
    }

    private void TeachChestOrder()
    {
        if (!CheckForceOpen(E_unlock.引导_宝箱订单))
            Guide.StartFuncGuide(E_unlock.引导_宝箱订单);
    }
}
