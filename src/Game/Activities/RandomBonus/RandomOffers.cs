using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.RandomBonus;

/// <summary>The rules of the random bonus offers: how long the pauses are, and what the coin offer pays.</summary>
public static class RandomOffers
{
    public static RandomRewardData Rule => TableManager.It.table.RandomRewardData[0];

    /// <summary>In seconds.</summary>
    public static int LongestBonus =>
        Math.Max(Rule.AccelerateDuration, Math.Max(Rule.DoubleDuration, Rule.CarnivalTime));

    /// <summary>The share by which each coin offer taken today raises the next.</summary>
    public static float CoinGrowth => Const.GetFloatFromParamater("随机奖励钱每次增加金币百分比");

    /// <summary>Whether coins are still offered today. The parameter counts the offers after the first.</summary>
    public static bool OffersCoins => Save.randomBuff_addMoneyTimes <= Const.GetIntFromParamater("随机奖励钱每日可看次数");

    /// <summary>Seconds that the running bonus still lasts; 0 while none runs.</summary>
    public static long SecondsLeft =>
        Save.randomBuff_type == RandomBuff.E_randombuff.none ? 0 : Math.Max(0, Save.randomBuffEndTime - Time.Ticks);

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Seconds until a button's next offer.</summary>
    public static int DrawPause() =>
        Rule.CooldownTime + Chance.Range(-Rule.CoolingTimeAdjustment, Rule.CoolingTimeAdjustment);

    public static double DrawCoins()
    {
        var rows = TableManager.It.table.CoinSupportData;
        var row = rows.FindLast(one => one.FactoryLv <= SaveMgr.It.mainFactory.FactoryLevel.Value) ?? rows[0];
        return double.Lerp(row.Buff_min, row.Buff_max, Chance.Value) * (1 + CoinGrowth * Save.randomBuff_addMoneyTimes);
    }
}
