using System.Numerics;
using System.Text.Json;
using Kelvory.Engine.Content;

namespace Kelvory.Engine.Animation;

/// <summary>
/// A kind of particles, from particles.json. Lengths are pixels, y up; a pair is a minimum and a maximum.
/// </summary>
public sealed class Emitter
{
    private Emitter(JsonElement numbers)
    {
        Pictures = [.. numbers.GetProperty("pictures").EnumerateArray().Select(picture => picture.GetString()!)];
        (Burst, PerSecond) = ((int)One("burst"), One("perSecond"));
        (Life, Speed, Size, Area) = (Two("life"), Two("speed"), Two("size"), Two("area"));
        (Spread, Spin, Fade) = (One("spread"), One("spin"), One("fade"));
        // In the file y goes down.
        (Direction, Lift) = (-One("direction"), -One("gravity"));

        float One(string name) => numbers.GetProperty(name).GetSingle();

        Vector2 Two(string name) => new(numbers.GetProperty(name).Deserialize<float[]>()!);
    }

    /// <summary>All kinds by their names.</summary>
    public static IReadOnlyDictionary<string, Emitter> All => field ??=
        JsonElement.Parse(Assets.ReadText("particles.json") ?? "[]").EnumerateArray()
            .ToDictionary(one => one.GetProperty("name").GetString()!, one => new Emitter(one));

    /// <summary>Each particle takes one of these sprites.</summary>
    public IReadOnlyList<string> Pictures { get; }

    /// <summary>Particles at the start.</summary>
    public int Burst { get; }

    /// <summary>Particles after that.</summary>
    public float PerSecond { get; }

    /// <summary>In seconds.</summary>
    public Vector2 Life { get; }

    public Vector2 Speed { get; }

    /// <summary>The middle of the directions in which they start, in degrees.</summary>
    public float Direction { get; }

    /// <summary>Degrees from the first direction to the last.</summary>
    public float Spread { get; }

    /// <summary>Speed gained upwards in each second; below 0 they fall.</summary>
    public float Lift { get; }

    /// <summary>Scale at birth and at the end.</summary>
    public Vector2 Size { get; }

    /// <summary>The most degrees a second, to either side.</summary>
    public float Spin { get; }

    /// <summary>Width and height of the field in which they start.</summary>
    public Vector2 Area { get; }

    /// <summary>The fraction of its lifetime, at the end, during which a particle fades out.</summary>
    public float Fade { get; }
}
