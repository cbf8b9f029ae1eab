namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// The logic of a window. <see cref="OnInit"/> runs once; then for each opening <see cref="OnOpen"/>, while the window
/// is still hidden, and <see cref="UIBase.RefreshView"/> a frame later and again whenever a window above it has closed.
/// </summary>
public abstract class UIPanelModule : UIBase
{
    /// <summary>The window on this object or above it.</summary>
    public UIPanel Panel => field ??= Object.GetAbove<UIPanel>()
        ?? throw new InvalidOperationException($"{this} lies in no window.");

    /// <inheritdoc cref="UIPanel.WhileOpen"/>
    public Life WhileOpen => Panel.WhileOpen;

    public virtual void OnInit()
    {
    }

    public virtual void OnOpen()
    {
    }

    /// <summary>Work, such as an animation, that must be done before the window counts as opened.</summary>
    public virtual Task OnOpenSync() => Task.CompletedTask;

    public virtual void OnClose()
    {
    }

    /// <summary>Work that must be done before the window disappears.</summary>
    public virtual Task OnCloseSync() => Task.CompletedTask;

    /// <summary>
    /// Chooses the counters of the status bar, by their keys; none for an empty bar. The window keeps its choice: they
    /// show whenever no window above it has chosen others.
    /// </summary>
    protected void ShowCounters(params List<string> keys)
    {
        Panel.Counters = keys;
        UIManager.ShowChosenCounters();
    }
}
