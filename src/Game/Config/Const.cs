/*
 * Holds fixed ids and keys as constants and reads tuning values by key from a table. The typed
 * getters share Read, which tries the cache of its type, then parses the text that GetParamater
 * finds, and otherwise logs an error and returns the caller's default. Parsed values stay cached
 * until Loop.Restarted clears them.
 */
using System.Globalization;

namespace Kelvory.Game.Config;

/// <summary>The ids and names that the code relies on, and the tuning values of the table ParameterData.</summary>
public static class Const
{
    public const int FactoryMaxLevel = 150;
    public const bool StartFromIce = false;

    // Ids of ItemData.
    public const int CoinID = 1;
    public const int JewelID = 2;
    public const int StarID = 3;
    public const int ManagerCoinID = 4;
    public const int ManagerRankCoinID = 5;
    public const int MineID = 6;
    public const int BlessID1 = 7;
    public const int BlessID2 = 8;
    public const int TimeCardID = 9;
    public const int SilverKey = 10;
    public const int GoldenKey = 11;

    public const int ItemType_Manager = 4;
    public const int ItemType_Chest = 6;

    // Entries of the status bar.
    public const string StatusIncomekey = "Income";
    public const string Coinkey = "item_1";
    public const string Jewelkey = "item_2";
    public const string StarKey = "Star";
    public const string ManagerCoinKey = "item_4";
    public const string ManagerRankCoinKey = "item_5";
    public const string MineKey = "item_6";
    public const string RankCoinKey = "item_8";
    public const string TimeCardKey = "item_9";
    public const string DoubleCoinKey = "双倍金币";

    // Tags of the people on the map.
    public const string Tag_InDorm = "Dorm";
    public const string Tag_InFactory = "InFactory";
    public const string Tag_Leave = "Leave";
    public const string Tag_SoldierType = "SoldierType";
    public const string Tag_IsChecked = "Checked";

    /// <summary>
    /// One cache per type, so a key read both as int and as float is parsed and kept separately.
    /// </summary>
    private static readonly Dictionary<string, int> Ints = [];
    private static readonly Dictionary<string, float> Floats = [];
    private static readonly Dictionary<string, double> Doubles = [];

    /// <summary>
    /// Drops the parsed values at a restart, so that later reads take them from the table again.
    /// </summary>
    static Const() => Loop.Restarted += Clear;

    /// <summary>A parameter's raw text; empty until the tables are loaded.</summary>
    public static string GetParamater(string key, string defaultT = "")
    {
        // This case ignores defaultT and logs nothing; the default applies only when the loaded
        // table lacks the key.
        if (!TableManager.It.IsLoaded)
            return "";
        if (TableManager.It.table.ParameterDataByParameterType.TryGetValue(key, out var row))
            return row.ParameterValue;
        Log.Error($"未找到参数<{key}>");
        return defaultT;
    }

    public static int GetIntFromParamater(string key, int defaultValue = 0) =>
        Read(Ints, key, defaultValue, NumberStyles.Integer, "整数");

    public static float GetFloatFromParamater(string key, float defaultValue = 0) =>
        Read(Floats, key, defaultValue, NumberStyles.Float, "浮点数");

    public static double GetDoubleFromParamater(string key, double defaultValue = 0) =>
        Read(Doubles, key, defaultValue, NumberStyles.Float, "浮点数");

    private static T Read<T>(Dictionary<string, T> cache, string key, T defaultValue, NumberStyles style, string kind)
        where T : struct, INumber<T>
    {
        if (cache.TryGetValue(key, out var value))
            return value;
        // The invariant culture makes "0.5" read the same on a device that writes decimals with a
        // comma. The integer style accepts no fraction, so "2.5" read as int ends in the default.
        if (T.TryParse(GetParamater(key), style, CultureInfo.InvariantCulture, out value))
            return cache[key] = value;
        // The default is not cached: the next call tries again, and one caller's default cannot
        // reach another caller of the same key.
        Log.Error($"读取{kind}<{key}>失败,use default value <{defaultValue}>");
        return defaultValue;
    }

    private static void Clear()
    {
        Ints.Clear();
        Floats.Clear();
        Doubles.Clear();
    }
}
