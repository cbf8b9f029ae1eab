using System.Numerics;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Play.Journey.Hands;

/// <summary>The player's hand on the real pointer. It cannot click what a person could not.</summary>
public sealed class Hand(Playtime time)
{
    /// <summary>Nobody clicks away more windows than this in a row.</summary>
    private const int MostWindows = 40;

    private const double ReachSeconds = 6;

    public Playtime Time => time;

    public void Click(Vector2 position)
    {
        // This hand is quicker than a person's. Unless it goes away between two clicks, they pass for a double click.
        Pointer.Move(Vector2.Zero);
        Pointer.Leave();
        Pointer.Move(position);
        Pointer.Press();
        Pointer.Release();
        time.Frame();
    }

    /// <summary>Closes popups in front of a control, scrolls it into view and clicks its middle.</summary>
    public void Click(IPlaced target) => Click(Reach(target.Object));

    /// <summary>Clicks, and waits for the window that the click should open.</summary>
    public T Open<T>(IPlaced button)
        where T : class
    {
        Click(button);
        return Await<T>();
    }

    /// <summary>Looks at an area of the map, taps it and waits for its panel.</summary>
    public T Open<T>(int areaId)
        where T : class
    {
        var area = Factory.It!.machines[areaId];
        CameraManager.FocusPos(area.center.Position);
        time.Frame();
        if (!TryUntil(() => IsExposed(area) || Screens.Front != null, ReachSeconds))
            throw new StuckException($"area {areaId} takes no tap, or is covered by {Over(area.center)?.Path}");
        if (Screens.Front != null)
        {
            GoHome();
            return Open<T>(areaId);
        }

        Click(Screens.PositionOf(area.center));
        return Await<T>();
    }

    public T Await<T>()
        where T : class
    {
        Until(() => Screens.Find<T>() != null, $"{typeof(T).Name} does not open");
        time.Frame();
        return Screens.Find<T>() ?? throw new StuckException($"{typeof(T).Name} closes at once");
    }

    /// <summary>Clicks, and expects the click to have an effect.</summary>
    public void Click(IPlaced target, Func<bool> hasWorked)
    {
        Click(target);
        Until(hasWorked, $"a click on {target.Object.Path} does nothing");
    }

    public void Press(Key key)
    {
        Keyboard.Press(key);
        Keyboard.Release(key);
        time.Frame();
    }

    /// <exception cref="InterruptedException">A tutorial is running.</exception>
    public void YieldToTutorial()
    {
        if (Finger.IsTeaching)
            throw new InterruptedException();
    }

    /// <summary>Waits for something that the player has set going, unless a tutorial comes in between.</summary>
    public void Until(Func<bool> condition, string complaint)
    {
        if (!TryUntil(condition, Playtime.Patience))
            throw new StuckException(complaint);
    }

    public void GoHome()
    {
        CloseInFrontOf(null);
        Until(() => Screens.IsHome || Screens.Front != null, "the home screen does not come back");
        if (!Screens.IsHome)
            CloseInFrontOf(null);
    }

    /// <summary>Closes windows until this one is in front; with null, all of them.</summary>
    public void CloseInFrontOf(UIPanel? window)
    {
        for (int closed = 0; closed < MostWindows; closed++)
        {
            Until(() => Screens.IsStill, "the screen does not come to rest");
            if (Screens.Front is not { } front || front == window)
                return;
            Exits.Leave(front, this);
        }

        throw new StuckException($"{Screens.Front} does not close");
    }

    private bool TryUntil(Func<bool> condition, double seconds)
    {
        bool hasCome = time.TryUntil(() => Finger.IsTeaching || condition(), seconds);
        YieldToTutorial();
        return hasCome;
    }

    private Vector2 Reach(SceneObject target)
    {
        var window = target.GetAbove<UIPanel>();
        Vector2? before = null;
        for (double end = time.Seconds + ReachSeconds; time.Seconds < end; time.Frame())
        {
            YieldToTutorial();
            if (IsBehindPopup(window))
            {
                CloseInFrontOf(window!.IsConstView ? null : window);
                end = time.Seconds + ReachSeconds;
            }

            var position = Screens.PositionOf(target);
            bool isAtRest = before is { } last && Vector2.Distance(last, position) < Pointer.DragThreshold;
            before = position;
            if (!target.IsActiveInTree || !isAtRest)
                continue;
            if (!Screens.Hits(position, target))
                ScrollTowards(target, position);
            else if (target.Get<Control>() is not { IsUsable: false })
                return position;
        }

        throw new StuckException(target.Path + (!target.IsActiveInTree ? " is hidden"
            : Screens.Hits(Screens.PositionOf(target), target) ? " is disabled"
            : $" at {Screens.PositionOf(target)} is covered by {Over(target)?.Path ?? "nothing"}"));
    }

    private static SceneObject? Over(SceneObject target) => Ray.Topmost(Screens.PositionOf(target));

    private static bool IsExposed(Area area) => TapShape.AreEnabled && Over(area.center) is { } hit
        && (hit.GetAbove<AreaTap>()?.Area?.sendClickAction ?? hit.GetAbove<SendClickAction>()) == area.sendClickAction;

    private static bool IsBehindPopup(UIPanel? window) =>
        window is { State: UIPanel.PanelState.Opened } && Screens.Front is { } front && front != window;

    private static void ScrollTowards(SceneObject target, Vector2 position)
    {
        if (target.GetAbove<ScrollView>() is not { } list)
            return;
        const float PixelsPerNotch = 180;
        var middle = Screens.PositionOf(list.Viewport.Object);
        float way = list.Vertical ? position.Y - middle.Y : middle.X - position.X;
        Pointer.Move(middle);
        Pointer.Scroll(new Vector2(0, way / PixelsPerNotch));
    }
}
