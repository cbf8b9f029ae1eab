namespace Kelvory.Game.Core.Scheduling;

/// <summary>Ends a registration when it is disposed; a second time does nothing.</summary>
public sealed class CallbackHandle(Action onUnRegister) : IHandle
{
    private Action? onUnRegister = onUnRegister;

    public bool IsOver => onUnRegister == null;

    public void Dispose()
    {
        var end = onUnRegister;
        onUnRegister = null;
        end?.Invoke();
    }
}
