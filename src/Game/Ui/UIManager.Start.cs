using Kelvory.Game.Home.Popups;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Ui;

/// <summary>The user interface's part of the start-up.</summary>
public sealed partial class UIManager
{
    /// <summary>Covers the running game while it is busy.</summary>
    public LoadingContent loadingContent = null!;

    /// <summary>Builds the base and puts the home screen over it.</summary>
    public async Task Init_ready_UI()
    {
        Init2();
        loadingContent.Panel.Init();
        await GameControl.It.EnterFactory(isFirst: true);
        InitFactoryStatus().Forget();
        await Wait.Frame();
        lobbyContent.Panel.Open();
        GameApp.SendCommand(new Command_appenUI_resumeGame { showPopUI = true });
    }
}
