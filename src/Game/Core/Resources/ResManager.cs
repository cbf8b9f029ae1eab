namespace Kelvory.Game.Core.Resources;

/// <summary>Loads assets by address, each from the newest package that holds it.</summary>
public sealed class ResManager : SingleTon<ResManager>
{
    private readonly List<IResourcePackage> packages = [new BuildInResources()];
    private readonly List<SceneObject> scenes = [];

    public enum SceneMode
    {
        /// <summary>Replaces the loaded scenes.</summary>
        Single,

        /// <summary>Adds to the loaded scenes.</summary>
        Additive,
    }

    /// <summary>Makes the package ready and puts it on top. One that fails is not added.</summary>
    public static async Task AddPackage(IResourcePackage package)
    {
        await package.InitAsync();
        It.packages.Add(package);
    }

    public static bool ContainsPackage(string key) => It.packages.Exists(package => package.Name == key);

    /// <summary>The asset itself, never a copy; null if it is missing or not a T.</summary>
    public static T? Load<T>(string path)
        where T : class => PackageOf(path).Load<T>(path);

    /// <summary>Loads in the next frame, so that what was just put on the screen is seen first.</summary>
    public static async Task<T?> LoadAsync<T>(string path)
        where T : class
    {
        await Wait.Frame();
        return Load<T>(path);
    }

    /// <summary>Puts a copy of the template on the stage as a root of its own.</summary>
    public static async Task<SceneObject> LoadSceneAsync(string path, SceneMode mode)
    {
        await Wait.Frame();
        var template = PackageOf(path).LoadScene(path);
        if (mode == SceneMode.Single)
            It.scenes.DestroyList();
        var scene = Stage.Add(template.Copy());
        It.scenes.Add(scene);
        return scene;
    }

    public static void Unload(string path)
    {
        for (int i = It.packages.Count - 1; i >= 0; i--)
            It.packages[i].Unload(path);
    }

    private static IResourcePackage PackageOf(string path) => It.packages.Last(package => package.Contains(path));
}
