/*
 * Builds the order centre's standing places, spawn points, ship and courier. Furnish runs once;
 * BuildShip returns a component for the configuration, while BuildCourier just leaves its
 * component in the scene. Ship and courier both bob through an endless tween on an inner object,
 * the deck or the body, which leaves the position of the outer object alone.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.BaseMap.Orders.Voyage;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>The order centre with its pier, its ship and its courier, and the positions of the boat show.</summary>
internal sealed class Harbour : Plot<FactoryView.IndentConfig>
{
    protected override void Furnish(FactoryView.IndentConfig config)
    {
        base.Furnish(config);
        config.headUIPoint = Point("headUIPoint");
        foreach (var place in Required(Plan.Stations, "stations"))
            config.stations.Add(new FactoryView.StationConfig { standPoint = Root.Mark("standPoint", place) });
        config.self_born_point = Point("self_born_point");
        config.enemy_born_point = Point("enemy_born_point");
        config.ship = BuildShip(Point("comingPoint"));
        BuildCourier();
    }

    private static SceneObject Hidden(SceneObject one)
    {
        one.Active = false;
        return one;
    }

    /// <summary>
    /// Throws when the layout lacks the name or gives it no place, so callers may take the first
    /// element unchecked.
    /// </summary>
    private Vector2[] Places(string name) => Required(Plan.Places.GetValueOrDefault(name), name);

    /// <summary>Passengers and chest stand between the masts and the hull.</summary>
    private IndentViewShip BuildShip(SceneObject mooring)
    {
        // The mooring hangs below Root and the ship below Model, which Root marks without an
        // offset, so the local position carries over.
        var ship = Model.Mark("ship", mooring.LocalPosition);
        ship.Add<SortingGroup>();
        var deck = ship.Mark("deck");
        deck.Picture($"ship_back_{Era}");
        var seats = deck.Mark("soldiers_group");
        foreach (var place in Places("passengers"))
            seats.Mark("seat", place);
        var chest = Hidden(deck.Mark("box_follow", Places("chest")[0]).Mark("awardBox"));
        chest.Picture("chest_legend").Object.LocalScale = new Vector2(.7f);
        // The order of creation sets the depth: the back comes first, then seats and chest, and
        // the front last. Moved up, this line would put the hull behind the passengers.
        deck.Picture($"ship_front_{Era}");
        // A full swing takes 3.2 seconds, 1.6 up and 1.6 back. What hangs on the deck, such as
        // seats, chest and wakes, moves with it.
        deck.LocalMoveYTo(.07f, 1.6f).Ease(Ease.InOutSine).Forever(LoopKind.Yoyo);
        return ship.With(new IndentViewShip
        {
            comingPoint = mooring,
            leavingPoint = Point("leavingPoint"),
            comingWave = Hidden(deck.Picture($"ship_wake_{Era}").Object),
            leavingWave = Hidden(deck.Picture($"ship_wake_{Era}").Object),
            Deck = deck,
            soldiers_group = seats,
            awardBox = chest,
            Waypoints = Places("boatPath"),
        });
    }

    /// <summary>A tame wyvern, a balloon or a helicopter.</summary>
    private void BuildCourier()
    {
        var courier = Model.Mark("courier");
        var body = Hidden(courier.Mark("body"));
        Drawable look = Era switch
        {
            2 => body.Figure("feilong", default),
            3 => body.Picture("balloon"),
            _ => body.Picture("helicopter"),
        };
        // The order goes on the look that was just created, since body is a bare mark that draws
        // nothing.
        look.Order = MapOrder.Air;
        // The wyvern is drawn for battles, and the helicopter with its nose to the left.
        look.Object.LocalScale = Era switch { 2 => new Vector2(.6f), 3 => Vector2.One, _ => new Vector2(-1, 1) };
        body.LocalMoveYTo(.15f, 1.2f).Ease(Ease.InOutSine).Forever(LoopKind.Yoyo);
        // In era 2 the look is a Figure; for the balloon and the helicopter the cast gives null,
        // so code that uses anim must allow for that.
        courier.Add(new IndentViewPlane
        {
            Body = body,
            anim = look as Figure,
            comingPaths = Points("comingPaths"),
            leavingPaths = Points("leavingPaths"),
        });
    }
}
