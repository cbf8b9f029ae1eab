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

    [Kept] private float? aspect;

    /// <summary>The camera that began to run last; none without any.</summary>
    public static Camera? Main => Running.Count > 0 ? Running[^1] : null;

    /// <summary>
    /// Turns places on the map into places on the screen. Without a camera the origin is in the middle.
    /// </summary>
    public static Matrix3x2 MapToScreen => Main?.View ?? Looking(Vector2.Zero, 0, new(UnitsPerMapUnit), Screen.Area);

    /// <summary>Half the height of what it sees, in map units.</summary>
    public float Size { get; set; } = NormalSize;

    /// <summary>What is seen where nothing is drawn.</summary>
    public Color Background { get; set; } = Color.Black;

    /// <summary>The part of the screen in which the map is drawn, in shares of the screen.</summary>
    public Rect Viewport { get; set; } = Rect.Whole;

    /// <summary>The <see cref="Viewport"/> in units of the screen.</summary>
    public Rect ScreenArea
    {
        get => new(Viewport.Min * Screen.Size, Viewport.Max * Screen.Size);
        set => Viewport = new Rect(value.Min / Screen.Size, value.Max / Screen.Size);
    }

    /// <summary>Width by height of what it sees. Any other than that of its viewport stretches the map.</summary>
    public float Aspect
    {
        get => aspect ?? ScreenArea.Size.X / ScreenArea.Size.Y;
        set => aspect = value;
    }

    /// <summary>The part of the map that it sees.</summary>
    public Rect Seen => ScreenArea.Transformed(Back);

    private Matrix3x2 View
    {
        get
        {
            var area = ScreenArea;
            var scale = new Vector2(area.Size.X / aspect ?? area.Size.Y, area.Size.Y) / 2 / Size;
            return Looking(Object.Position, Object.Rotation, scale, area);
        }
    }

    private Matrix3x2 Back => Matrix3x2.Invert(View, out var back) ? back : default;

    public Vector2 ToScreen(Vector2 onMap) => Vector2.Transform(onMap, View);

    public Vector2 ToMap(Vector2 onScreen) => Vector2.Transform(onScreen, Back);

    protected internal override void OnEnable() => Running.Add(this);

    protected internal override void OnDisable() => Running.Remove(this);

    private static Matrix3x2 Looking(Vector2 at, float turn, Vector2 scale, Rect area) =>
        Matrix3x2.CreateTranslation(-at) * Matrix3x2.CreateRotation(float.DegreesToRadians(-turn))
        * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(area.Center);
}
