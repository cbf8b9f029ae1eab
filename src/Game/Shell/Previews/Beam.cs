namespace Kelvory.Game.Shell.Previews;

/// <summary>A straight line between two positions on the map.</summary>
public sealed class Beam : Drawable
{
    public Vector2 From { get; set; }

    public Vector2 To { get; set; }

    /// <summary>In map units.</summary>
    public float Width { get; set; } = .1f;

    public override void Draw(Painter painter)
    {
        var (from, to) = (Object.ToLocal(From), Object.ToLocal(To));
        if (from == to)
            return;
        var along = Vector2.Normalize(to - from);
        var side = new Vector2(-along.Y, along.X) * Width / 2;
        painter.DrawQuad(null, from - side, to - side, to + side, from + side, Color);
    }
}
