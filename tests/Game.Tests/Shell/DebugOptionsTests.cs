using Kelvory.Engine.Text;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Activities.Moles;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Ui;

namespace Kelvory.Game.Tests.Shell;

public class DebugOptionsTests : PlayTest
{
    private static int Jewels => SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);

    [Fact]
    public void The_console_does_not_cover_the_window_that_an_entry_opens()
    {
        Boot();
        var console = UI.Open<DebugConsole>(UILayer.front)!;
        Settle();
        console.buttonPrefab.Object.Parent!.AllBelow<Button>(hidden: false)
            .Single(button => button.Object.GetBelow<Label>()!.Text == "Mole game").Click();
        Settle();
        Assert.Equal((true, false), (UI.IsOpen<MoleContent>(), UI.IsOpen<DebugConsole>()));
    }

    [Fact]
    public void The_console_works_its_entries_and_none_of_them_breaks_the_game()
    {
        Boot();
        var console = UI.Open<DebugConsole>()!;
        Settle();
        Picture("console");
        Click(console.Object.AllBelow<Button>(hidden: false).First(button => button.Object.Name == "btnMore"));
        Assert.Equal(2, Clocks.Scale);
        foreach (var button in console.buttonPrefab.Object.Parent!.AllBelow<Button>(hidden: false))
        {
            button.Click();
            if (button.Object.GetBelow<Label>()!.Text == "No coins, no items")
                Assert.Equal((0, 0), (SaveMgr.It.mainFactory.Coin.Value, Jewels));
            Play(3, framesPerSecond: 5);
        }

        ExpectError("test exception please ignore");
        Assert.True(SaveMgr.It.mainFactory.EvolutionLv.Value >= 4);
        Restart();
        Assert.True(SaveMgr.It.IsFirstEnter, "The last entry deletes the game.");
    }
}
