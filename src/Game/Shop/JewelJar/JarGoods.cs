/*
 * Ties the shop rows of the jars to IndentJewelPackageSystem: both ways of delivery pay what
 * Payout gives and then move on with Buy.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.JewelJar;

/// <summary>The jars. Only the present one is sold, and only when it is full.</summary>
public sealed class JarGoods : ShopGoods
{
    private static IndentJewelPackageSystem Jars => GameApp.GetSystem<IndentJewelPackageSystem>();

    public override bool Covers(int shopId) =>
        TableManager.It.table.IndentJewelActiveData.Exists(jar => jar.ShopID == shopId);

    /// <summary>
    /// IsFinish compares with null and gives false when there is no jar, so Jar is set wherever it
    /// is read here.
    /// </summary>
    public override string? Refusal(ShopData good) =>
        Jars.IsFinish() && Jars.Jar!.ShopID == good.ID ? null : LL("存满后才可购买");

    public override void DeliverLater(ShopData good, Action<string> mail)
    {
        mail($"{Jars.Payout()}");
        Jars.Buy();
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        // Payout reads the present jar, so it must come before Buy, which switches to the next
        // one.
        var granted = Rewards.AddReward(Jars.Payout());
        Jars.Buy();
        return granted;
    }
}
