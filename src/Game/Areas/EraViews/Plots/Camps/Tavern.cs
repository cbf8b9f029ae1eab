using Kelvory.Game.Areas.EraViews.Props;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>The tavern: each seat that is open has its goblet on the table.</summary>
internal sealed class Tavern : Camp<FactoryView.AreaHubConfig>
{
    private const string Goblet = "goblet";

    /// <summary>The tables are part of the floor's sprite.</summary>
    private const float TableHeight = .4f;

    private readonly List<SceneObject> goblets = [];

    protected override void Equip(SceneObject station, int index)
    {
        var places = PropPlaces(Goblet);
        if (index >= places.Length)
            throw Lacks($"goblet for seat {index}");
        goblets.Add(station.Thing(Goblet, places[index] - station.LocalPosition, TableHeight).Object);
    }

    protected override void Finish(FactoryView.AreaHubConfig config)
    {
        Model.Things(Plan.Props.Where(prop => prop.Key != Goblet));
        (config.enterCheckPoint, config.Goblets) = (Point("enterCheckPoint"), goblets);
    }
}
