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

    /// <summary>Draws the children so many times further apart in height, without making them larger.</summary>
    public float Spread { get; set; } = 1;

    /// <summary>The height, in the canvas, that the spread leaves in place.</summary>
    public float SpreadOrigin { get; set; }

    /// <summary>How far the spread moves a child that stands at this position.</summary>
    public Vector2 ShiftAt(Vector2 position) => new(0, (position.Y - SpreadOrigin) * (Spread - 1));

    internal Matrix3x2 TransformOf(SceneObject child) =>
        Matrix3x2.CreateTranslation(ShiftAt(child.Position)) * Matrix3x2.CreateScale(Zoom, Centre);
}
