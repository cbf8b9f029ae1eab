/*
 * Sets up video, a hidden window and its GL surface, in that order, since each needs the one
 * before. The canvas is fetched once and stays valid because the size never changes.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>
/// An off-screen GL canvas, for tools that measure or draw many frames. On Linux it needs no display.
/// </summary>
public sealed unsafe class HiddenSurface : IDisposable
{
    private readonly SDL_Window* window;
    private readonly GlSurface surface;

    public HiddenSurface(int width, int height)
    {
        // The driver is chosen when video starts, so the hint must come first.
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new SdlException("There is no display");
        GlSurface.AskForContext();
        window = SDL_CreateWindow(Window.Title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window == null)
            throw new SdlException("The window cannot be opened");
        surface = new GlSurface(window);
        Canvas = surface.CanvasOf(width, height);
    }

    public SKCanvas Canvas { get; }

    /// <inheritdoc cref="GlSurface.Finish"/>
    public void Finish() => surface.Finish();

    /// <summary>
    /// Runs backwards through the constructor: the GL context goes while its window still exists.
    /// </summary>
    public void Dispose()
    {
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
