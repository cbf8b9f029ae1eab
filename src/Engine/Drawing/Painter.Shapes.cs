using System.Numerics;
using Kelvory.Engine.Drawing.Batching;

namespace Kelvory.Engine.Drawing;

public sealed partial class Painter
{
    /// <summary>For a sprite that covers fewer pixels, the triangles of its hull cost more than they spare.</summary>
    private const float LeastHullPixels = 64 * 64;

    private static readonly Sprite Plain = Sprite.From("plain", Texture.White);

    /// <summary>Draws a sprite at its own size around its pivot, transformed by the matrix.</summary>
    public void Draw(Sprite sprite, in Matrix3x2 place, Color color)
    {
        var (bounds, hull) = (sprite.Bounds, sprite.Hull);
        if (hull.Length == 0
            || Math.Abs((place * toPixels).GetDeterminant()) * bounds.Size.X * bounds.Size.Y < LeastHullPixels)
        {
            Draw(sprite, Rect.Whole, bounds, place, color);
            return;
        }

        Span<Corner> corners = stackalloc Corner[hull.Length];
        for (int i = 0; i < hull.Length; i++)
            corners[i] = new Corner(Vector2.Transform(bounds.At(hull[i]), place), sprite.Texel(hull[i]));
        Add(sprite.Texture, corners, color);
    }

    /// <summary>Stretches a sprite over a rectangle; without a sprite the rectangle is filled.</summary>
    public void Draw(Sprite? sprite, Rect area, Color color) =>
        Draw(sprite ?? Plain, Rect.Whole, area, Matrix3x2.Identity, color);

    /// <summary>Stretches a sprite between four corners: lower left, lower right, upper right, upper left.</summary>
    public void DrawQuad(Sprite? sprite, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color)
    {
        sprite ??= Plain;
        var (low, high) = (sprite.Texel(Vector2.Zero), sprite.Texel(Vector2.One));
        Add(sprite.Texture, [new(a, low), new(b, new(high.X, low.Y)), new(c, high), new(d, new(low.X, high.Y))], color);
    }

    /// <summary>
    /// Stretches a sprite over a rectangle but for its border, which shrinks only if there is no room.
    /// </summary>
    public void DrawSliced(Sprite sprite, Rect area, Color color)
    {
        var (left, bottom, right, top) = sprite.Border;
        var (low, high) = (new Vector2(left, bottom), new Vector2(right, top));
        var room = Vector2.Min(Vector2.One, area.Size / Vector2.Max(low + high, new Vector2(float.Epsilon)));
        ReadOnlySpan<Vector2> places = [area.Min, area.Min + low * room, area.Max - high * room, area.Max];
        ReadOnlySpan<Vector2> shares = [Vector2.Zero, low / sprite.Size, Vector2.One - high / sprite.Size, Vector2.One];
        for (int y = 0; y < 3; y++)
        {
            for (int x = 0; x < 3; x++)
                Draw(sprite, Cell(shares, x, y), Cell(places, x, y), Matrix3x2.Identity, color);
        }

        static Rect Cell(ReadOnlySpan<Vector2> lines, int x, int y) =>
            new(new Vector2(lines[x].X, lines[y].Y), new Vector2(lines[x + 1].X, lines[y + 1].Y));
    }

    /// <summary>Stretches a part of a sprite over a rectangle. Beyond the shares 0 to 1 the sprite repeats.</summary>
    public void DrawRepeated(Sprite sprite, Rect part, Rect area, Color color)
    {
        if (part.IsEmpty)
            return;
        // Half a pixel inside, so that the empty margin of the atlas leaves no seams.
        var edge = new Vector2(.5f / sprite.Region.Width, .5f / sprite.Region.Height);
        var inner = new Rect(edge, Vector2.One - edge);
        var toArea = area.Size / part.Size;
        for (float y = MathF.Floor(part.Min.Y); y < part.Max.Y; y++)
        {
            for (float x = MathF.Floor(part.Min.X); x < part.Max.X; x++)
            {
                var corner = new Vector2(x, y);
                var tile = new Rect(corner, corner + Vector2.One).Within(part);
                Add(sprite.Texture,
                    new Rect(sprite.Texel(inner.At(tile.Min - corner)), sprite.Texel(inner.At(tile.Max - corner))),
                    new Rect(area.Min + (tile.Min - part.Min) * toArea, area.Min + (tile.Max - part.Min) * toArea),
                    Matrix3x2.Identity, color);
            }
        }
    }

    /// <summary>One quad: texels from those of its lower left corner to those of its upper right one.</summary>
    internal void Add(Texture texture, Rect texels, Rect area, in Matrix3x2 place, Color color) => Add(texture,
        [
            new(Vector2.Transform(area.Min, place), texels.Min),
            new(Vector2.Transform(new(area.Max.X, area.Min.Y), place), new(texels.Max.X, texels.Min.Y)),
            new(Vector2.Transform(area.Max, place), texels.Max),
            new(Vector2.Transform(new(area.Min.X, area.Max.Y), place), new(texels.Min.X, texels.Max.Y)),
        ], color);

    private void Draw(Sprite sprite, Rect part, Rect area, in Matrix3x2 place, Color color)
    {
        if (area.IsEmpty)
            return;
        var texels = new Rect(sprite.Texel(part.Min), sprite.Texel(part.Max));
        if (sprite.HasMargin)
        {
            // The edges of quads are hard, so the sprite's outer edges take a pixel of the empty margin along. Where
            // it is stretched far that pixel would be a wide blur: there the edge stays half a pixel inside.
            var perTexel = area.Size / Vector2.Max(Vector2.Abs(texels.Size), Vector2.One);
            var (wide, high) = (perTexel.X > 2, perTexel.Y > 2);
            var onTexture = new Vector2(wide ? -.5f : 1, high ? .5f : -1);
            var onArea = new Vector2(wide ? 0 : perTexel.X, high ? 0 : perTexel.Y);
            var low = new Vector2(part.Min.X == 0 ? 1 : 0, part.Min.Y == 0 ? 1 : 0);
            var far = new Vector2(part.Max.X == 1 ? 1 : 0, part.Max.Y == 1 ? 1 : 0);
            texels = new Rect(texels.Min - onTexture * low, texels.Max + onTexture * far);
            area = new Rect(area.Min - onArea * low, area.Max + onArea * far);
        }

        Add(sprite.Texture, texels, area, place, color);
    }

    /// <summary>The bounds of a figure leave room for its leaps: many of its parts are off the screen.</summary>
    private bool IsInSight(scoped ReadOnlySpan<Corner> shape)
    {
        var (low, high) = (Vector2.PositiveInfinity, Vector2.NegativeInfinity);
        foreach (var corner in shape)
        {
            var pixel = Vector2.Transform(corner.Place, toPixels);
            (low, high) = (Vector2.MinNative(low, pixel), Vector2.MaxNative(high, pixel));
        }

        return new Rect(low, high).Overlaps(Seen);
    }

    /// <summary>Any convex shape. What the cuts leave of it is convex too: a fan of quads covers it.</summary>
    private void Add(Texture texture, scoped ReadOnlySpan<Corner> shape, Color color)
    {
        color *= Tint;
        if (color.A <= 0 || !IsInSight(shape))
            return;
        var rest = scissors.IsIdle ? shape : scissors.Cut(shape);
        for (int i = 1; i + 1 < rest.Length; i += 2)
        {
            ReadOnlySpan<Corner> piece = [rest[0], rest[i], rest[i + 1], rest[Math.Min(i + 2, rest.Length - 1)]];
            Batches.Add(texture, Look, piece, toPixels, color.ToSkia());
            for (int k = 0; k < piece.Length && !scissors.IsIdle; k++)
                Batches.FadeCorner(k, scissors.OpacityAt(piece[k].Place));
        }
    }
}
