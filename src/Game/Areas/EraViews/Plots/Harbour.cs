using Kelvory.Game.Areas.EraViews.Props;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>The order centre with its pier, and the ship that lies there.</summary>
internal sealed class Harbour : Plot<FactoryView.IndentConfig>
{
    private static readonly string[] Passengers = ["camp_ss", "camp_zs", "camp_ds"];

    protected override void Furnish(FactoryView.IndentConfig config)
    {
        base.Furnish(config);
        config.headUIPoint = Point("headUIPoint");
        foreach (var place in Required(Plan.Stations, "stations"))
            config.stations.Add(new FactoryView.StationConfig { standPoint = Root.Mark("standPoint", place) });
        Point("leavingPoint");
        BuildShip(Model.Mark("ship", Point("comingPoint").LocalPosition));
    }

    /// <summary>The passengers stand between the masts and the hull.</summary>
    private void BuildShip(SceneObject ship)
    {
        ship.Add<SortingGroup>();
        var deck = ship.Mark("deck");
        deck.Picture($"ship_back_{Era}");
        foreach (var (i, place) in Required(Plan.Places.GetValueOrDefault("passengers"), "passengers").Index())
            deck.Figure(Passengers[i % Passengers.Length], place, Era).Speed = 1 + i * .07f;
        deck.Picture($"ship_front_{Era}");
        deck.LocalMoveYTo(.07f, 1.6f).Ease(Ease.InOutSine).Forever(LoopKind.Yoyo);
    }
}
