/*
 * Draws the jar's button from IndentJewelPackageSystem and rewrites its labels only when the time
 * or the jewel count to show has changed; the flight of jewels is mere display, as the system
 * counts them in its own event handler.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.JewelJar;

/// <summary>The jar on the home screen: its time, its jewels, and those that fly in from a finished order.</summary>
public sealed class IndentJewelActiveButtonUI : UIBase
{
    private const float FlightSeconds = 2;

    [Node(".")] public Button btn = null!;
    public Label timerT = null!;
    [Node("titleT")] public Label countT = null!;

    private readonly Shown<(long Left, int Jewels)> shown = new();

    public override void RefreshView()
    {
        var system = GameApp.GetSystem<IndentJewelPackageSystem>();
        // Changes also keeps the new pair, so shown.Values below already holds the time just
        // computed.
        if (!shown.Changes((Countdown.InTwoUnits(system.SecondsLeft), system.Jewels)))
            return;
        timerT.Text = system.SecondsLeft > 0 ? Time.TimeString(shown.Values.Left) : "";
        countT.Text = system.IsFinish()
            ? ColorHelper.SetColor(LL("存满"), ColorHelper.text_green_light)
            : $"<sprite name=Jewel>{system.Jewels}";
    }

    public void OnIndentFinish()
    {
        if (Object.IsActiveInTree)
        {
            GameApp.GetUtility<UIUtility>().FlyCoinPosToPos(
                ItemRows.Of(Const.JewelID).Icon(), Screen.Area.Center, Object.Position, FlightSeconds);
        }
    }
}
