using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// The open windows, the newest on top. One is in it from the start of its opening to the start of its closing.
/// </summary>
public sealed class UIPanelStack : SingleTon<UIPanelStack>
{
    /// <summary>
    /// The windows that outlive their closing. Destroyed ones stay in it: check that an entry still exists.
    /// </summary>
    public HashSet<UIPanel> HashSet_DontDestroyPanels { get; } = [];

    /// <summary>Enumerated from the top down. It may hold windows that were destroyed while open.</summary>
    public Stack<UIPanel> StackPanels { get; } = [];

    /// <summary>Whether a window hides the whole map, as a battle does.</summary>
    public bool HasFullScreenWindow
    {
        get
        {
            foreach (var panel in StackPanels)
            {
                if (panel.Exists() && panel.IsFullScreen)
                    return true;
            }

            return false;
        }
    }

    public UIPanel? Top()
    {
        while (StackPanels.TryPeek(out var top))
        {
            if (top.Exists())
                return top;
            StackPanels.Pop();
        }

        return null;
    }

    /// <summary>Closes the top window. One that is still opening refuses, and stays where it is.</summary>
    public void CloseStackTop() => Top()?.Close();

    /// <summary>Closes all windows, the oldest first.</summary>
    public void CloseAll()
    {
        foreach (var panel in Living().Reverse())
            panel.Close();
    }

    /// <summary>
    /// Closes windows from the top, each after the last has gone, until one passes the test or refuses.
    /// </summary>
    public async Task CloseAllUntil(Func<UIPanel, bool>? stopFunc)
    {
        while (Top() is { } top && stopFunc?.Invoke(top) != true)
        {
            top.Close();
            if (top.State is not (UIPanel.PanelState.Closing or UIPanel.PanelState.Closed))
                return;
            await Wait.Until(() => !top.Exists() || !top.Object.Active || top.State != UIPanel.PanelState.Closing);
        }
    }

    /// <summary>
    /// Takes the player back to the home screen: closes each window once, from the top, except the constant views.
    /// </summary>
    public void ClosePopPanelExceptConstView()
    {
        // Looked up again each time: closing a window may open another.
        var tried = new HashSet<UIPanel>();
        while (Living().FirstOrDefault(panel => !panel.IsConstView && !tried.Contains(panel)) is { } next)
        {
            tried.Add(next);
            next.Close();
        }
    }

    public void RefreshStackTopPanel()
    {
        if (Top() is not { } top)
            return;
        Log.Info($"PopupPanel Auto Refresh: [{top}]");
        top.RefreshView();
    }

    public void PopAndRefreshStackTop()
    {
        StackPanels.TryPop(out _);
        RefreshStackTopPanel();
    }

    /// <summary>
    /// Deactivates all opened windows but one, or activates them again. The two overlays are never hidden.
    /// </summary>
    public void HideStackOpenedPanels(UIPanel? thisPanel, bool value)
    {
        foreach (var panel in Living())
        {
            if (panel != thisPanel && panel.State == UIPanel.PanelState.Opened
                && panel.Object.Name is not ("GuideUI" or "Battle_pass_mask"))
                panel.Object.Active = !value;
        }
    }

    /// <summary>Hides the other opened windows until this one has closed.</summary>
    public void ShowAlone(UIPanel panel)
    {
        HideStackOpenedPanels(panel, true);
        panel.OnHideAct += Return;

        void Return()
        {
            panel.OnHideAct -= Return;
            HideStackOpenedPanels(null, false);
            RefreshStackTopPanel();
        }
    }

    /// <summary>Whether a full-screen window lies above this one; for one that has left the stack, anywhere.</summary>
    internal bool IsCovered(UIPanel panel) => Living().TakeWhile(one => one != panel).Any(one => one.IsFullScreen);

    internal void Enrol(UIPanel panel)
    {
        if (panel.closeType != UIPanel.CloseType.Destroy)
            HashSet_DontDestroyPanels.Add(panel);
        foreach (var button in panel.Object.AllBelow<Button>())
        {
            if (button.Object.Get<PanelButtonConfig>() is not { use_click_anim: false })
                UIButtonHelper.AddClickAnim(button);
        }
    }

    internal void Push(UIPanel panel)
    {
        Log.Info($"open panel [{panel}]");
        StackPanels.Push(panel);
    }

    internal void Remove(UIPanel panel)
    {
        var others = Living().Where(one => one != panel).Reverse();
        StackPanels.Clear();
        foreach (var other in others)
            StackPanels.Push(other);
    }

    internal void OnClosed(UIPanel panel)
    {
        Log.Info($"close panel [{panel}]");
        if (Top() is { } top)
            Log.Info($"close panel [{panel}] is top:{top == panel} , top is [{top}]");
        RefreshStackTopPanel();
    }

    /// <summary>A copy, from the top down: acting on a window may change the stack.</summary>
    private UIPanel[] Living() => [.. StackPanels.Where(panel => panel.Exists())];
}
