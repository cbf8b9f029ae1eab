namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>
/// An animated sprite: a tree in the wind, an animal, a mill's sails. Its pose depends only on the time and is computed
/// when it is drawn, so it costs nothing off-screen.
/// </summary>
public sealed class Ornament : Drawable
{
    private static readonly Matrix3x2 ToMapUnits = Matrix3x2.CreateScale(1 / Camera.UnitsPerMapUnit);

    public Sprite Sprite { get; set; } = Sprites.StandIn;

    /// <summary>Null for a still sprite.</summary>
    public Habit? Habit { get; set; }

    /// <summary>Its height above the position by which it is sorted, in map units.</summary>
    public float Height { get; set; }

    /// <summary>Its time offset in seconds, so that no two move alike.</summary>
    public float Lead { get; set; }

    public override Rect? Bounds => Sprite.Bounds.Transformed(ToMapUnits * Lifted).Grown(Habit?.Reach ?? 0);

    private Matrix3x2 Lifted => Matrix3x2.CreateTranslation(0, Height);

    public override void Draw(Painter painter)
    {
        var pose = Habit?.PoseAt(Clocks.Now + Lead) ?? new();
        painter.Draw(Sprite, ToMapUnits * pose.Matrix * Lifted, Color.White.Faded(pose.Alpha));
    }
}
