using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas;

/// <summary>
/// The scene objects of one era, as the areas need them: a configuration for each area, and a few places.
/// </summary>
public sealed partial class FactoryView : Component
{
    public int FactoryLevel { get; set; } = 1;

    /// <summary>Holds the paths of the walkers.</summary>
    public SceneObject? PersonMovePath { get; set; }

    /// <summary>Where people appear.</summary>
    public SceneObject? 出生点 { get; set; }

    /// <summary>Where people leave the map.</summary>
    public SceneObject? 离开点 { get; set; }

    /// <summary>By area id. Whoever builds the view fills it, before <see cref="Init"/>.</summary>
    public Dictionary<int, AreaConfig> areaConfigs { get; } = [];

    /// <summary>Hides everything that the areas show by their rank. Runs before the factory gets the view.</summary>
    public void Init()
    {
        foreach (var config in areaConfigs.Values)
            config.Init();
        if (PersonMovePath?.Get<WalkerPaths>() is { } ways)
            GameApp.GetUtility<MapUtility>().BindPersonLayer(ways.Paths);
    }

    /// <summary>None for an area that has no objects in this era.</summary>
    public AreaConfig? Get(int areaID) =>
        areaConfigs.TryGetValue(areaID, out var config) && config.root.Exists() ? config : null;

    public bool NeedLevel(int needLevel) => FactoryLevel >= needLevel;
}
