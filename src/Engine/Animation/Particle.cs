using System.Numerics;

namespace Kelvory.Engine.Animation;

/// <summary>One particle. Its state is computed from its seed and age, so it needs no update in each frame.</summary>
/// <param name="Seed">Determines all its random values.</param>
/// <param name="Birth">The emitter's time when it was emitted.</param>
/// <param name="Life">In seconds.</param>
/// <param name="Origin">Where in the scene its emitter was at its birth.</param>
internal readonly record struct Particle(uint Seed, double Birth, float Life, Vector2 Origin)
{
    private enum Throw : uint
    {
        Life = 1,
        Speed,
        Direction,
        X,
        Y,
        Picture,
        Spin,
    }

    public static float LifeOf(uint seed, Emitter kind) => float.Lerp(kind.Life.X, kind.Life.Y, Roll(seed, Throw.Life));

    /// <summary>How far it has come from its origin, in pixels.</summary>
    public Vector2 Flight(Emitter kind, float age)
    {
        var start = new Vector2(Centred(Throw.X), Centred(Throw.Y)) * kind.Area;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(kind.Direction + Centred(Throw.Direction) * kind.Spread));
        float speed = float.Lerp(kind.Speed.X, kind.Speed.Y, Roll(Seed, Throw.Speed));
        return start + new Vector2(cos * speed, sin * speed + kind.Lift * age / 2) * age;
    }

    public float Turn(Emitter kind, float age) => 2 * Centred(Throw.Spin) * kind.Spin * age;

    public string Picture(Emitter kind) => kind.Pictures[(int)(Roll(Seed, Throw.Picture) * kind.Pictures.Count)];

    private float Centred(Throw what) => Roll(Seed, what) - .5f;

    /// <summary>A random value from 0 up to 1 that is always the same for this particle and this index.</summary>
    private static float Roll(uint seed, Throw what)
    {
        uint mixed = (seed * 2654435761u) ^ ((uint)what * 2246822519u);
        mixed = (mixed ^ (mixed >> 15)) * 2246822519u;
        mixed = (mixed ^ (mixed >> 13)) * 3266489917u;
        return (mixed >> 8) / (float)(1 << 24);
    }
}
