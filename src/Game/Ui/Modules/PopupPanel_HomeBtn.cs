namespace Kelvory.Game.Ui.Modules;

/// <summary>
/// Gives a window a button that closes all windows down to the one with <see cref="PopupPanel_Home"/>.
/// </summary>
public sealed class PopupPanel_HomeBtn : UIPanelModule
{
    [Optional] public Button? homeBtn;

    public override void OnInit() => homeBtn?.Clicked += BackHome;

    public void BackHome() =>
        UIPanelStack.It.CloseAllUntil(panel => panel.Object.Get<PopupPanel_Home>() != null).Forget();
}
