using System.Numerics;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>A bone's transform relative to its parent.</summary>
internal readonly record struct BonePose(Vector2 Place, float Turn, Vector2 Size)
{
    public Matrix3x2 Matrix
    {
        get
        {
            var (sin, cos) = Turn == 0 ? (0, 1) : MathF.SinCos(float.DegreesToRadians(Turn));
            return new(cos * Size.X, sin * Size.X, -sin * Size.Y, cos * Size.Y, Place.X, Place.Y);
        }
    }

    /// <summary>Interpolates towards another pose, rotating the shorter way.</summary>
    public BonePose Towards(BonePose other, float share) => new(Vector2.Lerp(Place, other.Place, share),
        Turn + MathF.IEEERemainder(other.Turn - Turn, 360) * share, Vector2.Lerp(Size, other.Size, share));
}
