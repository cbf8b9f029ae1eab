using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Persistence.Equipment;

/// <summary>Quality and level of single items.</summary>
public sealed class EquipmentCtrl(InventoryCtrl controller, string saveKey)
    : InventoryExtendCtrl<EquipmentCtrl.EquipmentDetailData>(controller, saveKey)
{
    public record struct EquipmentDetailData(int quality, int level) : IInventoryExtendSaveData
    {
        public readonly Dictionary<string, string> AsArgDic() =>
            new() { ["Quality"] = $"{quality}", ["Level"] = $"{level}" };
    }
}
