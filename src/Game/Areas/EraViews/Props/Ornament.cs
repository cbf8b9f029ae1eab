namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>
/// A picture that lives: a tree in the wind, an animal, a mill's sails. Its pose follows from the time alone and is
/// worked out when it is drawn, so it costs nothing while nobody looks.
/// </summary>
public sealed class Ornament : Drawable
{
    private static readonly Matrix3x2 ToMapUnits = Matrix3x2.CreateScale(1 / Camera.UnitsPerMapUnit);

    public Sprite Sprite { get; set; } = Sprites.StandIn;

    /// <summary>None stands still.</summary>
    public Habit? Habit { get; set; }

    /// <summary>How far above the place that sorts it, in map units.</summary>
    public float Height { get; set; }

    /// <summary>Seconds that it is ahead, so that no two move alike.</summary>
    public float Lead { get; set; }

    public override Rect? Bounds => Sprite.Bounds.Transformed(ToMapUnits * Lifted).Grown(Habit?.Reach ?? 0);

    private Matrix3x2 Lifted => Matrix3x2.CreateTranslation(0, Height);

    public override void Draw(Painter painter)
    {
        var pose = Habit?.PoseAt(Clocks.Now + Lead) ?? new();
        painter.Draw(Sprite, ToMapUnits * pose.Matrix * Lifted, Color.White.Faded(pose.Alpha));
    }
}
