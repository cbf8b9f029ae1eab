using Kelvory.Engine.Animation;
using Kelvory.Engine.Audio;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Home;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>
/// The ship of the orders. It lies at the pier while there is an order to take or to collect, and the boat show sends
/// it to the far shore and back. It is only visual: no rule waits for it.
/// </summary>
public sealed class IndentViewShip : Component
{
    private const float SecondsPerMapUnit = .5f;
    private const float ChestPopSeconds = .3f;
    private const float ChestFlightSeconds = 1;

    private IndentState lastState;
    private int seatsTaken;

    /// <summary>Its position at the pier.</summary>
    public required SceneObject comingPoint { get; init; }

    /// <summary>Where it waits, out at sea, while there are no orders.</summary>
    public required SceneObject leavingPoint { get; init; }

    public required SceneObject comingWave { get; init; }

    public required SceneObject leavingWave { get; init; }

    /// <summary>Everything that is mirrored with it.</summary>
    public required SceneObject Deck { get; init; }

    /// <summary>Each child is a seat.</summary>
    public required SceneObject soldiers_group { get; init; }

    /// <summary>The chest, which rests at the origin of its parent.</summary>
    public required SceneObject awardBox { get; init; }

    /// <summary>From the pier to the far shore, in its parent's coordinates.</summary>
    public required Vector2[] Waypoints { get; init; }

    /// <summary>Seats a soldier, if a seat is free.</summary>
    public void Seat(SoldierType type)
    {
        if (seatsTaken == soldiers_group.Children.Count)
            return;
        string figure = type switch
        {
            SoldierType.Shooter => "camp_ss",
            SoldierType.Knight => "camp_ds",
            _ => "camp_zs",
        };
        // Each animates at his own speed, or they would all nod in step.
        soldiers_group.Children[seatsTaken].Figure(figure, default, UIUtility.GetAge()).Speed = 1 + seatsTaken * .07f;
        seatsTaken++;
    }

    public void EmptySeats()
    {
        foreach (var figure in soldiers_group.AllBelow<Figure>())
            figure.Object.Destroy();
        seatsTaken = 0;
    }

    public void SailToShore(float seconds, Clock clock)
    {
        Sail(Route.Smooth(Waypoints), seconds, leavingWave, clock);
        Sounds.PlayAt("ship_bell", Object.Position);
    }

    public void SailHome(float seconds, Clock clock) =>
        Sail(Route.Smooth([.. Enumerable.Reverse(Waypoints)]), seconds, comingWave, clock);

    /// <summary>Puts it at the pier at once.</summary>
    public void Moor()
    {
        Object.KillTweens();
        Object.LocalPosition = comingPoint.LocalPosition;
        ShowWake(null);
    }

    /// <summary>Flies the chest aboard from a position on the map.</summary>
    public void LoadChest(Vector2 from)
    {
        awardBox.KillTweens();
        (awardBox.Active, awardBox.Position, awardBox.LocalScale) = (true, from, new Vector2(.01f));
        awardBox.ScaleTo(1, ChestPopSeconds).Ease(Ease.OutBack).OnRealTime();
        awardBox.LocalMoveTo(default, ChestFlightSeconds).OnRealTime();
    }

    protected override void OnStart()
    {
        if (CurrentState() == IndentState.Battling)
            Object.LocalPosition = Waypoints[^1];
        if (CurrentState() != IndentState.Property)
            return;
        foreach (var line in Current.requires.SelectMany(one => Enumerable.Repeat(one, one.completeNum)))
            Seat(line.require_product_type);
    }

    protected override void OnUpdate()
    {
        if (CurrentState() == lastState)
            return;
        lastState = CurrentState();
        awardBox.Active = lastState == IndentState.Finished;
        if (lastState is IndentState.None or IndentState.Timeout)
            SailStraightTo(leavingPoint, leavingWave);
        else if (lastState is IndentState.CanReceive or IndentState.Finished && !comingWave.Active)
            SailStraightTo(comingPoint, comingWave);
    }

    private void SailStraightTo(SceneObject point, SceneObject wave)
    {
        var route = Route.Straight(Object.LocalPosition, point.LocalPosition);
        if (route.Length > 0)
            Sail(route, route.Length * SecondsPerMapUnit, wave, Clock.Scaled);
    }

    private void Sail(Route route, float seconds, SceneObject wave, Clock clock)
    {
        Object.KillTweens();
        ShowWake(wave);
        var voyage = Object.LocalMoveAlong(route, seconds).Ease(Ease.Linear).OnComplete(() => ShowWake(null));
        if (clock == Clock.Real)
            voyage.OnRealTime();
    }

    /// <summary>Shows one wake, or none for a ship at rest. It looks out to sea unless it is coming in.</summary>
    private void ShowWake(SceneObject? wave)
    {
        (comingWave.Active, leavingWave.Active) = (wave == comingWave, wave == leavingWave);
        Deck.LocalScale = new Vector2(wave == comingWave ? -1 : 1, 1);
    }
}
