using System.Numerics;

namespace Kelvory.Engine.Animation;

/// <summary>One particle. All else about it follows from its seed and its age, so no frame has to move it.</summary>
/// <param name="Seed">Decides all its throws.</param>
/// <param name="Birth">On the time of its emitter.</param>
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

    /// <summary>From 0 up to 1, and always the same for the same throw of the same particle.</summary>
    private static float Roll(uint seed, Throw what)
    {
        uint mixed = (seed * 2654435761u) ^ ((uint)what * 2246822519u);
        mixed = (mixed ^ (mixed >> 15)) * 2246822519u;
        mixed = (mixed ^ (mixed >> 13)) * 3266489917u;
        return (mixed >> 8) / (float)(1 << 24);
    }
}
