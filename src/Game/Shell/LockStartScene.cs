namespace Kelvory.Game.Shell;

/// <summary>Makes sure that a game begins in the start scene, and only once.</summary>
internal static class LockStartScene
{
    public static Startup Initialize()
    {
        if (Stage.Find<Startup>() is { } running)
            return running;
        var scene = Stage.Add(new SceneObject("Startup"));
        scene.Add<App_component>();
        return scene.Add<Startup>();
    }
}
