namespace Kelvory.Game.Ui.Panels;

/// <summary>Initialising, opening and closing, step by step.</summary>
public partial class UIPanel
{
    /// <summary>In real seconds. Otherwise work that never ends would leave a window that cannot be closed.</summary>
    private const double LongestWork = 10;

    /// <summary>Prepares the window and hides it. Only the first call has an effect.</summary>
    public void Init()
    {
        if (State != PanelState.NoInit)
            return;
        State = PanelState.Inited;
        Log.Info($"[{this}] inited");
        Life.OnEnd(() => WhileOpen.End());
        CG.FadesAsOne = true;
        handlers.AddRange([.. Object.Components.OfType<UIPanelModule>().Except(handlers)]);
        for (int i = 0; i < ExitBtns.Length; i++)
        {
            if (ExitBtns[i] is { } button)
                button.Clicked += Close;
            else
                Log.Error($"PopupPanel Error:{this}.ExitBtns[{i}]=null");
        }

        foreach (var module in handlers.ToArray())
            Failures.Catch(module.OnInit, module);
        Failures.Catch(OnInit, this);
        UIPanelStack.It.Enrol(this);
        Failures.Raise(OnAnyInit, this);
        thisCanvas = Object.Get<Canvas>();
        SetVisible(false);
    }

    /// <summary>
    /// Pushes the window on the stack immediately. Its modules are notified in the next frame, and it is shown in the
    /// one after. Refused while the window is closing.
    /// </summary>
    /// <param name="refresh">Whether the modules are refreshed when it is shown.</param>
    public void Open(bool refresh = true)
    {
        if (State is PanelState.Opening or PanelState.Opened)
            Log.Info($"[{this}] state={State},正在打开中。。。");
        else if (State == PanelState.NoInit)
            Log.Error($"[{this}] state={State}, 没有初始化");
        else if (State == PanelState.Closing)
            Log.Error($"[{this}] state={State}, 禁止打开");
        else
            RunOpen(refresh).Forget();
    }

    /// <summary>
    /// Takes the window off the stack at once; it disappears when its modules are done. Ignored while it opens.
    /// </summary>
    public void Close()
    {
        if (State is PanelState.Inited or PanelState.Opened)
            RunClose().Forget();
    }

    /// <summary>Runs a step and the work that goes with it. The task never fails.</summary>
    private static async Task Run(object who, Action step, Func<Task> work)
    {
        Failures.Catch(step, who);
        try
        {
            await work();
        }
        catch (Exception failure)
        {
            Failures.Report(failure, who);
        }
    }

    private async Task Finish(Task[] work)
    {
        var all = Task.WhenAll(work);
        if (all.IsCompleted)
            return;
        var patience = new Life();
        await Task.WhenAny(all, RunOut());
        patience.End();

        async Task RunOut()
        {
            await Wait.Seconds(LongestWork, Clock.Real, patience);
            Log.Error($"[{this}] is still {State} after {LongestWork} s, and goes on without its modules' work.");
        }
    }

    private async Task RunOpen(bool refresh)
    {
        (State, isPrepared) = (PanelState.Opening, false);
        var opening = WhileOpen = new Life();
        Preloading.Start(Object, opening);
        Object.MoveToFront();
        EnableExitButtons(false);
        Failures.Raise(OnOpenAct);
        UIPanelStack.It.Push(this);
        Failures.Raise(OnAnyOpenBegin, this);

        await Wait.Frame(Life);
        Task[] work =
        [
            .. handlers.ToArray().Select(module => Run(module, module.OnOpen, module.OnOpenSync)),
            Run(this, OnOpen, OnOpenSync),
        ];
        isPrepared = true;

        // The modules have taken their starting poses while hidden.
        await Wait.Frame(Life);
        SetVisible(true);
        if (IsFullScreen)
            UIPanelStack.It.HideStackOpenedPanels(this, true);
        if (refresh)
            Failures.Catch(RefreshView, this);

        await Finish(work);
        if (IsDestroyed)
            return;
        State = PanelState.Opened;
        Failures.Raise(OnAnyOpenEnd, this);
        await Wait.Seconds(closeBtnShowTime, Clock.Real, opening);
        EnableExitButtons(true);
    }

    private async Task RunClose()
    {
        State = PanelState.Closing;
        if (IsFullScreen && !UIPanelStack.It.IsCovered(this))
            UIPanelStack.It.HideStackOpenedPanels(this, false);
        UIPanelStack.It.Remove(this);
        Failures.Raise(OnAnyCloseBegin, this);
        WhileOpen.End();
        // The second half of a double click must not buy or claim again while the window closes.
        CG.Interactable = false;
        Task[] work =
        [
            .. handlers.ToArray().Select(module => Run(module, module.OnClose, module.OnCloseSync)),
            Run(this, OnClose, OnCloseSync),
        ];

        await Finish(work);
        State = PanelState.Closed;
        CG.Interactable = true;
        UIPanelStack.It.OnClosed(this);
        Failures.Raise(OnAnyCloseEnd, this);
        Failures.Raise(OnHideAct);
        if (IsDestroyed)
            return;
        // A listener may just have opened it again; then it must not be destroyed.
        if (closeType == CloseType.Destroy && State == PanelState.Closed)
            Object.Destroy();
        SetVisible(false);
    }

    /// <summary>
    /// A window with a canvas of its own stays active while it is hidden, and its components go on running.
    /// </summary>
    private void SetVisible(bool visible)
    {
        if (visible || thisCanvas == null)
            Object.Active = visible;
        thisCanvas?.Enabled = visible;
    }

    private void EnableExitButtons(bool enabled)
    {
        foreach (var button in ExitBtns)
            button?.Enabled = enabled;
    }
}
