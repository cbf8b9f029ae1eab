namespace Kelvory.Game.Core.Resources;

/// <summary>Base of a set of data that exists once, written as a template with this component on its root.</summary>
public abstract class SingleDataAsset<T> : Component
    where T : SingleDataAsset<T>, new()
{
    private static T? instance;

    static SingleDataAsset() => Loop.Restarted += static () => instance = null;

    /// <summary>The data at the path of the first call; its defaults if there is none.</summary>
    public static T Get(string resourcePath) => instance ??= new BuildInResources().Load<T>(resourcePath) ?? new T();
}
