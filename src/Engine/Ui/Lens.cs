using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui;

/// <summary>
/// Magnifies the children of an object in a canvas, as a camera would. Only the drawing changes: positions, colliders
/// and the pointer know nothing of it.
/// </summary>
public sealed class Lens : Component
{
    public float Zoom { get; set; } = 1;

    /// <summary>The position, in the canvas, that stays where it is.</summary>
    public Vector2 Centre { get; set; }

    internal Matrix3x2 Transform => Matrix3x2.CreateScale(Zoom, Centre);
}
