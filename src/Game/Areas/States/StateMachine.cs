namespace Kelvory.Game.Areas.States;

/// <summary>Holds one state at a time. Its owner drives it, or it runs in every frame until it is disposed.</summary>
public class StateMachine : IDisposable
{
    private IDisposable? updateFunc;

    public StateMachine(bool autoExecute = false)
    {
        this.autoExecute = autoExecute;
        if (autoExecute)
            updateFunc = Updater.Add(_ => ExecuteInner());
    }

    public bool autoExecute { get; }

    public State? currentState { get; private set; }

    /// <summary>Takes effect immediately. Changing to the current state exits and enters it again.</summary>
    public virtual void ChangeState(State newState)
    {
        currentState?.Exit();
        currentState = newState;
        newState.Enter();
    }

    public void Execute()
    {
        if (autoExecute)
            Log.Warning("Auto Execute,not need Excute");
        else
            ExecuteInner();
    }

    public void ExecuteInner() => currentState?.Execute();

    public virtual void Dispose()
    {
        updateFunc?.Dispose();
        updateFunc = null;
        currentState?.Exit();
        currentState = null;
        GC.SuppressFinalize(this);
    }
}
