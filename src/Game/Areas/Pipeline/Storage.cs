using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Areas.Pipeline;

/// <summary>A waiting line of products. Its members and its capacity are in the saved record of its id.</summary>
public class Storage : Component
{
    private const float Spacing = .35f;

    public int id;

    [Optional] public SceneObject? center;

    /// <summary>The products that are on their way here.</summary>
    public List<int> markingIds { get; } = [];

    public int CurCount => Data.Storages.Value.TryGetValue(id, out var record) ? record.productIds.Count : 0;

    public int MaxCount => Data.Storages[id].maxValue;

    private static FactoryData Data => SaveMgr.It.mainFactory;

    public List<int> GetAll() => [.. Data.Storages[id].productIds];

    public virtual void OnLoad()
    {
    }

    public virtual void Refresh()
    {
    }

    /// <summary>Takes the first one out; 0 when nobody waits.</summary>
    public virtual bool Pop(out int productId)
    {
        if (!Peek(out productId))
            return false;
        Change(static line => line.RemoveAt(0), refresh: true);
        return true;
    }

    public virtual bool Peek(out int productId)
    {
        bool any = CurCount > 0;
        productId = any ? Data.Storages[id].productIds[0] : 0;
        return any;
    }

    /// <summary>Puts a product at the end. One that finds the line full gives up.</summary>
    public virtual bool Push(int productId)
    {
        Log.Info("检查是否触发");
        markingIds.Remove(productId);
        if (CurCount >= MaxCount)
        {
            Factory.It?.Leave(productId, "没位置，不等了，溜");
            return false;
        }

        Change(line => line.Add(productId), refresh: true);
        return true;
    }

    public void PushMarking(int productId) => markingIds.Add(productId);

    public virtual void Remove(IEnumerable<int> products, bool updateNum = true) =>
        Change(line => line.RemoveAll(products.Contains), updateNum);

    public virtual void RemoveAll(bool updateNum = true) => Change(static line => line.Clear(), updateNum);

    /// <summary>The position for this index in the line. All beyond its capacity share the spot behind it.</summary>
    public Vector2 GetStandPoint(int index)
    {
        var up = Vector2.Transform(Vector2.UnitY, Matrix3x2.CreateRotation(float.DegreesToRadians(Object.Rotation)));
        return Object.Position - up * Spacing * Math.Min(index, MaxCount + 1);
    }

    /// <summary>The position this many places behind the first free one.</summary>
    public Vector2 GetNextPoint(int nc) => GetStandPoint(nc + CurCount);

    /// <summary>Gives all in the line a figure and a mover, one a frame, and yields their positions.</summary>
    public async IAsyncEnumerable<Vector2> RefreshIE()
    {
        var home = Object.GetAbove<Factory>()!;
        foreach (var (i, productId) in GetAll().Index())
        {
            home.GetProduct(productId);
            home.GetTransmit(productId);
            yield return GetStandPoint(i);
            await Wait.Frame(Life);
        }
    }

    protected override void OnStart() => EventManager.instance.AddListener<EventStorageUpdate>(OnStorageUpdate, Life);

    private void OnStorageUpdate(EventStorageUpdate e)
    {
        if (e.id == id)
            Refresh();
    }

    private void Change(Action<List<int>> change, bool refresh)
    {
        var record = Data.Storages[id];
        change(record.productIds);
        Data.Storages[id] = record;
        if (refresh)
            Refresh();
    }
}
