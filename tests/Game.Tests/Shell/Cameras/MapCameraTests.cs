using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Core;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Shell.Culling;

namespace Kelvory.Game.Tests.Shell.Cameras;

public sealed class MapCameraTests : GameTest
{
    private static readonly Vector2 Middle = new(0, 20);

    private readonly Camera camera;

    public MapCameraTests()
    {
        camera = Camera_control.Create().Object.Get<Camera>()!;
        (camera.Object.Position, camera.Size) = (Middle, Camera.NormalSize);
    }

    private Vector2 Place => camera.Object.Position;

    [Fact]
    public void The_map_sticks_to_the_pointer_and_glides_on_only_after_a_fling()
    {
        var (from, way) = (new Vector2(500, 900), new Vector2(200, -120));
        var held = camera.ToMap(from);
        Hold(from);
        MoveBy(way);
        AssertNear(held, camera.ToMap(from + way));
        Play(.4);
        LetGo();
        Play(1);
        AssertNear(held, camera.ToMap(from + way));

        Hold(from);
        MoveBy(-way);
        LetGo();
        var released = Place;
        Play(3);
        Assert.InRange(Place.X - released.X, 1, 6);
        Assert.False(camera.Object.Get<TouchCamera>()!.IsMoving);
    }

    [Theory]
    [InlineData(40, TouchCamera.ClosestSize)]
    [InlineData(-40, TouchCamera.FarthestSize)]
    public void The_wheel_zooms_within_limits_around_what_is_under_the_pointer(float notches, float size)
    {
        var pointer = new Vector2(800, 1200);
        var aim = camera.ToMap(pointer);

        Pointer.Move(pointer);
        Pointer.Scroll(new Vector2(0, notches));
        Play(1);

        Assert.Equal(size, camera.Size);
        AssertNear(aim, camera.ToMap(pointer));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(1, -1)]
    [InlineData(-1, 1)]
    [InlineData(-1, -1)]
    public void However_far_the_player_drags_he_stays_within_the_limits(int x, int y)
    {
        for (int i = 0; i < 12; i++)
        {
            Hold(Screen.Area.Center);
            MoveBy(new Vector2(x, y) * 500);
            LetGo();
        }

        Play(3);

        var limits = EraLayouts.Of(2).Limits;
        var boundary = new Rect(EraLayouts.Place(limits.Min), EraLayouts.Place(limits.Max)).Grown(.2f);
        Assert.True(boundary.Contains(camera.Seen.Min) && boundary.Contains(camera.Seen.Max), $"{camera.Seen}");
        Assert.All(limits.Lines.Select(EraLayouts.Places),
            line => Assert.True(Camera_control.IsLeft(line[0], line[1], Vector2.Lerp(Place, Middle, .01f))));
    }

    [Fact]
    public void A_focus_zooms_while_the_world_stands_still_and_the_next_plain_move_takes_the_zoom_back()
    {
        Clocks.Scale = 0;
        CameraManager.FocusPos(new Vector2(5, 22), true, .2f, 8);
        Play(.3);
        Assert.Equal((new Vector2(5, 22), 8f), (Place, camera.Size));

        EventManager.instance.Raise(new Camera_control.EventMoveCamera { pos = Middle });
        Assert.Equal(Camera.NormalSize, camera.Size);
        Play(.25);
        Assert.NotEqual(Middle, Place);
        Play(.3);
        Assert.Equal(Middle, Place);
    }

    [Fact]
    public void It_catches_up_with_a_walking_person_and_lets_go_when_he_is_gone()
    {
        var person = Stage.Add(new SceneObject("person") { Position = new Vector2(-6, 15) });
        EventManager.instance.Raise(new Camera_control.EventCameraFollowPerson { personOb = person, needSnap = true });
        Play(.1);
        Assert.InRange(Place.X, -5, -1);
        person.Position = new Vector2(-4, 16);
        Play(.3);
        Assert.Equal(person.Position, Place);

        Pool.Recycle("people", person);
        Frames(1);
        Pool.Fetch("people", person, null).Position = Middle;
        Frames(1);
        Assert.Equal(new Vector2(-4, 16), Place);
    }

    [Fact]
    public void Views_near_the_camera_wake_one_a_frame_and_sleep_again_unless_they_are_to_stay()
    {
        var bindings = Enumerable.Range(0, 4).Select(i =>
            Stage.Add(new SceneObject("place") { Position = Middle + new Vector2(9, i) }).Add<ViewBinding>()).ToList();
        bindings[3].untilShow = true;
        bool[] Shown() => [.. bindings.Select(binding => binding.ViewInstance?.Active == true)];

        Frames(2);
        Assert.Equal([true, true, false, false], Shown());
        Frames(2);
        camera.Object.Position = Middle - new Vector2(2, 0);
        Frames(1);
        Assert.Equal([false, false, false, true], Shown());
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < .01f, $"{actual} is not {expected}");
}
