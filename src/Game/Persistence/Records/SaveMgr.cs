using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// The player's keyed records. They are read at the first use of <c>SaveMgr.It</c>, which therefore must come after the
/// start-up has put this run's document in place.
/// </summary>
public sealed class SaveMgr : SingleTon<SaveMgr>
{
    private const string VersionKey = "Version";

    /// <summary>True in a new game, and in one that the start-up has restarted from scratch.</summary>
    public bool IsFirstEnter { get; set; }

    /// <summary>The version of the program that ran last.</summary>
    public SaveData<string> version { get; private set; } = null!;

    public InventoryCtrl InventoryCtrl { get; private set; } = null!;

    public FactoryData mainFactory { get; private set; } = null!;

    /// <summary>Counters that are kept for ever.</summary>
    public StatsData stats { get; private set; } = null!;

    public DailyStatsData dailyStats { get; private set; } = null!;

    public WeeklyStatsData weeklyStats { get; private set; } = null!;

    /// <summary>Adverts are removed: an offer grants at once.</summary>
    public SaveData<bool> adFree { get; private set; } = null!;

    public SaveData<bool> hasIAP { get; private set; } = null!;

    /// <summary>What the player has picked in the shop's self-select rows, by the row's id.</summary>
    public SaveDictionary<int, List<int>> ShopSelectCaches { get; private set; } = null!;

    public SaveData<string> playerName { get; private set; } = null!;

    /// <summary>Whether a later program wrote it: this one must neither play nor store it.</summary>
    public static bool IsOfNewerVersion(Document document) =>
        Version.TryParse(document.Load(VersionKey, ""), out var writer) && writer > Version.Parse(Application.Version);

    public static List<int> GetAllCanPileItemIDs() =>
        [.. TableManager.It.table.ItemData.Where(item => item.CanPile).Select(item => item.ID)];

    protected override void Init()
    {
        version = new(VersionKey, "");
        IsFirstEnter = version.Value == "";
        version.Value = Application.Version;

        InventoryCtrl = new InventoryCtrl();
        InventoryCtrl.Init(GetAllCanPileItemIDs());
        mainFactory = new FactoryData("MainFactory");
        stats = new StatsData("persistent_stats");
        dailyStats = new DailyStatsData("daily_stats");
        weeklyStats = new WeeklyStatsData("weekly_stats");
        adFree = new("ad_is_free", false);
        hasIAP = new("has_iap", false);
        ShopSelectCaches = new("IapShopSelectCaches", () => []);
        playerName = new("common/PlayerName", "");
    }
}
