namespace Kelvory.Game.Core.Resources;

/// <summary>
/// The built content below a prefix. It serves a template (as its root or as a component on it, to be copied), and a
/// file as bytes or as text.
/// </summary>
public abstract class PackageResources(string packagePath, string packageName) : IResourcePackage
{
    public string Name => packageName;

    protected string PackagePath => packagePath;

    public abstract Task InitAsync();

    public virtual bool Contains(string path) =>
        Templates.Exists(packagePath + path) || Assets.Exists(packagePath + path);

    public T? Load<T>(string path)
        where T : class
    {
        string address = packagePath + path;
        try
        {
            if (typeof(T) == typeof(byte[]))
                return Assets.ReadBytes(address) as T;
            if (typeof(T) == typeof(string))
                return Assets.ReadText(address) as T;
            var root = Templates.Exists(address) ? Templates.Load(address) : null;
            return root as T ?? root?.Get<T>();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning(failure.Message);
            return null;
        }
    }

    public virtual SceneObject LoadScene(string path) =>
        Load<SceneObject>(path) ?? throw new FileNotFoundException($"{Name} holds no scene {path}.");

    /// <summary>Files are not kept, and templates stay for the whole game: there is nothing to release.</summary>
    public void Unload(string path)
    {
    }
}
