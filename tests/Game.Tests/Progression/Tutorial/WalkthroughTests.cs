using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Tests.Persistence;

namespace Kelvory.Game.Tests.Progression.Tutorial;

[Trait("Speed", "Slow")]
public class WalkthroughTests : CourseTest
{
    [Theory]
    [InlineData("zh", false)]
    [InlineData("en", true)]
    public void The_finger_leads_through_every_segment_of_a_new_game(string language, bool isRestless)
    {
        (PictureName, IsRestless) = (language, isRestless);
        Boot(() => LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale(language)));

        foreach (var (start, level) in Course)
        {
            AdvanceTo(start, level);
            PlaySegment(start);
        }

        Assert.Equal(3, Home.EvolutionLv.Value);
        AssertGameIsFree();
    }

    [Fact]
    public void The_finger_leads_a_game_of_the_first_release_through_all_that_it_has_missed()
    {
        PictureName = "old";
        Folder.Write(SaveDataBase.SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Oldest));
        Boot();

        AssertGameIsFree();

        // It has changed its era already, and has won no stage.
        Assert.Equal(StepsOf(2201, 2301, 2601, 3001, 3201, 3401, 3701, 3901), Seen.Order());
    }
}
