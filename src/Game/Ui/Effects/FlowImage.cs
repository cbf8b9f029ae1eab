/*
 * Shifts the image's UV window a little each frame on real time, so the tiles travel while the
 * object stays put.
 */
namespace Kelvory.Game.Ui.Effects;

/// <summary>Scrolls a repeating image, such as a band of arrows.</summary>
public sealed class FlowImage : Component
{
    [Node(".")] public Image flowArrow = null!;

    /// <summary>The size of one tile.</summary>
    public Vector2 originalSize = Vector2.One;
    public FlowDirection direction;

    /// <summary>Tiles a second.</summary>
    public float speed = 1;

    private Vector2 offset;

    public enum FlowDirection
    {
        Up,
        Down,
        Left,
        Right,
    }

    protected override void OnUpdate()
    {
        // The window moves against the picture: adding to X makes the tiles run left.
        offset += speed * (float)Clocks.RealFrameTime * direction switch
        {
            FlowDirection.Up => -Vector2.UnitY,
            FlowDirection.Down => Vector2.UnitY,
            FlowDirection.Left => Vector2.UnitX,
            _ => -Vector2.UnitX,
        };
        // Keeps only the fraction, as whole tiles look alike: -0.25 becomes 0.75.
        offset -= new Vector2(MathF.Floor(offset.X), MathF.Floor(offset.Y));
        // A box 300 wide with tiles of 100 spans 3 repeats.
        var tiles = flowArrow.Box.Size / originalSize;
        flowArrow.Uv = new Rect(offset, offset + tiles);
    }
}
