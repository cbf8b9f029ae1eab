namespace Kelvory.Game.BaseMap.Paths;

/// <summary>Finds short routes over the points below it, as they stood when it was created.</summary>
public sealed class NodePathfinder : Component
{
    private readonly NodePathfinderCore core = new();

    public void Scan()
    {
        var nodes = Object.AllBelow<Node>();
        core.Init(
            nodes.Select(node => node.Object.Position),
            nodes.SelectMany((node, from) => node.connections
                .Where(other => other.Exists() && other != node)
                .Select(other => (from, nodes.IndexOf(other!)))));
    }

    /// <summary>The route between any two positions; false and no points if the graph does not join them.</summary>
    public bool FindPath(Vector2 startPos, Vector2 goalPos, out List<Vector2> paths)
    {
        paths = [];
        if (core.FindNearestNode(startPos) is not { } start
            || !NodePathfinderCore.FindPath(start, core.FindNearestNode(goalPos)!, out var route))
        {
            return false;
        }

        paths = [startPos, .. route.Select(node => node.Position), goalPos];
        // The nearest points may lie behind the start and beyond the goal: the route does not double back for them.
        float overFirst = Vector2.Distance(startPos, paths[1]) + Vector2.Distance(paths[1], paths[2]) / 2;
        if (Vector2.Distance(startPos, paths[2]) <= overFirst)
            paths.RemoveAt(1);
        if (paths.Count > 2 && Vector2.Dot(goalPos - paths[^2], paths[^2] - paths[^3]) < 0)
            paths.RemoveAt(paths.Count - 2);
        return true;
    }

    protected override void OnCreate() => Scan();
}
