using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Records;

/// <summary>Hands out product numbers. Only the last number is kept, never a product.</summary>
public sealed class ProductDataCtrl
{
    private const int InitialType = 2;

    private readonly SaveData<int> lastUid;

    static ProductDataCtrl() => Loop.Restarted += () => instance = null;

    /// <param name="factoryKey">Ends with a slash; the doubled slash that results is part of the format.</param>
    public ProductDataCtrl(string factoryKey)
    {
        lastUid = new(factoryKey + "/ProductDatas/LastUid", 0);
        finisheds = new(factoryKey + "/ProductDatas/FinishedDatas");
        datas = new(factoryKey + "/ProductDatas/Datas");
    }

    /// <summary>The instance that was started last.</summary>
    public static ProductDataCtrl? instance { get; private set; }

    public SaveDictionary<int, ProductData> finisheds { get; }

    /// <summary>Empty at the start of every run.</summary>
    public SaveDictionary<int, ProductData> datas { get; }

    /// <summary>A soldier that the game puts into the barracks by itself.</summary>
    public static ProductData NewInitProduct() =>
        (instance ?? SaveMgr.It.mainFactory.Products).New() with { type = InitialType };

    /// <summary>Begins a run, with no products.</summary>
    public void Start() => (datas.Value, instance) = ([], this);

    public ProductData New() => new() { uid = ++lastUid.Value };

    /// <summary>Always false, since no product is kept.</summary>
    public bool Exist(int uid) => false;

    /// <summary>Does nothing, since no product is kept.</summary>
    public void Set(ProductData data)
    {
    }

    /// <inheritdoc cref="Set"/>
    public void Clear()
    {
    }

    public void Finish(int uid) => Log.Info($"product finish: {uid}");
}
