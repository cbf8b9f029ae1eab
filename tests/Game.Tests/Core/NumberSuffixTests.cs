/*
 * Writes numbers as short texts with a suffix for their size and reads such texts back.
 */
using Kelvory.Game.Core;

namespace Kelvory.Game.Tests.Core;

public class NumberSuffixTests
{
    /// <summary>
    /// The number of decimals is settled before rounding: 9.999K keeps two and becomes "10.00K",
    /// 99.96K keeps one and becomes "100.0K". From a hundred up the fraction is cut, so 999999
    /// stays "999K".
    /// </summary>
    [Theory]
    [InlineData(999.9, "999")]
    [InlineData(1000, "1.00K")]
    [InlineData(1234, "1.23K")]
    [InlineData(9999, "10.00K")]
    [InlineData(12345, "12.3K")]
    [InlineData(99960, "100.0K")]
    [InlineData(999999, "999K")]
    [InlineData(1e6, "1.00M")]
    [InlineData(1e15, "1.00AA")]
    [InlineData(1e18, "1.00BB")]
    [InlineData(double.MaxValue, "179T5")]
    [InlineData(-.5, "0")]
    [InlineData(-5, "-5")]
    [InlineData(-1.999999, "-2")]
    [InlineData(-1500, "-1.50K")]
    [InlineData(double.NegativeInfinity, "INF")]
    [InlineData(double.NaN, "NaN")]
    public void A_number_is_three_digits_and_a_suffix(double number, string text) =>
        Assert.Equal(text, NumberSuffix.GetDoubleString(number));

    /// <summary>
    /// The quotient is compared with 1 because a fixed tolerance means nothing at sizes like 3e93.
    /// </summary>
    [Theory]
    [InlineData("250", 250)]
    [InlineData("1.5K", 1500)]
    [InlineData("2T", 2e12)]
    [InlineData("12BB", 12e18)]
    [InlineData("3A3", 3e93)]
    public void The_text_reads_back(string text, double number) =>
        Assert.Equal(1, NumberSuffix.Parse(text) / number, 12);
}
