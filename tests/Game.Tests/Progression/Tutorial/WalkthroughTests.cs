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
        Folder.Write(SaveDataBase.SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        Boot();

        // It is in the second era already, and has no hero until the chest.
        foreach (int start in (int[])[2201, 2301, 3001, 3201, 3401, 2601, 3901, 3701])
            PlaySegment(start);

        AssertGameIsFree();
    }
}
