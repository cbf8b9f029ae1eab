namespace Kelvory.Game.Home.Popups;

/// <summary>
/// Defers automatic popups until the window with a T is on top. The newest action runs first; one that opens a window
/// makes the others wait until that has closed. Nothing here is saved.
/// </summary>
public class BackContentExcuteSystem<T> : GameSystem
    where T : UIPanelModule
{
    private Stack<Action> back_home_call = [];

    public BackContentExcuteSystem() => UIPanel.OnAnyCloseEnd += _ => ExcuteOnce();

    /// <summary>Whether the window is open and no other covers it.</summary>
    public bool IsOnTop => UIPanelStack.It.Top()?.HasModule<T>() == true;

    public void Append(Action open_func)
    {
        back_home_call.Push(open_func);
        ExcuteOnce();
    }

    /// <summary>Replaces the waiting actions with this stack, even if it is empty.</summary>
    public void AppendActions(Stack<Action> open_funcs)
    {
        back_home_call = open_funcs;
        ExcuteOnce();
    }

    public void ExcuteOnce()
    {
        while (back_home_call.Count > 0 && IsOnTop)
            Failures.Catch(back_home_call.Pop(), this);
    }

    /// <summary>Whether another window is on top.</summary>
    public bool AnyPopOpen() => UIPanelStack.It.Top() != null && !IsOnTop;
}
