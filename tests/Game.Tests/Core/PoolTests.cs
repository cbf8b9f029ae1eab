/*
 * Fetches and recycles scene objects, components and plain objects and checks which instance comes
 * back. A pooled scene object has a Life that lasts until it is destroyed and a Use that ends with
 * each recycling. Scene objects are parked under a key or their template, plain ones under their
 * type.
 */
using Kelvory.Engine.Scene;
using Kelvory.Game.Core;

namespace Kelvory.Game.Tests.Core;

public class PoolTests : LoopTest
{
    private readonly SceneObject template = new("coin") { Active = false };
    private readonly SceneObject parent = new("parent");

    /// <summary>
    /// The parent must be on the stage, or no coin below it could be active in the tree.
    /// </summary>
    public PoolTests() => Stage.Add(parent);

    [Fact]
    public void An_object_comes_back_once_with_a_new_use()
    {
        var coin = Pool.Fetch("key", template, parent);
        var firstUse = coin.Use;
        Assert.Equal(("coinkey", true), (coin.Name, coin.IsActiveInTree));

        Pool.Recycle("key", coin);
        // A second recycling must not park the coin twice, or the last two fetches below would
        // both return it.
        Pool.Recycle("key", coin);
        Assert.Equal((true, false, false), (firstUse.IsOver, coin.Life.IsOver, coin.IsActiveInTree));

        Assert.Same(coin, Pool.Fetch("key", template, parent));
        Assert.Equal((false, true), (coin.Use.IsOver, coin.IsActiveInTree));
        Assert.NotSame(coin, Pool.Fetch("key", template, parent));
    }

    [Fact]
    public void One_destroyed_while_parked_is_passed_over()
    {
        var (dead, alive) = (Pool.Fetch(template, parent), Pool.Fetch(template, parent));
        // The one to be destroyed is parked ahead of the other, and the next fetch has to pass it
        // over.
        Pool.Recycle(dead);
        Pool.Recycle(alive);
        dead.DestroyNow();
        Assert.Same(alive, Pool.Fetch(template, parent));
    }

    [Fact]
    public void Strangers_and_dropped_queues_are_destroyed_but_not_what_is_in_use()
    {
        var model = template.Add<Marker>();
        var (parked, inUse) = (Pool.Fetch(model, parent), Pool.Fetch(model, parent));
        // A copy made without the pool is unknown to it, so recycling destroys it instead of
        // parking it.
        var stranger = inUse.Copy(parent);
        Pool.Recycle(parked);
        Pool.Dispose(model);
        Pool.Recycle(stranger);
        Frames(1);
        Assert.Equal((false, false, true), (parked.Exists(), stranger.Exists(), inUse.Exists()));
    }

    [Fact]
    public void Plain_objects_come_back_by_their_type_the_oldest_first()
    {
        List<int> first = [1], second = [2];
        Pool.RecyclePlain(first);
        Pool.RecyclePlain(second);
        Assert.Empty(Pool.FetchPlain<List<string>>());
        // The lists come back with their contents, which tells them apart, and the third fetch
        // finds nothing parked and makes an empty one.
        Assert.Equal([first, second, []], Enumerable.Range(0, 3).Select(_ => Pool.FetchPlain<List<int>>()));
    }

    private sealed class Marker : Component;
}
