/*
 * Drives carts round a path at a speed that makes one lap last as long as the first station's work
 * time. UpdateFunc moves products from the queue to innerStorage, then places riders, shoots and
 * drives cart by cart. When a lap ends, EndLap lets finished riders off and seats waiting ones
 * through ProductEnter, which finds the cart by current_car_index. SetView builds the carts, so it
 * has to run before OnLoad can seat anyone.
 */
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Paths;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>
/// The shooters' track: three carts drive one lap for each training, and walkers ride in their seats. Products get on
/// and off at the end of a lap, and make a cart shoot.
/// </summary>
public sealed class AreaTraining_Shooter3 : AreaTraining
{
    private const int CartCount = 3;
    private const int Seats = 2;
    private const float ShootingRange = 3;

    /// <summary>Where products wait for the next cart.</summary>
    public Storage innerStorage = null!;

    private readonly List<Car> cars = [];
    private List<SceneObject> attackPoints = [];
    private int current_car_index;

    public override void Init(Factory factory)
    {
        base.Init(factory);
        Data.Storages[innerStorage.id] = Data.Storages[innerStorage.id] with { maxValue = Seats };
    }

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        if (View is not FactoryView.ShooterTrainingConfig3 { carModelPrefab: { } model } track)
        {
            ReportWrongView();
            return;
        }

        innerStorage.Object.Position = (track.innerStoragePoint ?? Object).Position;
        attackPoints = track.attackPoints;
        var points = track.paths.ConvertAll(point => point.Position);
        // Setting a view again adds no further carts. The three start at 0, 1/3 and 2/3 of the
        // lap; without the cast, integer division would put them all at 0.
        while (cars.Count < CartCount)
        {
            var cart = model.Copy(Object).Get<CrossbowCart>()!;
            var mover = new NodePathMover(cart.Object, points, 0);
            mover.SetProgress((float)cars.Count / CartCount);
            cart.seats.ForEach(MapParam.Add_ss3_slot);
            cars.Add(new Car(cart, mover));
        }

        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        float lapSeconds = Stations[0].CurWorkTime;
        foreach (var car in cars)
        {
            car.cart.Object.Active = Rank > 0;
            // A path of 12 units and a work time of 6 seconds give a speed of 2. With no work time
            // the carts stand still instead of dividing by zero.
            car.mover.Speed = lapSeconds > 0 ? car.mover.Length / lapSeconds : 0;
        }
    }

    public override void OnLoad()
    {
        base.OnLoad();
        // Numbers the occupied stations without gaps: if stations 0, 2 and 3 are taken, the first
        // two products share cart 0 and the third rides in cart 1.
        foreach (var (i, station) in Stations.Where(station => station.productId > 0).Index())
            cars.ElementAtOrDefault(i / Seats)?.productIds.Add(station.productId);
    }

    public override void UpdateFunc()
    {
        // Marked ids take up room like stored ones, so one of each fills the 2 places. Pop comes
        // last because it takes the product out of the queue.
        if (Queue is { CurCount: > 0 } && innerStorage.CurCount + innerStorage.markingIds.Count < innerStorage.MaxCount
            && Queue.Pop(out int next))
            Home.CreateTransmit(next, Vector2.Zero, innerStorage);
        // A single lazing station halts all carts, not just the one that carries its product.
        if (Stations.Exists(static station => station.state.Value == MachineBase.State.Lazying))
            return;
        for (int i = 0; i < cars.Count; i++)
        {
            Carry(cars[i]);
            if (cars[i].mover.Update(Clocks.FrameTime))
                EndLap(cars[current_car_index = i]);
        }
    }

    public override int ProductEnter(int productId, float progress)
    {
        cars[current_car_index].productIds.Add(productId);
        return base.ProductEnter(productId, progress);
    }

    /// <summary>Nobody gets off a moving cart.</summary>
    public override int ProductExit(int productId) => -1;

    protected override void OnDestroy() => cars.ForEach(car => car.cart.seats.ForEach(MapParam.Remove_ss3_slot));

    private void Carry(Car car)
    {
        var place = car.cart.Object.Position;
        for (int seat = 0; seat < car.productIds.Count; seat++)
            Home.GetProduct(car.productIds[seat]).Object.Position = place + new Vector2(.5f * seat - .25f, .25f);
        // Points are shot at in list order, once a lap. The index moves on only if Attack
        // succeeds, so a refused shot is tried again next frame; past the last point there is no
        // target.
        if (car.productIds.Count > 0 && attackPoints.ElementAtOrDefault(car.attack_index) is { } target
            && Vector2.Distance(place, target.Position) < ShootingRange && car.cart.Attack(target))
            car.attack_index++;
    }

    private void EndLap(Car car)
    {
        // Runs backwards because riders are removed on the way. One whose station has not finished
        // stays for another lap; one without a station just loses the seat.
        for (int seat = car.productIds.Count - 1; seat >= 0; seat--)
        {
            int id = car.productIds[seat];
            var station = GetOccupiedStation(id);
            if (station != null && station.state.Value != MachineBase.State.Finish)
                continue;
            car.productIds.RemoveAt(seat);
            // Calls the base directly, because this class's own ProductExit refuses everyone with
            // -1.
            if (station == null || base.ProductExit(id) < 0)
                continue;
            station.ReturnFigure();
            station.ProductFinish();
        }

        while (car.productIds.Count < Seats && GetUnoccupiedStation() != null && innerStorage.Pop(out int next))
            ProductEnter(next, 0);
        car.attack_index = 0;
        car.mover.SetProgress(0);
    }

    private sealed record Car(CrossbowCart cart, NodePathMover mover)
    {
        /// <summary>
        /// The position in the list is the seat, so when the first rider leaves, the second moves
        /// over to seat 0.
        /// </summary>
        public readonly List<int> productIds = [];
        public int attack_index;
    }
}
