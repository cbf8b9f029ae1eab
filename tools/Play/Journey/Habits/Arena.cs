using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.BattleModes.Arena.Windows;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Spends every ticket of the arena on the weakest rival, and the prize money in the arena's shop.</summary>
internal sealed class Arena : Habit
{
    protected override double Pause => 60;

    protected override bool IsDue => IsOpen(E_unlock.竞技场) && Rules.HasLeague && (Rules.Tickets > 0 || Bargain != null);

    private static ArenaSystem Rules => GameApp.GetSystem<ArenaSystem>();

    /// <summary>The dearest good in stock, once it can be paid.</summary>
    private static Arena_Shop? Bargain =>
        Tables.Arena_Shop.Where(good => ArenaShop.Stock(good) > 0).MaxBy(good => good.Cost) is { } best
        && best.Cost <= Held(ArenaSystem.ArenaID) ? best : null;

    protected override void Follow()
    {
        var window = Enter(Hand);
        if (Bargain is { } good)
        {
            int stock = ArenaShop.Stock(good);
            var shelf = Hand.Open<ArenaShopContent>(window.btnShop).Object.AllBelow<ArenaShopItem>(hidden: false);
            Hand.Click(shelf.Find(item => item.ID == good.ID)!.btnFunc, () => ArenaShop.Stock(good) < stock);
            return;
        }

        var rivals = Hand.Open<ArenaChallegeSelectContent>(window.btnFunc);
        Fighting.Fight(Hand.Open<BattleView>(rivals.guide_getLastPerson()!.btnFunc), Hand);
        Hand.Click(Hand.Await<ArenaResultContent>().btnBack);
    }

    /// <summary>Opens the arena from the home screen, and passes the welcome of a new league.</summary>
    public static ArenaContent Enter(Hand hand)
    {
        var window = hand.Open<ArenaContent>(hand.Open<ActiveListContent>(Home.btnActive).arenaItem);
        if (window.wecomeUI.root.Active)
            hand.Click(window.wecomeUI.btnClose);
        return window;
    }
}
