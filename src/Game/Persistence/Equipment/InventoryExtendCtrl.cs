using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Persistence.Equipment;

/// <summary>One more record for each entry of the inventory. Loading drops those whose entry has gone.</summary>
public class InventoryExtendCtrl<T>
    where T : struct, IInventoryExtendSaveData
{
    private readonly SaveDictionary<string, T> records;

    public InventoryExtendCtrl(InventoryCtrl controller, string saveKey)
    {
        records = new(saveKey);
        records.Value = records.Where(record => controller.GetAll().ContainsKey(record.Key)).ToDictionary();
    }

    public bool Has(string key) => records.ContainsKey(key);

    /// <summary>A record of zeros for an entry that has none.</summary>
    public T Get(string key) => records[key];

    public void Set(string key, T value) => records[key] = value;
}
