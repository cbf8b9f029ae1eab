/*
 * Pins down the numeric behaviour of eases, curves and routes, the functions that turn a time into
 * a value or a place. Eases are checked at fixed points by number and then as a whole for jumps.
 * Curves and routes are built from keys or points and sampled with At, where routes take a
 * fraction of their length.
 */
using System.Numerics;
using Kelvory.Engine.Tween;

namespace Kelvory.Engine.Tests.Tween;

public class EaseTests
{
    [Theory]
    [InlineData(0, .4375, .9375)]
    [InlineData(1, .25, .75)]
    [InlineData(2, .0761, .6173)]
    [InlineData(3, .3827, .9239)]
    [InlineData(4, .1464, .8536)]
    [InlineData(6, .4375, .9375)]
    [InlineData(7, .125, .875)]
    [InlineData(9, .5781, .9844)]
    [InlineData(11, .0039, .3164)]
    [InlineData(16, .0156, .9844)]
    [InlineData(18, .8232, .9945)]
    [InlineData(20, .0318, .3386)]
    [InlineData(24, .9116, 1.0055)]
    [InlineData(25, .012, .988)]
    [InlineData(26, -.0641, .1826)]
    [InlineData(27, .8174, 1.0641)]
    [InlineData(28, -.0997, 1.0997)]
    [InlineData(30, .4727, .9727)]
    [InlineData(31, .1172, .8828)]
    [InlineData(32, .75, .25)]
    [InlineData(33, .5625, .0625)]
    [InlineData(36, 1, 1)]
    public void An_ease_is_known_by_its_number(int number, double atQuarter, double atThreeQuarters)
    {
        // The cast makes the number the contract, so reordering the enum breaks this test. Results
        // may leave 0 to 1: number 28 gives -.0997 and 1.0997.
        Assert.Equal(atQuarter, ((Ease)number).At(.25f), 1e-4);
        Assert.Equal(atThreeQuarters, ((Ease)number).At(.75f), 1e-4);
    }

    [Fact]
    public void No_ease_leaps_at_its_ends_or_in_its_middle()
    {
        foreach (var ease in Enum.GetValues<Ease>().Where(ease => ease != Ease.Jump))
        {
            Assert.Equal(0, ease.At(1e-5f), .01);
            Assert.Equal(1, ease.At(1 - 1e-5f), .01);
            // Compares both sides of the middle, where an ease made of two halves would leap if
            // they did not meet.
            Assert.Equal(ease.At(.5f - 1e-5f), ease.At(.5f + 1e-5f), .01);
        }
    }

    /// <summary>
    /// A key is time, value and an optional slope that counts as zero when left out: 3 * .25² - 2 *
    /// .25³ = .15625. Keys may come in any order, and past the last one its value holds.
    /// </summary>
    [Theory]
    [InlineData("0,0,1 1,1,1", .3, .3)]
    [InlineData("0,0 1,1", .25, .15625)]
    [InlineData("1,1 0,0 .5,2", .5, 2)]
    [InlineData("0,0 1,3", 7, 3)]
    public void A_curve_goes_through_its_keys(string keys, float time, float value) =>
        Assert.Equal(value, Curve.Parse(keys).At(time), 1e-5);

    [Fact]
    public void A_route_is_walked_at_an_even_pace_through_all_its_points()
    {
        // The doubled first point gives a stretch of no length, which must not upset the pace. The
        // whole is 10 + 90 = 100 long, so half of it is 10 across and 40 up.
        Vector2[] points = [new(0, 0), new(0, 0), new(10, 0), new(10, 90)];
        Assert.Equal(new Vector2(10, 40), Route.Straight(points).At(.5f));
        var smooth = Route.Smooth(points);
        var places = Enumerable.Range(0, 201).Select(i => smooth.At(i / 200f)).ToArray();
        Assert.All(points, point => Assert.Contains(places, place => Vector2.Distance(place, point) < .5f));
        // 201 samples make 200 steps; each may differ a little from its share of the length, as it
        // is measured straight across a bend.
        Assert.All(places.Zip(places.Skip(1), Vector2.Distance), step => Assert.Equal(smooth.Length / 200, step, .06));
    }
}
