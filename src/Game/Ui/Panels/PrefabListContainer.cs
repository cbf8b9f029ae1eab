namespace Kelvory.Game.Ui.Panels;

/// <summary>A list of templates that are asked for by name.</summary>
[Record]
public abstract class PrefabListContainer
{
    public List<SceneObject> all_prefab { get; set; } = [];

    protected IEnumerable<SceneObject> Listed => all_prefab.Where(one => one.Exists());

    /// <summary>The first template with this name; if there is none, that is logged.</summary>
    public SceneObject? GetPrefab(string name)
    {
        var found = Named(name);
        if (found == null)
            Log.Error($"PopupPanelDic 找不到 name ={name} prefab");
        return found;
    }

    protected virtual SceneObject? Named(string name) => Listed.FirstOrDefault(one => one.Name == name);
}
