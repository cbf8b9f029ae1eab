using Kelvory.Engine.Drawing;
using Kelvory.Engine.Time;
using Kelvory.Game.Areas;
using Kelvory.Game.Progression.Story;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Progression.Tutorial;

public class FirstSegmentTests : TutorialTest
{
    public FirstSegmentTests() => Boot();

    [Fact]
    public void The_comic_ends_by_itself_and_the_segment_leaves_the_camera_on_office_and_camp()
    {
        Play(12, framesPerSecond: 20);
        Picture("comic", 720);
        Assert.True(UI.IsOpen<StoryBookView>());
        Assert.True(Guide.CheckNeedStopRecruit());
        PlayUntil(() => Guide._guideShow, 2);

        PlaySegment(2001);
        Play(1, framesPerSecond: 20);
        Picture("overview");

        Assert.Equal((2026, 10), (Save.guide_index, Home.MachineDatas[21].incomeLevel));
        var seen = Camera.Main!.Seen;
        foreach (var (area, halfWidth) in new[] { (1, 2.3f), (21, 3.6f) })
            Assert.True(seen.Grown(-halfWidth).Contains(Factory.It!.machines[area].center.Position), $"area {area}");
        Restart();
        Assert.False(UI.IsOpen<StoryBookView>());
    }

    [Fact]
    public void A_skipped_comic_shows_all_its_pages_and_waits_for_a_tap()
    {
        var comic = UI.Find<StoryBookView>()!;
        PlayUntil(() => comic.skipBtn.Object.Active, 1);
        Click(comic.skipBtn);
        Play(20, framesPerSecond: 5);

        Assert.All(comic.pages, page => Assert.Equal(0, page.Object.LocalPosition.X));
        Assert.All(comic.pages.SelectMany(page => page.balloons), balloon => Assert.Equal(1, balloon.Alpha));
        Click(comic.btn_allClick);
        PlayUntil(() => Guide._guideShow, 1);
    }

    [Fact]
    public void The_skip_button_comes_in_the_tenth_second_of_a_step_and_opens_the_tasks()
    {
        FollowUntil(() => Guide is { _guideIndex: 2004, AwaitedClick: not null });
        Play(8.5, framesPerSecond: 10);
        Assert.False(Overlay.skipBtn.Object.Active);
        Play(1.6, framesPerSecond: 10);
        Picture("skip");

        Click(Overlay.skipBtn);

        Assert.Equal(2054, Save.guide_index);
        Assert.True(GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.主线任务));
        AssertGameIsFree();
    }

    [Fact]
    public void A_text_that_goes_by_itself_stays_long_enough_at_double_speed()
    {
        foreach (int step in (int[])[2006, 2007, 2008, 2009])
        {
            FollowUntil(() => Guide._guideIndex == step);
            double shownAt = Clocks.RealNow;
            FollowUntil(() => Guide._guideIndex > step);
            Assert.InRange(Clocks.RealNow - shownAt, 2.4, 6);
        }
    }

    [Fact]
    public void A_step_whose_window_has_gone_gives_the_game_back()
    {
        FollowUntil(() => Guide is { _guideIndex: 2013, AwaitedClick: not null });
        UIPanelStack.It.ClosePopPanelExceptConstView();
        Play(1, framesPerSecond: 10);
        Click(Guide.AwaitedClick!.Value);

        PlayUntil(() => !Guide._guideShow, 10);

        Assert.Equal(2064, Save.guide_index);
    }
}
