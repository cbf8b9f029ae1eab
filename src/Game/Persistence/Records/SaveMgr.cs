using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// The player's keyed records. They are read at the first use of <c>SaveMgr.It</c>, which therefore must come after the
/// start-up has loaded this run's document.
/// </summary>
public sealed class SaveMgr : SingleTon<SaveMgr>
{
    public const string VersionKey = "Version";

    /// <summary>True in a new game, and in one that the start-up has restarted from scratch.</summary>
    public bool IsFirstEnter { get; set; }

    /// <summary>The version of the program that ran last.</summary>
    public SaveData<string> version { get; } = new(VersionKey, "");

    public InventoryCtrl InventoryCtrl { get; } = new();

    public FactoryData mainFactory { get; } = new("MainFactory");

    /// <summary>Counters that are kept forever.</summary>
    public StatsData stats { get; } = new("persistent_stats");

    public DailyStatsData dailyStats { get; } = new("daily_stats");

    public WeeklyStatsData weeklyStats { get; } = new("weekly_stats");

    /// <summary>Adverts are removed: an offer grants at once.</summary>
    public SaveData<bool> adFree { get; } = new("ad_is_free", false);

    public SaveData<bool> hasIAP { get; } = new("has_iap", false);

    /// <summary>What the player has picked in the shop's self-select rows, by the row's id.</summary>
    public SaveDictionary<int, List<int>> ShopSelectCaches { get; } = new("IapShopSelectCaches", () => []);

    public SaveData<string> playerName { get; } = new("common/PlayerName", "");

    /// <summary>Whether a newer version of the game wrote it: this one must neither play nor save it.</summary>
    public static bool IsOfNewerVersion(Document document) =>
        Version.TryParse(document.Load(VersionKey, ""), out var writer) && writer > Version.Parse(Application.Version);

    public static List<int> GetAllCanPileItemIDs() =>
        [.. TableManager.It.table.ItemData.Where(item => item.CanPile).Select(item => item.ID)];

    protected override void Init()
    {
        IsFirstEnter = version.Value == "";
        version.Value = Application.Version;
        InventoryCtrl.Init(GetAllCanPileItemIDs());
        mainFactory.Products.Start();
        dailyStats.Start();
        weeklyStats.Start();
    }
}
