using System.Numerics;

namespace Kelvory.Engine.Input;

/// <summary>
/// The mouse or the one finger, in units of the picture. The window or a test reports what it does at any time; that
/// takes effect at the start of the next frame, in order, so not even the quickest click is lost.
/// </summary>
public static class Pointer
{
    private static readonly Queue<(Kind Kind, Vector2 Value)> Reports = [];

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
        while (Reports.TryDequeue(out var report))
        {
            if (report.Kind == Kind.Move)
                Position = report.Value;
            else if (report.Kind == Kind.Press)
                IsHeld = WasPressed = true;
            else if (report.Kind == Kind.Release)
                (IsHeld, WasReleased) = (false, true);
        }
    }

    private static void Clear()
    {
        Reports.Clear();
        Position = default;
        IsHeld = WasPressed = WasReleased = false;
    }
}
