using System.Numerics;
using Kelvory.Engine.Physics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tests.Physics;

public class PhysicsTests : LoopTest
{
    [Theory]
    [InlineData(true, 14, 0, true)]
    [InlineData(true, 15, 0, false)]
    [InlineData(true, 13, 13, true)]
    [InlineData(true, 14, 14, false)]
    [InlineData(false, 14, 14, true)]
    [InlineData(false, 0, -16, false)]
    public void A_query_finds_what_reaches_into_it(bool round, float x, float y, bool found)
    {
        Square("unit", 0);
        var hits = round ? Overlaps.Circle(new(x, y), 5) : Overlaps.Box(new(x, y), new(10, 10));
        Assert.Equal(found, hits.Count == 1);
    }

    [Fact]
    public void A_query_gives_the_running_colliders_of_its_layer_nearest_first()
    {
        Square("far", 50);
        Square("friend", 0).Object.Layer = 10;
        Square("off", 0).Enabled = false;
        Square("moved", 900).Object.Position = new(20, 0);
        var mirrored = Square("mirrored", 200);
        (mirrored.Offset, mirrored.Object.LocalScale) = (new(60, 0), new(-2, 2));
        Assert.Equal(["moved", "far", "mirrored"], Overlaps.Circle(Vector2.Zero, 65, 0).Select(hit => hit.Object.Name));
    }

    [Theory]
    [InlineData(50, false, 8, -6, 14)]
    [InlineData(150, false, 8, -3, 17)]
    [InlineData(50, true, 8, 0, 20)]
    [InlineData(50, false, 0, 10, -10)]
    public void Bodies_part_by_their_masses(float mass, bool isStatic, float otherAt, float endsAt, float otherEndsAt)
    {
        var (one, other) = (Square("one", 0).Object.Add<Body>(), Square("other", otherAt).Object.Add<Body>());
        (one.Mass, one.IsStatic, other.Mass) = (mass, isStatic, 50);
        Play(.5);
        Assert.Equal(endsAt, one.Object.Position.X, .01);
        Assert.Equal(otherEndsAt, other.Object.Position.X, .01);
    }

    [Fact]
    public void A_trigger_hears_a_body_come_stay_and_go()
    {
        var said = new List<string>();
        var zone = Square("zone", 0);
        zone.IsTrigger = true;
        zone.Entered += other => said.Add($"in {other.Object.Name}");
        zone.Stayed += _ => said.Add("stay");
        zone.Exited += _ => said.Add("out");
        Square("tree", 0);
        var walker = Square("walker", 5).Object.Add<Body>().Object;
        Frames(2, Simulation.StepSeconds);
        Assert.Equal(5, walker.Position.X);
        walker.DestroyNow();
        Frames(2, Simulation.StepSeconds);
        Assert.Equal(["in walker", "stay", "out"], said);
    }

    [Theory]
    [InlineData(60, 1, 50)]
    [InlineData(20, 2, 100)]
    [InlineData(60, 0, 0)]
    public void Steps_follow_scaled_time_at_any_frame_rate(int framesPerSecond, float scale, int expected)
    {
        int steps = 0;
        Simulation.Stepped += () => steps++;
        Clocks.Scale = scale;
        Play(1, framesPerSecond);
        Assert.Equal(expected, steps);
    }

    private static BoxCollider Square(string name, float x)
    {
        var collider = Stage.Add(new SceneObject(name) { Position = new(x, 0) }).Add<BoxCollider>();
        collider.Size = new(20, 20);
        return collider;
    }
}
