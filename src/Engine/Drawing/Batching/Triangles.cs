using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>
/// Hands quads to a canvas. SkiaSharp's own DrawVertices takes only whole arrays and leaves garbage at every call, so
/// this calls the three functions of its native library that stand behind it.
/// </summary>
internal static class Triangles
{
    /// <summary>Corners are counted in 16 bits.</summary>
    public const int MostQuads = 16000;

    private const string Library = "libSkiaSharp";

    private static readonly int[] OfOneQuad = [0, 1, 2, 0, 2, 3];

    private static readonly ushort[] Indices =
        [.. Enumerable.Range(0, MostQuads * 6).Select(i => (ushort)(i / 6 * 4 + OfOneQuad[i % 6]))];

    /// <summary>Draws quads of four corners each with the paint's shader.</summary>
    public static void Draw(SKCanvas canvas, ReadOnlySpan<Vector2> places, ReadOnlySpan<Vector2> texels,
        ReadOnlySpan<uint> colors, SKBlendMode tint, SKPaint paint)
    {
        nint vertices = Make(SKVertexMode.Triangles, places.Length, in places[0], in texels[0], in colors[0],
            places.Length / 4 * 6, in Indices[0]);
        Draw(canvas.Handle, vertices, tint, paint.Handle);
        Release(vertices);
        GC.KeepAlive(canvas);
    }

    [DllImport(Library, EntryPoint = "sk_vertices_make_copy", CallingConvention = CallingConvention.Cdecl)]
    private static extern nint Make(SKVertexMode mode, int corners, in Vector2 places, in Vector2 texels,
        in uint colors, int indexCount, in ushort indices);

    [DllImport(Library, EntryPoint = "sk_canvas_draw_vertices", CallingConvention = CallingConvention.Cdecl)]
    private static extern void Draw(nint canvas, nint vertices, SKBlendMode tint, nint paint);

    [DllImport(Library, EntryPoint = "sk_vertices_unref", CallingConvention = CallingConvention.Cdecl)]
    private static extern void Release(nint vertices);
}
