/*
 * Binds one line to the area's first saved storage and hands that same line to every station
 * through LineOf. Init must come first; SetView then moves the line to its place on the map and
 * binds the stations.
 */
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Scenery;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>An area with one waiting line for all its stations.</summary>
public abstract class AreaOneQueue : AreaWithStations
{
    [Optional] public Storage? Queue;

    public override void Init(Factory factory)
    {
        if (Queue == null)
            return;
        BindLine(Queue, StorageIds[0]);
        // Stays hidden until Refresh finds a rank above 0, which is why Unlock calls Refresh
        // before it refreshes the line itself.
        Queue.Object.Active = false;
    }

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        if (View is not FactoryView.SingleQueueTrainingConfig config)
        {
            ReportWrongView();
            return;
        }

        if (Queue != null && config.queuePoint is { } point)
        {
            Queue.Object.Position = point.Position;
            BindingLifeCycle.BindLifeCycle(Queue.Object, point);
            Queue.OnLoad();
        }

        BindStations(config.stations);
    }

    public override void Unlock()
    {
        Refresh();
        Queue?.Refresh();
    }

    public override void Refresh()
    {
        Queue?.Object.Active = Rank > 0;
        base.Refresh();
    }

    public override void Coming(int productId) => SendTo(Queue, productId);

    protected override Storage? LineOf(int station) => Queue;
}
