using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Progression.Pass;

/// <summary>The gold pass, which is sold once in each season.</summary>
public sealed class GoldPassGoods : ShopGoods
{
    private const int ShopId = 5001;

    public override bool IsGrantedByShopId => true;

    public override bool Covers(int shopId) => shopId == ShopId;

    public override string? Refusal(ShopData good)
    {
        // A season that is over would take the pass with it at the next check.
        PassSeasons.Check();
        return BattlePass.Season == null ? LL("功能未解锁")
            : GameApp.GetModel<SaveModel>().passport_buy_gold ? LL("已激活")
            : null;
    }

    public override void DeliverLater(ShopData good, Action<string> mail) =>
        GameApp.SendCommand(new Command_passport_buy());

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        GameApp.SendCommand(new Command_passport_buy());
        return base.Grant(good);
    }
}
