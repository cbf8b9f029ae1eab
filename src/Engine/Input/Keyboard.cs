using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Input;

/// <summary>
/// Keys and written text. The window or a test reports them at any time; they take effect at the start of the next
/// frame, in order.
/// </summary>
public static class Keyboard
{
    private static readonly Queue<Report> Reports = [];
    private static readonly HashSet<Key> Held = [];
    private static readonly HashSet<Key> Fresh = [];
    private static IKeyTarget? focus;
    private static string ownClipboard = "";

    static Keyboard() => Loop.Restarted += Clear;

    private enum Kind
    {
        Press,
        Release,
        Text,
        Composition,
    }

    /// <summary>The system's clipboard, given by the window. Without one, copied text stays inside the game.</summary>
    public static (Func<string> Read, Action<string> Write)? SystemClipboard { get; set; }

    public static string Clipboard
    {
        get => SystemClipboard?.Read() ?? ownClipboard;
        set
        {
            ownClipboard = value;
            SystemClipboard?.Write(value);
        }
    }

    /// <summary>The target that receives keys first, and all text.</summary>
    public static IKeyTarget? Focus
    {
        get => focus;
        set
        {
            if (focus == value)
                return;
            var before = focus;
            focus = value;
            before?.OnFocusLost();
        }
    }

    /// <summary>
    /// Where text is wanted, in screen units. The window keeps text input off while it is none.
    /// </summary>
    public static Rect? TextArea => focus?.TextArea;

    public static bool IsAnyHeld => Held.Count > 0;

    /// <summary>True in the frame in which the key went down, unless <see cref="Focus"/> used it up.</summary>
    public static bool WasPressed(Key key) => Fresh.Contains(key);

    public static bool IsHeld(Key key) => Held.Contains(key);

    /// <summary>Reports a key that went down, and each repetition while it is held.</summary>
    public static void Press(Key key, KeyModifiers modifiers = KeyModifiers.None) =>
        Reports.Enqueue(new Report(Kind.Press, key, modifiers));

    public static void Release(Key key) => Reports.Enqueue(new Report(Kind.Release, key));

    /// <summary>Reports finished text.</summary>
    public static void Type(string text) => Reports.Enqueue(new Report(Kind.Text, Text: text));

    /// <summary>Reports the unfinished text of an input method; empty when there is none any more.</summary>
    public static void Compose(string text) => Reports.Enqueue(new Report(Kind.Composition, Text: text));

    internal static void Step()
    {
        Fresh.Clear();
        while (Reports.TryDequeue(out var report))
        {
            try
            {
                Handle(report);
            }
            catch (Exception failure)
            {
                Failures.Report(failure, focus);
            }
        }
    }

    private static void Handle(Report report)
    {
        switch (report.Kind)
        {
            case Kind.Press:
                bool isNew = Held.Add(report.Key);
                if (focus?.OnKey(report.Key, report.Modifiers) != true && isNew)
                    Fresh.Add(report.Key);
                break;
            case Kind.Release:
                Held.Remove(report.Key);
                break;
            case Kind.Text:
                focus?.OnText(report.Text);
                break;
            case Kind.Composition:
                focus?.OnComposition(report.Text);
                break;
        }
    }

    private static void Clear()
    {
        Reports.Clear();
        Held.Clear();
        Fresh.Clear();
        focus = null;
        ownClipboard = "";
    }

    private readonly record struct Report(Kind Kind, Key Key = default, KeyModifiers Modifiers = default,
        string Text = "");
}
