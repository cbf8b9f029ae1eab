/*
 * Plays random input from a fixed seed and checks that Escape alone always leads back. Each round
 * mixes the player's own moves with happenings that come from the game, lets a few frames pass
 * after each, and then goes home by Escape. Two hooks, set once after booting, check every window
 * that opens and note when the back key is pressed on the home screen. That noted time is what the
 * moves and the way home share: it keeps random presses from quitting, and it proves that home was
 * really reached.
 */
using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Areas;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Ui;

/// <summary>
/// Somebody who clicks, drags, turns the wheel and presses Escape at random, while the game puts up windows of its own
/// and time stops and goes on. Whatever he did, Escape alone must lead back to a home screen that works.
/// </summary>
public sealed class MonkeyTests : HomeTest
{
    private const int Rounds = 4;
    private const int MovesInARound = 120;

    /// <summary>
    /// Real time of the last Escape that reached the bare home screen. Negative infinity lets the
    /// first press through, as its distance from now is infinite.
    /// </summary>
    private double lastPressOnHome = double.NegativeInfinity;

    /// <summary>A few; the variable KELVORY_MONKEYS asks for more.</summary>
    public static TheoryData<int> Seeds => [.. Enumerable.Range(1,
        int.TryParse(Environment.GetEnvironmentVariable("KELVORY_MONKEYS"), out int count) ? count : 3)];

    /// <summary>
    /// The pattern with "or" binds as a whole, so constant views are left out in all three states.
    /// A window that is still closing counts too, and GoHome waits for it.
    /// </summary>
    private static List<UIPanel> Popups => UI.Object.AllBelow<UIPanel>().FindAll(panel => !panel.IsConstView
        && panel.State is UIPanel.PanelState.Opening or UIPanel.PanelState.Opened or UIPanel.PanelState.Closing);

    private static Vector2 Anywhere => new(Chance.Range(0, Screen.Width), Chance.Range(0, Screen.Height));

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_state_traps_the_player(int seed)
    {
        Boot();
        Chance.Seed(seed);
        Base.Coin.Value = 1e9;
        Open(E_unlock.设置, E_unlock.顶部状态数值, E_unlock.家园等级, E_unlock.离线收益);
        // A panel that is exactly a UIPanel needs at least one handler besides the two kinds
        // IsLogic leaves out. Subclasses of UIPanel are exempt.
        UIPanel.OnAnyOpenBegin += panel => Assert.True(
            panel.GetType() != typeof(UIPanel) || panel.handlers.Exists(IsLogic), $"{panel} is only a picture.");
        BackKey.PressedOnHome += () =>
        {
            Assert.Empty(Popups);
            lastPressOnHome = Clocks.RealNow;
        };

        for (int round = 0; round < Rounds; round++)
        {
            for (int move = 0; move < MovesInARound; move++)
            {
                (Chance.Range(0, 6) == 0 ? Happening() : Move())();
                Frames(Chance.Range(0, 5), Chance.Range(0, 10) == 0 ? Clocks.LongestFrame : 1f / 60);
            }

            GoHome();
        }
    }

    private static bool IsLogic(UIPanelModule module) =>
        module is not (Game.Ui.Modules.Panel_QuickAnim or Game.Shop.Panel_Shop);

    /// <summary>
    /// Takes the count as an upper bound that is never drawn. The list must not be empty, and
    /// repeating a choice raises its odds.
    /// </summary>
    private static T OneOf<T>(params List<T> choices) => choices[Chance.Range(0, choices.Count)];

    /// <summary>Mostly a position where there is something to press.</summary>
    private static Vector2 Somewhere()
    {
        List<Component> targets =
            [.. UI.Object.AllBelow<Button>(hidden: false), .. UI.Object.AllBelow<InventoryItemUI>(hidden: false)];
        return targets.Count == 0 || Chance.Range(0, 3) == 0 ? Anywhere : PlaceOf(OneOf(targets));
    }

    private static void Show<T>(UILayer layer, UIPanel.PanelType type = UIPanel.PanelType.PopupWindow)
        where T : UIPanelModule
    {
        // Without this, a long run would keep reopening the same window while it is already up.
        if (Popups.Exists(panel => panel.HasModule<T>()))
            return;
        UI.Open<T>(layer)!.Panel.panelType = type;
    }

    private static async Task WaitForAnAnswer()
    {
        // Runs on beside the moves, because the caller forgets the task: input goes on while the
        // waiting window comes and goes within a few frames.
        UI.Open<WaitingContent>(UILayer.top);
        await Wait.Frames(Chance.Range(0, 6));
        UI.Close<WaitingContent>();
    }

    /// <summary>As a tap on the map does, wherever the camera looks.</summary>
    private static void TapAnArea()
    {
        if (Popups.Count == 0 && GameControl.S_updateEvolutionEnd)
            OneOf(Factory.It!.machines.Where(one => Base.RankOf(one.Key) > 0).ToList()).Value.OnClick();
    }

    private static void ChangeEra()
    {
        // Rare on purpose: one in 6 for a happening, one in 14 for this one and one in 4 here make
        // 1 in 336, or about 1.4 tries in the 480 moves of a seed, fewer where the other
        // conditions fail.
        if (GameControl.S_updateEvolutionEnd && !UI.IsAnyClosing && Chance.Range(0, 4) == 0)
            GameControl.It.Debug_Test_ResetFactory();
    }

    private static void Ask()
    {
        var box = UI.OpenPublishPanel("title", OneOf(UILayer.middle, UILayer.front));
        box.AddMultiLineDesc(new string('字', Chance.Range(1, 900)));
        box.AddFuncBtn("yes", box.Close);
    }

    /// <summary>
    /// Half the draws of the time scale give normal speed, the others a standstill or nearly one.
    /// An area is tapped twice as often as the rest because it is listed twice.
    /// </summary>
    private static Action Happening() => OneOf<Action>(
        () => Clocks.Scale = OneOf(0, .00001f, 1, 1),
        () => Show<SettingContent>(UILayer.middle, OneOf(UIPanel.PanelType.FullScreen, UIPanel.PanelType.PopupWindow)),
        () => Show<PlayerAppraiseContent>(OneOf(UILayer.middle, UILayer.front)),
        () => UI.ShowRewards(RewardSystem.ParseArray("(1,50)|(2,5)|(1102,1)"), OneOf(UILayer.middle, UILayer.front)),
        () => UI.loadingContent.AutoProgress(1, () => true),
        () => WaitForAnAnswer().Forget(),
        () => SDK_Ads.It.ShowRewardedAd(null),
        () => Application.ReportSleep(TimeSpan.FromHours(1)),
        () => UI.SetGlobalMask(true),
        TapAnArea,
        TapAnArea,
        ChangeEra,
        UIPanelStack.It.ClosePopPanelExceptConstView,
        Ask);

    /// <summary>
    /// Hold presses without letting go, so a MoveBy before the next LetGo becomes a drag.
    /// </summary>
    private Action Move() => OneOf<Action>(
        () => Click(Somewhere()),
        () => Click(Somewhere()),
        () => Hold(Somewhere()),
        () => MoveBy(Anywhere - Pointer.Position, frames: 3),
        () => Pointer.Scroll(new Vector2(0, Chance.Range(-5, 6))),
        LetGo,
        Escape);

    /// <summary>Never the second of the two presses that end the game.</summary>
    private void Escape()
    {
        // Measured in real time, since a happening may have set the time scale to zero.
        if (Clocks.RealNow - lastPressOnHome > 1.5)
            Press(Key.Escape);
    }

    private void GoHome()
    {
        // A random Hold may still be down when the round ends.
        LetGo();
        double start = Clocks.RealNow;
        // Both parts are needed: a press on home from before this call proves nothing, and a
        // window may have opened since the last one. Just after such a press, Escape does nothing
        // until 1.5 seconds have passed, so the loop then turns a few times without input.
        while (lastPressOnHome < start || Popups.Count > 0)
        {
            Assert.True(Clocks.RealNow < start + 40,
                $"Trapped under {string.Join(", ", Popups.Select(panel => $"{panel.Object.Path} {panel.State}"))}.");
            Escape();
            Play(.3, framesPerSecond: 10);
        }

        Assert.True(Factory.It!.view!.Object.Active && UI.headUIRoot.Active, "The map is hidden.");
        // He may just have clicked there.
        Play(.6);
        // Shows that home takes input again. The settings window stays open, so the next round
        // starts under it.
        Click(Lobby.btnSetting);
        Assert.NotEmpty(Popups);
    }
}
