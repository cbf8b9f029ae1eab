using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Input;

/// <summary>Turns moves, presses and releases into events: hover, press, click and drag.</summary>
internal sealed class PointerRouter
{
    private const double DoubleClickSeconds = .35;

    /// <summary>Longer than a slow double click, and too short to read what has appeared under the pointer.</summary>
    private const double SeriesSeconds = .5;

    private readonly List<SceneObject> hovered = [];
    private readonly List<SceneObject> entering = [];
    private SceneObject? pressHit;
    private SceneObject? pressed;
    private SceneObject? clicking;
    private SceneObject? dragged;
    private Vector2 pressPlace;
    private Vector2 dragPlace;
    private double pressTime = double.NegativeInfinity;
    private int clickCount;

    public SceneObject? Hit { get; private set; }

    public bool IsDragging { get; private set; }

    /// <inheritdoc cref="Pointer.SeriesStart"/>
    public double SeriesStart { get; private set; } = double.NegativeInfinity;

    /// <summary>Tells those who are no longer under the pointer, then those who are now.</summary>
    public void Hover(SceneObject? hit)
    {
        Hit = hit;
        entering.Clear();
        for (var one = hit; one != null; one = one.Parent)
            entering.Add(one);
        foreach (var one in hovered)
        {
            if (!entering.Contains(one))
                PointerEvents.Send(one, PointerEventKind.Exit, Event(hit));
        }

        foreach (var one in entering)
        {
            if (!hovered.Contains(one))
                PointerEvents.Send(one, PointerEventKind.Enter, Event(hit));
        }

        hovered.Clear();
        hovered.AddRange(entering);
    }

    public void Press()
    {
        var place = Pointer.Position;
        if (Clocks.RealNow - pressTime > SeriesSeconds || IsFar(place))
            SeriesStart = Clocks.RealNow;
        bool isAgain = Clocks.RealNow - pressTime <= DoubleClickSeconds && !IsFar(place) && Hit == pressHit;
        clickCount = isAgain ? clickCount + 1 : 1;
        (pressHit, pressPlace, dragPlace, pressTime) = (Hit, place, place, Clocks.RealNow);
        pressed = PointerEvents.FindHandler(Hit, PointerEventKind.Down);
        clicking = PointerEvents.FindHandler(Hit, PointerEventKind.Click);
        dragged = PointerEvents.FindHandler(Hit, PointerEventKind.Drag);
        PointerEvents.Send(pressed, PointerEventKind.Down, Event(Hit));
        PointerEvents.Send(dragged, PointerEventKind.DragReady, Event(Hit));
    }

    public void Move()
    {
        var place = Pointer.Position;
        if (dragged == null || place == dragPlace || (!IsDragging && !IsFar(place)))
            return;
        if (!IsDragging)
            BeginDrag();
        var delta = place - dragPlace;
        dragPlace = place;
        PointerEvents.Send(dragged, PointerEventKind.Drag, Event(pressHit) with { Delta = delta });
    }

    public void Release()
    {
        bool isClick = clicking != null && clicking == PointerEvents.FindHandler(Hit, PointerEventKind.Click);
        LetGo();
        if (isClick)
            PointerEvents.Send(clicking, PointerEventKind.Click, Event(Hit));
        if (IsDragging)
            PointerEvents.Send(dragged, PointerEventKind.DragEnd, Event(pressHit));
        CancelDrag();
    }

    public void CancelDrag()
    {
        dragged = clicking = null;
        IsDragging = false;
    }

    private void BeginDrag()
    {
        IsDragging = true;
        // On the map the handler decides itself how much of a drag spoils a tap.
        if (pressHit?.Get<TapShape>() == null)
            clicking = null;
        if (pressed != dragged)
            LetGo();
        PointerEvents.Send(dragged, PointerEventKind.DragBegin, Event(pressHit));
    }

    private void LetGo()
    {
        var released = pressed;
        pressed = null;
        PointerEvents.Send(released, PointerEventKind.Up, Event(Hit));
    }

    private bool IsFar(Vector2 place) => Vector2.Distance(place, pressPlace) > Pointer.DragThreshold;

    private PointerEvent Event(SceneObject? hit) =>
        new(hit, Pointer.Position) { PressPosition = pressPlace, ClickCount = clickCount };
}
