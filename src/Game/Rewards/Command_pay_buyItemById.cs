using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Rewards;

/// <summary>Delivers the goods of a row of the shop, as its <see cref="ShopGoods"/> say.</summary>
public sealed class Command_pay_buyItemById : Command
{
    private const int DeliveryMail = 101;
    private const int CompensationMail = 102;

    public int goodId;
    public string orderId = "";

    /// <summary>Delivered afterwards, by mail, and not in the running purchase.</summary>
    public bool isBuDan_buy;

    /// <summary>A compensation gift from the operators.</summary>
    public bool isBuchang;

    protected override void OnExecute()
    {
        if (ShopGoods.Of(goodId) is not { } goods)
            Log.Error($"未找到要购买的东西的处理:{goodId}");
        else if (isBuDan_buy)
            goods.DeliverLater(ShopGoods.Row(goodId), Mail);
        else if (goods.IsGrantedByShopId)
            ShopGoods.Take(goodId);
        GameApp.SendCommand(new Command_save());
    }

    private void Mail(string rewards) => GameApp.SendCommand(
        new Command_mail_send { mailId = isBuchang ? CompensationMail : DeliveryMail, awardStr = rewards });
}
