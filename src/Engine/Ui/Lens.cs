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

    /// <summary>
    /// How far from its position a child is drawn, in the canvas and before the zoom; null leaves all in place.
    /// </summary>
    public Func<SceneObject, Vector2>? Shift { get; set; }

    public Vector2 ShiftOf(SceneObject child) => Shift?.Invoke(child) ?? Vector2.Zero;

    internal Matrix3x2 TransformOf(SceneObject child) =>
        Matrix3x2.CreateTranslation(ShiftOf(child)) * Matrix3x2.CreateScale(Zoom, Centre);
}
