/*
 * Checks the tooltips for rewards and skills: where they lie, what they say and what closes them.
 * The first tests call the interface directly with a bare target object; the later ones click the
 * slots of a real reward window. The tooltip is one shared object that is filled anew for each
 * target, so several tests show it twice in a row to catch what is left from before.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Tests.Ui.Items;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Tooltips;

namespace Kelvory.Game.Tests.Ui.Tooltips;

public class TooltipTests : GameTest
{
    private static ItemUIDetailContent Tooltip => UI.itemMassage!;

    [Theory]
    [InlineData(2, 540, 900, true)]
    [InlineData(2, 60, 60, true)]
    [InlineData(2, 1020, 1700, false)]
    [InlineData(1105, 1020, 1400, false)]
    [InlineData(1105, 60, 100, true)]
    public void It_lies_inside_the_screen_beside_its_target_and_its_arrow_joins_them(int id, int x, int y, bool above)
    {
        UI.ShowRewardDataDetail(new RewardSystem.RewardData(id, 1), At(x, y), new Vector2(0, 60));
        Settle();
        // The bubble is found by its place as the last child but one; a change in the order of the
        // children breaks this line.
        var (bubble, arrow) = (Tooltip.Object.Children[^2].Box!.Bounds(), Tooltip.arrow.Box!.Bounds());
        // Equal to itself after being fitted into the screen, so no part of it sticks out.
        Assert.Equal(bubble, bubble.Within(Screen.Area));
        // The gap of 60 is the offset passed in above. It holds on either side: near the top of
        // the screen the bubble goes below its target.
        Assert.True(above ? bubble.Min.Y > y + 60 : bubble.Max.Y < y - 60);
        Assert.True(arrow.Overlaps(bubble));
        Assert.Equal(x, arrow.Center.X, tolerance: 5f);
    }

    [Theory]
    [InlineData(2, "拥有：40")]
    [InlineData(6, "拥有：0")]
    [InlineData(1, null)]
    [InlineData(91, null)]
    public void It_says_how_many_are_held_of_what_can_be_held(int id, string? held)
    {
        SaveMgr.It.InventoryCtrl.AppendByID(2, 40);
        UI.ShowRewardDataDetail(new RewardSystem.RewardData(id, 1), At(540, 900), default);
        // Item 2 has the 40 just added and item 6 has none, which is still written as 0. For the
        // other two the text is empty, not zero.
        Assert.Equal(held ?? "", Tooltip.Object.GetBelow<ItemUIDetailContent_RewardItem>()!.hasCountT.Text);
    }

    [Fact]
    public void A_card_shows_its_manager_and_a_skill_has_a_tooltip_of_its_own()
    {
        UI.ShowRewardDataDetail(new RewardSystem.RewardData(1105, 1), At(540, 400), default);
        UI.ShowInstructorSkillDetail(1, At(540, 1400), default);
        Assert.Contains("hero_card_5", ItemListTests.Seen(Tooltip));
        UI.ShowItemDetail(new RewardSystem.RewardData(2, 1), At(540, 400), default);
        // Anchored at the start, so nothing of the card shown before may come first.
        Assert.Matches("^ tooltip <color=.*钻石", ItemListTests.Seen(Tooltip));
        // Closes only the item tooltip; the one for skills is a separate object and stays.
        UI.ForceCloseItemDetail();
        Assert.Equal((false, true), (Tooltip.Object.Active, UI.skillMassage!.Object.Active));
    }

    [Fact]
    public void A_tap_goes_on_to_the_next_slot_and_anything_else_closes_only_the_tooltip()
    {
        var slots = OpenPopup();
        Click(slots[0]);
        // Clicked while the first tooltip is open: one click is enough to move it on, not one to
        // close and another to open.
        Click(slots[1]);
        Assert.Equal((true, slots[1].Object), (Tooltip.Object.Active, Tooltip.currentTarget));
        Click(new Vector2(30, 30));
        Assert.False(Tooltip.Object.Active);
        Click(slots[0]);
        Press(Key.Escape);
        Settle();
        Assert.Equal((false, true), (Tooltip.Object.Active, UI.IsOpen<RewardResultContent>()));
    }

    [Fact]
    public void It_reaches_no_covered_slot_and_goes_with_its_window()
    {
        var slots = OpenPopup();
        Click(slots[0]);
        // Covers the whole layer, so the next click meets the picture: it closes the tooltip and
        // opens none for the slot below.
        At(0, 0).Add<Image>().Box.Stretch();
        Click(slots[1]);
        Assert.False(Tooltip.Object.Active);

        // Sent straight to the slot, because the picture still covers it and a click by position
        // would not get there.
        PointerEvents.Click(slots[0].Object);
        Assert.True(Tooltip.Object.Active);
        UI.Close<RewardResultContent>();
        Settle();
        Assert.False(Tooltip.Object.Active);
    }

    private static SceneObject At(float x, float y) =>
        new("target", UI.GetLayerRoot(UILayer.middle)) { Position = new Vector2(x, y) };

    private List<InventoryItemUI> OpenPopup()
    {
        // Two rewards make two slots, which the callers take by index.
        UI.ShowRewards(RewardSystem.ParseArray("(6,1)|(7,1)"));
        Settle();
        return UI.Find<RewardResultContent>()!.itemList.itemUIs;
    }
}
