using System.Globalization;
using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// The player's items. A stackable item has a single entry (a pile) with its count; any other has an entry for each
/// unit.
/// </summary>
public sealed class InventoryCtrl
{
    private readonly SaveData<int> inventoryKeyIndex = new("Inventory/InventoryKeyIndex", 0);
    private readonly SaveDictionary<string, InventoryData> AllDatas = new("Inventory/ItemSaveDatas")
    {
        // Only piles last, and two piles of one item become one.
        Lasting = entries => entries.Values.Select(entry => entry.id).Intersect(SaveMgr.GetAllCanPileItemIDs()),
    };

    private readonly HashSet<int> canPileIds = [];
    private readonly Dictionary<int, string> CanPileItemKeyDic = [];

    /// <summary>Raised after every change, with the key of the entry.</summary>
    public event Action<string, InventoryChangeData>? OnChanged;

    /// <summary>Subscribes to <see cref="OnChanged"/> until the life ends.</summary>
    public void AddListener(Action<string, InventoryChangeData> handler, Life life) =>
        life.Listen(one => OnChanged += one, one => OnChanged -= one, handler);

    /// <summary>Runs the action at each change of one item, until the life ends.</summary>
    public void AddListener(int id, Action act, Life life) => AddListener(
        (_, change) =>
        {
            if (change.id == id)
                act();
        },
        life);

    /// <summary>Finds the piles among the stored entries and clears away used-up single items.</summary>
    public void Init(IEnumerable<int> CanPileIds)
    {
        canPileIds.UnionWith(CanPileIds);
        foreach (var (key, entry) in AllDatas.ToList())
        {
            if (!canPileIds.Contains(entry.id))
            {
                if (entry.count > 0)
                    continue;
                AllDatas.Remove(key);
                Log.Info($"AutoClear: key={key}");
            }
            else if (!CanPileItemKeyDic.TryAdd(entry.id, key))
            {
                // Stored by a version in which this item was not stackable yet.
                string pile = CanPileItemKeyDic[entry.id];
                AllDatas[pile] = entry with { count = Sum(AllDatas[pile].count, entry.count) };
                AllDatas.Remove(key);
            }
        }

        AllDatas.Save();
    }

    /// <returns>The key of the entry written last; empty when nothing was added.</returns>
    public string AppendByID(int id, int count)
    {
        if (count < 0)
            Log.Error("AppendByID 的count必须大于0");
        if (count <= 0)
            return "";
        if (canPileIds.Contains(id))
            return AppendToPile(id, count);

        string key = "";
        for (int i = 0; i < count; i++)
        {
            key = NewKeyText();
            AllDatas[key] = new InventoryData(id, 1);
            Tell(key, new InventoryChangeData(id, 1, 1));
        }

        return key;
    }

    /// <summary>Fills a pile up to a count. One that holds more stays as it is.</summary>
    public void TopUp(int id, int count) => AppendByID(id, Math.Max(0, count - GetCountByID(id)));

    /// <summary>Takes units from a pile if it holds enough.</summary>
    public bool TryReduceByID(int id, int count)
    {
        if (count < 0)
            Log.Error("TryReduceByID 的count必须大于0");
        if (count <= 0)
            return count == 0;
        if (!canPileIds.Contains(id))
            Log.Error("不是CanPile的物品不可以通过id删除,使用RemoveInventory");
        if (!HasCountByID(id, count))
            return false;
        Remove(CanPileItemKeyDic[id], count);
        return true;
    }

    public bool HasCountByID(int id, int count) => count <= 0 || GetCountByID(id) >= count;

    /// <summary>The pile of an item; an entry of zeros when it has none.</summary>
    public bool TryGetByID(int id, out InventoryData data)
    {
        data = default;
        return CanPileItemKeyDic.TryGetValue(id, out string? key) && AllDatas.Value.TryGetValue(key, out data);
    }

    /// <summary>The units in an item's pile.</summary>
    public int GetCountByID(int id) => TryGetByID(id, out var pile) ? pile.count : 0;

    /// <summary>Takes units from one entry. An empty pile stays; any other empty entry goes.</summary>
    public void Remove(string key, int count)
    {
        if (!AllDatas.Value.TryGetValue(key, out var entry))
            return;
        entry.count -= count;
        AllDatas[key] = entry;
        if (entry.count <= 0 && !CanPileItemKeyDic.ContainsKey(entry.id))
            AllDatas.Remove(key);
        Tell(key, new InventoryChangeData(entry.id, entry.count, -count));
    }

    public InventoryData Get(string key) => AllDatas[key];

    public bool Has(string key) => AllDatas[key].count > 0;

    public Dictionary<string, InventoryData> GetAll() => AllDatas.Value;

    public Dictionary<string, InventoryData> GetAll(Func<InventoryData, bool> selectFunc) =>
        AllDatas.Where(entry => selectFunc(entry.Value)).ToDictionary();

    public int GetNewKey() => ++inventoryKeyIndex.Value;

    private static int Sum(int held, int more) => int.CreateSaturating((long)held + more);

    private string NewKeyText() => GetNewKey().ToString(CultureInfo.InvariantCulture);

    private string AppendToPile(int id, int count)
    {
        if (!CanPileItemKeyDic.TryGetValue(id, out string? key))
            CanPileItemKeyDic[id] = key = NewKeyText();
        int held = AllDatas[key].count, total = Sum(held, count);
        AllDatas[key] = new InventoryData(id, total);
        Tell(key, new InventoryChangeData(id, total, total - held));
        return key;
    }

    // A listener that throws must not interrupt a grant of several items.
    private void Tell(string key, InventoryChangeData change) => Failures.Raise(OnChanged, key, change);

    public record struct InventoryData([property: Bounds(1)] int id, [property: Bounds(0)] int count);

    /// <param name="count">Units of the entry after the change.</param>
    /// <param name="change">Units added; negative when some were taken.</param>
    public readonly record struct InventoryChangeData(int id, int count, int change);
}
