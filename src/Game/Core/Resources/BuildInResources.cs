namespace Kelvory.Game.Core.Resources;

/// <summary>The fallback package: it accepts every path and looks for it in the built content.</summary>
public sealed class BuildInResources() : PackageResources("", "Resources")
{
    public override Task InitAsync() => Task.CompletedTask;

    public override bool Contains(string path) => true;

    public override SceneObject LoadScene(string path)
    {
        Log.Error("不可以使用Resource加载场景");
        throw new FileNotFoundException($"No package holds the scene {path}.");
    }
}
