/*
 * Tests what happens when the home gains a level: the celebration window, its rewards, and the
 * counters in the status bar. GainLevel adds one star, which is one level. The tests then let time
 * pass, close windows by click or Escape, and read the counters as the player would see them.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Levels;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Offline;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Home;

public class HomeLevelTests : HomeTest
{
    [Fact]
    public void Levels_that_come_together_are_celebrated_in_one_window_with_all_that_they_paid()
    {
        Boot();
        GainLevel();
        Play(.5);
        GainLevel();
        // Now 1.1 s have passed since the first level but .6 s since the second, and the window
        // must still wait. It has to be there 1.2 s later.
        Play(.6);
        Assert.Null(OnTop<HomeLevelUpgradeContent>());

        Play(1.2);
        Picture("level");
        var window = OnTop<HomeLevelUpgradeContent>()!;
        // The home starts at level 1, so two gains lead to 3.
        Assert.Equal(("3", 2), (window.starTxt.Text, window.itemList.itemUIs.Count(slot => slot.Object.Active)));

        // Read while the window is open: the jewels are already in the inventory, and the counter
        // must show the same number after closing.
        int jewels = SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);
        Click(window.starTxt);
        Play(2.5);
        Assert.Same(Lobby.Panel, OnTop<UIPanel>());
        Assert.Equal($"{jewels}", UIManager.It.statusBar.GetItemUI("item_2")!.countT.Text);
    }

    [Fact]
    public void The_jewels_of_a_level_never_make_their_counter_fall()
    {
        Boot();
        var counter = UIManager.It.statusBar.GetItemUI("item_2")!;
        List<int> seen = [];
        // Notes the counter frame by frame, leaving out frames in which it is not visible.
        void Watch(int frames)
        {
            for (int frame = 0; frame < frames; frame++)
            {
                Frames(1, .05f);
                if (counter.go.IsActiveInTree)
                    seen.Add(int.Parse(counter.countT.Text));
            }
        }

        Watch(1);
        GainLevel();
        Watch(40);
        Click(OnTop<HomeLevelUpgradeContent>()!.starTxt);
        Watch(60);

        // Equal to its own sorted copy, so the series never falls. The next check demands a real
        // rise, since a counter that stood still would pass this one.
        Assert.Equal(seen.Order(), seen);
        Assert.InRange(seen[0], 0, seen[^1] - 1);
    }

    [Fact]
    public void The_celebration_waits_for_a_window_in_front()
    {
        Boot();
        // Coming back after an hour brings up the offline window, which the celebration must not
        // cover.
        Restart(TimeSpan.FromHours(1));
        GainLevel();
        Play(3);
        Assert.NotNull(OnTop<OfflinePanel>());

        Press(Key.Escape);
        PlayUntil(() => OnTop<HomeLevelUpgradeContent>() != null, 1);
    }

    [Fact]
    public void The_rewards_of_many_levels_leave_no_further_counter_on_the_home_screen()
    {
        Boot();
        for (int level = 2; level <= 9; level++)
        {
            GainLevel();
            Play(2, framesPerSecond: 20);
            // An offer may follow the level's window.
            for (int window = 0; window < 3 && OnTop<Game.Home.HomeContent>() == null; window++)
            {
                Press(Key.Escape);
                Play(3, framesPerSecond: 20);
            }

            // Checked after each of the eight levels, so a reward's counter that stays behind is
            // caught at the level that left it.
            Assert.Equal(2, UIManager.It.statusBar.content.Children.Count(counter => counter.Active));
        }
    }

    [Fact]
    public void Ore_has_a_counter_once_the_player_has_some()
    {
        static bool IsShown() => UIManager.It.statusBar.GetItemUI("item_6")!.go.Active;
        Boot();
        Assert.False(IsShown());

        GameApp.GetSystem<RewardSystem>().AddReward(Const.MineID, 3);
        // The counter appears when the view is refreshed, so the check has to come after this
        // call.
        Lobby.RefreshView();
        Assert.True(IsShown());
    }

    private static void GainLevel() => GameApp.GetSystem<RewardSystem>().AddReward(Const.StarID, 1);
}
