namespace Kelvory.Game.BaseMap.Paths;

/// <summary>A point in the graph of a <see cref="NodePathfinder"/>.</summary>
public sealed class Node : Component
{
    /// <summary>The points that can be reached from this one. A link goes one way.</summary>
    public List<Node?> connections { get; set; } = [];

    /// <summary>Removes broken links, and adds the reverse of every other link.</summary>
    public void SetMutualConnect()
    {
        connections.RemoveAll(other => !other.Exists());
        foreach (var other in connections.Where(other => other != this && !other!.connections.Contains(this)))
            other!.connections.Add(this);
    }
}
