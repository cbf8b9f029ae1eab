namespace Kelvory.Game.Ui.Messages;

/// <summary>A toast: a short message that disappears by itself and never blocks the pointer.</summary>
public sealed class TipsContent : Component
{
    private const float Rise = 200;
    private const float RiseSeconds = 1;
    private const float FadeSeconds = .2f;

    [Node(".")] public CanvasGroup CG = null!;
    public Label tipsT = null!;

    static TipsContent() => Loop.Restarted += static () => Ban = false;

    /// <summary>While set, the root shows no toasts.</summary>
    public static bool Ban { get; set; }

    /// <summary>
    /// Rises from the middle of the screen and disappears after this many real seconds, one at the least.
    /// </summary>
    public void Show(string tips, float time)
    {
        Object.Parent = UIManager_template.It.GetLayerRoot(UILayer.top);
        RiseAndGo(tips, time, Clock.Real).Forget();
    }

    /// <summary>Appears directly at the position that other toasts rise to.</summary>
    public void Show_dontMove(string tips, float time)
    {
        Object.Parent = UIManager_template.It.GetLayerRoot(UILayer.top);
        Appear(tips, height: Rise, alpha: 1);
        Go(time, Clock.Real).Forget();
    }

    /// <summary>Rises from the middle of its parent and stays for game time, so a fast battle shortens it.</summary>
    public void ShowInBattle(string tips, float time) => RiseAndGo(tips, time, Clock.Scaled).Forget();

    /// <summary>Makes the toast disappear as soon as a window opens, whose title it would cover.</summary>
    public void MakeWayForWindows() => Life.Listen<Action<UIPanel>>(
        one => UIPanel.OnAnyOpenBegin += one, one => UIPanel.OnAnyOpenBegin -= one, _ => Object.Destroy());

    private void Appear(string tips, float height, float alpha)
    {
        Object.LocalPosition = new Vector2(0, height);
        (CG.Alpha, tipsT.Text, Object.Active) = (alpha, tips, true);
    }

    private async Task RiseAndGo(string tips, float time, Clock clock)
    {
        Appear(tips, height: 0, alpha: 0);
        await Wait.Frame(Life);
        CG.Alpha = 1;
        _ = Object.LocalMoveYTo(Rise, RiseSeconds).Ease(Ease.OutCirc).OnRealTime();
        await Go(time, clock);
    }

    private async Task Go(float time, Clock clock)
    {
        float seconds = Math.Max(time, 1);
        var fading = CG.FadeTo(0, FadeSeconds).Delay(seconds - FadeSeconds);
        if (clock == Clock.Real)
            _ = fading.OnRealTime();
        await Wait.Seconds(seconds, clock, Life);
        Object.Destroy();
    }
}
