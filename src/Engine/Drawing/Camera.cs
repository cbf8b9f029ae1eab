using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Drawing;

/// <summary>Looks at the map from its object's place. The user interface is drawn above whatever it sees.</summary>
public sealed class Camera : Component
{
    public const float NormalSize = 12;

    /// <summary>Units of the picture that one map unit takes at the normal size.</summary>
    public const float UnitsPerMapUnit = Screen.Height / 2 / NormalSize;

    private static readonly List<Camera> Running = [];

    /// <summary>The camera that began to run last; none without any.</summary>
    public static Camera? Main => Running.Count > 0 ? Running[^1] : null;

    /// <summary>
    /// Turns places on the map into places on the screen. Without a camera the origin is in the middle.
    /// </summary>
    public static Matrix3x2 MapToScreen => Main?.View ?? Looking(Vector2.Zero, 0, NormalSize);

    /// <summary>Half the height of what it sees, in map units.</summary>
    public float Size { get; set; } = NormalSize;

    /// <summary>What is seen where nothing is drawn.</summary>
    public Color Background { get; set; } = Color.Black;

    /// <summary>The part of the map that it sees.</summary>
    public Rect Seen => Screen.Area.Transformed(Back);

    private Matrix3x2 View => Looking(Object.Position, Object.Rotation, Size);

    private Matrix3x2 Back => Matrix3x2.Invert(View, out var back) ? back : default;

    public Vector2 ToScreen(Vector2 onMap) => Vector2.Transform(onMap, View);

    public Vector2 ToMap(Vector2 onScreen) => Vector2.Transform(onScreen, Back);

    protected internal override void OnEnable() => Running.Add(this);

    protected internal override void OnDisable() => Running.Remove(this);

    private static Matrix3x2 Looking(Vector2 at, float turn, float size) =>
        Matrix3x2.CreateTranslation(-at) * Matrix3x2.CreateRotation(float.DegreesToRadians(-turn))
        * Matrix3x2.CreateScale(Screen.Height / 2 / size) * Matrix3x2.CreateTranslation(Screen.Area.Center);
}
