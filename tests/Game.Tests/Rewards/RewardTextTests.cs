/*
 * Pins down the text form of rewards: which entries are read, skipped or refused, how minutes turn
 * into amounts, and how entries merge, scale and print. The income per minute is held in static
 * fields of RewardSystem, so tests that use minutes set it before parsing.
 */
using Kelvory.Game.Rewards;

namespace Kelvory.Game.Tests.Rewards;

public class RewardTextTests : LoopTest
{
    /// <summary>
    /// Entries without a positive id are dropped, a missing count reads as 0 and a third field is
    /// ignored. For 4m the rate has a floor of 10 a minute: an idle income of 6 gives 3 * 10 = 30,
    /// while 25 gives 75.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("|()|(0,5)|(-3,5)|(,5)", "")]
    [InlineData("(2)|(2,)", "(2,0) (2,0)")]
    [InlineData("( 2 , 100 )|2,50|(2,1,7)", "(2,100) (2,50) (2,1)")]
    [InlineData("(1,2.5e3)|(1m,2)|(1m,0.5)", "(1,2500) (1,600) (1,150)")]
    [InlineData("(4m,3)", "(4,30)")]
    [InlineData("(4m,3)", "(4,75)", 25)]
    public void A_text_gives_its_entries_with_minutes_at_the_present_income(string text, string entries, int idle = 6)
    {
        (RewardSystem.perMinIncoming, RewardSystem.perMinManagerIncoming) = (300, idle);
        var read = RewardSystem.ParseArray(text);
        Assert.Equal(entries, string.Join(' ', read));
        // Coins, id 1, are kept in BigCount and other items in Count; the unused field must stay
        // 0.
        Assert.All(read, entry => Assert.Equal(0, entry.ID == 1 ? entry.Count : entry.BigCount));
    }

    /// <summary>
    /// A bad number is not skipped like a bad id: in the last case the valid first entry is lost
    /// too, since 3000000000 does not fit an int.
    /// </summary>
    [Theory]
    [InlineData("(1M,5)")]
    [InlineData("(2,1.5)")]
    [InlineData("((2,100))")]
    [InlineData("(2,1)|(2,3000000000)")]
    public void One_unreadable_number_fails_the_whole_text(string text) =>
        Assert.ThrowsAny<SystemException>(() => RewardSystem.ParseArray(text));

    [Fact]
    public void The_old_form_of_minutes_is_read_and_reported()
    {
        RewardSystem.perMinIncoming = 7;
        Assert.Equal(7, RewardSystem.Parse("(m,1)").BigCount);
        ExpectError("旧的m奖励格式通知修改");
    }

    [Fact]
    public void Entries_of_one_item_merge_and_never_wrap_round()
    {
        var merged = RewardSystem.Combine([], RewardSystem.ParseArray("(2,100)|(4,2147483647)|(2,50)|(4,1)"));
        // The sum for item 4 stops at the largest int instead of turning negative.
        Assert.Equal("(2,150) (4,2147483647)", string.Join(' ', merged));
    }

    [Theory]
    [InlineData("(2,3)", .5f, "2")]
    [InlineData("(2,10)", .33f, "4")]
    [InlineData("(2,1500)", 1, "1500")]
    [InlineData("(4,1500)", 1, "1.50K")]
    [InlineData("(1,750.5)", 2, "1.50K")]
    public void A_scaled_count_is_rounded_up_and_only_jewels_are_written_out(string text, float factor, string shown)
    {
        var entry = RewardSystem.Parse(text);
        // Fractions round up, so 3 * .5 = 1.5 becomes 2 and 10 * .33 = 3.3 becomes 4.
        entry.Multi(factor);
        Assert.Equal(shown, entry.CountToString());
    }
}
