namespace Kelvory.Game.Config;

/// <summary>What waiting and spare chips are worth in jewels.</summary>
public static class CurrencyExchange
{
    /// <summary>
    /// The price of skipping so many seconds. Without a sound ratio it is more than anybody can pay, never a gain.
    /// </summary>
    public static int TimeToJewel(long ts) => ToJewel(ts, "钻石跳过时间比例", withoutRatio: int.MaxValue);

    /// <summary>What so many surplus manager chips pay; nothing without a sound ratio.</summary>
    public static int InstructorChipToJewel(int chipCount) => ToJewel(chipCount, "经理碎片溢出转化钻石", withoutRatio: 0);

    private static int ToJewel(long amount, string parameter, int withoutRatio)
    {
        float perJewel = Const.GetFloatFromParamater(parameter);
        if (amount < 1)
            return 0;
        return perJewel > 0 ? (int)MathF.Ceiling(amount / perJewel) : withoutRatio;
    }
}
