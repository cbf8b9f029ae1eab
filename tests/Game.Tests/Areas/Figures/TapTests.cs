/*
 * Checks when SendClickAction counts a press as a tap. House builds a square that can be tapped
 * and writes itself into the shared list, so tests can compare both the number and the order of
 * taps.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Core.Routines;

namespace Kelvory.Game.Tests.Areas.Figures;

public sealed class TapTests : GameTest
{
    private readonly List<SendClickAction> tapped = [];

    /// <summary>
    /// OnScreen needs a main camera to turn a house's position into a point on the screen.
    /// </summary>
    public TapTests() => Stage.Add(new SceneObject("camera")).Add<Camera>();

    /// <summary>
    /// The limit itself still counts: 10 units are a tap, 11 are none.
    /// </summary>
    [Theory]
    [InlineData(10, 1)]
    [InlineData(11, 0)]
    [InlineData(40, 0)]
    public void A_press_that_moves_more_than_ten_units_is_no_tap(int way, int taps)
    {
        Hold(OnScreen(House(0)));
        MoveBy(new Vector2(way, 0), frames: 1);
        LetGo();
        Assert.Equal(taps, tapped.Count);
    }

    [Fact]
    public void While_one_tap_is_awaited_no_other_counts()
    {
        // The squares reach one unit to each side of their centres, so at -3 and 3 they do not
        // overlap.
        var (wanted, other) = (House(-3), House(3));
        var waiting = AwaiterMonoDispatcher.It.Run(SendClickAction.WaitClickIE(wanted));
        Click(OnScreen(other));
        Assert.False(waiting.IsCompleted);
        Click(OnScreen(wanted));
        Click(OnScreen(other));
        Assert.True(waiting.IsCompleted);
        // The first click on the other house is missing here. Its second click counts, because the
        // awaited tap has ended the wait.
        Assert.Equal([wanted, other], tapped);
    }

    private static Vector2 OnScreen(SendClickAction house) => Camera.Main!.ToScreen(house.Object.Position);

    private SendClickAction House(float x)
    {
        var house = Stage.Add(new SceneObject("house") { Position = new Vector2(x, 0) });
        house.Add<TapShape>().Points = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];
        var relay = house.Add<SendClickAction>();
        relay.OnClick = () => tapped.Add(relay);
        return relay;
    }
}
