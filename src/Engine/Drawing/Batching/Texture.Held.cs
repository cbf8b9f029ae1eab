using Kelvory.Engine.Content;
using Kelvory.Engine.Time;
using SkiaSharp;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>Loading ahead: files are unpacked side by side on other threads, while the frames go on.</summary>
internal partial class Texture
{
    private static GRContext? gpu;

    private Task<SKImage?>? unpacking;

    /// <summary>The textures that are loaded ahead of their use and kept.</summary>
    private static List<Texture> Held { get; } = [];

    /// <summary>Before each frame on a GPU: starts decoding new textures, and uploads one that is ready.</summary>
    public static void LoadHeld(GRContext context)
    {
        // What was uploaded to one context is of no use to another.
        while (gpu != context && Loaded.Count > 0)
            Loaded[^1].Release();
        gpu = context;

        // Pages that replace others are decoded one by one as they are drawn, because memory use peaks now.
        if (wereReleased)
            return;

        Texture? ready = null;
        foreach (var texture in Held)
        {
            if (!texture.IsLoaded(OnGpu) && (texture.unpacking ??= Task.Run(texture.Unpack)).IsCompleted)
                ready ??= texture;
        }

        ready?.Shader(OnGpu);
    }

    /// <summary>Loads it ahead and keeps it while the life lasts.</summary>
    public void Hold(Life life)
    {
        Held.Add(this);
        life.OnEnd(LetGo);
    }

    private void LetGo()
    {
        Held.Remove(this);
        if (Held.Contains(this))
            return;
        // Pixels that were never uploaded, as in a minimised game, would stay permanently: 64 MB a page.
        unpacking?.ContinueWith(static unpacked => unpacked.Result?.Dispose(), TaskScheduler.Default);
        unpacking = null;
    }

    private SKImage? Unpack()
    {
        // By the codec, straight into the bitmap: reading from an image of the file holds all pixels twice.
        using var codec = address != null && Assets.Exists(address) ? SKCodec.Create(Assets.PathOf(address)) : null;
        if (codec == null)
            return null;
        using var bitmap = new SKBitmap(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success)
            return null;
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Waits for the pixels if they are needed early. Afterwards they exist only as the texture.</summary>
    private SKImage? Upload()
    {
        using var pixels = unpacking != null ? unpacking.Result : Unpack();
        unpacking = null;
        isBackdrop = pixels?.Width == (int)Screen.Width;
        return pixels?.ToTextureImage(gpu, mipmapped: Shrinks);
    }
}
