using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>The GL context of a window, and the canvas that draws into it.</summary>
internal sealed unsafe class GlSurface : IDisposable
{
    private const int StencilBits = 8;
    private const uint Rgba8 = 0x8058;

    /// <summary>Room for all pages of an era, so that none is uploaded twice.</summary>
    private const long TextureBytes = 384L << 20;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* gl;
    private readonly GRGlInterface functions;
    private readonly GRContext context;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    public GlSurface(SDL_Window* window)
    {
        this.window = window;
        gl = SDL_GL_CreateContext(window);
        if (gl == null)
            throw new SdlException("启动_显卡太旧");
        // Virtual displays refuse this; the pacer limits the frame rate anyway.
        SDL_GL_SetSwapInterval(1);
        // On Linux the addresses given for "egl" names point at nothing, and calling them ends the process.
        functions = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        context = GRContext.CreateGl(functions) ?? throw new SdlException("启动_显卡太旧");
        context.SetResourceCacheLimit(TextureBytes);
    }

    /// <summary>To be called before the window is made.</summary>
    public static void AskForContext()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }

    /// <summary>The canvas for the next frame, made again when the window's size has changed.</summary>
    public SKCanvas CanvasOf(int width, int height)
    {
        if (surface == null || target!.Width != width || target.Height != height)
        {
            DropSurface();
            target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }

        return surface.Canvas;
    }

    /// <summary>Sends what was drawn to the graphics card.</summary>
    public void Flush() => context.Flush();

    /// <summary>Returns when all that was drawn has reached the pixels.</summary>
    public void Finish() => context.Flush(submit: true, synchronous: true);

    public void Present() => SDL_GL_SwapWindow(window);

    /// <summary>In this order and on the drawing thread: left to the collector, these crash the process.</summary>
    public void Dispose()
    {
        DropSurface();
        context.AbandonContext(releaseResources: true);
        context.Dispose();
        functions.Dispose();
        SDL_GL_DestroyContext(gl);
    }

    private void DropSurface()
    {
        surface?.Dispose();
        target?.Dispose();
    }
}
