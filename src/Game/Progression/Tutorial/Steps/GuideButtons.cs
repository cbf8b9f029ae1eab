using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>
/// Finds the control of a click action among the windows on the screen. Nothing is registered, so a window that was
/// built anew is found like the first.
/// </summary>
internal static class GuideButtons
{
    public static GuideTarget? Find(E_click_action action)
    {
        foreach (var owner in UIManager.It.canvas.Object.AllBelow<IGuideTargets>(hidden: false))
        {
            foreach (var target in owner.GuideTargets)
            {
                if (target.Action == action && target.Control is { Object.IsActiveInTree: true })
                    return target;
            }
        }

        return null;
    }

    /// <summary>Whether the control's window has come to rest, and only the overlay lies over the control.</summary>
    public static bool IsReachable(E_click_action action)
    {
        if (Find(action)?.Control?.Object is not { } control
            || control.GetAbove<UIPanel>() is { State: not UIPanel.PanelState.Opened })
        {
            return false;
        }

        var hit = Ray.Through(control.Box!.WorldCenter()).Find(one => one.GetAbove<GuideUI>() == null);
        return hit?.GetAbove<Control>()?.Object == control;
    }

    /// <summary>Acts as a click on the control would, whether or not it is usable.</summary>
    /// <returns>False if the action has no control on the screen.</returns>
    public static bool Press(E_click_action action)
    {
        var control = Find(action)?.Control;
        (control as Button)?.Click();
        (control as Toggle)?.IsOn = true;
        return control != null;
    }
}
