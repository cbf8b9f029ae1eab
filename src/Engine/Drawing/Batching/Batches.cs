/*
 * Records drawing as a list of steps and replays it in the same order. Begin empties the lists,
 * the calls that follow append to them, and Submit walks the steps once. Corners lie in shared
 * lists, and a step only refers to a range of them, so successive quads that look alike become one
 * draw call. Any other step in between ends that run, which keeps clips and layers around the
 * right quads.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>
/// Collects the quads and clips of one frame, in pixels, and submits them to the canvas at its end. By then all new
/// glyphs are on their page, so that no texture is uploaded twice.
/// </summary>
internal sealed class Batches
{
    /// <summary>
    /// Runs parallel to texels and colors: one index means the same corner in all three, so they
    /// must grow and be cleared together.
    /// </summary>
    private readonly List<Vector2> places = [];
    private readonly List<Vector2> texels = [];
    private readonly List<uint> colors = [];
    private readonly List<Step> steps = [];
    private readonly List<Cut> clips = [];
    private bool onGpu;

    private enum Kind
    {
        Quads,
        Save,
        Clip,
        Layer,
        Fade,
        Restore,
    }

    /// <summary>Counts the frames begun.</summary>
    public static int Picture { get; private set; }

    public int Count { get; private set; }

    /// <summary>
    /// Relies on every quad having been added with exactly four corners, as do Draw and FadeCorner.
    /// </summary>
    public int Quads => places.Count / 4;

    public void Begin(SKCanvas canvas)
    {
        Picture++;
        onGpu = canvas.Context != null;
        Count = 0;
        places.Clear();
        texels.Clear();
        colors.Clear();
        steps.Clear();
        clips.Clear();
        if (canvas.Context is GRContext gpu)
            Texture.LoadHeld(gpu);
    }

    public void Add(Texture texture, Look look, ReadOnlySpan<Corner> quad, in Matrix3x2 toPixels, SKColor color)
    {
        int first = places.Count;
        foreach (var corner in quad)
        {
            places.Add(Vector2.Transform(corner.Place, toPixels));
            texels.Add(corner.Texel);
            colors.Add((uint)color);
        }

        // Reads the corners just added, so it must come after the loop. On a GPU the level is the
        // same for all quads and never splits a batch.
        int level = onGpu ? Texture.OnGpu : LevelOf(first);
        // Both looks get the same paint and tint, so treating them as one lets their quads share a
        // batch.
        if (look == Look.Flow)
            look = Look.Normal;
        if (steps.Count > 0)
        {
            ref var last = ref CollectionsMarshal.AsSpan(steps)[^1];
            // Steps of other kinds have no texture, so they never match and a quad cannot slip in
            // front of a clip or restore.
            if (last.Texture == texture && last.Look == look && last.Level == level && last.Quads < Triangles.MostQuads)
            {
                last.Quads++;
                return;
            }
        }

        steps.Add(new Step
        {
            Kind = Kind.Quads,
            Texture = texture,
            Look = look,
            Level = level,
            First = first,
            Quads = 1,
        });
        Count++;
    }

    /// <summary>Multiplies the opacity of a corner of the last quad.</summary>
    public void FadeCorner(int corner, float share)
    {
        // Corner 0 is the fourth from the end and corner 3 the last, so this must run before the
        // next quad is added. An alpha of 255 with a share of .5 becomes 128.
        SKColor color = colors[^(4 - corner)];
        colors[^(4 - corner)] = (uint)color.WithAlpha((byte)(color.Alpha * share + .5f));
    }

    public void Save() => steps.Add(new Step { Kind = Kind.Save });

    /// <summary>Until the restore, draws only inside the rectangle, or only outside.</summary>
    public void Clip(Rect area, in Matrix3x2 toPixels, bool outside, float radius = 0)
    {
        steps.Add(new Step { Kind = Kind.Clip, First = clips.Count });
        clips.Add(new Cut(new SKRect(area.Min.X, area.Min.Y, area.Max.X, area.Max.Y), radius,
            new SKMatrix(toPixels.M11, toPixels.M21, toPixels.M31, toPixels.M12, toPixels.M22, toPixels.M32, 0, 0, 1),
            outside ? SKClipOperation.Difference : SKClipOperation.Intersect));
    }

    /// <summary>Until the restore, draws into a transparent layer, which is then composited with the paint.</summary>
    public void BeginLayer(SKPaint? paint = null) => steps.Add(new Step { Kind = Kind.Layer, Paint = paint });

    /// <summary>A layer that is composited with this opacity.</summary>
    public void BeginFade(float opacity) => steps.Add(new Step { Kind = Kind.Fade, Opacity = opacity });

    public void Restore() => steps.Add(new Step { Kind = Kind.Restore });

    public void Submit(SKCanvas canvas)
    {
        int saved = canvas.Save();
        // The corners are already in pixels, so the canvas must not transform them again.
        canvas.ResetMatrix();
        foreach (ref var step in CollectionsMarshal.AsSpan(steps))
        {
            switch (step.Kind)
            {
                case Kind.Quads:
                    Draw(canvas, step);
                    break;
                case Kind.Save:
                    canvas.Save();
                    break;
                case Kind.Clip:
                    Clip(canvas, clips[step.First]);
                    break;
                case Kind.Layer:
                    canvas.SaveLayer(step.Paint);
                    break;
                case Kind.Fade:
                    // The fading paint is shared and changes with each call, so the step keeps the
                    // opacity and the paint is set only here.
                    canvas.SaveLayer(Paints.Fade(step.Opacity));
                    break;
                case Kind.Restore:
                    canvas.Restore();
                    break;
            }
        }

        // Also undoes any saves and layers that were left open.
        canvas.RestoreToCount(saved);
    }

    private static void Clip(SKCanvas canvas, in Cut clip)
    {
        canvas.Concat(clip.Place);
        if (clip.Radius > 0)
        {
            using var rounded = new SKRoundRect(clip.Area, clip.Radius);
            canvas.ClipRoundRect(rounded, clip.Side, antialias: true);
        }
        else
        {
            canvas.ClipRect(clip.Area, clip.Side);
        }

        // The clip stays in force without its matrix, and the quads after it need the identity
        // again.
        canvas.ResetMatrix();
    }

    private void Draw(SKCanvas canvas, in Step step)
    {
        var paint = Paints.For(step.Look);
        // With First 8 and three quads this is 8..20.
        var corners = step.First..(step.First + step.Quads * 4);
        paint.Shader = step.Texture!.Shader(step.Level);
        Triangles.Draw(canvas, CollectionsMarshal.AsSpan(places)[corners], CollectionsMarshal.AsSpan(texels)[corners],
            CollectionsMarshal.AsSpan(colors)[corners], Paints.TintFor(step.Look), paint);
    }

    /// <summary>How often to halve the texture for a quad. A GPU chooses that itself; a CPU surface does not.</summary>
    private int LevelOf(int first)
    {
        // The less shrunk of two adjacent edges decides: 600 texels on 100 pixels and 300 on 100
        // give 3, hence level 1. An edge of no length in both gives NaN, which fails both
        // comparisons and leaves level 0.
        float shrunk = Math.Min(Shrunk(first, first + 1), Shrunk(first + 1, first + 2));
        return shrunk > 5.6f ? 2 : shrunk > 2.1f ? 1 : 0;

        float Shrunk(int from, int to) =>
            Vector2.Distance(texels[from], texels[to]) / Vector2.Distance(places[from], places[to]);
    }

    private readonly record struct Cut(SKRect Area, float Radius, SKMatrix Place, SKClipOperation Side);

    private struct Step
    {
        public Kind Kind;
        public Texture? Texture;
        public SKPaint? Paint;
        public float Opacity;
        public Look Look;
        public int Level;
        /// <summary>
        /// An index into the corner lists for quads, but into clips for a clip.
        /// </summary>
        public int First;
        public int Quads;
    }
}
