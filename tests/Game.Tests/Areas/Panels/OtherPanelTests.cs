using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Areas.Panels;

public class OtherPanelTests : PanelTest
{
    private const int Distribution = 11;
    private const int Barracks = 101;
    private const int Landmark = 201;

    [Fact]
    public void The_office_tells_when_the_map_is_full_and_a_level_makes_room()
    {
        Base.Coin.Value = 1000;
        var panel = Tap<AreaRecruitContent>(Office);
        var message = panel.messageContent;
        MapParam.person_SceneNum = 30;
        Frames(1);
        Assert.Equal(("26/26", ColorHelper.text_red), (message.capacityT.Text, message.capacityStateT.Color));

        Click(panel.capacityContent.btnFuncUpgrade);
        Assert.Equal(("30/38", "招募中"), (message.capacityT.Text, message.capacityStateT.Text));

        Grow(Office, rank: 1);
        panel.RefreshView();
        Assert.Equal(["收益等级上限", "6  11", "人数等级上限", "6  7"], TextsOf(panel.rankContent.propertyContent));
    }

    [Fact]
    public void The_barracks_list_the_lines_that_train_by_their_best_tier_and_mark_a_full_one()
    {
        BarrackNewUtil.Max(out int warriors, out int shooters, out _);
        Save.barrack_zs = warriors;
        var rows = Tap<AreaBarrackContent>(Barracks).propertyContent;
        Assert.Equal(["初级战士", $"{warriors}/{warriors}"], TextsOf(rows));
        Assert.Contains("#f54b4c", rows.GetItem(0)!.valeuT!.Text);

        TrainingUtil.Unlock(Base, 31, free: true);
        TrainingUtil.Unlock(Base, Archery, free: true);
        Assert.Equal(["中级战士", $"{warriors}/{warriors}", "初级射手", $"0/{shooters}"], TextsOf(rows));
        Assert.Contains("#339033", rows.GetItem(1)!.valeuT!.Text);
    }

    [Fact]
    public void The_landmark_is_founded_by_its_button()
    {
        Factory.It!.ShowCanUnlockUI(Landmark);
        Click(Tap<AreaLandmarkUnlockContent>(Landmark).btnUnlock);

        Assert.Equal(1, Base.RankOf(Landmark));
        Assert.Null(OnTop<AreaLandmarkUnlockContent>());
    }

    [Fact]
    public void A_new_era_closes_the_panel_of_the_old_map()
    {
        Tap<MachineAreaContent>(Dummies);
        GameControl.It.Debug_EnterNextEra();
        Play(1, framesPerSecond: 20);
        PlayUntil(() => GameControl.S_updateEvolutionEnd);
        Play(1, framesPerSecond: 20);

        Assert.False(UIManager.It.IsOpen<MachineAreaContent>());
        Assert.True(Lobby.Object.IsActiveInTree);
        Assert.Equal("声望", TextsOf(Tap<AreaVeteranContent>(191).propertyContent)[0]);
    }

    [Fact]
    public void A_refresh_that_changes_nothing_makes_no_garbage_but_a_new_language_is_noticed()
    {
        (Base.FactoryLevel.Value, Base.Coin.Value) = (2, 5000);
        Check(Dummies);
        Check(Archery);
        Check(Office);
        Check(Distribution);
        Check(Barracks);
        Grow(Dummies, rank: 1);
        Check(Dummies);
        TrainingUtil.UpgradeRank(Base, Dummies);
        var camp = Check(Dummies);

        LanguageConfig.UserSetLanguage(SystemLanguage.English);
        camp.RefreshView();
        Assert.All(TextsOf(camp), text => Assert.DoesNotMatch(@"\p{IsCJKUnifiedIdeographs}", text));

        AreaContentBase Check(int id)
        {
            var panel = Tap<AreaContentBase>(id);
            panel.RefreshView();
            long before = GC.GetAllocatedBytesForCurrentThread();
            panel.RefreshView();
            Assert.Equal((id, 0), (panel.AreaID, GC.GetAllocatedBytesForCurrentThread() - before));
            return panel;
        }
    }
}
