namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// The life cycle of a window: initialised once, then opened and closed any number of times. What the window does is up
/// to its modules; it counts as opened or closed when the work of all of them is done. One that fails is logged and
/// counts as done.
/// </summary>
public partial class UIPanel : UIBase
{
    public PanelType panelType;
    public CloseType closeType;

    /// <summary>Buttons that close the window. The back key presses the first that the player could press.</summary>
    [Optional] public Button?[] ExitBtns = [];

    /// <summary>
    /// The modules in the order in which they are called. Those on this object are added automatically.
    /// </summary>
    [Optional] public List<UIPanelModule> handlers = [];

    /// <summary>Real seconds after opening for which the exit buttons do not work.</summary>
    public float closeBtnShowTime;

    private Canvas? thisCanvas;

    /// <summary>Whether the modules know of the latest opening, in which many of them get their data.</summary>
    private bool isPrepared;

    static UIPanel() => Loop.Restarted += static () =>
        OnAnyInit = OnAnyOpenBegin = OnAnyOpenEnd = OnAnyCloseBegin = OnAnyCloseEnd = null;

    // The stack is already updated when one of these is raised.
    public static event Action<UIPanel>? OnAnyInit;

    public static event Action<UIPanel>? OnAnyOpenBegin;

    public static event Action<UIPanel>? OnAnyOpenEnd;

    public static event Action<UIPanel>? OnAnyCloseBegin;

    public static event Action<UIPanel>? OnAnyCloseEnd;

    /// <summary>This window begins to open.</summary>
    public event Action? OnOpenAct;

    /// <summary>This window has finished closing.</summary>
    public event Action? OnHideAct;

    public enum PanelType
    {
        PopupWindow,

        /// <summary>Hides the opened windows under it.</summary>
        FullScreen,
    }

    public enum CloseType
    {
        /// <summary>Kept, and used again at the next opening.</summary>
        Hide,
        Destroy,
    }

    public enum PanelState
    {
        NoInit,
        Inited,
        Opening,
        Opened,
        Closing,
        Closed,
    }

    public static Action CloseStackTop => UIPanelStack.It.CloseStackTop;

    public static Action<UIPanel?, bool> HideStackOtherPanels => UIPanelStack.It.HideStackOpenedPanels;

    public PanelState State { get; private set; }

    public bool IsFullScreen => panelType == PanelType.FullScreen;

    public bool IsConstView => Object.Get<IConstView>() != null;

    /// <summary>
    /// The keys of the counters that the window has chosen for the status bar; null if it leaves those of the window
    /// below.
    /// </summary>
    public List<string>? Counters { get; internal set; }

    /// <summary>Ends when the window is closed: for listeners, timers and waits that belong to one opening.</summary>
    public Life WhileOpen { get; private set; } = new();

    public bool HasModule<T>() => handlers.Exists(module => module is T);

    public void SetCloseBtnShowTime(float time) => closeBtnShowTime = time;

    /// <summary>Draws all modules again. A window that is not shown yet ignores it: it is drawn then.</summary>
    public override void RefreshView()
    {
        if (State == PanelState.Opening && !isPrepared)
            return;
        for (int i = 0; i < handlers.Count; i++)
            Failures.Catch(handlers[i].RefreshView, handlers[i]);
    }

    public override string ToString() => Object.Name;

    protected virtual void OnInit()
    {
    }

    protected virtual void OnOpen()
    {
    }

    protected virtual Task OnOpenSync() => Task.CompletedTask;

    protected virtual void OnClose()
    {
    }

    protected virtual Task OnCloseSync() => Task.CompletedTask;
}
