/*
 * Marks the place of writing in a label. Over hangs a cursor below the label's object, Show takes
 * new places and slides the label, and Draw paints from those places. Text wider than its box is
 * brought into view by moving the label's whole box; slid holds the shift now in force, so that it
 * can be adjusted and, on disabling, undone.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Time;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>
/// Draws caret and selection over a label that is being written in, and slides it to keep the caret in view.
/// </summary>
internal sealed class TextCursor : Drawable
{
    private const float Thickness = 3;
    private const double BlinkSeconds = .5;

    private static readonly Color SelectionColor = Color.Parse("#3d9bff66");

    private Label? label;
    private int mark;
    private int caret;
    private bool isComposing;
    private double movedAt;
    private float slid;

    public static TextCursor Over(Label label)
    {
        var cursor = new SceneObject("cursor", label.Object).Add<TextCursor>();
        cursor.label = label;
        return cursor;
    }

    /// <summary>
    /// What lies between mark and caret is selected, or underlined as an input method's unfinished text.
    /// </summary>
    public void Show(int mark, int caret, bool isComposing)
    {
        (this.mark, this.caret, this.isComposing, movedAt) = (mark, caret, isComposing, Clocks.RealNow);
        if (label == null)
            return;
        var area = label.Area;
        float left = area.Min.X;
        float right = Math.Max(left, area.Max.X - Thickness);
        // Keeps the present shift unless it would leave a gap beyond an end of the text; text that
        // fits gets 0. With left 0, right 97 and the text ending at 150, the shift stays between
        // -53 and 0.
        float wanted = Math.Clamp(slid, Math.Min(0, right - label.CaretAt(label.Text.Length).Min.X),
            Math.Max(0, left - label.CaretAt(0).Min.X));
        float x = label.CaretAt(caret).Min.X;
        // Moves no further than the caret needs: at 120 a shift of 0 becomes -23, and at 50 it
        // then stays -23.
        SlideTo(Math.Clamp(x + wanted, left, right) - x);
    }

    public override void Draw(Painter painter)
    {
        if (label == null)
            return;
        var at = label.CaretAt(caret);
        float other = label.CaretAt(mark).Min.X;
        var marked = new Rect(Math.Min(other, at.Min.X), at.Min.Y, Math.Abs(other - at.Min.X),
            isComposing ? Thickness : at.Size.Y);
        if (mark != caret)
            painter.Draw(null, marked, isComposing ? label.Color : SelectionColor);
        // Counted from the last Show, so a caret that has just moved is visible at once.
        if ((Clocks.RealNow - movedAt) % (2 * BlinkSeconds) < BlinkSeconds)
            painter.Draw(null, new Rect(at.Min, at.Max + new Vector2(Thickness, 0)), label.Color);
    }

    protected internal override void OnDisable() => SlideTo(0);

    private void SlideTo(float offset)
    {
        if (label?.Box is not { } box)
            return;
        // Adds only the difference, so a position given to the box by other code survives.
        box.AnchoredPosition = box.AnchoredPosition.With(Axis.Horizontal, box.AnchoredPosition.X + offset - slid);
        slid = offset;
    }
}
