using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Input;

/// <summary>Turns moves, presses, releases and the wheel into events: hover, press, click, drag and scroll.</summary>
internal sealed class PointerRouter
{
    private const double DoubleClickSeconds = .35;

    /// <summary>The longest pause between two clicks of one series: that of a slow double click.</summary>
    private const double SeriesPause = .5;

    /// <summary>Whoever clicks on for longer has seen what is under the pointer by now.</summary>
    private const double SecondsToSee = 1;

    private readonly List<SceneObject> hovered = [];
    private readonly List<SceneObject> entering = [];
    private SceneObject? pressHit;
    private SceneObject? pressed;
    private SceneObject? clicking;
    private SceneObject? seriesTarget;
    private SceneObject? dragged;
    private Vector2 pressPlace;
    private Vector2 dragPlace;
    private double pressTime = double.NegativeInfinity;
    private double seriesTime;
    private int clickCount;

    public SceneObject? Hit { get; private set; }

    public bool IsDragging { get; private set; }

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
        var target = PointerEvents.FindHandler(Hit, PointerEventKind.Click);
        bool isStray = IsStray(target);
        if (!isStray)
        {
            (seriesTarget, seriesTime) = (target, Clocks.RealNow);
            if (Hit?.GetAbove<IKeyTarget>() != Keyboard.Focus)
                Keyboard.Focus = null;
        }

        bool isAgain = Clocks.RealNow - pressTime <= DoubleClickSeconds && !IsFar(place) && Hit == pressHit;
        clickCount = isAgain ? clickCount + 1 : 1;
        (pressHit, pressPlace, dragPlace, pressTime) = (Hit, place, place, Clocks.RealNow);
        pressed = isStray ? null : PointerEvents.FindHandler(Hit, PointerEventKind.Down);
        clicking = isStray ? null : target;
        dragged = PointerEvents.FindHandler(Hit, PointerEventKind.Drag);
        PointerEvents.Send(pressed, PointerEventKind.Down, Event(Hit));
        PointerEvents.Send(dragged, PointerEventKind.DragReady, Event(Hit));
    }

    public void Move()
    {
        var place = Pointer.Position;
        if (IsFar(place))
            seriesTarget = null;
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

    /// <returns>False if nothing under the pointer handles the wheel.</returns>
    public bool Scroll(Vector2 notches)
    {
        // The player has moved what is under the pointer, so the next click is meant for what is there now.
        seriesTarget = null;
        var handler = PointerEvents.FindHandler(Hit, PointerEventKind.Scroll);
        PointerEvents.Send(handler, PointerEventKind.Scroll, Event(Hit) with { Delta = notches });
        return handler != null;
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

    /// <summary>
    /// All clicks of a quick series at one position are meant for what the first one hit. The later ones must not buy,
    /// close or start what the first has brought under the pointer.
    /// </summary>
    private bool IsStray(SceneObject? target) => seriesTarget != null && target != seriesTarget
        && Clocks.RealNow - pressTime <= SeriesPause && Clocks.RealNow - seriesTime <= SecondsToSee;

    private bool IsFar(Vector2 place) => Vector2.Distance(place, pressPlace) > Pointer.DragThreshold;

    private PointerEvent Event(SceneObject? hit) =>
        new(hit, Pointer.Position) { PressPosition = pressPlace, ClickCount = clickCount };
}
