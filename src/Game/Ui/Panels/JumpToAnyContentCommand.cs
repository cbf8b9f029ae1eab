namespace Kelvory.Game.Ui.Panels;

/// <summary>Shows the window with a T alone: the other opened windows are hidden until it closes.</summary>
public sealed class JumpToAnyContentCommand<T> : Command
    where T : UIPanelModule
{
    protected override void OnExecute() => Jump().Forget();

    private static async Task Jump()
    {
        if (UIManager.It.Open<T>()?.Panel is not { } target)
            return;
        await Wait.Frames(2, target.WhileOpen);
        UIPanelStack.It.ShowAlone(target);
    }
}
