using Kelvory.Game.Areas.Pipeline;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>An area with a waiting line for each station.</summary>
public abstract class AreaMultiQueue : AreaWithStations
{
    /// <summary>In the order of the stations.</summary>
    public List<Storage> Queues = [];

    /// <summary>Lines beyond those that the graph saves for this area feed no station.</summary>
    private int boundLines;

    public override void Init(Factory factory)
    {
        boundLines = Math.Min(Queues.Count, StorageIds.Count);
        for (int i = 0; i < boundLines; i++)
            BindLine(Queues[i], StorageIds[i]);
    }

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        if (View is FactoryView.MultiQueueTrainingConfig config)
            BindStations(config.stations);
        else
            ReportWrongView();
    }

    public override void Unlock()
    {
        Refresh();
        Queues.ForEach(line => line.Refresh());
    }

    /// <summary>Chooses the shortest line of an open station, counting those who are on their way to it.</summary>
    public override void Coming(int productId) => SendTo(
        Queues.Where((_, i) => i == 0 || Stations.ElementAtOrDefault(i)?.Object.Active == true)
            .MinBy(line => line.CurCount + line.markingIds.Count),
        productId);

    protected override Storage? LineOf(int station) => station < boundLines ? Queues[station] : null;
}
