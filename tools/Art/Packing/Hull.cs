using System.Numerics;
using SkiaSharp;

namespace Kelvory.Art.Packing;

/// <summary>
/// Finds the shape within which a picture has to be drawn. An empty pixel costs as much to draw as any other, and
/// nearly half of a yard or a roof, seen at a slant, is empty corners.
/// </summary>
public static class Hull
{
    /// <summary>A picture that is shrunk blurs this far beyond its pixels.</summary>
    private const int Blur = 6;

    /// <summary>Fewer pixels are not worth the further triangles.</summary>
    private const int LeastSaving = 3000;

    /// <summary>Where the sides face, once around: upright, level, and along the two slants of the map.</summary>
    private static readonly Vector2[] Facings =
        [new(1, 0), new(1, 2), new(0, 1), new(-1, 2), new(-1, 0), new(-1, -2), new(0, -1), new(1, -2)];

    /// <summary>Its corners in turn, in pixels from the upper left; empty if the rectangle is as good.</summary>
    public static Vector2[] Of(SKBitmap picture)
    {
        var edge = EdgeOf(picture);
        if (edge.Count == 0)
            return [];
        float[] reach = [.. Facings.Select(facing => edge.Max(point => Vector2.Dot(point, facing)))];
        Vector2[] corners = [.. Enumerable.Range(0, Facings.Length).Select(CornerAfter).Distinct()];
        float area = corners.Select((corner, i) => Vector2.Cross(corner, corners[(i + 1) % corners.Length])).Sum() / 2;
        return picture.Width * picture.Height - area >= LeastSaving ? corners : [];

        Vector2 CornerAfter(int side)
        {
            int next = (side + 1) % Facings.Length;
            var (a, b) = (Facings[side], Facings[next]);
            return new Vector2(reach[side] * b.Y - reach[next] * a.Y, reach[next] * a.X - reach[side] * b.X)
                / Vector2.Cross(a, b);
        }
    }

    /// <summary>A box around what is seen of each row, never more than a pixel beyond the picture.</summary>
    private static List<Vector2> EdgeOf(SKBitmap picture)
    {
        var (low, high) = (-Vector2.One, new Vector2(picture.Width + 1, picture.Height + 1));
        List<Vector2> edge = [];
        for (int y = 0; y < picture.Height; y++)
        {
            var row = picture.GetPixelSpan().Slice(y * picture.RowBytes, picture.Width * picture.BytesPerPixel);
            if (row.IndexOfAnyExcept((byte)0) is not (>= 0 and int first))
                continue;
            int left = first / picture.BytesPerPixel - Blur;
            int right = row.LastIndexOfAnyExcept((byte)0) / picture.BytesPerPixel + 1 + Blur;
            foreach (int level in (int[])[y - Blur, y + 1 + Blur])
            {
                edge.Add(Vector2.Clamp(new Vector2(left, level), low, high));
                edge.Add(Vector2.Clamp(new Vector2(right, level), low, high));
            }
        }

        return edge;
    }
}
