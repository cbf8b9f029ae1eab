namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// The templates of windows and widgets, by name or by the logic that they carry. Every template file is among them
/// without being listed; listed ones take precedence.
/// </summary>
public sealed class UIResource : PrefabListContainer
{
    /// <summary>The T on the root of the first template that carries one.</summary>
    public T? GetPrefab<T>()
        where T : class => Checked(Listed.Select(one => one.Get<T>()).FirstOrDefault(found => found != null)
        ?? Load(Templates.Carrying(typeof(T)))?.Get<T>());

    /// <summary>The T on the root of the template with this name.</summary>
    public T? GetPrefab<T>(string name)
        where T : class => Checked(Named(name)?.Get<T>());

    protected override SceneObject? Named(string name) => base.Named(name) ?? Load(Templates.Named(name));

    private static SceneObject? Load(string? address) => address == null ? null : Templates.Load(address);

    private static T? Checked<T>(T? found)
        where T : class
    {
        if (found == null)
            Log.Error($"PopupPanelDic 找不到 类型 {typeof(T).FullName} 的面板");
        return found;
    }
}
