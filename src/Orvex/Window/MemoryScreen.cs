using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvex;

/// <summary>Draws on the processor, straight into the memory that SDL shows in the window.</summary>
internal sealed unsafe class MemoryScreen(SDL_Window* window) : IScreen
{
    private static readonly string[] _graphicsCards = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    /// <summary>
    /// Without a graphics card OpenGL is drawn by the processor too, at three times the cost. Mesa's own switch still asks for that.
    /// </summary>
    public static bool isFaster => OperatingSystem.IsLinux() && SDL_GetCurrentVideoDriver() == "x11"
        && SDL_GetDesktopDisplayMode(SDL_GetPrimaryDisplay())->format == SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888
        && !_graphicsCards.Any(Path.Exists) && Environment.GetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE") == null;

    public SKSurface surface { get; private set; } = null!;

    public void Resize(int width, int height)
    {
        surface?.Dispose();
        var pixels = SDL_GetWindowSurface(window);
        if (pixels == null)
            throw new InvalidOperationException($"The window has no picture to draw on: {SDL_GetError()}");
        surface = SKSurface.Create(new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Premul), pixels->pixels, pixels->pitch);
    }

    public void Present() => SDL_UpdateWindowSurface(window);

    public void Dispose() => surface?.Dispose();
}
