/*
 * Covers the home level card and the windows reached from it: the reward track, renaming, the
 * choice of a portrait and the button to a suggested area. The track is computed from plain
 * numbers; the other tests open the card through OpenCard and work it by clicks. What a player
 * chose is then read from where it is shown later, the card after a restart or the portrait on the
 * status bar.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Home.Profile;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

public class LevelCardTests : HomeTest
{
    /// <summary>
    /// Five of the six rewards are shown. The first sits at .1 and each next one .2 further, so
    /// level 12 gives .3 + .2 * 2/5 = .38. At level 17 the track starts at 10, and 15 stands at .3,
    /// which gives .38 again.
    /// </summary>
    [Theory]
    [InlineData(1, 5, .02f)]
    [InlineData(5, 5, .1f)]
    [InlineData(10, 5, .3f)]
    [InlineData(12, 5, .38f)]
    [InlineData(17, 10, .38f)]
    [InlineData(31, 10, 1)]
    public void The_track_slides_with_the_level(int level, int first, float bar)
    {
        var shown = LevelRewardTrack.ClcShowRewards([5, 10, 15, 20, 25, 30], 5, level);
        Assert.Equal((first, 5), (shown[0], shown.Count));
        Assert.Equal(bar, LevelRewardTrack.ClcProgress(shown, level), .001);
    }

    /// <summary>
    /// An empty name becomes the default. Five Chinese characters and two letters weigh as much as
    /// twelve letters, so 六 no longer fits. The invisible joiner after the bracket keeps a typed
    /// tag from working as markup.
    /// </summary>
    [Theory]
    [InlineData("", "勇者")]
    [InlineData("一二三四五ab六", "一二三四五ab")]
    [InlineData("WWWWWWWWWWWWWWWWWWWW", "WWWWWWWWWWWW")]
    [InlineData("<size=300>A", "<\u2060size=300>A")]
    public void A_typed_name_is_cut_to_its_weight_and_kept_and_shown_as_plain_text(string typed, string shown)
    {
        Boot();
        // A double click, whose second press falls on the new window, must not end the writing there.
        var rename = OpenCard().playerData.btnRename;
        Click(rename);
        Play(.2);
        Click(rename);
        Settle();
        Type(typed);
        Click(OnTop<ChangeNameContent>()!.btnFunc);
        Restart();
        Assert.Equal(shown, OpenCard().playerData.nameT.Text);
        Picture($"card {typed.Length}");
    }

    [Fact]
    public void Only_the_portrait_of_an_owned_manager_can_be_chosen_and_the_status_bar_shows_it()
    {
        Boot();
        Base.ManagerDatas[4] = new FactoryData.ManagerData(1, 1);
        Click(OpenCard().playerData.btnHead);
        Settle();
        var heads = OnTop<HeadSelectContent>()!.Object.AllBelow<HeadUI>(hidden: false);
        Click(heads.Single(head => head.Head!.ManagerId == 4));
        // Manager 3 is not owned: the click only brings the message and must not replace the
        // choice of 4.
        Click(heads.Single(head => head.Head!.ManagerId == 3));
        Assert.Equal(LanguageConfig.Get("获得经理3解锁"), Toast);
        Picture("portraits");
        // Two windows lie over the home screen, the portraits and the card.
        for (int window = 0; window < 2; window++)
        {
            Press(Key.Escape);
            Settle();
        }

        Assert.Equal("西部牛仔", UIManager.It.headImg.Sprite?.Name);
    }

    [Fact]
    public void The_suggested_area_opens_alone_whatever_lay_under_the_card()
    {
        Boot();
        // The last case starts with the very window that the button leads to.
        Action[] windows =
        [
            () => UIManager.It.Open<InstrtuctorContent>(), () => UIManager.It.Open<Battle_map_select>(),
            () => UIManager.It.Open<AreaRecruitContent>(),
        ];
        foreach (var open in windows)
        {
            open();
            Settle();
            Click(OpenCard().gotoInfoClass.btnGoto);
            Play(1);
            Assert.NotNull(OnTop<AreaRecruitContent>());
            // The two are the home screen and the suggested area, so the card and whatever lay
            // under it must be closed.
            Assert.Equal(2, UIPanelStack.It.StackPanels.Count);
        }
    }

    private HomeLevelDetailContent OpenCard()
    {
        Open(E_unlock.家园等级);
        Click(UIManager.It.headImg);
        Settle();
        return OnTop<HomeLevelDetailContent>()!;
    }
}
