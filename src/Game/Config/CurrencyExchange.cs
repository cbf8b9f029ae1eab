namespace Kelvory.Game.Config;

/// <summary>Converts waiting time and spare chips into jewels.</summary>
public static class CurrencyExchange
{
    /// <summary>
    /// The price of skipping this many seconds. If the ratio is invalid, the price is unaffordable, never negative.
    /// </summary>
    public static int TimeToJewel(long ts) => ToJewel(ts, "钻石跳过时间比例", withoutRatio: int.MaxValue);

    /// <summary>The jewels for this many surplus hero chips; 0 if the ratio is invalid.</summary>
    public static int InstructorChipToJewel(int chipCount) => ToJewel(chipCount, "经理碎片溢出转化钻石", withoutRatio: 0);

    private static int ToJewel(long amount, string parameter, int withoutRatio)
    {
        float perJewel = Const.GetFloatFromParamater(parameter);
        if (amount < 1)
            return 0;
        return perJewel > 0 ? (int)MathF.Ceiling(amount / perJewel) : withoutRatio;
    }
}
