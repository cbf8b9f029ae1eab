/*
 * Reads short descriptions of whole numbers, such as "3-8", and checks the values they can give,
 * their limits and when a drawn value is kept. Text that cannot be read is logged and yields 0, as
 * the error cases show. The last test covers the helpers that split a list of numbers.
 */
using static Kelvory.Game.Core.Calls.ConfigUtil;

namespace Kelvory.Game.Tests.Core.Calls;

public class IntDescTests : LoopTest
{
    /// <summary>
    /// A range includes both ends, and what follows ^ adds no value of its own: "2^3|9|4" gives 2,
    /// 4 and 9. The values must be listed in ascending order, as the first and last serve as the
    /// limits.
    /// </summary>
    [Theory]
    [InlineData("7", 7)]
    [InlineData("3-8", 3, 4, 5, 6, 7, 8)]
    [InlineData("2^3|9|4", 2, 4, 9)]
    public void A_description_gives_all_its_values_and_no_other(string text, params int[] values)
    {
        var count = new IntDesc(text);
        Assert.Equal(values, count.PossibleAll().Order());
        Assert.Equal((values[0], values[^1]), (count.PossibleMin(), count.PossibleMax()));
        // The conversion to int has to draw anew each time, unlike GetResult, or the list would
        // hold a single value.
        Assert.Equal(values, Enumerable.Range(0, 200).Select(_ => (int)count).Distinct().Order());
    }

    [Theory]
    [InlineData("x", "CountDesc 解析 x 失败")]
    [InlineData("-5", "CountDesc 解析 -5 失败")]
    [InlineData("x|5^0", "CountDesc 解析 x|5^0 失败")]
    [InlineData("1-2-3", "失败,例3-8")]
    public void What_cannot_be_read_is_logged_and_counts_as_nothing(string text, string error)
    {
        Assert.Equal(0, new IntDesc(text).GetResult());
        ExpectError(error);
    }

    [Fact]
    public void A_value_is_remembered_until_it_is_cleared_unless_it_is_0()
    {
        var wide = new IntDesc("1-1000000");
        int first = wide.GetResult();
        Assert.Equal(first, wide.GetResult());
        wide.ClearResult();
        Assert.NotEqual(first, wide.GetResult());

        var rare = new IntDesc("0^20|1");
        // A drawn 0 is not kept, so drawing goes on until a 1 comes and stays. Distinct keeps the
        // order of appearance, so 0 has to come first.
        Assert.Equal([0, 1], Enumerable.Range(0, 200).Select(_ => rare.GetResult()).Distinct());
        Assert.Equal(1, rare.GetResult());
    }

    [Fact]
    public void A_piece_of_a_number_list_that_is_no_number_is_0()
    {
        // The unreadable piece keeps its place, so 3 stays at index 2.
        Assert.Equal([1, 0, 3], ToIntArray("1,x,3", ','));
        Assert.Empty(ToFloatArray("", ','));
    }
}
