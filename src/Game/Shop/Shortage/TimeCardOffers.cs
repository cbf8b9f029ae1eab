using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>Time cards for a player who lacks them: for an advert a few times a day, after that for jewels.</summary>
public static class TimeCardOffers
{
    /// <summary>Names both the parameter with the limit and the day's counter.</summary>
    private const string AdvertsKey = "每日广告兑换时间卡次数";

    private static bool HasAdvert => SaveMgr.It.dailyStats.Get(AdvertsKey) < Const.GetIntFromParamater(AdvertsKey, 5);

    private static int CardsForAdvert => Const.GetIntFromParamater("广告兑换时间卡数量", 3);

    private static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    /// <param name="count">The cards that the player tried to spend.</param>
    public static void Offer(int count)
    {
        if (HasAdvert)
        {
            UIManager.It.OpenWhenFree<UseADExchangeContent>(UILayer.front, (offer, _) =>
                offer.SetData([new(Const.TimeCardID, CardsForAdvert)], UIBase.LL("广告兑换时间卡描述"), GrantForAdvert));
            return;
        }

        int cards = Math.Max(count, Const.GetIntFromParamater("钻石兑换时间卡最小数量", 3));
        int cost = int.CreateSaturating((long)cards * Const.GetIntFromParamater("钻石兑换时间卡价格", 50));
        UIManager.It.OpenWhenFree<UseJewelExchangeContent>(UILayer.front, (offer, _) =>
            offer.SetData([new(Const.TimeCardID, cards)], cost, UIBase.LL("钻石兑换时间卡描述"), () => Buy(cards, cost)));
    }

    /// <summary>Grants and counts the cards for an advert, unless the day has none left.</summary>
    public static void GrantForAdvert()
    {
        if (!HasAdvert)
        {
            UIManager.It.ShowTips(UIBase.LL("今日次数已用完"));
            return;
        }

        Inventory.AppendByID(Const.TimeCardID, CardsForAdvert);
        SaveMgr.It.dailyStats.Add(AdvertsKey);
    }

    private static void Buy(int cards, int cost)
    {
        if (GameApp.GetUtility<UIUtility>().UseCoin(Const.JewelID, cost))
            Inventory.AppendByID(Const.TimeCardID, cards);
    }
}
