using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home;

/// <summary>Small services around the windows.</summary>
public sealed class UIUtility
{
    /// <summary>The present era; 1 until the base is first entered, since the save may not have come yet.</summary>
    public static int GetAge() => Startup.Inited || Factory.It != null ? SaveMgr.It.mainFactory.EvolutionLv.Value : 1;

    /// <summary>Whether a window stands over the home screen.</summary>
    public bool CheckAnyPopPanelOpen() => UIPanelStack.It.Top() is { } top && !top.HasModule<HomeContent>();

    /// <summary>Spends an item. A player who is short of it is told so and spends nothing.</summary>
    public bool UseCoin(int coinType, int count)
    {
        if (SaveMgr.It.InventoryCtrl.TryReduceByID(coinType, count))
            return true;
        UIManager.It.ShowItemEnoughTips(coinType);
        return false;
    }

    /// <summary>The answer to a tap on anything that cannot be entered yet.</summary>
    public void ShowNotOpenYet() => UIManager.It.ShowTips(LanguageConfig.Get("功能未解锁"), 3);
}
