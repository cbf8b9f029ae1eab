using System.Reflection;

namespace Kelvory.Engine;

/// <summary>
/// The running program as the game sees it. The host (the window, a test, a simulation) reports what happens to it and
/// does what the game asks of it.
/// </summary>
public static class Application
{
    /// <summary>Frames a second: some work counts frames, so no display makes the game run faster.</summary>
    public const int FrameRate = 60;

    private static readonly List<Task> Unfinished = [];

    static Application() => Loop.Restarted += Clear;

    /// <summary>The window was minimised (true) or came back (false). The game runs on meanwhile.</summary>
    public static event Action<bool>? PauseChanged;

    public static event Action<bool>? FocusChanged;

    /// <summary>The machine slept for so long between two frames.</summary>
    public static event Action<TimeSpan>? Slept;

    /// <summary>Raised once, before the process ends. Work that takes longer goes to <see cref="QuitAfter"/>.</summary>
    public static event Action? Quitting;

    /// <summary>The game wants a web address opened.</summary>
    public static event Action<Uri>? AddressRequested;

    public static string Version { get; } = Assembly.GetExecutingAssembly().GetName().Version!.ToString(3);

    /// <summary>The language of the player's system, such as "en-US" or "zh-TW".</summary>
    public static string Locale { get; set; } = "en";

    public static bool IsQuitting { get; private set; }

    /// <summary>True when the host may end the process: quitting has begun and nothing is left to wait for.</summary>
    public static bool HasQuit => IsQuitting && Unfinished.TrueForAll(static work => work.IsCompleted);

    /// <summary>Begins to end the game. Asking again does nothing.</summary>
    public static void Quit()
    {
        if (IsQuitting)
            return;
        IsQuitting = true;
        Failures.Raise(Quitting);
    }

    /// <summary>Keeps the frame loop running until the work is done; the host gives it some seconds.</summary>
    public static void QuitAfter(Task work)
    {
        Unfinished.Add(work);
        work.Forget();
    }

    public static void OpenAddress(Uri address) => Failures.Raise(AddressRequested, address);

    public static void ReportPause(bool paused) => Failures.Raise(PauseChanged, paused);

    public static void ReportFocus(bool focused) => Failures.Raise(FocusChanged, focused);

    public static void ReportSleep(TimeSpan length) => Failures.Raise(Slept, length);

    private static void Clear()
    {
        PauseChanged = FocusChanged = null;
        Slept = null;
        Quitting = null;
        AddressRequested = null;
        Locale = "en";
        IsQuitting = false;
        Unfinished.Clear();
    }
}
