using System.Numerics;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Scene;

/// <summary>
/// Where the object is: x to the right, y up, angles in degrees anticlockwise. An object with a <see cref="Ui.Box"/>
/// takes its place from its anchors; writing the place then moves the box.
/// </summary>
public sealed partial class SceneObject
{
    private Vector2 localPosition;
    private Vector2 localScale = Vector2.One;
    private float localRotation;
    private Matrix3x2 world = Matrix3x2.Identity;
    private bool placeIsStale = true;

    /// <summary>Its rectangle in the user interface; null on the map.</summary>
    public Box? Box { get; private set; }

    public Vector2 LocalPosition
    {
        get
        {
            if (Box != null)
                Resolve();
            return localPosition;
        }

        set
        {
            if (Box != null)
                Box.MoveTo(value);
            else if (localPosition != value)
            {
                localPosition = value;
                MarkPlaceStale();
            }
        }
    }

    public float LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value)
                return;
            localRotation = value;
            MarkPlaceStale();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            MarkPlaceStale();
        }
    }

    /// <summary>Its position in the scene: map units on the map, screen units in the user interface.</summary>
    public Vector2 Position
    {
        get => World.Translation;
        set => LocalPosition = ToLocalOf(parent, value);
    }

    public float Rotation
    {
        get => localRotation + (parent?.Rotation ?? 0);
        set => LocalRotation = value - (parent?.Rotation ?? 0);
    }

    /// <summary>Its size with all scales above it.</summary>
    public Vector2 WorldScale => localScale * (parent?.WorldScale ?? Vector2.One);

    /// <summary>Turns local positions into positions in the scene.</summary>
    public Matrix3x2 World
    {
        get
        {
            Resolve();
            return world;
        }
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    public Vector2 ToLocal(Vector2 world) => ToLocalOf(this, world);

    internal void MarkPlaceStale()
    {
        // If a node is dirty, so are its descendants.
        if (placeIsStale)
            return;
        placeIsStale = true;
        for (int i = 0; i < children.Count; i++)
            children[i].MarkPlaceStale();
    }

    internal void Resolve()
    {
        if (!placeIsStale)
            return;
        parent?.Resolve();
        if (Box != null)
            localPosition = Box.Resolve(parent?.Box);
        var (sin, cos) = localRotation == 0 ? (0, 1) : MathF.SinCos(localRotation * MathF.PI / 180);
        world = new Matrix3x2(cos * localScale.X, sin * localScale.X, -sin * localScale.Y, cos * localScale.Y,
            localPosition.X, localPosition.Y);
        if (parent != null)
            world *= parent.world;
        placeIsStale = false;
    }

    private static Vector2 ToLocalOf(SceneObject? one, Vector2 place)
    {
        if (one == null)
            return place;
        // An object with scale 0 has no inverse matrix: all of it maps to one point.
        return Matrix3x2.Invert(one.World, out var back) ? Vector2.Transform(place, back) : Vector2.Zero;
    }

    private void SetWorldPlace(Vector2 place, float turn, Vector2 size)
    {
        var above = parent?.WorldScale ?? Vector2.One;
        LocalScale = new Vector2(above.X == 0 ? 0 : size.X / above.X, above.Y == 0 ? 0 : size.Y / above.Y);
        Rotation = turn;
        Position = place;
    }
}
