/*
 * Builds a graph of five linked nodes and checks the routes that NodePathfinder finds through it,
 * first along one-way links and then with links in both directions.
 */
using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Game.BaseMap.Paths;

namespace Kelvory.Game.Tests.BaseMap;

public sealed class PathfinderTests : LoopTest
{
    [Fact]
    public void A_route_is_the_shortest_along_the_links_and_does_not_double_back_at_its_ends()
    {
        var graph = new SceneObject("graph");
        Node At(float x, float y) => new SceneObject("node", graph) { Position = new Vector2(x, y) }.Add<Node>();
        // The lure lies nearer to the goal than near does, yet its way on by the detour costs
        // about 27 against 8.5, so a greedy search would go wrong.
        Node start = At(0, 0), lure = At(7, 0), detour = At(7, 9), near = At(4, -2), goal = At(8, -2);
        (start.connections, lure.connections) = ([lure, near, null], [detour]);
        (detour.connections, near.connections) = ([goal], [goal]);
        var finder = graph.Add<NodePathfinder>();
        Stage.Add(graph);

        Assert.True(finder.FindPath(new(-1, 0), new(9, -2), out var route));
        Assert.Equal([new(-1, 0), new(0, 0), new(4, -2), new(8, -2), new(9, -2)], route);
        // Both ends lie on links, so going back to start or on to goal would double back.
        Assert.True(finder.FindPath(new(1, -.5f), new(7, -2), out route));
        Assert.Equal([new(1, -.5f), new(4, -2), new(7, -2)], route);

        Assert.False(finder.FindPath(new(8, -2), new(0, 0), out route));
        Assert.Empty(route);
        graph.AllBelow<Node>().ForEach(node => node.SetMutualConnect());
        // The links have changed, so the finder must read them again.
        finder.Scan();
        Assert.True(finder.FindPath(new(8, -2), new(0, 0), out _));
    }
}
