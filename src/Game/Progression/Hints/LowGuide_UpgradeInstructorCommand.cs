using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Hints;

/// <summary>
/// Leads from the home screen to the first hero's level button, with a hand in each window that goes at the next touch.
/// It gives up when the player opens any other window.
/// </summary>
public sealed class LowGuide_UpgradeInstructorCommand : Command
{
    private const int FramesToSettle = 2;

    protected override void OnExecute() => Lead().Forget();

    private static async Task Lead()
    {
        var ui = UIManager.It;
        CreateHandle(ui.Find<Home.HomeContent>()!.btnInstructor.Object);
        if (!await WaitPanelOpen<InstrtuctorContent>()
            || !ui.Find<InstrtuctorContent>()!.itemContent.TryGetItem(0, out var card))
        {
            return;
        }

        CreateHandle(card);
        if (await WaitPanelOpen<InstructorDetailContent>())
            CreateHandle(ui.Find<InstructorDetailContent>()!.upgradeBtn.Object);
    }

    private static void CreateHandle(SceneObject target)
    {
        var ui = UIManager.It;
        var hand = Pool.Fetch(ui.Res.GetPrefab("LowGuideHand")!.Get<PointingFinger>()!, ui.GetLayerRoot(UILayer.top));
        hand.PointAt(target.Box!.WorldCenter());
        hand.Use.Listen<Action>(
            one => GameControl.It.OnPressScreen += one, one => GameControl.It.OnPressScreen -= one,
            () => Pool.Recycle(hand));
    }

    /// <summary>Waits for the next window, and says whether it has the logic T.</summary>
    private static async Task<bool> WaitPanelOpen<T>()
    {
        UIPanel? opened = null;
        var waiting = new Life();
        waiting.Listen<Action<UIPanel>>(
            one => UIPanel.OnAnyOpenEnd += one, one => UIPanel.OnAnyOpenEnd -= one, panel => opened ??= panel);
        await Wait.Until(() => opened != null);
        waiting.End();
        await Wait.Frames(FramesToSettle);
        return opened!.HasModule<T>();
    }
}
