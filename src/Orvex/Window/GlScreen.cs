using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvex;

/// <summary>
/// Draws with OpenGL into a texture that outlives the frame, and copies it to the window; where the window's own picture
/// outlives the frame, it draws straight into that.
/// </summary>
internal sealed unsafe class GlScreen : IScreen
{
    private const uint Rgba8 = 0x8058;
    private const uint RendererName = 0x1F01;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _gl;
    private readonly GRContext _context;
    private readonly SKPaint _copy = new() { BlendMode = SKBlendMode.Src };
    private GRBackendRenderTarget? _target;
    private SKSurface? _back;

    public SKSurface surface { get; private set; } = null!;

    /// <summary>There is no graphics card: Mesa draws on the processor.</summary>
    public bool isSoftware { get; } = GetRendererName().StartsWith("llvmpipe");

    /// <summary>Graphics cards swap two pictures. Mesa's software OpenGL on X11 has one, and copies it to the screen.</summary>
    private bool keepsPicture => isSoftware && SDL_GetCurrentVideoDriver() == "x11";

    private GlScreen(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        _window = window;
        _gl = gl;
        _context = context;
    }

    public static GlScreen? TryCreate(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null)
            return null;
        SDL_GL_SetSwapInterval(1);

        // Asked for an EGL function on a GLX context, the driver answers with a pointer that crashes when called.
        using var functions = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        var context = functions == null ? null : GRContext.CreateGl(functions);
        if (context != null)
            return new GlScreen(window, gl, context);
        SDL_GL_DestroyContext(gl);
        return null;
    }

    public void Resize(int width, int height)
    {
        DisposeSurfaces();
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        _back = SKSurface.Create(_context, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        surface = keepsPicture ? _back
            : SKSurface.Create(_context, false, new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }

    public void Present()
    {
        if (surface != _back)
            surface.Draw(_back!.Canvas, 0, 0, _copy);
        _context.Flush();
        _context.Submit();
        SDL_GL_SwapWindow(_window);
    }

    private static string GetRendererName()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        return Marshal.PtrToStringUTF8((nint)getString(RendererName)) ?? "";
    }

    private void DisposeSurfaces()
    {
        surface?.Dispose();
        _back?.Dispose();
        _target?.Dispose();
    }

    public void Dispose()
    {
        DisposeSurfaces();
        _copy.Dispose();
        _context.Dispose();
        SDL_GL_DestroyContext(_gl);
    }
}
