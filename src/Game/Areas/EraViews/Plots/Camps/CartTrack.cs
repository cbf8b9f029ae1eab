/*
 * Sets up a yard where a cart with two riders circles some targets. The base class equips the
 * stations first; Finish then turns the targets into attack points, closes the path and hands over
 * one assembled cart as the prefab.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Shooters ride crossbow carts round a few targets.</summary>
internal sealed class CartTrack : Camp<FactoryView.ShooterTrainingConfig3>
{
    private const string Cart = "gear_cart";
    private const string Target = "gear_target";

    protected override void Finish(FactoryView.ShooterTrainingConfig3 config)
    {
        // Targets are left out because the next statement creates them one by one to keep their
        // objects, and the cart because it is assembled below.
        Model.Things(Plan.Props.Where(prop => prop.Key is not (Cart or Target)));
        config.attackPoints = [.. PropPlaces(Target).Select(place => Model.Thing(Target, place).Object)];
        config.innerStoragePoint = Point("innerStoragePoint");
        config.paths = Points("paths");
        // Repeating the first anchor closes the loop: A, B, C becomes A, B, C, A, with the same
        // object at both ends.
        config.paths.Add(config.paths[0]);

        // The whole cart is mirrored, riders and all. They come first, so that they sit behind its side.
        var cart = Root.Mark("cart");
        cart.Add<SortingGroup>();
        cart.Add<SkeletonAutoDirection>();
        List<SceneObject> seats = [Seat(cart, "slot0", -.3f), Seat(cart, "slot1", .12f)];
        cart.Add(new CrossbowCart
        {
            seats = seats,
            attackSkeleton = cart.Figure(Cart, Vector2.Zero, plays: "Walk"),
            Bullet = Root.Bullet(Era, seconds: .3f),
        });
        config.carModelPrefab = cart;
    }

    private SceneObject Seat(SceneObject cart, string name, float x)
    {
        var seat = cart.Mark(name, new Vector2(x, 0));
        var rider = seat.Figure("camp_ss", new Vector2(0, .3f), Era, plays: "Attack");
        rider.ShowSlots(false, "shadow");
        // The seat's offset sets the pace: -.3 gives .65 and .12 gives .79, so the riders do not
        // shoot in step.
        rider.Speed = .75f + x / 3;
        return seat;
    }
}
