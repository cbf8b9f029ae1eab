using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Progression.SevenDays;

/// <summary>The gifts of the seven-day event. Those of a day can be taken once that day is open.</summary>
public sealed class SevenDayGoods : ShopGoods
{
    private static HashSet<int> Taken => GameApp.GetModel<SaveModel>().task7Day_buyedGiftIds;

    /// <summary>The save only knows whether a gift was taken, so a higher limit is never reached.</summary>
    public static bool IsSoldOut(ShopData gift) => gift.CountLimit == 1 && SevenDayEvent.IsTaken(gift.ID);

    public override bool Covers(int shopId) => SevenDayEvent.DayOfGift(shopId) != null;

    public override string? Refusal(ShopData good) =>
        IsSoldOut(good) ? LL("已领取")
        : !SevenDayEvent.IsOpen(SevenDayEvent.DayOfGift(good.ID)!.Value) ? LL("未解锁文本")
        : null;

    public override void DeliverLater(ShopData good, Action<string> mail)
    {
        mail(good.Rewards);
        Taken.Add(good.ID);
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        var granted = base.Grant(good);
        if (!Taken.Add(good.ID))
            Log.Warning($"【礼包重复购买  {good.ID}】");
        SDKManager.LogRewardGet(RewardKinds.SevenDayGift, good.ID);
        return granted;
    }
}
