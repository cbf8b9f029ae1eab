/*
 * Checks that windows left open while a day, a double income or a subscription runs out bring
 * themselves up to date. The theory boots from a stored save and repeats one cycle per window:
 * Approach puts the turn a few seconds ahead, the window is opened, and time is played past the
 * turn. Look is the measure, taken before the turn, after it and once more after a forced refresh.
 */
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Game.Home.Overview;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Online;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.ThreeDayGift;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Tests.Persistence;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;
using Kelvory.Game.Ui.Texts;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests.Ui;

/// <summary>
/// A window that is open when something turns must show then what it shows when it is drawn later.
/// </summary>
public class TurningPointTests : HomeTest
{
    /// <summary>
    /// Settling after the window opens must use up less than this, or the first Look would already
    /// show the state after the turn. Playing SecondsBefore + 1, so 4 seconds, then leaves up to a
    /// second for the window to follow.
    /// </summary>
    private const int SecondsBefore = 3;

    public enum Turn
    {
        Day,
        DoubleIncome,
        Vip,
        Explorer,
    }

    /// <summary>
    /// Computed anew at each read, so that a window later in the loop also gets an end that still
    /// lies ahead.
    /// </summary>
    private static long Soon => Game.Core.Time.Ticks + SecondsBefore;

    [Theory]
    [InlineData(Turn.Day, typeof(IAPRewardContent), typeof(VIPContent), typeof(Panel_ExplorationVIP))]
    [InlineData(Turn.DoubleIncome, typeof(Panel_Shop), typeof(OnlineRewardContent), typeof(FactoryStatsContent))]
    [InlineData(Turn.Vip, typeof(VIPContent), typeof(Panel_Shop), typeof(FactoryIncomeDetailContent))]
    [InlineData(Turn.Explorer, typeof(Panel_ExplorationVIP), typeof(ExplorationContent))]
    public void Open_windows_follow(Turn turn, params Type[] windows)
    {
        Folder.Write(SaveHandler.FileName, File.ReadAllBytes(ReleasedSaveTests.Newest));
        Wall.AdjustTime(new DateTimeOffset(2027, 1, 5, 23, 0, 0, TimeSpan.Zero));
        Boot();
        Subscription vip = GameApp.GetSystem<VIPSystem>(), explorer = GameApp.GetSystem<ExplorationVIPSystem>();
        foreach (var window in windows)
        {
            UIPanelStack.It.ClosePopPanelExceptConstView();
            Settle();
            // Comes before the window is loaded and opened, so that its first drawing shows the
            // state in which the offer still runs.
            Approach();
            var panel = Templates.Load<UIPanel>(Templates.Carrying(window)!)!.Copy(UI.GetLayerRoot(UILayer.middle));
            panel.Init();
            panel.Open();
            Settle();
            string before = Look(panel);

            Play(SecondsBefore + 1, framesPerSecond: 20);
            string after = Look(panel);
            // The text in after was taken before this refresh, so equality means that the window
            // had already redrawn itself.
            panel.RefreshView();
            Frames(1);
            Assert.Equal(Look(panel), after);
            // Guards against an empty pass: a window that the turn does not touch would satisfy
            // the equality above.
            Assert.True(before != after, $"Nothing turned in {window.Name}.");
        }

        void Approach()
        {
            switch (turn)
            {
                case Turn.Day:
                    vip.Begin();
                    explorer.Begin();
                    // With today's claims used up, midnight has something to change in these
                    // windows.
                    vip.ClaimToday();
                    explorer.ClaimToday();
                    IAPRewardCtrl.MarkBought();
                    IAPRewardCtrl.Claim();
                    Wall.Advance(TimeSpan.FromSeconds(Game.Core.Time.GetSecondsToTomorrow() - SecondsBefore));
                    break;
                case Turn.DoubleIncome:
                    GameApp.SendCommand(new Command_adIncome2x_time_start());
                    Save.ADIncomex2EndTime = Soon;
                    break;
                case Turn.Vip:
                    vip.Buy(isPermanent: false, Soon);
                    break;
                default:
                    explorer.Buy(isPermanent: false, Soon);
                    break;
            }
        }
    }

    /// <summary>The texts of a window but for its countdowns, and which of its parts are grey.</summary>
    private static string Look(UIPanel panel) => string.Join('\n', panel.Object.AllBelow<Graphic>(hidden: false)
        .Where(one => one.Object.Get<Countdown>() == null).Select(one => $"{one.Look} {(one as Label)?.Text}"));
}
