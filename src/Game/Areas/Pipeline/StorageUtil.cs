using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Areas.Pipeline;

/// <summary>Changes a waiting line by its id, without its object.</summary>
public static class StorageUtil
{
    public static void SetMax(FactoryData factory, int storageId, int max)
    {
        factory.Storages[storageId] = factory.Storages[storageId] with { maxValue = max };
        EventManager.instance.Raise(new EventStorageUpdate { id = storageId });
    }
}
