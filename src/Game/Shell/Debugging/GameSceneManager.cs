using Kelvory.Game.Core.Resources;

namespace Kelvory.Game.Shell.Debugging;

/// <summary>Puts one trial scene at a time beside the running game.</summary>
public static class GameSceneManager
{
    static GameSceneManager() => Loop.Restarted += static () => gameScene = null;

    public static SceneObject? gameScene { get; private set; }

    public static async Task LoadGameScene(string scenePath)
    {
        UnloadGameScene();
        gameScene = await ResManager.LoadSceneAsync(scenePath, ResManager.SceneMode.Additive);
    }

    /// <summary>Loads the trial scene with those parts of a base that no era's map uses.</summary>
    public static Task LoadFactory() => LoadGameScene("Scenes/Factory_Scene");

    public static void UnloadGameScene()
    {
        gameScene?.Destroy();
        gameScene = null;
    }
}
