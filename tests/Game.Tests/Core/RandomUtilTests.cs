/*
 * Draws by weight and checks the shares, the results when all weights are 0, and that several
 * draws do not repeat an element.
 */
using Kelvory.Game.Core;

namespace Kelvory.Game.Tests.Core;

public class RandomUtilTests : LoopTest
{
    [Fact]
    public void Draws_follow_their_weights()
    {
        int[] weights = [1, 0, 3], hits = new int[3];
        for (int i = 0; i < 4000; i++)
            hits[RandomUtil.RandomIndex(weights)]++;
        // A weight of 1 out of 4 should take about 1000 of the 4000 draws.
        Assert.InRange(hits[0], 900, 1100);
        Assert.Equal(0, hits[1]);
    }

    [Fact]
    public void Without_any_weight_nothing_is_drawn()
    {
        // With nothing to draw, whole weights give -1 but fractional ones give 0.
        Assert.Equal(-1, RandomUtil.RandomIndex(new int[2]));
        Assert.Equal(0, RandomUtil.RandomIndex(new float[2]));
        Assert.Null(RandomUtil.RandomOne(["a", "b"], (_, _) => 0));
    }

    [Theory]
    [InlineData("abcde", 3, 3)]
    [InlineData("abcde", 10, 5)]
    [InlineData("aab", 3, 2)]
    [InlineData("", 1, 0)]
    public void Several_draws_never_give_an_element_twice(string letters, int count, int expected)
    {
        // Weights grow with the place and are above 0, so each letter can be drawn. Equal letters
        // count as one, so "aab" yields two.
        var drawn = RandomUtil.RandomCount(letters.ToCharArray(), count, (_, place) => .1f * (place + 1));
        Assert.Equal((expected, expected), (drawn.Count, drawn.Distinct().Count()));
    }
}
