using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Pipeline;

namespace Kelvory.Game.Tests.Areas.Pipeline;

public sealed class ProductTests : FactoryTest
{
    [Fact]
    public void A_line_is_first_come_first_served_and_turns_away_who_finds_it_full()
    {
        EnterFactory();
        var line = Camp(22).Queue!;
        StorageUtil.SetMax(Home, line.id, 2);
        Camp(22).Coming(9);
        Assert.Equal([9], line.markingIds);
        Assert.Equal([true, true, false], new[] { line.Push(7), line.Push(8), line.Push(9) });
        Assert.Empty(line.markingIds);
        Assert.Equal(line.GetStandPoint(3), line.GetStandPoint(10));
        var served = Enumerable.Range(0, 3).Select(_ => (line.Pop(out int id), id));
        Assert.Equal([(true, 7), (true, 8), (false, 0)], served);
    }

    [Fact]
    public void A_slot_keeps_its_progress_over_a_save_but_not_its_product()
    {
        Set(21, rank: 1, slots: 2);
        EnterFactory();
        int[] seats = [Camp(21).ProductEnter(7, 0), Camp(21).ProductEnter(8, .5f), Camp(21).ProductEnter(9, 0)];
        Assert.Equal([0, 1, -1], seats);
        Play(.5);
        Root.ForceSave();
        Root.Object.DestroyNow();
        EnterFactory();
        var slots = Camp(21).levelData.slots.Select(one => (one.productId, Math.Round(one.progressTimer, 2)));
        Assert.Equal([(0, .1), (0, 1)], slots);
    }

    [Fact]
    public void A_mover_walks_its_path_reports_once_and_is_used_again()
    {
        EnterFactory();
        int arrivals = 0;
        var mover = Root.GetTransmit(7);
        mover.Init(7, [Vector2.Zero, new Vector2(2, 0)], () => arrivals++, speed: 2);
        Assert.NotSame(mover, Root.GetTransmit(8));
        Play(1.2);
        mover.Finish();
        var product = Root.GetProduct(7);
        Assert.Equal((1, new Vector2(2, 0)), (arrivals, product.Object.Position));
        Assert.Equal(Product.State.Idle, product.state.Value);
        Assert.Same(mover, Root.GetTransmit(9));
    }

    [Fact]
    public void A_veteran_pays_when_his_time_is_up()
    {
        Build(191);
        EnterFactory();
        var office = Area<AreaVeteran>(191);
        office.ProductEnter(7, 0);
        Frames(1);
        Assert.Equal(0, Home.Coin.Value);
        Pass(office.work_time);
        Frames(2);
        Assert.Equal(office.income, Home.Coin.Value);
    }

    [Fact]
    public void The_spawn_point_counts_a_group_and_rests_without_making_anybody()
    {
        EnterFactory();
        var spawn = Area<Mine>(881);
        Play((spawn.count - 1) * .6 + .1);
        Assert.Equal(spawn.count, spawn.countr);
        Assert.Empty(Root.products);
    }

    [Theory]
    [InlineData(true, 7, 1, 0, 2)]
    [InlineData(false, 7, 2, 0, 1)]
    [InlineData(true, 20, 2, 2, 0)]
    public void A_stack_fills_layer_by_layer_along_either_axis(bool xFirst, int index, int x, int layer, int z)
    {
        var foot = new SceneObject("foot") { Position = new Vector2(10, 20) };
        var stack = new GridIn3D { axis = foot, itemSize = new Vector3(1, 2, 3), xAxisPriority = xFirst };

        Assert.Equal(new Vector3(10 + x, 20 + 2 * layer, 3 * z), stack.GetItemPosition(index));
    }
}
