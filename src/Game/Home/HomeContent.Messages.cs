using Kelvory.Game.Home.Popups;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home;

// The two short messages over the map. One that cannot be shown now is dropped.
public sealed partial class HomeContent
{
    private IncomeChangePop? incomeChangePop;

    /// <summary>Announces an upgrade that has finished, if the player is looking at the map.</summary>
    public void ShowUpgradeMassage(Sprite? icon, string title, string desc)
    {
        if (UIPanelStack.It.Top() == Panel)
            UIManager.It.Res.GetPrefab<TrainingUpgradeFinishMessage>()?.Copy(Object).Show(icon, title, desc);
    }

    /// <summary>Shows how the income a minute has changed, unless a full-screen window hides the map.</summary>
    public void ShowIncomeChangeUIPop(double current, double last)
    {
        irContent.Refresh();
        if (!Startup.Inited || !Unlocks.CheckForceOpen(E_unlock.收入提升UI) || UIPanelStack.It.HasFullScreenWindow)
            return;

        var ui = UIManager.It;
        incomeChangePop ??= ui.Res.GetPrefab<IncomeChangePop>()?.Copy(ui.GetLayerRoot(UILayer.front));
        incomeChangePop?.Show(current, last);
    }
}
