using System.Numerics;
using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Ui;

/// <summary>A drawable that fills its box and can be hit by the pointer.</summary>
public abstract class Graphic : Drawable
{
    /// <summary>Raised when what a running graphic shows has changed, so that it may want another size.</summary>
    internal static event Action<Graphic>? PreferredSizeChanged;

    /// <summary>Whether the pointer stops at its box, also where nothing of it is seen.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>Its object's box; one is added if there is none.</summary>
    public Box Box => Object.Box ?? Object.Add<Box>();

    /// <summary>Its box, seen from the pivot.</summary>
    public Rect Area => new(Box.Min, Box.Max);

    public override Rect? Bounds => Area;

    /// <summary>The width that it would like, and the height that it needs at the width that its box has now.</summary>
    public virtual Vector2 PreferredSize => Vector2.Zero;

    protected void ReportPreferredSize()
    {
        if (IsRunning)
            PreferredSizeChanged?.Invoke(this);
    }
}
