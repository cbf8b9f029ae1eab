using Kelvory.Engine.Content;
using Kelvory.Engine.Time;
using SkiaSharp;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>
/// The pixels behind sprites and glyphs. They are loaded when first drawn and let go after a while without use. On a
/// GPU the pixels of a file exist once, as the texture.
/// </summary>
internal partial class Texture
{
    /// <summary>The level that holds all sizes; 0, 1 and 2 are the full, half and quarter size for the CPU.</summary>
    public const int OnGpu = 3;

    /// <summary>
    /// A file is released soon after the window that showed it; glyph pages are small and are reused.
    /// </summary>
    private const double FileKeptSeconds = 3, OtherKeptSeconds = 120;

    private static readonly List<Texture> Loaded = [];
    private static bool wereReleased;

    private readonly SKShader?[] shaders = new SKShader?[OnGpu + 1];
    private readonly string? address;
    private readonly SKImage? given;
    private double lastUse;
    private bool isBroken;

    /// <summary>It is as wide as the screen. Building its mipmaps would delay the window that shows it.</summary>
    private bool isBackdrop;

    public Texture(string address) => this.address = address;

    public Texture(SKImage image) => given = image;

    protected Texture()
    {
    }

    public static SKImage White { get; } = Squares(1, SKColors.White, SKColors.White);

    public static SKImage Chequers { get; } = Squares(64, SKColors.Magenta, SKColors.Black);

    /// <summary>Of its file; null if it was made in memory.</summary>
    public string? Address => address;

    /// <summary>Whether it is ever drawn much smaller than it is.</summary>
    protected virtual bool Shrinks => !isBackdrop;

    public static void ReleaseUnused()
    {
        for (int i = Loaded.Count - 1; i >= 0; i--)
        {
            double kept = Loaded[i].address != null ? FileKeptSeconds : OtherKeptSeconds;
            if (Clocks.RealNow - Loaded[i].lastUse > kept && !Held.Contains(Loaded[i]))
                Loaded[i].Release();
        }
    }

    /// <summary>After a frame: frees the released textures that the GPU has kept for reuse.</summary>
    public static void GiveBackMemory(SKCanvas canvas)
    {
        if (!wereReleased || canvas.Context is not GRContext gpu)
            return;
        wereReleased = false;
        gpu.PurgeUnlockedResources(scratchResourcesOnly: true);
    }

    public bool IsLoaded(int level) => shaders[level] != null;

    public SKShader Shader(int level)
    {
        lastUse = Clocks.RealNow;
        return shaders[level] ??= MakeShader(level);
    }

    /// <summary>Releases the pixels; the next use loads them again.</summary>
    public void Release()
    {
        if (!Loaded.Remove(this))
            return;
        foreach (var shader in shaders)
            shader?.Dispose();
        Array.Clear(shaders);
        wereReleased = true;
    }

    /// <summary>A new image of its pixels; null if they cannot be read.</summary>
    protected virtual SKImage? Load() =>
        Assets.Exists(address!) ? SKImage.FromEncodedData(Assets.PathOf(address!)) : null;

    private static SKImage Squares(int size, SKColor one, SKColor other)
    {
        using var bitmap = new SKBitmap(size, size);
        bitmap.Pixels =
            [.. Enumerable.Range(0, size * size).Select(i => (i % size / 16 + i / size / 16) % 2 == 0 ? one : other)];
        return SKImage.FromBitmap(bitmap);
    }

    private static SKShader Unpacked(SKImage image, int level)
    {
        var (width, height) = (Math.Max(1, image.Width >> level), Math.Max(1, image.Height >> level));
        var format = image.IsAlphaOnly ? SKColorType.Alpha8 : SKImageInfo.PlatformColorType;
        using var bitmap = new SKBitmap(width, height, format, SKAlphaType.Premul);
        using var pixels = bitmap.PeekPixels();
        var halving = new SKSamplingOptions(SKFilterMode.Linear, level > 1 ? SKMipmapMode.Linear : SKMipmapMode.None);
        image.ScalePixels(pixels, halving, SKImageCachingHint.Disallow);
        bitmap.SetImmutable();
        return bitmap.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale((float)image.Width / width, (float)image.Height / height));
    }

    private SKShader MakeShader(int level)
    {
        if (!Loaded.Contains(this))
            Loaded.Add(this);
        using var loaded = given != null ? null : level == OnGpu && address != null && gpu != null ? Upload() : Load();
        if ((given ?? loaded) is not { } image)
        {
            if (!isBroken)
                Log.Error($"The picture {address} cannot be read.");
            isBroken = true;
            return Chequers.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
        }

        // The nearest mipmap, not a blend of two: software drawing is a quarter faster and looks the same.
        return level == OnGpu
            ? image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
                new SKSamplingOptions(SKFilterMode.Linear, Shrinks ? SKMipmapMode.Nearest : SKMipmapMode.None))
            : Unpacked(image, level);
    }
}
