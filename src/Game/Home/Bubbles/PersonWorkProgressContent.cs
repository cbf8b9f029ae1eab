namespace Kelvory.Game.Home.Bubbles;

/// <summary>A progress bar over a working walker, replaced by a sign while he is idle.</summary>
public sealed class PersonWorkProgressContent : Component
{
    private static readonly Vector2 OverHead = new(0, 1.3f);

    public SceneObject progressGo = null!;
    public Image fill = null!;
    public SceneObject lazyGo = null!;
    public Button btnLazy = null!;
    public SceneObject outLazyEffect = null!;

    private bool _outFromLazy;

    public void SetData(float fillAmount, SceneObject? follow)
    {
        if (_outFromLazy)
            ShowWaking().Forget();
        fill.FillAmount = fillAmount;
        Object.MoveToBack();
        Show(isLazy: false, follow);
    }

    /// <summary>The sign is drawn in front of all bars, so that it can be tapped.</summary>
    public void SetLazy(SceneObject? follow)
    {
        Object.MoveToFront();
        Show(isLazy: true, follow);
    }

    private void Show(bool isLazy, SceneObject? follow)
    {
        (_outFromLazy, lazyGo.Active, progressGo.Active) = (isLazy, isLazy, !isLazy);
        if (follow.Exists())
            Object.Position = follow.Position + OverHead;
    }

    private async Task ShowWaking()
    {
        outLazyEffect.Active = true;
        await Wait.Seconds(1, life: Use);
        outLazyEffect.Active = false;
    }
}
