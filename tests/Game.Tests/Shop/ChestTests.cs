using Kelvory.Engine;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Chests;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Shop;

public class ChestTests : ShopTest
{
    private const int Silver = 9001, Gold = 9002;

    [Fact]
    public void First_chests_hold_their_fixed_rewards_and_the_guarantee_comes_on_time()
    {
        Assert.Equal("(1101,1)|(4,300)", string.Join('|', new ChestOpening(Const.SilverKey, Silver, 1, true).rewards));
        Assert.Equal("(1005,1)", $"{new ChestOpening(Const.SilverKey, Silver, 1, false).rewards[^1]}");
        _ = new ChestOpening(Const.GoldenKey, Gold, 1, false);
        Assert.Equal("(1110,1)", $"{Assert.Single(new ChestOpening(Const.GoldenKey, Gold, 1, false).rewards)}");

        var chest = new Chest(ShopChestItem.ChestCostID.chest2, 302, takesJewels: true);
        _ = new ChestOpening(Const.GoldenKey, Gold, 42, false);
        Assert.Equal(1, chest.UntilGuarantee);
        var sure = new ChestOpening(Const.GoldenKey, Gold, 1, false).rewards[0];
        Assert.True(InstructorItems.IsCard(sure.ID));
        Assert.Equal((5, 45), (ItemRows.Of(sure.ID).Quality, chest.UntilGuarantee));
        Assert.Equal(45, Save.task_history_openGoldBoxNum);
    }

    [Fact]
    public void Who_has_no_hero_gets_the_tutorials_one_from_the_next_silver_chest()
    {
        Assert.Contains(1101, new ChestOpening(Const.SilverKey, Silver, 1, false).rewards.Select(card => card.ID));
        Assert.Contains(1, InstructorUtil.AllUnlocked());
        Chance.Seed(1);
        Assert.DoesNotContain(1101, new ChestOpening(Const.SilverKey, Silver, 1, false).rewards.Select(card => card.ID));
    }

    [Fact]
    public void Of_twins_only_the_first_is_new_and_the_second_gives_chips()
    {
        Chance.Seed(1);
        var opening = new ChestOpening(Const.SilverKey, Silver, 100, false);
        var twins = opening.rewards.Index().Where(card => InstructorItems.IsCard(card.Item.ID))
            .GroupBy(card => card.Item.ID, card => opening.isNews[card.Index]).First(hero => hero.Count() > 1);
        Assert.Equal([true, false], twins.Take(2));
        Assert.Equal(1, opening.result_show_rewards.Find(given => given.ID == twins.Key)!.Count);
        Assert.Distinct(opening.needPopupInstructors);
    }

    [Theory]
    [InlineData(15, 0, true, false, 10, 5, 0)]
    [InlineData(7, 0, true, false, 7, 0, 0)]
    [InlineData(0, 150, true, false, 1, 0, 0)]
    [InlineData(0, 149, true, false, 0, 0, 149)]
    [InlineData(0, 150, false, false, 0, 0, 150)]
    [InlineData(0, 1400, true, true, 10, 0, 50)]
    [InlineData(9, 1400, true, true, 0, 9, 1400)]
    public void Keys_pay_before_jewels(
        int keys, int jewels, bool takesJewels, bool ten, int chests, int keysLeft, int jewelsLeft)
    {
        Hold(Const.GoldenKey, keys);
        Hold(Const.JewelID, jewels);
        var chest = new Chest(ShopChestItem.ChestCostID.chest2, 302, takesJewels);
        var payment = ten ? chest.PayTen() : chest.PayOne();
        Assert.Equal((chests, keysLeft, jewelsLeft), (payment?.Count ?? 0, chest.Keys, Jewels));
    }

    [Fact]
    public void The_free_chest_is_turned_card_by_card_and_then_adverts_follow_with_a_pause()
    {
        Hold(Const.SilverKey, 3);
        var row = Enter<Panel_Shop>(Lobby.btnShop).chestContent.items[0];
        var window = Enter<OpenChestContent2>(row.btnOpen);
        Assert.Equal((3, "3"), (Held(Const.SilverKey), window.leftCardCountT.Text));
        Assert.True(Held(1005) > 0, "It is granted before the first card.");
        Click(window.btnNext);
        Tap(window.btnNext);
        Rest();
        Assert.Equal("2", window.leftCardCountT.Text);
        Back();
        DismissHeroes();
        Assert.False(window.resultContent.btnOpenAgain.Object.Active);
        Tap(window.resultContent.btnReward);

        Enter<OpenChestContent2>(row.btnAds);
        GoHome();
        Tap(Lobby.btnShop);
        Picture("chest-cooldown");
        Enter<Panel_Shop>(row.btnAds);
        Skip(hours: .1);
        Assert.Equal("(2/3)", row.btnAds.titleT.Text);
        Enter<OpenChestContent2>(row.btnAds);
    }

    [Fact]
    public void Opening_again_uses_the_keys_that_are_left()
    {
        Hold(Const.GoldenKey, 13);
        Chance.Seed(3);
        var window = Enter<OpenChestContent2>(Enter<Panel_Shop>(Lobby.btnShop).chestContent.items[1].btnOpen);
        Assert.Empty(UI.Object.AllBelow<NewInstructorAutoPopopContent>(hidden: false));
        Enter<NewInstructorAutoPopopContent>(window.btnJump);
        DismissHeroes();
        Picture("chest-result");
        Assert.Equal("3/3", window.resultContent.btnOpenAgain.spendItem.countT.Text);
        Tap(window.resultContent.btnOpenAgain);
        Assert.Equal((0, 13, true), (Held(Const.GoldenKey), ChestPrize.Opened, window.openingContent.Active));
    }

    [Fact]
    public void A_twin_turns_into_chips_before_the_next_card_can_come()
    {
        GameApp.GetSystem<RewardSystem>().AddReward(1110, 1);
        ChestPrize.CountGoldChest();
        Hold(Const.GoldenKey, 1);
        Rest();
        GoHome();
        var window = Enter<OpenChestContent2>(Enter<Panel_Shop>(Lobby.btnShop).chestContent.items[1].btnOpen);
        Picture("strip-00", 270);
        Click(window.btnNext);
        for (int step = 1; step <= 13; step++)
        {
            Play(.2);
            Picture($"strip-{step:00}", 270);
            Assert.True(window.openingContent.Active);
            if (step < 13)
                window.btnNext.Click();
        }

        Assert.Equal(UIBase.LL("物品_1010"), window.openingCard.nameT.Text);
    }

    [Theory]
    [InlineData(.2)]
    [InlineData(.7)]
    [InlineData(1.2)]
    [InlineData(1.7)]
    public void Skipping_in_the_middle_of_a_card_presents_its_hero_once_and_leaves_nothing_behind(double seconds)
    {
        ChestPrize.CountGoldChest();
        Hold(Const.JewelID, 300);
        var window = Enter<OpenChestContent2>(Enter<Panel_Shop>(Lobby.btnShop).chestContent.items[1].btnOpen);
        Click(window.btnNext);
        Play(seconds);
        Enter<NewInstructorAutoPopopContent>(window.btnJump);
        Tap(OnTop<NewInstructorAutoPopopContent>()!.Panel.ExitBtns[0]!);
        Tap(window.resultContent.btnOpenAgain);

        Assert.Equal((0, false, true), (Jewels, window.openingCard.Object.Active, window.chest2.closed.Active));
        Click(window.btnNext);
        Play(.7);
        Assert.Equal((true, 1, 0), (window.openingCard.back.Active, window.openingCard.sides.LocalScale.X,
            MathF.Round(window.openingCard.Object.Position.X - window.arisePoint2.Position.X)));
    }

    [Fact]
    public void The_prize_can_only_be_seen_until_it_is_earned_and_leaves_the_surplus()
    {
        var prize = Enter<Panel_Shop>(Lobby.btnShop).chestContent.btnOptionalReward;
        var choice = Enter<RewardSelectContent>(prize);
        Tap(Third());
        Assert.Equal(UIBase.LL("不可领取"), Toast);
        Enter<RewardSelectContent>(choice.btnFunc);
        Back();

        SaveMgr.It.stats.Set("open_chest_count", 65);
        Tap(prize);
        Tap(Third());
        ChestPrize.CountGoldChest();
        Tap(choice.btnFunc);
        Assert.Equal(21, ChestPrize.Opened);
        Assert.Equal([16], InstructorUtil.AllUnlocked());

        Toggle Third() => choice.itemList.itemUIs[2].Object.GetBelow<Toggle>()!;
    }

    private void DismissHeroes()
    {
        for (int i = 0; i < 10 && OnTop<OpenChestContent2>() == null; i++)
            Back();
    }
}
