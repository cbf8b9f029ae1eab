using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Persistence;

namespace Kelvory.Game.Tests.Progression.Tutorial;

[Trait("Speed", "Slow")]
public class WalkthroughTests : TutorialTest
{
    [Theory]
    [InlineData("zh")]
    [InlineData("en")]
    public void The_finger_leads_through_every_segment_of_a_new_game(string language)
    {
        PictureName = language;
        Boot(() => LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale(language)));
        Play(12, 10);
        Picture($"{language}_0comic", 720);
        PlaySegment(2001);
        Play(4, 10);
        Picture($"{language}_2026", 360);

        Home.FactoryLevel.Value = 2;
        PlaySegment(2201);
        PlaySegment(2301);
        Home.FactoryLevel.Value = 3;
        PlaySegment(3001);
        PlaySegment(3201);
        Home.MachineDatas[21] = Home.MachineDatas[21] with { incomeLevel = 15 };
        Home.FactoryLevel.Value = 4;
        PlaySegment(2601);
        Home.FactoryLevel.Value = 5;
        PlaySegment(3401);

        int hero = InstructorUtil.All().Find(InstructorUtil.IsOwned);
        Home.ManagerDatas[hero] = new(3, 40);
        (Save.battle_map_index, Home.FactoryLevel.Value) = (9, 9);
        PlaySegment(3601);
        foreach (var (level, segment) in new[] { (10, 2801), (16, 3901), (17, 3701) })
        {
            Home.FactoryLevel.Value = level;
            PlaySegment(segment);
        }

        Home.FactoryLevel.Value = 25;
        var landmark = GameApp.GetSystem<LandmarkSystem>();
        landmark.Unlock();
        SaveMgr.It.InventoryCtrl.AppendByID(Const.MineID, 1_000_000);
        for (int i = 0; i < 300 && !EraProgress.HasLandmarkStep; i++)
            landmark.Upgrade(SoldierLine.All[i % 3].Type);
        PlaySegment(3801);
        Assert.Equal(3, Home.EvolutionLv.Value);
    }

    [Fact]
    public void The_finger_leads_a_game_of_the_first_release_through_all_that_it_has_missed()
    {
        PictureName = "old";
        Folder.Write(SaveDataBase.SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        Boot();

        FollowUntil(() => Seen.Contains(3204) && Seen.Contains(3706) && Seen.Contains(3909) && !Guide._guideShow, 600);

        Assert.Equal(StepsOf(2201, 2301, 2601, 3001, 3201, 3401, 3701, 3901), Seen.Order());
    }
}
