using Kelvory.Game.Areas;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tutorial.Script.E_before_openGuide;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>What a step waits for before it is drawn: time, the camera, a window, and then its button.</summary>
internal static class Phases
{
    /// <summary>Real seconds for a window or a button to come. Fights and changes of era do not count.</summary>
    private const double Patience = 8;

    private const float LongestCameraWait = 1.5f;

    private static readonly string[] Covers = ["UpgradeEvolutionLvLoadingPanel", "GuideUI", "Battle_pass_mask"];

    private static bool IsGameBusy => GameApp.GetModel<BattleModel>().battle_run || !GameControl.S_updateEvolutionEnd;

    /// <summary>The lesson's next button is in the window of the victory, so there is nothing to wait for.</summary>
    private static bool IsFightLost => UIPanelStack.It.Top()?.HasModule<DefeatWindow>() == true;

    /// <returns>False if the window or the button did not come.</returns>
    public static async Task<bool> Await(StepRun run)
    {
        var (phase, action) = (run.Step.beforeOpenGuide, run.Step.clickAction);
        if (phase is 等界面打开 or 等界面亮相 && !await AwaitNextWindow(run.Life))
            return false;
        if (StartTimed(phase) is > 0 and var seconds)
            await Wait.Seconds(seconds, life: run.Life);
        return run.Step.ClickType != E_guide_click_type.按钮位置
            || await AwaitPatiently(() => GuideButtons.IsReachable(action), run.Life);
    }

    /// <returns>The seconds that the phase takes.</returns>
    private static float StartTimed(E_before_openGuide phase) => phase switch
    {
        等待06秒 => .6f,
        等待星星飞上去 => .8f,
        等待1点5秒 => 1.5f,
        等待2秒 => 2,
        镜头_招募处 or 镜头_初级训练营 or 镜头_初级射手训练营 or 镜头_中级训练营 or 镜头_时代地标 or 镜头_在线奖励 =>
            Math.Min(GuideCamera.Approach(Factory.It!.machines[(int)phase].center.Position), LongestCameraWait),
        _ => 0,
    };

    private static async Task<bool> AwaitNextWindow(Life life)
    {
        bool _anyPanelOpenEnd = false;
        life.Listen<Action<UIPanel>>(
            one => UIPanel.OnAnyOpenEnd += one, one => UIPanel.OnAnyOpenEnd -= one,
            panel => _anyPanelOpenEnd |= !Covers.Contains(panel.Object.Name));
        if (!await AwaitPatiently(() => _anyPanelOpenEnd, life))
            return false;
        EventManager.instance.Raise(new GuideUI.Event_guide_resetWaitTime());
        return true;
    }

    private static async Task<bool> AwaitPatiently(Func<bool> condition, Life life)
    {
        for (double waited = 0; waited < Patience; waited = IsGameBusy ? 0 : waited + Clocks.RealFrameTime)
        {
            await Wait.Frame(life);
            if (condition())
                return true;
            if (IsFightLost)
                return false;
        }

        return false;
    }
}
