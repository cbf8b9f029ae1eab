/*
 * Opens trial scenes, the item cheat and a switch for test errors from console buttons. The
 * console creates the object and needs methods that return nothing, so asynchronous work sits in
 * private tasks that the buttons start and forget. GameSceneManager holds the one trial scene,
 * which PutInView moves to the camera.
 */
using System.ComponentModel;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Shell.Debugging;

/// <summary>The entries of the debug console that show what nothing opens in play.</summary>
public sealed class TrialDebugEntries : IDebugEntries
{
    private IDisposable? testFailures;

    [Description("Scene: base parts")]
    public void ShowBaseParts() => PutInView(GameSceneManager.LoadFactory()).Forget();

    [Description("Scene: previews")]
    public void ShowPreviews() => PutInView(GameSceneManager.LoadGameScene("Scenes/Previews")).Forget();

    [Description("Scene: quadtree")]
    public void ShowQuadtree() => PutInView(GameSceneManager.LoadGameScene("Scenes/Quadtree")).Forget();

    [Description("Remove the scene")]
    public void RemoveScene() => GameSceneManager.UnloadGameScene();

    [Description("Grant an item by id")]
    public void OpenCheat() => ShowCheat().Forget();

    [Description("Enter the base again")]
    public void EnterFactoryAgain() => GameControl.It.EnterFactory(isFirst: false).Forget();

    [Description("Test errors on / off")]
    public void ToggleTestFailures()
    {
        // The handle is also the on/off state. Disposing does not clear the field, so the next
        // line still sees that reporting was on and sets it to null; otherwise it starts reporting
        // and keeps the new handle.
        testFailures?.Dispose();
        testFailures = testFailures == null ? SDKManager.ReportTestFailures() : null;
    }

    private static async Task PutInView(Task loading)
    {
        // The scene is stored only when loading ends, so it cannot be placed sooner. Without a
        // camera it goes to the map's origin.
        await loading;
        GameSceneManager.gameScene?.Position = Camera.Main?.Object.Position ?? Vector2.Zero;
    }

    private static async Task ShowCheat()
    {
        var cheat = Templates.Load<Cheat>("Debug/Cheat")!.Copy(UIManager.It.GetLayerRoot(UILayer.front));
        cheat.AddTestFunc("Next era", cheat.UpgradeEra);
        cheat.AddTestFunc("Close", cheat.Object.Destroy);

        // It hides itself when it starts.
        await Wait.Until(() => !cheat.Object.Active, cheat.Life);
        // Activated any earlier, it would be hidden again by OnStart.
        cheat.Object.Active = true;
    }
}
