using Kelvory.Play.Battles;

namespace Kelvory.Play.Tests;

public sealed class CampaignTrialTests : LoopTest
{
    [Fact]
    public void The_first_stages_are_won_and_the_same_seed_gives_the_same_fights()
    {
        var (first, second) = (Fights(), Fights());

        Assert.All(first[..4], line => Assert.Contains("won", line));
        Assert.Equal(first, second);

        static string[] Fights()
        {
            var output = new StringWriter();
            Assert.True(CampaignTrial.FightAll(new Options(), output, stages: 9));
            return output.ToString().Split('\n')[..9];
        }
    }
}
