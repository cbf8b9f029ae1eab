/*
 * Ties changes in the game to step numbers of the script at three moments: when a step has been
 * drawn, when its click action has been performed, and when its segment ends. A number without a
 * case does nothing, so renumbering the script means changing the cases here too. Several of the
 * changes outlast their step, and a skipped segment may never reach the step that undoes them, so
 * OnSegmentEnd resets them once more.
 */
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>What particular steps of the script do to the game, by their index.</summary>
internal static class StepHooks
{
    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    /// <summary>The step has been drawn.</summary>
    public static void OnStart(StepRun run)
    {
        switch (run.Index)
        {
            // The wait runs on the step's own life, so it cannot end a later step. Seven seconds
            // is the least: a text that takes nine to read holds the step for nine.
            case 2007 or 2008 or 2010:
                run.EndAfter(7).Forget();
                break;
            // The ride to the wharf leaves the game hurried when its routine is over, so a later
            // step has to slow it down.
            case 2012:
                GameSpeed.Hurried = false;
                break;
            case 2017:
                Reveal(E_unlock.家园等级);
                break;
            case 2024:
                GuideCamera.ShowOverview();
                break;
            case 2206:
                run.EndAfter(.7).Forget();
                break;
            case 2303:
                UIManager.It.Find<IndentCenterContent>()?.noIndentContent.SetOnceUseModel();
                break;
            case 3410:
                EventManager.instance.Raise(new GuideUI.Event_skillEnd_stopClick());
                break;
        }
    }

    /// <summary>The step's click action has been performed.</summary>
    public static void OnEnd(int index)
    {
        switch (index)
        {
            case 2020:
                Reveal(E_unlock.主线任务);
                break;
            case 2025:
                SDKManager.LogFirstGuideEnd();
                GameApp.SendCommand(new Command_save());
                break;
            case 2802:
                GameApp.SendCommand(new Command_appenUI_afterShidaiDibiaoEnd());
                break;
            case 3002:
                GameApp.SendCommand(new Command_appenUI_afterManagerGuide0End());
                break;
            // PrepareBattle set the no-hurt flag before the segment's first step. Skill clicks are
            // allowed from here until step 3410 is drawn.
            case 3409:
                Fighter_data.S_Guide_no_hurt = false;
                EventManager.instance.Raise(new GuideUI.Event_skillEnd_allowClick());
                break;
            case 3802:
                GameApp.SendCommand(new Command_appenUI_afterTanxianEnd());
                break;
        }
    }

    /// <summary>Takes back all that a segment may have left behind, wherever it was skipped.</summary>
    public static void OnSegmentEnd(int start, bool isSkipped)
    {
        GameSpeed.Hurried = Fighter_data.S_Guide_no_hurt = false;
        GuideCamera.Follow(null);
        EventManager.instance.Raise(new GuideUI.Event_skillEnd_stopClick());
        // A skipped step never performs the action that resumes a paused fight, so it is done
        // here.
        if (BattleModel.s_fight_pause && !GameSpeed.Paused)
            EventManager.instance.Raise(new BattleView.Event_guide_end_resume_fight());
        // The player is not left at the wharf, far from all that there is to do next.
        bool hasTravelled = start is GuideSystem.FirstSegment or 2301 or 3201 || (start == 2201 && isSkipped);
        // Segment 2201 counts only when skipped. An empty stack passes this test too, while one
        // panel that is not a const view keeps the camera where it is.
        if (hasTravelled && UIPanelStack.It.StackPanels.All(panel => panel.IsConstView))
            GuideCamera.ShowOverview();
    }

    private static void Reveal(E_unlock feature)
    {
        Unlocks.SetForceUnlock(feature);
        Unlocks.CheckForceOpenSoon();
    }
}
