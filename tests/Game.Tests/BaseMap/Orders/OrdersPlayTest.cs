using Kelvory.Engine.Scene;
using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.Tests.BaseMap.Orders;

/// <summary>Base of tests that play orders and offers in the whole game. Adverts pay at once.</summary>
public abstract class OrdersPlayTest : PlayTest
{
    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected static InventoryCtrl Items => SaveMgr.It.InventoryCtrl;

    protected static HomeContent HomeScreen => UI.Find<HomeContent>()!;

    protected static IndentMiniContent Widget => HomeScreen.Object.GetBelow<IndentMiniContent>()!;

    /// <summary>Delivers all soldiers of the accepted order, without their walk.</summary>
    protected static void DeliverAll()
    {
        foreach (var line in Enum.GetValues<SoldierType>())
        {
            while (CheckProductIsSatisfy(line))
                AddProgress(line);
        }
    }

    /// <summary>Starts a new game in which these features are open.</summary>
    protected void Begin(params E_unlock[] features)
    {
        Boot();
        SaveMgr.It.adFree.Value = true;
        foreach (var feature in features)
            GameApp.GetUtility<UnlockUtility>().SetForceUnlock(feature);
        GameApp.GetUtility<UnlockUtility>().CheckForceOpenSoon();
        GoHome();
    }

    /// <summary>Closes whatever has popped up.</summary>
    protected void GoHome()
    {
        do
        {
            UIPanelStack.It.ClosePopPanelExceptConstView();
            Play(1.2, 20);
        }
        while (GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen());
    }

    protected void Tap(IPlaced target)
    {
        Click(target);
        Play(.6, 20);
    }

    /// <summary>Taps a control and returns the window that it must open.</summary>
    protected T Enter<T>(IPlaced target)
        where T : UIPanelModule
    {
        Tap(target);
        Assert.True(UI.IsOpen<T>(), $"{typeof(T).Name} did not open.");
        return UI.Find<T>()!;
    }
}
