using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Game.Core.Calls;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Ui.Items;

public class ItemListTests : GameTest
{
    private readonly ItemListView list;

    public ItemListTests() => list =
        Templates.Load("UI/Shop/ShopPackageItem").Copy(UI.GetLayerRoot(UILayer.middle)).GetBelow<ItemListView>()!;

    private InventoryItemUI First => list.itemUIs[0];

    [Theory]
    [InlineData("(2,1)", "ty_item_base_purple jewel")]
    [InlineData("(2,12345)", "ty_item_base_purple jewel x12345")]
    [InlineData("(1,2400000)", "ty_item_base_blue coin x2.40M")]
    [InlineData("(999,2)", "ty_item_base_orange chips_legend x2")]
    [InlineData("(1001,2)", "hero_chips_1 x2")]
    public void A_slot_shows_its_reward_and_nothing_of_the_last(string reward, string seen)
    {
        Show("(1102,7)");
        Show(reward);
        Assert.Equal(seen, Seen(First));
    }

    [Fact]
    public void An_unknown_item_costs_only_its_picture()
    {
        Show("(7777,2)|(2,5)");
        Assert.Equal("ty_item_base_grey red_question_mark x2", Seen(First));
        Assert.EndsWith("jewel x5", Seen(list.itemUIs[1]));
        ExpectError("7777");
    }

    [Fact]
    public void Slots_are_kept_and_report_their_place()
    {
        List<string> heard = [];
        list.NullTipsT = new SceneObject("empty", list.Object.Parent).Add<Label>();
        Show("(2,1)|(4,1)|(5,1)|(6,1)|(7,1)");
        list.AppendItemUpdateDataFunc = (_, i) => heard.Add($"data {i}");
        list.AppendItemClickFunc = (_, i) => heard.Add($"click {i}");
        Show("(2,1)|(4,1)");
        Click(list.itemUIs[1]);
        Assert.Equal(["data 0", "data 1", "click 1"], heard);
        Assert.Equal([true, true, false, false, false], list.itemUIs.Select(slot => slot.Object.Active));
        Assert.False(list.NullTipsT.Object.Active);
        Show("");
        Assert.True(list.NullTipsT.Object.Active);
    }

    [Theory]
    [InlineData(212, -1, "^item_type8_bg$")]
    [InlineData(212, 1, @"^hero_chips_\d+ x\d+ .*arrows$")]
    [InlineData(212, 99, "^item_type8_bg$")]
    [InlineData(2, -1, "jewel$")]
    public void An_item_to_choose_shows_the_choice(int id, int choice, string seen)
    {
        Show($"({id},1)");
        ItemListView.AppendShowItemByType8(First, new RewardSystem.RewardData(id, 1), choice);
        Frames(1);
        Assert.Matches(seen, Seen(First));
        if (choice == 99)
            ExpectError("no choice 99");
    }

    [Fact]
    public void Numbers_that_are_still_to_be_drawn_are_not_given_away()
    {
        Show("(2,1)");
        First.SetCount(new ConfigUtil.IntDesc("1-5"));
        First.SetLevel(new ConfigUtil.IntDesc("1-5"));
        First.SetLevel(new ConfigUtil.IntDesc(4));
        Assert.EndsWith("x??? Lv ??? Lv 4", Seen(First));
    }

    /// <summary>The sprites and texts that show, from the back to the front.</summary>
    internal static string Seen(IPlaced one) => string.Join(" ", one.Object.AllBelow<Graphic>(hidden: false)
        .Select(graphic => (graphic as Label)?.Text ?? ((Image)graphic).Sprite?.Name));

    private void Show(string rewards)
    {
        list.Show(RewardSystem.ParseArray(rewards), hideCountEq1: true);
        Frames(1);
    }
}
