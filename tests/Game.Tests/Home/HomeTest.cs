using Kelvory.Engine.Scene;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

/// <summary>Base of the tests that run on the home screen of the whole game.</summary>
public abstract class HomeTest : PlayTest
{
    protected static HomeContent Lobby => UIManager.It.lobbyContent.Module;

    protected static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected static FactoryData Base => SaveMgr.It.mainFactory;

    /// <summary>The newest toast on the screen.</summary>
    protected static string? Toast =>
        UIManager.It.GetLayerRoot(UILayer.top).AllBelow<TipsContent>().LastOrDefault()?.tipsT.Text;

    /// <summary>The T of the window on top, if it has one.</summary>
    protected static T? OnTop<T>()
        where T : class => UIPanelStack.It.Top()?.Object.Get<T>();

    protected static void Open(params E_unlock[] features)
    {
        foreach (var feature in features)
            Unlocks.SetForceUnlock(feature);
        Unlocks.CheckForceOpenSoon();
    }

    /// <summary>Clicks a button that may only just have appeared, and waits for the window that it opens.</summary>
    protected T Enter<T>(IPlaced button)
        where T : class
    {
        Lobby.RefreshView();
        Frames(1);
        Click(button);
        Settle();
        return Assert.IsType<T>(OnTop<T>());
    }
}
