using Kelvory.Game.BaseMap.Paths;
using Kelvory.Maps;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap;

/// <summary>The data that the walkers need: their templates, and the paths of the era's map.</summary>
public sealed class MapUtility
{
    /// <summary>The template of everybody who is no soldier.</summary>
    public const string OrdinaryPerson = "age2_pt";

    private static readonly string[] TemplateNames =
        [OrdinaryPerson, "age2_zs", "age2_ss", "age2_ds", "age4_zs", "age4_ss", "age4_ds"];

    /// <summary>Whether both templates and paths have been bound.</summary>
    public bool dataReady => personsDic.Count > 0 && personMovePath != null;

    /// <summary>The templates by name.</summary>
    public IReadOnlyDictionary<string, SceneObject> personsDic { get; private set; } =
        new Dictionary<string, SceneObject>();

    /// <summary>The way points of every status that has a path on this era's map.</summary>
    public IReadOnlyDictionary<Status, MapMoveNode[]>? personMovePath { get; private set; }

    public static List<SceneObject> LoadTemplates() => [.. TemplateNames.Select(name => Templates.Load($"Map/{name}"))];

    public void BindPersonsList(IEnumerable<SceneObject> templates) =>
        personsDic = templates.ToDictionary(template => template.Name);

    /// <summary>Replaces the paths with those of a map's layout.</summary>
    public void BindPersonLayer(IReadOnlyDictionary<string, List<WayPoint>> paths)
    {
        if (personMovePath != null)
            Log.Info("新路线替换旧路线");
        var byStatus = new Dictionary<Status, MapMoveNode[]>();
        foreach (var status in Enum.GetValues<Status>())
        {
            if (paths.TryGetValue(status.ToString().Replace('_', '/'), out var points))
                byStatus[status] = [.. points.Select(point => new MapMoveNode(status, point))];
        }

        personMovePath = byStatus;
    }
}
