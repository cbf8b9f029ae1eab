using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>
/// One line for the player to write in. A text that is too long slides along, so mask the label's parent.
/// </summary>
public class InputField : Control, IKeyTarget
{
    private readonly TextEditor editor = new();
    [Kept] private string text = "";
    private string composition = "";
    private TextCursor? cursor;

    /// <summary>Raised at each change. A listener may change the text again, and is then called again.</summary>
    public event Action<string>? Changed;

    /// <summary>The player pressed Enter.</summary>
    public event Action<string>? Submitted;

    /// <summary>The player stopped writing: by Enter, by the back key, or by pressing somewhere else.</summary>
    public event Action<string>? EditEnded;

    public Label? Label { get; set; }

    /// <summary>Active while the field is empty.</summary>
    public SceneObject? Placeholder { get; set; }

    /// <summary>The most characters that it holds; 0 for any number.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Takes only digits, and a minus sign before them.</summary>
    public bool IntegerOnly { get; set; }

    public string Text
    {
        get => text;
        set => Set(value, notify: true);
    }

    public bool HasFocus => Keyboard.Focus == this;

    public Rect TextArea => Object.Box!.Bounds();

    public override PointerEventKind Handles =>
        PointerEventKind.Press | PointerEventKind.Click | PointerEventKind.Dragging;

    /// <summary>Sets the text without raising the event.</summary>
    public void SetQuietly(string value) => Set(value, notify: false);

    /// <summary>Starts writing, with the caret at the end.</summary>
    public void Focus()
    {
        if (HasFocus || !IsRunning)
            return;
        Keyboard.Focus = this;
        SetQuietly(text);
        editor.MoveTo(text.Length);
        if (Label != null)
            cursor = TextCursor.Over(Label);
        Show();
    }

    public override void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (kind is not (PointerEventKind.Down or PointerEventKind.Drag) || !IsUsable || composition.Length > 0)
            return;
        Focus();
        if (e.ClickCount > 1)
            editor.SelectAll();
        else if (Label != null)
            editor.MoveTo(Label.IndexAt(Label.Object.ToLocal(e.Position)), select: kind == PointerEventKind.Drag);
        Show();
    }

    bool IKeyTarget.OnKey(Key key, KeyModifiers modifiers)
    {
        // While an input method is at work, the keys are its own.
        if (composition.Length > 0)
            return true;
        if (key is Key.Enter or Key.Escape or Key.Tab)
        {
            Keyboard.Focus = null;
            if (key == Key.Enter)
                Failures.Raise(Submitted, text);
            return true;
        }

        if (!editor.Press(key, modifiers, Write))
            return false;
        Show();
        return true;
    }

    void IKeyTarget.OnText(string text)
    {
        composition = "";
        Write(text);
    }

    void IKeyTarget.OnComposition(string text)
    {
        composition = text;
        if (text.Length > 0)
            Write("");
        else
            Show();
    }

    void IKeyTarget.OnFocusLost()
    {
        composition = "";
        cursor?.Object.Destroy();
        cursor?.Enabled = false;
        cursor = null;
        Show();
        if (IsRunning)
            Failures.Raise(EditEnded, text);
    }

    protected internal override void OnEnable() => Show();

    protected internal override void OnUpdate()
    {
        // A window with its own canvas is hidden without its contents being disabled.
        if (HasFocus && (!IsUsable || Object.GetAbove<Canvas>() is { Enabled: false }))
            Keyboard.Focus = null;
    }

    protected internal override void OnDisable()
    {
        if (HasFocus)
            Keyboard.Focus = null;
    }

    private void Set(string value, bool notify)
    {
        if (value != editor.Text)
        {
            editor.SelectAll();
            editor.Write(value, CharacterLimit, IntegerOnly);
        }

        TakeOver(notify);
    }

    private void Write(string written)
    {
        editor.Write(written, CharacterLimit, IntegerOnly);
        TakeOver(notify: true);
    }

    private void TakeOver(bool notify)
    {
        bool changed = text != editor.Text;
        text = editor.Text;
        Show();
        if (changed && notify)
            Failures.Raise(Changed, text);
    }

    private void Show()
    {
        string shown = composition.Length > 0 ? text.Insert(editor.Caret, composition) : text;
        Placeholder?.Active = shown.Length == 0;
        if (Label == null)
            return;
        // What a player writes is never read as tags.
        (Label.Rich, Label.Wrap, Label.BestFit, Label.Text) = (false, false, false, shown);
        cursor?.Show(editor.Mark, editor.Caret + composition.Length, isComposing: composition.Length > 0);
    }
}
