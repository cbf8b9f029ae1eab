namespace Kelvory.Game.BaseMap.Paths;

/// <summary>A graph of positions with one-way links, and the A* search over it.</summary>
public sealed class NodePathfinderCore
{
    private List<Node> nodes_ = [];

    public static float Distance(Node a, Node b) => Vector2.Distance(a.Position, b.Position);

    /// <summary>
    /// The estimate of the remaining distance. It never overestimates, so the route found is the shortest.
    /// </summary>
    public static float Heuristic(Node a, Node b) => Distance(a, b);

    /// <summary>The shortest route with both its ends; false and no nodes if there is none.</summary>
    public static bool FindPath(Node startNode, Node goalNode, out List<Node> paths)
    {
        var open = new PriorityQueue<NodeMsg, float>([(new NodeMsg(startNode, 0, null), 0)]);
        var closed = new HashSet<Node>();
        while (open.TryDequeue(out var entry, out _))
        {
            if (entry.node == goalNode)
            {
                paths = ReconstructPath(entry);
                return true;
            }

            // A node may be queued several times; its shortest path comes first.
            if (!closed.Add(entry.node))
                continue;
            foreach (var next in entry.node.connections.Where(next => !closed.Contains(next)))
            {
                float g = entry.g + Distance(entry.node, next);
                open.Enqueue(new NodeMsg(next, g, entry), g + Heuristic(next, goalNode));
            }
        }

        paths = [];
        return false;
    }

    /// <summary>Builds the graph again. Links name their ends by number; one that names no node is dropped.</summary>
    public void Init(IEnumerable<Vector2> nodes, IEnumerable<(int From, int To)> connects)
    {
        nodes_ = [.. nodes.Select(place => new Node(place))];
        foreach (var (from, to) in connects)
        {
            if (nodes_.ElementAtOrDefault(to) is { } end)
                nodes_.ElementAtOrDefault(from)?.connections.Add(end);
        }
    }

    /// <summary>The nearest node, the first in a tie; null in an empty graph.</summary>
    public Node? FindNearestNode(Vector2 place) => nodes_.MinBy(node => Vector2.Distance(place, node.Position));

    private static List<Node> ReconstructPath(NodeMsg last)
    {
        List<Node> route = [];
        for (var entry = last; entry != null; entry = entry.parent)
            route.Insert(0, entry.node);
        return route;
    }

    public sealed class Node(Vector2 position)
    {
        public Vector2 Position => position;

        public List<Node> connections { get; } = [];
    }

    /// <summary>One path to a node, with its length from the start.</summary>
    private sealed record NodeMsg(Node node, float g, NodeMsg? parent);
}
