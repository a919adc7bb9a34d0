using System.Diagnostics;
using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvex;

/// A window of the system with a picture in it.
public sealed unsafe class Window : IDisposable
{
    private const int FramesPerSecond = 60;

    private readonly SDL_Window* _window;
    private readonly IScreen _screen;
    private bool _closing;

    public Window(string title, int width = 1600, int height = 900)
    {
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No display to open a window on: {SDL_GetError()}");

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        _window = SDL_CreateWindow(title, width, height, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        _screen = _window == null ? null! : GlScreen.TryCreate(_window, verticalSync: true)!;
        if (_screen == null)
        {
            if (_window != null)
                SDL_DestroyWindow(_window);
            _window = SDL_CreateWindow(title, width, height, Flags);
            if (_window == null)
                throw new InvalidOperationException($"The window did not open: {SDL_GetError()}");
            _screen = new MemoryScreen(_window);
        }
        SDL_SetWindowMinimumSize(_window, 640, 360);
        FitScreen();
    }

    public Vector2 size { get; private set; }

    public void Run(Action<SKCanvas, Vector2> draw)
    {
        while (true)
        {
            var start = Stopwatch.GetTimestamp();
            HandleEvents();
            if (_closing)
                return;
            draw(_screen.surface.Canvas, size);
            _screen.Present();
            var left = TimeSpan.FromSeconds(1.0 / FramesPerSecond) - Stopwatch.GetElapsedTime(start);
            if (left > TimeSpan.Zero)
                SDL_DelayNS((ulong)left.TotalNanoseconds);
        }
    }

    public void Close() => _closing = true;

    public void Dispose()
    {
        _screen.Dispose();
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private void HandleEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    Close();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    FitScreen();
                    break;
            }
        }
    }

    private void FitScreen()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        size = new Vector2(Math.Max(width, 1), Math.Max(height, 1));
        _screen.Resize((int)size.X, (int)size.Y);
    }
}
