namespace Kelvory.Engine.Ui.Layout;

/// <summary>A direction of the picture. Its number is the index into a vector.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}
