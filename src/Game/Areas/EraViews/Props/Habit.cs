namespace Kelvory.Game.Areas.EraViews.Props;

/// <summary>How an <see cref="Ornament"/> moves.</summary>
/// <param name="PoseAt">Its pose at a time in seconds.</param>
/// <param name="Reach">How far it strays from its position, in map units.</param>
/// <param name="Order">Its order on the map.</param>
/// <param name="Scatter">The maximum time offset between neighbours, in seconds.</param>
public sealed record Habit(
    Func<double, Habit.Pose> PoseAt, float Reach = .3f, int Order = MapOrder.Standing, float Scatter = 40)
{
    /// <summary>A sprite's translation, scale, rotation and shear about its foot.</summary>
    public readonly record struct Pose()
    {
        public Vector2 Shift { get; init; }

        public Vector2 Scale { get; init; } = Vector2.One;

        public float Degrees { get; init; }

        /// <summary>How far it leans to the right for each unit of its height.</summary>
        public float Lean { get; init; }

        public float Alpha { get; init; } = 1;

        public Matrix3x2 Matrix => new Matrix3x2(Scale.X, 0, Lean, Scale.Y, 0, 0)
            * Matrix3x2.CreateRotation(float.DegreesToRadians(Degrees)) * Matrix3x2.CreateTranslation(Shift);
    }
}
