namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>A swing: its upper edge stays where it is, and its foot follows the rider.</summary>
public sealed class HangingPicture : Drawable
{
    public Sprite Sprite { get; set; } = Sprites.StandIn;

    /// <summary>Its local position says how far the foot is from rest.</summary>
    public SceneObject? Rider { get; set; }

    public override Rect? Bounds => AtRest.Grown(1);

    private Rect AtRest => Sprite.Bounds.Transformed(Matrix3x2.CreateScale(PixelSize));

    public override void Draw(Painter painter)
    {
        var ((min, max), shift) = (AtRest, Rider?.LocalPosition ?? Vector2.Zero);
        painter.DrawQuad(Sprite, min + shift, new Vector2(max.X, min.Y) + shift, max, new(min.X, max.Y), Color.White);
    }
}
