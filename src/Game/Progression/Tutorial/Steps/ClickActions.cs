/*
 * Carries out the click action of a step by opening a window, raising an event or calling an
 * area's own click handler. An action without a case goes to GuideButtons, which looks for a
 * matching control among the windows on the screen. Such an action works only while its window is
 * showing, whereas one with a case never reaches that search.
 */
using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Battle;
using Kelvory.Game.Managers.Windows;
using static Kelvory.Game.Progression.Tutorial.E_click_action;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>What ending a step does. The overlay takes the player's click, so the tutorial acts in its place.</summary>
internal static class ClickActions
{
    /// <summary>
    /// These ids are keys of the factory's machines, with the same numbers as the camera phases for
    /// these areas.
    /// </summary>
    private const int FirstWarriorCamp = 21;
    private const int FirstShooterCamp = 22;
    private const int OnlineRewardArea = 211;

    public static void Perform(E_click_action action)
    {
        var ui = UIManager.It;
        switch (action)
        {
            case 无:
                break;
            case 打开招募处:
                ui.Open<AreaRecruitContent>();
                break;
            case 打开初级训练营 or 打开初级射手:
                ui.Open<MachineAreaContent>()?.SetData(action == 打开初级训练营 ? FirstWarriorCamp : FirstShooterCamp);
                break;
            case 按钮_开启订单:
                ui.Open<IndentCenterContent>();
                break;
            case 按钮_打开经理:
                ui.Open<InstrtuctorContent>(UILayer.front);
                break;
            case 战斗暂停取消:
                EventManager.instance.Raise(new BattleView.Event_guide_end_resume_fight());
                break;
            case 按钮_打开科技:
                ui.Open<LandmarkContent>();
                break;
            case 打开时代地标:
                ui.Open<AreaLandmarkUnlockContent>();
                break;
            case 按钮_打开在线奖励:
                Factory.It?.machines[OnlineRewardArea].sendClickAction?.OnClick?.Invoke();
                break;
            default:
                // Press clicks a button or switches a toggle on. Without a control there is only
                // the warning, and Perform returns normally.
                if (!GuideButtons.Press(action))
                    Log.Warning($"引导结束行为未定义  {action}");
                break;
        }
    }
}
