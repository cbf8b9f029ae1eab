using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui;

/// <summary>
/// Makes what is on and below its object a user interface. The topmost canvas of a tree covers the screen, where places
/// in the scene are positions in the picture, or stands on the map. Switching a canvas off hides all below it, while
/// the objects go on running.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>
    /// For a topmost canvas: it stands on the map, is seen by the camera and sorted with what is there.
    /// </summary>
    public bool OnMap { get; set; }

    /// <summary>Higher orders lie in front. Counts for a topmost canvas and for one that overrides its order.</summary>
    public int Order { get; set; }

    /// <summary>Lifts a nested canvas out of the order of its tree, and out of the masks above it.</summary>
    public bool OverrideOrder { get; set; }

    /// <summary>False lets the pointer through all below it.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>The topmost canvas of its tree; itself if none is above it.</summary>
    public Canvas Root => Above?.Root ?? this;

    /// <summary>Turns positions in its world into positions on the screen.</summary>
    public Matrix3x2 WorldToScreen => Root.OnMap ? Camera.MapToScreen : Matrix3x2.Identity;

    internal Canvas? Above => Object.Parent?.GetAbove<Canvas>();

    /// <summary>The position in its world that lies under a position on the screen.</summary>
    public Vector2 ToWorld(Vector2 onScreen) =>
        Matrix3x2.Invert(WorldToScreen, out var back) ? Vector2.Transform(onScreen, back) : onScreen;

    protected internal override void OnCreate()
    {
        if (OnMap || Above != null)
            return;
        var box = Object.GetOrAdd<Box>();
        box.AnchorMin = box.AnchorMax = box.Pivot = new Vector2(.5f);
        box.SizeDelta = Screen.Size;
        Object.Position = Screen.Area.Center;
    }

    protected internal override void OnEnable() => Canvases.Add(this);

    protected internal override void OnDisable() => Canvases.Remove(this);
}
