/*
 * Checks that area labels, the income message and toasts vanish when a window opens over them.
 * Each test first makes sure that the message is there, opens the window, and looks again after a
 * short time. Area labels must also return once the panel is closed.
 */
using Kelvory.Engine.Input;
using Kelvory.Engine.Ui;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Tests.Areas.Panels;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Home;

/// <summary>Messages and labels are hidden by a window that they do not belong to.</summary>
public class PassingMessageTests : PanelTest
{
    [Fact]
    public void The_labels_of_the_map_are_away_while_the_panel_of_an_area_is_open()
    {
        Base.FactoryLevel.Value = 2;
        Grow(Dummies, rank: 1);
        Base.Coin.Value = 20_000;
        Tap<MachineAreaContent>(Archery);
        Play(.5);
        Picture("build panel");
        Assert.Equal(0, LabelsInSight());

        Press(Key.Escape);
        Settle();
        // Also shows that the zero above was not simply a map without labels.
        Assert.NotEqual(0, LabelsInSight());

        // The labels stay active while they are hidden and only their alpha drops, including that
        // of their parents, so counting active objects would not be enough.
        static int LabelsInSight() => UIManager.It.headUIRoot2.AllBelow<AreaHeadContent>(hidden: false)
            .Count(label => CanvasGroup.AlphaOf(label.Object) > 0);
    }

    [Fact]
    public void The_income_message_goes_when_a_full_screen_window_opens()
    {
        Lobby.ShowIncomeChangeUIPop(866, 761);
        Frames(1);
        Picture("income message");
        var message = UIManager.It.GetLayerRoot(UILayer.front).GetBelow<IncomeChangePop>()!;
        // The object is kept from here on, so its state can still be read after it has been
        // switched off.
        Assert.True(message.Object.Active);

        UIManager.It.Open<Battle_map_select>();
        Frames(1);
        Assert.False(message.Object.Active);
    }

    [Fact]
    public void What_the_home_screen_says_goes_when_a_window_opens()
    {
        Press(Key.Escape);
        Frames(5);
        Assert.Contains("Esc", Toast);
        Click(Lobby.btnSetting);
        // Three frames are too short for a toast to run out by itself, so it is the window that
        // removes it.
        Frames(3);
        Assert.Null(Toast);

        Settle();
        Press(Key.Escape);
        Play(1.2);
        Click(Lobby.btnBattle);
        Frames(3);
        Assert.Equal(LanguageConfig.Format("战斗开启条件", 5), Toast);
        Click(Lobby.btnSetting);
        Frames(3);
        Assert.Null(Toast);
    }
}
