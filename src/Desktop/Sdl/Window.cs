using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>
/// The game's window. The player may give it any proportions: a backdrop fills what the picture leaves. It is hidden
/// until <see cref="Show"/>.
/// </summary>
internal sealed unsafe class Window : IDisposable
{
    public const string Title = "Kelvory";

    private readonly GlSurface surface;
    private readonly Backdrop backdrop = new();

    public Window((int Width, int Height)? size)
    {
        SDL_SetAppMetadata(Title, Engine.Application.Version, "com.quellbrook.kelvory");
        // The click that brings the window to the front counts, and input fields show unfinished text themselves.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new SdlException("启动_没有显示器");
        GlSurface.AskForContext();
        var (width, height) = FittingSize(size);
        Handle = SDL_CreateWindow(Title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (Handle == null)
            throw new SdlException("启动_窗口打不开");
        SDL_SetWindowMinimumSize(Handle, 270, 480);
        SetIcon();
        surface = new GlSurface(Handle);
    }

    public SDL_Window* Handle { get; }

    public Letterbox Letterbox
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Handle, &width, &height);
            return new Letterbox(new Vector2(Math.Max(1, width), Math.Max(1, height)));
        }
    }

    /// <summary>Pixels for each point, the measure in which the system names places in the window.</summary>
    public float Density => SDL_GetWindowPixelDensity(Handle);

    public bool IsMinimised => Is(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    public Attention Attention =>
        IsMinimised || Is(SDL_WindowFlags.SDL_WINDOW_OCCLUDED | SDL_WindowFlags.SDL_WINDOW_HIDDEN) ? Attention.Unseen
        : Is(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS | SDL_WindowFlags.SDL_WINDOW_MOUSE_FOCUS) ? Attention.Watched
        : Attention.Background;

    public bool IsFullScreen
    {
        get => Is(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set => SDL_SetWindowFullscreen(Handle, value);
    }

    /// <summary>Draws the scene; <see cref="Present"/> shows it.</summary>
    public void Draw()
    {
        var box = Letterbox;
        var canvas = surface.CanvasOf((int)box.Window.X, (int)box.Window.Y);
        backdrop.Draw(canvas, box);
        canvas.Save();
        canvas.ClipRect(SKRect.Create(box.Corner.X, box.Corner.Y, box.Size.X, box.Size.Y));
        Screen.Draw(canvas);
        canvas.Restore();
        surface.Flush();
    }

    public void Present() => surface.Present();

    /// <summary>Opens the window with what has been drawn.</summary>
    public void Show()
    {
        surface.Finish();
        SDL_ShowWindow(Handle);
        Present();
    }

    public void Hide() => SDL_HideWindow(Handle);

    /// <summary>Brings the window up from behind others, or from the task bar.</summary>
    public void Raise()
    {
        if (IsMinimised)
            SDL_RestoreWindow(Handle);
        SDL_RaiseWindow(Handle);
    }

    public void Dispose()
    {
        backdrop.Dispose();
        surface.Dispose();
        SDL_DestroyWindow(Handle);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>
    /// The wanted size, shrunk if the desktop has no room for it; by default the picture at nine tenths of its height.
    /// </summary>
    private static (int Width, int Height) FittingSize((int Width, int Height)? wanted)
    {
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &free))
            return wanted ?? (540, 960);
        if (wanted is var (width, height))
        {
            float share = Math.Min(1, Math.Min((float)free.w / width, (float)free.h / height));
            return ((int)(width * share), (int)(height * share));
        }

        int fitting = free.h * 9 / 10 / 16 * 16;
        return ((int)MathF.Round(fitting * Screen.Size.X / Screen.Size.Y), fitting);
    }

    // Not HasFlag, which leaves garbage in a debug build.
    private bool Is(SDL_WindowFlags state) => (SDL_GetWindowFlags(Handle) & state) != 0;

    private void SetIcon()
    {
        if (Assets.ReadBytes("pictures/window_icon.png") is not { } file || SKBitmap.DecodeBounds(file).IsEmpty)
            return;
        var info = SKBitmap.DecodeBounds(file).WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul);
        using var picture = SKBitmap.Decode(file, info);
        var icon = SDL_CreateSurfaceFrom(info.Width, info.Height, SDL_PIXELFORMAT_RGBA32, picture.GetPixels(),
            picture.RowBytes);
        SDL_SetWindowIcon(Handle, icon);
        SDL_DestroySurface(icon);
    }
}
