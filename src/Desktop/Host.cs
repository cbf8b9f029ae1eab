using System.Diagnostics;
using System.Runtime.InteropServices;
using Kelvory.Desktop.Diagnostics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Input;
using Kelvory.Engine.Time;

namespace Kelvory.Desktop;

/// <summary>Drives the frame loop from a window, until the game has quit.</summary>
internal sealed class Host(Window window, ErrorWatch errors)
{
    /// <summary>Steps a second while the window is not watched. Income and timers do not depend on it.</summary>
    private const int UnwatchedFrameRate = 20;

    private const int StepsPerBackgroundPicture = 2;

    /// <summary>Longer than a request may take, so that the last upload gets its answer.</summary>
    private const double LongestQuitSeconds = 10;

    private readonly WindowEvents events = new(window);
    private readonly Pacer pacer = new(TimeProvider.System);
    private readonly FrameMeter meter = new();
    private volatile bool isAskedToEnd;
    private int backgroundSteps;

    /// <returns>False if the player's latest progress could not be saved.</returns>
    public bool Run()
    {
        // Ctrl+C, a closed terminal and a system that shuts down end the game as the window's close button does.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, AskToEnd);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, AskToEnd);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, AskToEnd);
        Loop.Updated += AnswerKeys;
        ShowFirstPicture();
        while (!Application.IsQuitting && !errors.StopsTheGame)
            Frame();
        // Without saving: the state may be half changed.
        if (errors.StopsTheGame)
            return false;

        bool isSaved = LastSave.Store(window, AnswerTo);
        window.Hide();
        for (double end = Clocks.RealNow + LongestQuitSeconds; !Application.HasQuit && Clocks.RealNow < end;)
            Frame();
        if (!Application.HasQuit)
            Log.Warning("The game ends without waiting any longer for its last work.");
        return isSaved;
    }

    /// <summary>The first picture takes a second to load, during which an open window would be black.</summary>
    private void ShowFirstPicture()
    {
        Loop.Step(0);
        window.Draw();
        window.Show();
    }

    private void AskToEnd(PosixSignalContext signal) => signal.Cancel = isAskedToEnd = true;

    /// <summary>Runs the game until the player has answered. A signal is a no: the system may shut down.</summary>
    private bool AnswerTo(Task<bool> question)
    {
        while (!question.IsCompleted && !isAskedToEnd)
            Frame();
        return question is { IsCompleted: true, Result: true };
    }

    private void Frame()
    {
        var (seconds, slept) = pacer.BeginFrame();
        long begun = Stopwatch.GetTimestamp();
        if (slept is { } length)
            Application.ReportSleep(length);
        events.Pump();
        if (isAskedToEnd)
            Application.Quit();
        Loop.Step(seconds);

        var attention = window.Attention;
        bool draws = attention == Attention.Watched
            || (attention == Attention.Background && ++backgroundSteps % StepsPerBackgroundPicture == 0);
        if (draws)
        {
            window.Draw();
            meter.Count(Stopwatch.GetElapsedTime(begun));
            window.Present();
        }

        SystemServices.Rest(pacer.Rest(attention == Attention.Watched ? Application.FrameRate : UnwatchedFrameRate));
    }

    private void AnswerKeys()
    {
        if (Keyboard.WasPressed(Key.F3))
            meter.Toggle();
        if (Keyboard.WasPressed(Key.F5))
            Templates.Reload();
        if (Keyboard.WasPressed(Key.F11))
            window.IsFullScreen = !window.IsFullScreen;
    }
}
