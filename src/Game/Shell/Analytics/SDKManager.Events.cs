/*
 * Turns what happens in the game into analytics events by building a list of key and value pairs
 * and handing it to Form. Arguments from the caller are joined with shared pairs from the
 * CreateParams methods and with values read from the save at the moment of the call, so calling
 * before or after a change decides which state is reported. Short keys such as "G", "S" and "type"
 * are reused with different meanings and can only be read together with their event. LogOpenPanel
 * and LogCurrencyChange filter their input and may send nothing.
 */
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Shell.Analytics;

// The events.
public static partial class SDKManager
{
    // The base.
    public static void LogEnterGameSpendTime(long duration) => Form([("T", duration)]);

    /// <summary>
    /// Income and coins are large fractional numbers, so they go out as text rounded to whole
    /// units: 1234.56 becomes "1235". Coins come from Home because they do not live in the
    /// inventory that Held reads.
    /// </summary>
    public static void LogEnterFactory() => Form(
    [
        .. CreateParams_HVUL(), ("M", EraIndex), ("C", $"{IncomeUtil.GetAllMachineIncome_PerMin(Home, true):f0}"),
        ("A", Held(Const.JewelID)), ("B", $"{Home.Coin.Value:f0}"), ("D", Held(Const.ManagerCoinID)),
        ("E", Held(Const.ManagerRankCoinID)), ("G", Held(Const.MineID)), ("P", Power),
        ("F", SaveMgr.It.IsFirstEnter ? 1 : 0),
    ]);

    /// <summary>
    /// No level is passed in; EraIndex is sent as it stands at the call.
    /// </summary>
    public static void LogUpgradeEvLv() => Form([.. CreateParams_HVUL(), ("type", EraIndex)]);

    /// <summary>
    /// The era goes under "B" here because "type" holds the area.
    /// </summary>
    public static void UpgradeRank(int areaId, int rank) =>
        Form([.. CreateParams_HVUL(), ("B", EraIndex), ("type", areaId), ("G", rank)]);

    public static void UpgradeFactory(int factoryLv) => Form([.. CreateParams_HU(), ("G", factoryLv)]);

    public static void UpgradeLandmark(int rank, long spendMine) =>
        Form([.. CreateParams_HU(), ("G", rank), ("C", spendMine)]);

    /// <summary>
    /// Step and level are both ints, sent as "G" and "K", so swapped arguments would still compile.
    /// </summary>
    public static void LogTechUp(int st, double cost, int step, int level) =>
        Form([.. CreateParams_HUL(), ("G", step), ("C", cost), ("Type", st), ("K", level)]);

    /// <param name="type">The name of the window's class, or one of <see cref="E_Panel"/>.</param>
    public static void LogOpenPanel(string type)
    {
        // IsDefined matches a name exactly and keeps Parse from throwing. A class name outside
        // E_Panel is sent as text, a listed one as its number, and one from FirstUnrecordedPanel
        // upwards not at all.
        if (!Enum.IsDefined(typeof(E_Panel), type))
            Form([.. CreateParams_HUL(), ("PAGE_TYPE", type)]);
        else if (Enum.Parse<E_Panel>(type) is var panel and < FirstUnrecordedPanel)
            Form([.. CreateParams_HUL(), ("PAGE_TYPE", (int)panel)]);
    }

    // Orders.
    public static void LogReceiveIndent(IndentCore.Indent order) =>
        Form([.. CreateParams_HU(), ("S", 1), .. LogIndentState(order)]);

    /// <summary>
    /// "S" is the order's step: 1 received, 2 finished, 3 refused, 4 given. The other pairs are
    /// built alike for all four.
    /// </summary>
    public static void LogFinishIndent(IndentCore.Indent order) =>
        Form([.. CreateParams_HU(), ("S", 2), .. LogIndentState(order)]);

    public static void LogRefuseIndent(IndentCore.Indent order) =>
        Form([.. CreateParams_HU(), ("S", 3), .. LogIndentState(order)]);

    public static void LogGiveIndent(IndentCore.Indent order) =>
        Form([.. CreateParams_HU(), ("S", 4), .. LogIndentState(order)]);

    /// <summary>
    /// "S" is no step here but the way of refreshing: 1 with jewels, 2 without.
    /// </summary>
    public static void LogIndentRefresh(bool useJewel) => Form([.. CreateParams_HU(), ("S", useJewel ? 1 : 2)]);

    // Heroes.
    public static void LogUpgradeManager(int id, int level) => Form([.. CreateParams_HU(), ("G", id), ("L", level)]);

    /// <summary>
    /// "L" carries the rank here, while LogUpgradeManager sends the level under the same key.
    /// </summary>
    public static void LogUpgradeRankManager(int id, int rank) => Form([.. CreateParams_HU(), ("G", id), ("L", rank)]);

    public static void LogInstructorBlessUpgrade(int type, int level) =>
        Form([.. CreateParams_HU(), ("STATUE_TYPE", type), ("STATUE_LEVEL", level)]);

    /// <summary>
    /// MISSION_TYPE is fixed at 1; the type argument travels as MISSION_ID and the state as
    /// MISSION_RATE.
    /// </summary>
    public static void LogExploration(int type, int level, int quality, int state) => Form(
    [
        .. CreateParams_HU(), ("MISSION_TYPE", 1), ("MISSION_ID", type), ("MISSION_LEVEL", level),
        ("MISSION_QUALITY", quality), ("MISSION_RATE", state),
    ]);

    // Battles.
    public static void LogEnterBattle(int battle_map_index) =>
        Form([.. CreateParams_HVUL(), ("type", 1), ("G", battle_map_index), ("P", Power)]);

    public static void LogBattleResult(bool win, float leftTime, Battle_map_data.E_battleMapType type, int fightLevel)
    {
        // Pairs the saved ids with the letters A to E in order. Zip stops at the shorter side, so
        // three ids give only A, B and C, and a sixth would be dropped.
        var places = GameApp.GetModel<SaveModel>().battle_drag_pos.Zip("ABCDE", (id, key) => ($"{key}", (object)id));
        Form(
        [
            .. CreateParams_HUL(), ("type", ModeOf(type)), ("G", fightLevel), ("S", win ? 1 : 0),
            ("V", GameApp.GetSystem<VIPSystem>().IsVip() ? 1 : 0), .. places, ("T", leftTime), ("P", Power),
        ]);
    }

    public static void LogBattleIdle(int type) => Form([.. CreateParams_HU(), ("G", type)]);

    // Rewards.
    /// <summary>Only jewels are of interest.</summary>
    public static void LogCurrencyChange(int id, long changeValue, string from)
    {
        // The sign moves into "T" and the amount is sent positive: -50 gives T 0 and G 50, +50
        // gives T 1 and G 50.
        int isGain = changeValue < 0 ? 0 : 1;
        if (id == Const.JewelID && changeValue != 0)
            Form([.. CreateParams_HU(), ("C", 1), ("T", isGain), ("G", Math.Abs(changeValue)), ("R", from)]);
    }

    public static void LogRewardGet(int type, int arg) =>
        Form([.. CreateParams_HUL(), ("REWARD_TYPE", type), ("REWARD_ID", arg)]);

    /// <summary>
    /// "B" is 1 in the first week and 2 afterwards, not a 1 or 0 flag.
    /// </summary>
    public static void LogSignin(int day, bool isFirstWeek) =>
        Form([.. CreateParams_HU(), ("day", day), ("B", isFirstWeek ? 1 : 2)]);

    public static void LogOnlineReward(bool rewardAll, int totalCount) =>
        Form([.. CreateParams_HU(), ("type", rewardAll ? 2 : 1), ("I", totalCount)]);

    public static void LogSpin(int totalCount) => Form([.. CreateParams_HU(), ("I", totalCount)]);

    public static void LogTaskAward(int taskId, int doubleGet, int isGem) =>
        Form([.. CreateParams_HU(), ("G", taskId), ("D", doubleGet), ("R", isGem)]);

    public static void LogTaskBox(string reward) => Form([.. CreateParams_HU(), ("G", reward)]);

    public static void LogOffline(int type) => Form([.. CreateParams_HU(), ("G", type)]);

    public static void LogRandomReward(int type) => Form([.. CreateParams_HU(), ("type", type)]);

    // Shop and adverts.
    public static void LogEnterShop() => Form([.. CreateParams_HUL(), ("P", Power)]);

    public static void LogShopBuyChest(int chest_type) => Form([.. CreateParams_HU(), ("type", 1), ("I", chest_type)]);

    /// <summary>
    /// Shares its keys with LogShopBuyChest, but with type 2 and the index moved up by 3, so index
    /// 0 is sent as 3.
    /// </summary>
    public static void LogShopBuyTimeIncome(int timecoin_type) =>
        Form([.. CreateParams_HU(), ("type", 2), ("I", timecoin_type + 3)]);

    public static void LogClickIAPButton(string productId) =>
        Form([.. CreateParams_HUL(), ("S_ITEM", productId), ("P", Power)]);

    public static void LogRewardFirstIAP(int day) => Form([.. CreateParams_HU(), ("day", day)]);

    /// <summary>
    /// RewardAdsButton sends this when it is first bound while visible and again whenever it is
    /// enabled after that.
    /// </summary>
    public static void LogShowAdsButton(string ad_type) => Form([.. CreateParams_HUL(), ("type", ad_type)]);

    /// <summary>
    /// RewardAdsButton calls this once its own checks have passed but before asking for the advert,
    /// so a click counts even if none is loaded. "S" goes out as a bool, not as 1 or 0.
    /// </summary>
    public static void LogClickAdsButton(string ad_type, bool canPlay) =>
        Form([.. CreateParams_HUL(), ("type", ad_type), ("S", canPlay)]);

    /// <summary>
    /// RewardAdsButton sends this after the reward callback returns, so a callback that throws
    /// leaves no event. Players without adverts pass through here too.
    /// </summary>
    public static void LogAdsReward(string ad_type) => Form([.. CreateParams_HUL(), ("type", ad_type)]);

    // The tutorial.
    public static void LogGuideStart() => Form(CreateParams_HU());

    public static void LogGuide(int guideId) => Form([.. CreateParams_HU(), ("I", guideId)]);

    public static void LogFirstGuideEnd() => Form(CreateParams_HU());

    public static void LogStroyShow(int type) => Form([.. CreateParams_HU(), ("comic_type", type)]);

    private static int Held(int itemId) => SaveMgr.It.InventoryCtrl.GetCountByID(itemId);

    /// <summary>
    /// The second reward alone decides "T": hero rank coins give 1, mine items 2, anything else 3,
    /// and fewer than two rewards 0. The arms are tried from the top, so the general two-reward
    /// pattern must stay below the specific ones.
    /// </summary>
    private static (string, object)[] LogIndentState(IndentCore.Indent order) =>
    [
        ("G", Zero), ("N", (int)order.diff),
        ("T", order.rewards switch
        {
            [_, { ID: Const.ManagerRankCoinID }, ..] => 1,
            [_, { ID: Const.MineID }, ..] => 2,
            [_, _, ..] => 3,
            _ => 0,
        }),
    ];

    /// <summary>
    /// Keeps the reported numbers independent of the enum's own values; a battle type without an
    /// arm is reported as 0.
    /// </summary>
    private static int ModeOf(Battle_map_data.E_battleMapType type) => type switch
    {
        Battle_map_data.E_battleMapType.guanqia => 1,
        Battle_map_data.E_battleMapType.challege_1 => 2,
        Battle_map_data.E_battleMapType.challege_2 => 3,
        Battle_map_data.E_battleMapType.arena_fight => 4,
        _ => 0,
    };
}
