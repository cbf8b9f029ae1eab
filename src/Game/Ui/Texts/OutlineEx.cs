/*
 * Keeps the outline's colour and width in its own fields and copies both to the label on creation
 * and after each change through the properties. A width of 0 or less turns the outline off.
 */
namespace Kelvory.Game.Ui.Texts;

/// <summary>Gives the label on its object an outline of its own colour and width.</summary>
public sealed class OutlineEx : Component
{
    [Kept] private Color m_OutlineColor = Color.White;
    [Kept] private int m_OutlineWidth = 1;

    public Color OutlineColor
    {
        get => m_OutlineColor;
        set
        {
            m_OutlineColor = value;
            RefreshOutline();
        }
    }

    public int OutlineWidth
    {
        get => m_OutlineWidth;
        set
        {
            m_OutlineWidth = value;
            RefreshOutline();
        }
    }

    public void RefreshOutline()
    {
        // Without a label nothing is written; the fields keep the values for a later refresh.
        if (Object?.Get<Label>() is not { } text)
            return;
        (text.Outlined, text.OutlineColor, text.OutlineWidth) = (m_OutlineWidth > 0, m_OutlineColor, m_OutlineWidth);
    }

    protected override void OnCreate() => RefreshOutline();
}
