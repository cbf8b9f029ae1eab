/*
 * Tests the status bar with its counters, first alone and then in a booted game. Counters are
 * found by key, where "item_" and an inventory id name an item. The first test feeds the bar by
 * hand through Show, the second changes the inventory and lets the bar follow, and the third
 * clicks the add button of a counter to reach the shop.
 */
using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Panels;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Tests.Ui.Widgets;

public sealed class StatusBarTests : PlayTest
{
    private static StatusBar Bar => UI.statusBar;

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    [Fact]
    public void A_number_runs_from_the_last_one_given_also_while_time_stands_still()
    {
        Clocks.Scale = 0;
        var text = Bar.Show("a", 100, null, 1).countT;
        Assert.Equal("100", text.Text);
        Bar.Show("a", 200, null, 1);
        Bar.Show("a", 20000, null, 1);
        // No time has passed since the last Show, so the run to 20000 stands at its start, the 200
        // given before it and not the 100 on display.
        Assert.Equal("200", text.Text);
        Play(.5);
        Assert.InRange(long.Parse(text.Text, null), 10000, 19000);
        // An empty limit hides the counters and ends the run at its final value.
        Bar.LimitShow([]);
        Assert.Equal("20000", text.Text);

        Assert.Equal("12.0K", Bar.Show("b", 12000.0, null, 0).countT.Text);
        // Shown in full, where another key shortens the same amount to 12.0K; this counter also
        // goes to the front.
        Assert.Equal("12000", Bar.Show("Jewel", 12000.0, null, 0).countT.Text);
        Assert.Equal(0, Bar.GetItemUI("Jewel")!.go.SiblingIndex);
        Assert.False(Bar.Show("a", 1, null, 1).go.Active);
    }

    [Fact]
    public void The_counters_follow_the_player_unless_a_reward_is_flying()
    {
        Boot();
        // Emptied before the ban and refilled after it, so a counter that still reads 0 has
        // ignored the 1234 added in between.
        Inventory.TryReduceByID(Const.JewelID, Inventory.GetCountByID(Const.JewelID));
        UI.BanStatusBarUpdate.Add(Const.JewelID);
        Inventory.AppendByID(Const.JewelID, 1234);
        Inventory.AppendByID(Const.TimeCardID, 5000);
        Inventory.AppendByID(Const.SilverKey, 1);
        SaveMgr.It.mainFactory.Coin.Value = 5.5e12;
        Play(1.1);

        Assert.Equal(("5.50T", "0"), (Text("item_1"), Text("item_2")));
        // The silver key has no counter although one is owned, so Text gives null.
        Assert.Equal(($"{Inventory.GetCountByID(Const.TimeCardID)}", null), (Text("item_9"), Text("item_10")));
        Assert.False(Bar.GetItemUI("item_9")!.go.Active, "The home screen has not asked for this counter.");
        // An explicit update shows the amount that the ban held back.
        UI.UpdateStatusBar(Const.JewelID);
        Settle();
        Assert.Equal("1234", Text("item_2"));

        EventManager.instance.Raise(new Event_StatusBarLimitShow("item_2", "item_82", "item_4"));
        Assert.Equal(
            [Bar.GetItemUI("item_2")!.go, Bar.GetItemUI("item_82")!.go], Bar.content.Children.Where(one => one.Active));
    }

    [Fact]
    public void The_add_button_shows_the_shop_alone_at_its_shelf()
    {
        Boot();
        Assert.Null(Bar.GetItemUI("item_2")!.btnAdd);
        // The add button is missing until these features are unlocked. The loop relies on the
        // shop's features being consecutive enum values and includes the last one.
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        unlocks.SetForceUnlock(E_unlock.顶部状态数值);
        for (var feature = E_unlock.商城; feature <= E_unlock.商城_金币收益; feature++)
            unlocks.SetForceUnlock(feature);
        unlocks.SetForceUnlock(E_unlock.商城_钻石);
        unlocks.CheckForceOpenSoon();
        var below = UI.OpenPublishPanel("title", Game.Ui.UILayer.middle);
        Play(1);
        // The second opening finds the shop closed, and the third finds it closing.
        for (int opening = 1; opening <= 3; opening++)
        {
            Click(Bar.GetItemUI("item_2")!.btnAdd!);
            Play(1);
            Picture("shop-from-bar");

            var shop = UIPanelStack.It.Top()!.Object.Get<Panel_Shop>()!;
            Assert.False(below.Object.Active);
            // The upper edges of the view and of the jewel shelf meet within one unit, so the shop
            // has scrolled to that shelf.
            Assert.Equal(
                shop.scrollRect.Viewport.Object.ToWorld(shop.scrollRect.Viewport.Max).Y,
                shop.jewelContent.Object.ToWorld(shop.jewelContent.Max).Y, 1.0);
            shop.Panel.Close();
            // .35 seconds are enough for closing to finish, .05 are not.
            Play(opening == 2 ? .05 : .35);
        }

        Assert.True(below.Object.Active);
    }

    /// <summary>
    /// Null when the bar has no counter for the key.
    /// </summary>
    private static string? Text(string key) => Bar.GetItemUI(key)?.countT.Text;
}
