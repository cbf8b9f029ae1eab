using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// Something that is drawn. Below a canvas it is drawn in the order of the tree; anywhere else it is on the map.
/// </summary>
public abstract class Drawable : Component
{
    /// <summary>Tints all that it draws.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The opacity of its colour.</summary>
    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    public Look Look { get; set; }

    /// <summary>On the map, higher orders lie in front; among equal ones, whatever stands lower.</summary>
    public int Order { get; set; }

    /// <summary>
    /// The local rectangle that it stays within, so that it can be skipped off the screen; null if it cannot tell.
    /// </summary>
    public virtual Rect? Bounds => null;

    /// <summary>The sprites that <see cref="Preloading"/> loads for it.</summary>
    internal virtual IEnumerable<Sprite> UsedSprites => [];

    /// <summary>The length of a screen unit in its coordinates: 1 below a canvas, far less on the map.</summary>
    protected float PixelSize => Object.GetAbove<Canvas>() != null ? 1 : 1 / Camera.UnitsPerMapUnit;

    /// <summary>Draws in the object's own coordinates; the painter knows its place, colour and look.</summary>
    public abstract void Draw(Painter painter);
}
