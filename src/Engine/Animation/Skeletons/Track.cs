using System.Numerics;
using Kelvory.Engine.Tween;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>One or two animated numbers. Each key names the ease that leads to it.</summary>
internal sealed class Track(Track.Key[] keys)
{
    public Vector2 At(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[next == 0 ? 0 : ^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        return to.Ease is { } ease
            ? Vector2.Lerp(from.Value, to.Value, ease.At((time - from.Time) / (to.Time - from.Time)))
            : from.Value;
    }

    /// <summary>Without an ease the value before holds until the key's time.</summary>
    public readonly record struct Key(float Time, Vector2 Value, Ease? Ease);
}
