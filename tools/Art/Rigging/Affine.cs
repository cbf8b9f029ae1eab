using System.Globalization;

namespace Kelvory.Art.Rigging;

/// <summary>A bone's resulting transform: x' = A x + C y + X, y' = B x + D y + Y.</summary>
public readonly record struct Affine(double A, double B, double C, double D, double X, double Y)
{
    public static Affine From(Skeleton.Joint joint, Turn turn)
    {
        var (sin, cos) = Math.SinCos(turn.Degrees * Math.PI / 180);
        return new(cos * turn.ScaleX, sin * turn.ScaleX, -sin * turn.ScaleY, cos * turn.ScaleY, joint.X + turn.X,
            joint.Y + turn.Y);
    }

    /// <summary>This bone's transform combined with its parent's.</summary>
    public Affine On(Affine parent)
    {
        var (p, q) = (parent, this);
        return new(
            p.A * q.A + p.C * q.B,
            p.B * q.A + p.D * q.B,
            p.A * q.C + p.C * q.D,
            p.B * q.C + p.D * q.D,
            p.A * q.X + p.C * q.Y + p.X,
            p.B * q.X + p.D * q.Y + p.Y);
    }

    public Affine Shifted(double x, double y) => this with { X = A * x + C * y + X, Y = B * x + D * y + Y };

    public override string ToString() => string.Join(' ', new[] { A, B, C, D, X, Y }
        .Select(v => Math.Round(v, 3).ToString(CultureInfo.InvariantCulture)));
}
