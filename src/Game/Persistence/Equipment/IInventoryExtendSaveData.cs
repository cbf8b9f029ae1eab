namespace Kelvory.Game.Persistence.Equipment;

/// <summary>Marks a record that is kept beside an entry of the inventory.</summary>
public interface IInventoryExtendSaveData;
