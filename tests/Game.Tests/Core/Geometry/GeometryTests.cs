/*
 * Checks throws, polygons, point patterns and a quadtree against results worked out in another
 * way, by formula, by share of area or by a plain search. The tests of points and of the quadtree
 * work on many points, the latter on random ones.
 */
using System.Numerics;
using Kelvory.Engine;
using Kelvory.Game.Core.Geometry;

namespace Kelvory.Game.Tests.Core.Geometry;

public class GeometryTests : LoopTest
{
    private const float Gravity = -10;

    [Fact]
    public void Both_launch_angles_hit_a_target_within_reach()
    {
        // At speed 5 and gravity 10 a throw on level ground carries 5 * 5 / 10 = 2.5, far short of
        // 20; at speed 20 it carries 40.
        Assert.False(PhysicsUtil.GetVelocity_VelocityValueFix(5, 20, 3, Gravity, out _, out _));
        Assert.True(PhysicsUtil.GetVelocity_VelocityValueFix(20, 20, 3, Gravity, out float steep, out float flat));
        Assert.True(steep > flat);
        Assert.All([steep, flat], angle =>
        {
            var velocity = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * 20;
            // The time 20 / velocity.X is when the throw has covered the distance of 20, and there
            // it must be 3 high for both angles.
            Assert.Equal(3, PhysicsUtil.GetParabolaNextPosition(default, velocity, Gravity, 20 / velocity.X).Y, .01);
        });
    }

    [Fact]
    public void A_throw_passes_its_height_and_lands_just_behind_its_target()
    {
        var points = PhysicsUtil.GetParabolaPositions(default, new Vector3(0, 1, 8), Gravity, 4, 2000);
        // The peak of 5 is 4 above the target's height of 1. The path ends at a depth of 8.11, a
        // little beyond the target at 8.
        Assert.Equal(5, points.Max(point => point.Y), .02);
        Assert.Equal(0, Vector3.Distance(new Vector3(0, 1, 8.11f), points[^1]), .02);
    }

    /// <summary>
    /// Moved by 10, the square reaches from 10 to 11, so the two outside points lie one on either
    /// side of it.
    /// </summary>
    [Theory]
    [InlineData(10.5f, true)]
    [InlineData(11.5f, false)]
    [InlineData(9.5f, false)]
    public void A_point_lies_in_a_moved_square_or_beside_it(float x, bool inside) => Assert.Equal(
        inside, PhysicsUtil.IsPointInPolygon2D(new(x, .5f), new(10, 0), [new(0, 0), new(1, 0), new(1, 1), new(0, 1)]));

    [Fact]
    public void Points_cover_a_disc_evenly()
    {
        var points = CircleUtil.GetEvenDistribution(2, 2000);
        Assert.Equal(2000, CircleUtil.FiltrateRadius(points, 0, 2.001f).Count);
        // Half the radius holds a quarter of the area, and so does a quarter turn, so both counts
        // should be near 2000 / 4 = 500.
        Assert.InRange(CircleUtil.FiltrateRadius(points, 0, 1).Count, 440, 560);
        Assert.InRange(CircleUtil.FiltrateAngle(points, -MathF.PI / 2, 0).Count, 440, 560);
    }

    [Fact]
    public void The_quadtree_finds_what_a_search_of_all_finds_as_circles_come_move_and_go()
    {
        var places = Enumerable.Range(0, 300).ToDictionary(id => id, _ => Anywhere());
        // The tree asks this function for places, so the test moves an entry by changing the
        // dictionary and then calling Update.
        var tree = new Quadtree<int>(1, 1, -1, -1, 4, .5f, id => places[id]);
        foreach (int id in places.Keys)
            tree.Add(id, id % 7);
        Compare();

        foreach (int id in Enumerable.Range(0, 200))
            places[id] = Anywhere();
        // Ids 0 to 99 are removed after they have moved but before Update, so Remove must find
        // them all the same. Ids 100 to 199 have moved and stay, the rest never moved.
        Assert.All(Enumerable.Range(0, 100), id => Assert.True(tree.Remove(id) && places.Remove(id)));
        tree.Update();
        Compare();

        static Vector2 Anywhere() => new(Chance.Range(-50, 50), Chance.Range(-50, 50));

        void Compare() => Assert.All(Enumerable.Range(0, 50).Select(_ => Anywhere()), point =>
        {
            // Two circles meet when their centres are no further apart than the sum of their
            // radii: id 13 has radius 6 and is found up to 11 away.
            int[] near = [.. places.Keys.Where(id => Vector2.Distance(places[id], point) <= id % 7 + 5)];
            Assert.Equal(near, tree.CheckCollision(point, 5).Order());
            if (tree.Nearest(point, 5, out int nearest))
                Assert.Equal(near.Min(id => (places[id] - point).Length()), (places[nearest] - point).Length());
        });
    }
}
