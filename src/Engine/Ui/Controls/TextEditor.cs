using System.Globalization;
using Kelvory.Engine.Input;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>
/// One line of text being edited: caret, selection and limits. Places are indexes between whole characters.
/// </summary>
internal sealed class TextEditor
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The other end of the selection; equal to the caret when there is none.</summary>
    public int Mark { get; private set; }

    private int From => Math.Min(Caret, Mark);

    private int To => Math.Max(Caret, Mark);

    private string Selection => Text[From..To];

    /// <summary>The place one character before the caret.</summary>
    private int Before => Array.FindLast(StringInfo.ParseCombiningCharacters(Text), start => start < Caret);

    /// <summary>The place one character after the caret.</summary>
    private int After => Caret + StringInfo.GetNextTextElementLength(Text, Caret);

    public void MoveTo(int place, bool select = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!select)
            Mark = Caret;
    }

    public void SelectAll() => (Mark, Caret) = (0, Text.Length);

    /// <summary>Does what the key means in a line of text; false if it means nothing there.</summary>
    /// <param name="key">The key that went down.</param>
    /// <param name="modifiers">What is held with it.</param>
    /// <param name="write">Puts text in place of the selection, within the limits that the caller knows.</param>
    public bool Press(Key key, KeyModifiers modifiers, Action<string> write)
    {
        bool select = modifiers.HasFlag(KeyModifiers.Shift);
        bool command = modifiers.HasFlag(KeyModifiers.Command);
        bool collapses = Mark != Caret && !select;
        switch (key)
        {
            case Key.Left:
                MoveTo(collapses ? From : Before, select);
                break;
            case Key.Right:
                MoveTo(collapses ? To : After, select);
                break;
            case Key.Home or Key.End:
                MoveTo(key == Key.Home ? 0 : Text.Length, select);
                break;
            case Key.Backspace or Key.Delete:
                if (Mark == Caret)
                    MoveTo(key == Key.Delete ? After : Before, select: true);
                write("");
                break;
            case Key.A when command:
                SelectAll();
                break;
            case Key.C or Key.X when command && Mark != Caret:
                Keyboard.Clipboard = Selection;
                if (key == Key.X)
                    write("");
                break;
            case Key.V when command:
                write(Keyboard.Clipboard);
                break;
            default:
                return false;
        }

        return true;
    }

    /// <summary>Puts text in place of the selection, as much of it as the limits allow.</summary>
    public void Write(string text, int limit, bool integer)
    {
        string head = Text[..From];
        string tail = Text[To..];
        int room = limit <= 0 ? int.MaxValue : limit - new StringInfo(head + tail).LengthInTextElements;
        for (var letters = StringInfo.GetTextElementEnumerator(text); room > 0 && letters.MoveNext();)
        {
            string letter = letters.GetTextElement();
            bool fitsNumber = !(head.Length == 0 && tail.StartsWith('-'))
                && (letter is [>= '0' and <= '9'] || (letter == "-" && head.Length == 0));
            if (char.IsControl(letter[0]) || (integer && !fitsNumber))
                continue;
            head += letter;
            room--;
        }

        Text = head + tail;
        MoveTo(head.Length);
    }
}
