using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Stations;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>An area with stations and waiting lines in front of them. Saved slot i belongs to station i.</summary>
public abstract class AreaWithStations : Area
{
    /// <summary>Progress above 0 marks a product that need not walk to its station after a load.</summary>
    private const float LeastSavedProgress = .1f;

    /// <summary>As many as the area can ever have; those beyond its slots are hidden.</summary>
    public List<MachineBase> Stations = [];

    /// <summary>The ids of the saved waiting lines that the graph gives this area.</summary>
    protected IReadOnlyList<int> StorageIds =>
        ProductLine.It.Get(ProductLine.NodeType.WorkArea, AreaID)?.storages ?? [];

    public MachineBase? GetOccupiedStation(int productId) => Stations.Find(station => station.productId == productId);

    public MachineBase? GetUnoccupiedStation() =>
        Stations.Find(station => station.Object.Active && station.productId == 0);

    /// <summary>No product outlives a run, so every slot is free again.</summary>
    public override void OnLoad()
    {
        Refresh();
        var record = levelData;
        for (int i = 0; i < record.slots.Count; i++)
            record.slots[i] = record.slots[i] with { productId = 0 };
        Data.MachineDatas[AreaID] = record;
    }

    public override void OnSave()
    {
        var record = levelData;
        for (int i = 0; i < Math.Min(Stations.Count, record.slots.Count); i++)
        {
            float progress = Math.Max(LeastSavedProgress, Stations[i].CurWorkProressTimer);
            if (Stations[i].productId > 0)
                record.slots[i] = record.slots[i] with { progressTimer = progress };
        }

        Data.MachineDatas[AreaID] = record;
    }

    public override int ProductEnter(int productId, float progress)
    {
        int index = base.ProductEnter(productId, progress);
        Stations.ElementAtOrDefault(index)?.Product(productId, is_reload: progress > 0, progress);
        return index;
    }

    /// <summary>Releases the stations that are done, and calls the next one in line to those that are free.</summary>
    public override void UpdateFunc()
    {
        for (int i = 0; i < Stations.Count; i++)
        {
            var station = Stations[i];
            if (!station.Object.Active)
                continue;
            if (station.state.Value == MachineBase.State.Finish && ProductExit(station.productId) >= 0)
                station.ProductFinish();
            else if (station.state.Value == MachineBase.State.None && LineOf(i)?.Pop(out int productId) == true)
                Book(i, productId);
        }
    }

    /// <summary>The line that feeds a station.</summary>
    protected abstract Storage? LineOf(int station);

    /// <summary>Opens this many stations with these values, and closes the rest.</summary>
    protected void OpenStations(int count, float workTime, double income)
    {
        for (int i = 0; i < Stations.Count; i++)
        {
            Stations[i].Object.Active = i < count;
            if (i >= count)
                continue;
            Stations[i].SetWorkTime(workTime);
            Stations[i].income = income;
        }
    }

    /// <summary>Adds free slots until there are this many. Slots are never taken away.</summary>
    protected void GrowSlotsTo(int count)
    {
        var record = levelData;
        if (record.slots.Count >= count)
            return;
        while (record.slots.Count < count)
            record.slots.Add(default);
        Data.MachineDatas[AreaID] = record;
    }

    protected void BindStations(IEnumerable<FactoryView.StationConfig> views)
    {
        foreach (var (station, view) in Stations.Zip(views))
            station.SetView(view);
    }

    protected void BindLine(Storage line, int storageId)
    {
        line.id = storageId;
        Home.storageByArea[line] = this;
    }

    /// <summary>Sends a product to a line, or without one straight into the area.</summary>
    protected void SendTo(Storage? line, int productId)
    {
        if (line == null)
            ProductEnter(productId, 0);
        else
            Home.CreateTransmit(productId, Vector2.Zero, line);
    }

    protected void ReportWrongView() => Log.Error($"{Object.Name}   配置错误");

    private void Book(int slot, int productId)
    {
        var record = levelData;
        record.slots[slot] = record.slots[slot] with { productId = productId };
        Data.MachineDatas[AreaID] = record;
    }
}
