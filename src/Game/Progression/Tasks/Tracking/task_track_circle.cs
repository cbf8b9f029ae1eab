/*
 * Waits for another window to open, finds the wanted button in it and puts a circle there for a
 * while. SetPosIndex is called right after the panel is opened, which is early enough because
 * ShowAndClose reads the position only after its first waits. Listeners and waits hang on
 * WhileOpen, so they end with the panel.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Progression.Tasks.Tracking;

/// <summary>A circle over a button. It goes after three seconds, at a tap, or when any window has closed.</summary>
public sealed class task_track_circle : UIPanelModule
{
    /// <summary>
    /// The waits add up to at most 1 + 0.1 + 0.6 = 1.7 seconds before the circle shows or the panel
    /// gives up.
    /// </summary>
    private const float LongestWaitForWindow = 1;
    private const float LongestWaitForButton = .6f;
    private const float SecondsToSettle = .1f;
    private const float ShowSeconds = 3;

    /// <summary>
    /// An index missing here, such as 6 or 8, finds no button, and the panel closes without having
    /// shown a circle.
    /// </summary>
    private static readonly Dictionary<int, E_btn> _idBtnTrans = new()
    {
        [1] = E_btn.初级战士收益,
        [2] = E_btn.初级战士容量,
        [3] = E_btn.初级战士效率,
        [4] = E_btn.招募处收入升级,
        [5] = E_btn.招募处人数升级,
        [7] = E_btn.时代地标升级,
        [9] = E_btn.解锁中级战士,
    };

    public SceneObject track_circle = null!;

    private bool _anyPanelOpenEnd;
    private int position;

    public void SetPosIndex(int posIndex) => position = posIndex;

    public override void OnOpen()
    {
        (_anyPanelOpenEnd, track_circle.Active) = (false, false);
        // Only the circle is hidden; the panel itself stays until one of its other endings.
        EventManager.instance.AddListener<TaskSelectPanel.Event_hideContent>(
            _ => track_circle.Active = false, WhileOpen);
        // The panel's own opening is reported here too and must not count as the awaited window.
        WhileOpen.Listen<Action<UIPanel>>(
            h => UIPanel.OnAnyOpenEnd += h, h => UIPanel.OnAnyOpenEnd -= h,
            other => _anyPanelOpenEnd |= other != Panel);
        WhileOpen.Listen<Action<UIPanel>>(
            h => UIPanel.OnAnyCloseEnd += h, h => UIPanel.OnAnyCloseEnd -= h, _ => Panel.Close());
        ShowAndClose(WhileOpen).Forget();
    }

    protected override void OnUpdate()
    {
        if (Pointer.WasReleased)
            Panel.Close();
    }

    private async Task ShowAndClose(Life life)
    {
        // Real time keeps the deadline moving even if the game's clock is slowed or stopped.
        double deadline = Clocks.RealNow + LongestWaitForWindow;
        await Wait.Until(() => _anyPanelOpenEnd || Clocks.RealNow >= deadline, life);
        await Wait.Seconds(SecondsToSettle, Clock.Real, life);

        // A window's buttons become known some frames after its first opening.
        deadline = Clocks.RealNow + LongestWaitForButton;
        await Wait.Until(() => FindButton() != null || Clocks.RealNow >= deadline, life);
        if (FindButton() is { } centre)
        {
            (track_circle.Position, track_circle.Active) = (centre, true);
            await Wait.Seconds(ShowSeconds, Clock.Real, life);
        }

        // Also reached when no button was found, so that the panel does not stay open with nothing
        // to show.
        Panel.Close();
    }

    private Vector2? FindButton() => _idBtnTrans.TryGetValue(position, out var button)
        ? GameApp.GetUtility<BtnUtility>().GetBtnPosByClickAction(button)
        : null;
}
