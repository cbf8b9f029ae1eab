namespace Kelvory.Game.Home.Labels;

/// <summary>A label that floats over something on the map. It is switched off while it is out of sight.</summary>
public abstract class HeadUIBase
{
    /// <summary>Map units for each unit of a label's template.</summary>
    public const float MapScale = .01f;

    /// <summary>
    /// A label is shown this far beyond the screen, so that it is there before the map is dragged to it.
    /// </summary>
    private const float ScreenMargin = 300;

    /// <summary>The copy of the template; null before <see cref="Init"/>.</summary>
    public SceneObject? go { get; private set; }

    public virtual void Init(SceneObject template, SceneObject? parent = null)
    {
        go = template.Copy(parent ?? UIManager.It.headUIRoot);
        go.LocalScale = new Vector2(MapScale);
    }

    public virtual void Show() => Switch(true);

    public virtual void Hide() => Switch(false);

    public virtual void Destroy()
    {
        Hide();
        go?.Destroy();
    }

    public bool IsShow() => go.Exists() && go.Active;

    /// <summary>Moves the label to its target, and shows it if that is on the screen or near it.</summary>
    public void Follow(SceneObject? worldTarget, Vector2 offset = default)
    {
        if (!go.Exists() || !worldTarget.Exists())
            return;
        go.Position = worldTarget.Position + offset;
        go.Active = UIManager.It.IsInScreen(go, ScreenMargin, UIManager.It.worldCanvas);
    }

    private void Switch(bool on)
    {
        if (go.Exists())
            go.Active = on;
    }
}
