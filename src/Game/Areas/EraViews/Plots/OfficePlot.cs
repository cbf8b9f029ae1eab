/*
 * Adds one station to the house for each queue and pairs queues with desks by their position in
 * the plan. Queues are required, desks are optional.
 */
using Kelvory.Game.Areas.EraViews.Props;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>A house with a queue before each of its desks.</summary>
internal class OfficePlot<TConfig> : Plot<TConfig>
    where TConfig : FactoryView.MultiQueueTrainingConfig, new()
{
    protected override void Furnish(TConfig config)
    {
        base.Furnish(config);
        var desks = EraLayouts.Places(Plan.Stations);
        foreach (var (i, queue) in Required(Plan.Queues, "queues").Index())
        {
            // With two desks and three queues, the third station stands at its own queue's place.
            // Desks beyond the number of queues are ignored.
            var desk = i < desks.Length ? desks[i] : queue;
            config.stations.Add(new FactoryView.QueueStationConfig
            {
                model = Model.Mark($"station{i}", desk),
                standPoint = Root.Mark("standPoint", desk),
                queuePoint = Root.Mark("queuePoint", queue),
            });
        }
    }
}
