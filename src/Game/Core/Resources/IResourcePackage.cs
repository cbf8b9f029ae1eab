namespace Kelvory.Game.Core.Resources;

/// <summary>A source of assets for the <see cref="ResManager"/>.</summary>
public interface IResourcePackage
{
    string Name { get; }

    /// <summary>Makes the package ready, and fails if it cannot serve.</summary>
    Task InitAsync();

    bool Contains(string path);

    /// <summary>The asset; null if it is missing or not a T.</summary>
    T? Load<T>(string path)
        where T : class;

    /// <summary>The template of a scene; fails if there is none.</summary>
    SceneObject LoadScene(string path);

    /// <summary>Says that the asset is no longer needed.</summary>
    void Unload(string path);
}
