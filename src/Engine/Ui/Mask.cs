using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui;

/// <summary>What is below its object is seen, and takes the pointer, only within the object's box.</summary>
public sealed class Mask : Component
{
    /// <summary>Only outside the box: it is a hole.</summary>
    public bool Inverse { get; set; }

    /// <summary>Rounds the corners of the box.</summary>
    public float Radius { get; set; }

    /// <summary>
    /// Cuts by the shape of the object's graphic, a circle for instance. Costs more than the box alone.
    /// </summary>
    public bool Shaped { get; set; }

    /// <summary>Whether the object's own graphic is seen, behind what is masked.</summary>
    public bool ShowGraphic { get; set; } = true;

    internal Rect Area => Object.Box is { } box ? new Rect(box.Min, box.Max) : default;
}
