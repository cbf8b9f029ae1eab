using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui.Texts;

/// <summary>
/// Makes a label as large as its text within limits, and can make the text smaller to stay within them.
/// </summary>
public sealed class TextSizeFitter : SizeFitter
{
    /// <summary>The minimum and maximum width, for a fixed limit that is left at 0.</summary>
    public Vector2 m_HorizontalRange = new(0, 9999);

    /// <summary>The same for the height.</summary>
    public Vector2 m_VerticalRange = new(0, 9999);

    /// <summary>
    /// Gives the text the largest size up to <see cref="m_BestFontSize"/> at which it is not too high.
    /// </summary>
    public bool m_VerticalRangeMaxedChangeFontSize;

    public int m_BestFontSize = 40;
    public SizeType xMinType;
    public float xMinValue;
    public SizeType xMaxType;
    public float xMaxValue;
    public SizeType yMinType;
    public float yMinValue;
    public SizeType yMaxType;
    public float yMaxValue;

    public enum SizeType
    {
        Fixed,

        /// <summary>The parent's size plus the value; a negative value leaves a margin.</summary>
        ByParent,
    }

    public float Calc(SizeType type, float value, bool x) =>
        value + (type == SizeType.ByParent ? Object.Parent?.Box?.Size[x ? 0 : 1] ?? 0 : 0);

    public override void Apply(Axis axis)
    {
        base.Apply(axis);
        if ((axis == Axis.Horizontal ? Horizontal : Vertical) != Fit.Preferred || Object.Get<Label>() is not { } text)
            return;
        var (least, most) = axis == Axis.Horizontal
            ? (Limit(xMinType, xMinValue, m_HorizontalRange.X), Limit(xMaxType, xMaxValue, m_HorizontalRange.Y))
            : (Limit(yMinType, yMinValue, m_VerticalRange.X), Limit(yMaxType, yMaxValue, m_VerticalRange.Y));
        if (axis == Axis.Vertical && m_VerticalRangeMaxedChangeFontSize)
            FitFont(text, most);
        float size = text.Box.Size[(int)axis];
        text.Box.SetSize(axis, size < least ? least : Math.Min(size, most));

        float Limit(SizeType type, float value, float fallback) =>
            type == SizeType.Fixed && value == 0 ? fallback : Calc(type, value, axis == Axis.Horizontal);
    }

    protected override void OnCreate()
    {
        if (Object.Get<Label>() != null)
            return;
        Log.Error("TextSizeFitter只能和Text一起使用");
        Object.Remove(this);
    }

    private void FitFont(Label text, float mostHeight)
    {
        text.BestFit = false;
        for (int size = m_BestFontSize; size > 0; size--)
        {
            text.FontSize = size;
            Apply(Axis.Horizontal);
            if (text.PreferredSize.Y <= mostHeight)
                break;
        }

        base.Apply(Axis.Vertical);
    }
}
