using System.Numerics;
using System.Runtime.InteropServices;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>
/// Cuts quads along straight lines. Filled images and the flowing light are made this way: unlike a clip on the
/// surface it does not end the batch.
/// </summary>
internal sealed class Scissors
{
    private readonly List<(Vector2 Through, Vector2 Facing, float FadeOver)> lines = [];
    private List<Corner> shape = [];
    private List<Corner> rest = [];

    public bool IsIdle => lines.Count == 0;

    /// <param name="fadeOver">What stays fades in over this distance from the line; 0 for a hard edge.</param>
    public void Push(Vector2 through, Vector2 facing, float fadeOver = 0) => lines.Add((through, facing, fadeOver));

    public void Pop() => lines.RemoveAt(lines.Count - 1);

    public void Clear() => lines.Clear();

    /// <summary>The corners of the polygon that remains inside all lines; valid until the next cut.</summary>
    public ReadOnlySpan<Corner> Cut(scoped ReadOnlySpan<Corner> quad)
    {
        shape.Clear();
        shape.AddRange(quad);
        foreach (var (through, facing, _) in lines)
        {
            rest.Clear();
            for (int i = 0; i < shape.Count; i++)
            {
                var (from, to) = (shape[i], shape[(i + 1) % shape.Count]);
                float start = Vector2.Dot(from.Place - through, facing), end = Vector2.Dot(to.Place - through, facing);
                if (start >= 0)
                    rest.Add(from);
                if (start >= 0 == end >= 0)
                    continue;
                float share = start / (start - end);
                rest.Add(new Corner(
                    Vector2.Lerp(from.Place, to.Place, share), Vector2.Lerp(from.Texel, to.Texel, share)));
            }

            (shape, rest) = (rest, shape);
        }

        return CollectionsMarshal.AsSpan(shape);
    }

    public float OpacityAt(Vector2 place)
    {
        float opacity = 1;
        foreach (var (through, facing, fadeOver) in lines)
        {
            if (fadeOver > 0)
                opacity *= Math.Clamp(Vector2.Dot(place - through, facing) / fadeOver, 0, 1);
        }

        return opacity;
    }
}
