using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Input;

/// <summary>
/// The mouse or the one finger, in screen units. The window or a test reports what it does at any time; that
/// takes effect at the start of the next frame, in order, so not even the quickest click is lost.
/// </summary>
public static class Pointer
{
    /// <summary>How far a press must move to become a drag.</summary>
    public const float DragThreshold = 16;

    /// <summary>Objects also move under a resting pointer, but hit testing in every frame would be wasteful.</summary>
    private const int FramesBetweenLooks = 10;

    private static readonly Queue<(Kind Kind, Vector2 Value)> Reports = [];
    private static PointerRouter router = new();
    private static bool isInWindow;

    static Pointer() => Loop.Restarted += Clear;

    private enum Kind
    {
        Move,
        Press,
        Release,
        Scroll,
        Leave,
    }

    public static Vector2 Position { get; private set; }

    public static bool IsHeld { get; private set; }

    /// <summary>True in the frame in which the button went down.</summary>
    public static bool WasPressed { get; private set; }

    /// <summary>True in the frame in which the button came up.</summary>
    public static bool WasReleased { get; private set; }

    /// <summary>The topmost object under the pointer.</summary>
    public static SceneObject? Over => router.Hit;

    public static bool IsDragging => router.IsDragging;

    /// <summary>The wheel's notches of this frame that no object took.</summary>
    public static Vector2 UnusedScroll { get; private set; }

    /// <summary>Ends the running drag. Nothing more is heard of it: no drag, no end, and no click.</summary>
    public static void CancelDrag() => router.CancelDrag();

    public static void Move(Vector2 place) => Reports.Enqueue((Kind.Move, place));

    /// <summary>Reports that the primary button went down where the pointer is.</summary>
    public static void Press() => Reports.Enqueue((Kind.Press, default));

    public static void Release() => Reports.Enqueue((Kind.Release, default));

    /// <summary>Reports the wheel, in notches: y is positive away from the player, x to the right.</summary>
    public static void Scroll(Vector2 notches) => Reports.Enqueue((Kind.Scroll, notches));

    /// <summary>Reports that the pointer has left the window: it is over nothing until it moves again.</summary>
    public static void Leave() => Reports.Enqueue((Kind.Leave, default));

    internal static void Step()
    {
        WasPressed = WasReleased = false;
        UnusedScroll = default;
        Failures.Catch(HandleReports);
    }

    private static void HandleReports()
    {
        if (isInWindow && Reports.Count == 0 && Clocks.Frame % FramesBetweenLooks == 0)
            Look();
        while (Reports.TryDequeue(out var report))
        {
            // A fast mouse reports many moves in one frame; only the last of a run matters.
            if (report.Kind != Kind.Move || !Reports.TryPeek(out var next) || next.Kind != Kind.Move)
                Handle(report.Kind, report.Value);
        }
    }

    private static void Handle(Kind kind, Vector2 value)
    {
        if (kind == Kind.Move)
            (Position, isInWindow) = (value, true);
        else if (kind == Kind.Leave)
            isInWindow = false;
        Look();
        switch (kind)
        {
            case Kind.Move:
                router.Move();
                break;
            case Kind.Press when !IsHeld:
                IsHeld = WasPressed = true;
                router.Press();
                break;
            case Kind.Release when IsHeld:
                (IsHeld, WasReleased) = (false, true);
                router.Release();
                break;
            case Kind.Scroll when !router.Scroll(value):
                UnusedScroll += value;
                break;
        }
    }

    private static void Look() => router.Hover(isInWindow ? Ray.Topmost(Position) : null);

    private static void Clear()
    {
        Reports.Clear();
        router = new PointerRouter();
        Position = UnusedScroll = default;
        isInWindow = IsHeld = WasPressed = WasReleased = false;
    }
}
