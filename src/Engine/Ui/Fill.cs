namespace Kelvory.Engine.Ui;

/// <summary>The way in which an image grows from nothing to all of it.</summary>
public enum Fill
{
    /// <summary>From the left; reversed from the right.</summary>
    Horizontal,

    /// <summary>From the bottom; reversed from the top.</summary>
    Vertical,

    /// <summary>Clockwise from the top; reversed anticlockwise.</summary>
    Radial,
}
