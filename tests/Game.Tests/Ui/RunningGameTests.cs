/*
 * Checks that windows leave the game below them intact: the map is switched off under a
 * full-screen window while the income goes on, and the warm-up leaves only the lobby in the back
 * layer.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

/// <summary>What windows do to the game under them.</summary>
public sealed class RunningGameTests : HomeTest
{
    [Fact]
    public void The_map_rests_under_a_full_screen_window_and_earns_all_the_same()
    {
        double inSight = EarnedUnder(UIPanel.PanelType.PopupWindow);
        Assert.True(inSight > 0);
        // Income may differ by a fifth, since the hidden map does not run exactly as the visible
        // one does.
        Assert.Equal(inSight, EarnedUnder(UIPanel.PanelType.FullScreen), inSight * .2);

        double EarnedUnder(UIPanel.PanelType type)
        {
            // Each measurement boots anew, so the second does not profit from the first.
            Boot();
            var panel = UI.Open<SettingContent>()!.Panel;
            panel.panelType = type;
            double before = Base.Coin.Value;
            Play(300, framesPerSecond: 10);
            Assert.Equal(!panel.IsFullScreen, Factory.It!.view!.Object.Active);
            panel.Close();
            Assert.True(Factory.It.view.Object.Active);
            return Base.Coin.Value - before;
        }
    }

    [Fact]
    public void The_warm_up_leaves_nothing_on_the_screen()
    {
        Launch();
        Startup.Object.Add<WarmUp>();
        PlayUntil(() => Startup.IsPlayable);
        Assert.Equal([Lobby.Object], UI.GetLayerRoot(Game.Ui.UILayer.back).Children);
    }
}
