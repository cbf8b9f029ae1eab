/*
 * Follows orders from the drawn offers through acceptance, delivery and battle to the reward. Most
 * tests drive IndentCore's static calls (Receive, AddProgress through DeliverAll, BattleFinish,
 * Reward) and compare its Data with the save model; two go through the order window and its
 * buttons. The static state is shared, so each test starts with Begin, which boots a new game and
 * opens the features it needs. Interruptions such as a restart, a new era or a battle are placed
 * between these steps to see that soldiers and rewards are neither lost nor doubled.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.Tests.BaseMap.Orders;

public sealed class OrderTests : OrdersPlayTest
{
    [Theory]
    [InlineData(IndentState.CanReceive, 0, IndentState.CanReceive)]
    [InlineData(IndentState.Property, 0, IndentState.Property)]
    [InlineData(IndentState.Battling, 0, IndentState.Battling)]
    [InlineData(IndentState.Battling, 100, IndentState.Finished)]
    [InlineData(IndentState.Finished, 0, IndentState.Finished)]
    public void A_restart_keeps_the_offers_and_only_a_finished_order_pays(
        IndentState before, int away, IndentState after)
    {
        Begin(E_unlock.时代地标);
        // The comparisons take the states to be declared in the order in which an order passes
        // through them, so each row runs just the steps that lead to its state.
        if (before >= IndentState.Property)
            Receive(2, use_discount: false);
        // A demand for 500 keeps the order from being filled during the second played after the
        // restart.
        if (before == IndentState.Property)
            Current.requires[0] = Current.requires[0] with { require_num = 500 };
        if (before >= IndentState.Battling)
            DeliverAll();
        if (before == IndentState.Finished)
            BattleFinish();
        // Rewards are kept as text, which can still be compared once the restart has loaded the
        // offers again.
        string[] pay = [.. Data.indents.Select(offer => string.Concat(offer.rewards))];

        // Away for 100 seconds, a battling order finishes; with 0 it is still battling.
        Restart(TimeSpan.FromSeconds(away));
        Play(1, 20);

        Assert.Equal(after, CurrentState());
        Assert.Equal(pay, Data.indents.Select(offer => string.Concat(offer.rewards)));
        Assert.Equal(after == IndentState.Finished, Reward(isDouble: false));
        // A second claim must fail in every row, so a finished order pays once and the others not
        // at all.
        Assert.False(Reward(isDouble: false));
        Assert.Equal(after == IndentState.Finished ? 1 : 0, Save.task_history_orderFinishNum);
    }

    [Theory]
    [InlineData("battle")]
    [InlineData("era")]
    [InlineData("kill")]
    [InlineData("give up")]
    public void No_soldier_on_his_way_to_the_ship_is_lost_or_doubled(string interruption)
    {
        // Shield bearers, of whom a new base trains none.
        const int stock = 6, wanted = 4;
        Begin();
        Save.barrack_ds = stock;
        Data.indents[0].requires =
            [new() { require_product_type = SoldierType.Knight, require_level = 1, require_num = wanted }];
        // Camp 23 has rank 1 only until three soldiers are under way. It goes back to 0 because
        // the sum at the end assumes that no new shield bearer joins the stock.
        var ranks = SaveMgr.It.mainFactory.RankDatas;
        ranks[23] = ranks[23] with { rank = 1 };
        Receive(0, use_discount: false);
        // Three of the four wanted are walking at this moment, so the interruption catches
        // soldiers who have left the barracks but not arrived.
        PlayUntil(() => Save.barrack_underWay.Count == 3);
        ranks[23] = ranks[23] with { rank = 0 };

        switch (interruption)
        {
            case "battle":
                GameControl.It.EnterBattle();
                Play(3, 10);
                GameControl.It.ExitBattle();
                break;
            case "era":
                GameControl.It.Debug_EnterNextEra();
                PlayUntil(() => GameControl.S_updateEvolutionEnd);
                break;
            case "kill":
                // Saving first puts the soldiers under way into the save, from which Boot then has
                // to bring them back.
                SaveDataBase.SaveHandler.ForceSaveAll();
                Boot();
                break;
            default:
                Giveup();
                break;
        }

        PlayUntil(() => Save.barrack_underWay.Count == 0);
        int aboard = Data.indents.SelectMany(offer => offer.requires).Sum(one => one.completeNum);
        // After a battle the three walkers go aboard and 3 + 3 = 6; in the other cases the order
        // holds nobody and all 6 are back in stock.
        Assert.Equal(interruption == "battle" ? 3 : 0, aboard);
        Assert.Equal(stock, Save.barrack_ds + aboard);
    }

    [Fact]
    public void Offers_follow_the_level_and_the_open_features_and_the_chest_offer_stops_at_its_daily_limit()
    {
        Begin(E_unlock.订单_刷出钥匙, E_unlock.订单_产升星币, E_unlock.时代地标);
        SaveMgr.It.mainFactory.FactoryLevel.Value = 12;
        var offers = Draw(200);
        Assert.All(offers, offer => Assert.Equal([2, 2, 1], offer.requires.Select(one => one.require_level)));
        Assert.All(offers, offer => Assert.Equal(offer.diff == IndentQuality.Diff, offer.useAd));
        Assert.All(offers, offer => Assert.Equal(offer.useAd, offer.rewards.Exists(one => one.ID == Const.GoldenKey)));
        // Both IDs must turn up and no third one, which the 200 draws make practically certain if
        // both can be drawn.
        Assert.Equal([5, 6], offers.Select(offer => offer.rewards[1].ID).Distinct().Order());
        Assert.InRange(offers.Count(offer => offer.useAd), 25, 55);

        // Draws until the first offer is one with an advert; finishing that one uses up the day's
        // limit, and 50 more draws must show none.
        while (!Data.indents[0].useAd)
            Reset();
        Receive(0, use_discount: false);
        DeliverAll();
        BattleFinish();
        Reward(isDouble: false);
        Assert.DoesNotContain(Draw(50), offer => offer.useAd);

        // SelectMany takes the offers of one draw into the list before it calls Reset for the
        // next, so earlier draws are kept.
        static List<Indent> Draw(int times) => [.. Enumerable.Range(0, times).SelectMany(_ =>
        {
            Reset();
            return Data.indents;
        })];
    }

    /// <summary>
    /// Without the item the demand stays at 5. With one it is halved and rounded up, 5 / 2 = 2.5 to
    /// 3, and the item is used.
    /// </summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(1, 3)]
    public void The_discount_halves_only_if_its_item_is_taken(int held, int soldiers)
    {
        Begin();
        Items.AppendByID(discountID, held);
        Data.indents[1].requires[0] = Data.indents[1].requires[0] with { require_num = 5 };
        Assert.True(Receive(1, use_discount: true));
        // Refused because order 1 is already running; the offer itself would be open.
        Assert.False(Receive(0, use_discount: true));
        Assert.Equal((soldiers, 0), (Current.requires[0].require_num, Items.GetCountByID(discountID)));
    }

    [Fact]
    public void An_advert_accepts_nothing_when_the_offers_have_changed_meanwhile()
    {
        Begin(E_unlock.订单按钮);
        Data.indents[0].useAd = true;
        Data.indents[0].diff = IndentQuality.Diff;
        var panel = Enter<IndentCenterContent>(Widget);
        // Holds on to the callback that runs after a watched advert, so that the offers can be
        // drawn again before it is called.
        var pay = panel.indentContent.btns.btnAdReceive.OnSeccessCustomEvent!;
        Reset();
        Settle();
        pay();
        Assert.Equal(IndentState.CanReceive, CurrentState());
    }

    [Fact]
    public void An_order_is_chosen_filled_hurried_and_collected_double_by_clicks()
    {
        Begin(E_unlock.订单按钮, E_unlock.引导_订单, E_unlock.引导_订单完成,
            E_unlock.订单_半价道具, E_unlock.订单广告刷新, E_unlock.订单_广告双倍奖励);
        Items.AppendByID(discountID, 1);
        // Three silver keys are added so that the doubled reward can be read off as exactly 6.
        Data.indents[2].rewards.Add(new(Const.SilverKey, 3));
        var panel = Enter<IndentCenterContent>(Widget);
        var buttons = panel.indentContent.btns;
        Tap(panel.stateContent.currentHeads[2]);
        Tap(panel.indentContent.discountContent.btnTog);
        Picture("order-offer");
        Assert.False(HomeScreen.Object.Active);
        // Ten warriors in stock let the order fill by itself, with soldiers who really walk to the
        // ship.
        Save.barrack_zs = 10;
        Tap(buttons.btnReceive);
        Assert.Equal((2, true, 1), (Data.currentIndent, Current.useDiscount, Save.guide_receiveOrderNum));
        Picture("order-filling");

        PlayUntil(() => CurrentState() == IndentState.Battling);
        Enter<IndentCenterContent>(Widget);
        Picture("order-at-sea");
        Items.AppendByID(Const.TimeCardID, 1);
        // Both counts are taken after the card is added and before the tap, so the differences
        // below belong to the clicks alone.
        int cards = Items.GetCountByID(Const.TimeCardID), keys = Items.GetCountByID(Const.SilverKey);
        Tap(buttons.btnJumpBattle);
        Assert.Equal(cards - 1, Items.GetCountByID(Const.TimeCardID));
        Assert.False(panel.indentContent.discountContent.root.Active);
        Picture("order-finished");

        // Clicks twice, with no time played in between. The reward must still be paid once: 6 keys
        // and not 12, and one finished order.
        Click(buttons.btnAdDoubleReward);
        Tap(buttons.btnAdDoubleReward);
        Assert.Equal(keys + 6, Items.GetCountByID(Const.SilverKey));
        Assert.Equal((IndentState.CanReceive, 1), (CurrentState(), Stats_FinishCount()));
        Assert.False(UI.IsOpen<IndentCenterContent>());
    }
}
