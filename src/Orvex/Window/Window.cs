using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Orvex;

/// <summary>Shows a running engine in a window of the system and feeds it with what the player does there.</summary>
public sealed unsafe class Window : IDisposable
{
    private const int MousePointer = -1;

    /// <summary>Less isn't worth a collection.</summary>
    private const int BytesOfGarbage = 1 << 19;

    /// <summary>Seen until the first picture, between scenes, and where a growing window has none yet.</summary>
    private static readonly Color _ground = Color.Hex(0x0A1519);

    private readonly Engine _engine;
    private readonly SDL_Window* _window;
    private readonly IScreen _screen;
    private readonly SDL_Cursor* _hand;
    private readonly SDL_Cursor* _beam;
    private bool _isUncovered;
    private bool _isTyping;
    private Rect _caret;
    private long _allocatedBefore;
    private long _lastStep;

    public Window(Engine engine, string title, int width, int height)
    {
        _engine = engine;
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        // with two windows side by side, each turn begins with a click into the one behind
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // else a closed window would also end the application, and nobody could be asked first
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        // through XInput 2 the wheel's first notch is lost whenever the mouse comes in, and on remote desktops all of them while
        // another window has the keyboard; without it a touchscreen is a mouse
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No display to open a window on: {SDL_GetError()}");

        // where a window is measured in dots, it needs more of them the finer they are
        var scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        (width, height) = FitDesktop((int)(width * scale), (int)(height * scale), SDL_GetPrimaryDisplay(), 0, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (MemoryScreen.isFaster)
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        else
            _window = SDL_CreateWindow(title, width, height, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        _screen = (_window == null ? null : GlScreen.TryCreate(_window))!;
        if (_screen == null)
        {
            if (_window != null)
                SDL_DestroyWindow(_window);
            _window = SDL_CreateWindow(title, width, height, Flags);
            if (_window == null)
                throw new InvalidOperationException($"The window did not open: {SDL_GetError()}");
            _screen = new MemoryScreen(_window);
        }
        _hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        _beam = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT);
        SDL_SetWindowMinimumSize(_window, 640, 360);
        LeaveRoomForFrame(width, height);
        FitScreen();
        _screen.surface.Canvas.Clear(engine.renderer.background = _ground);
        _screen.Present();
        engine.renderer.savesWork = _screen is not GlScreen { isSoftware: false };
        engine.device = new SdlDevice(_window) { platform = SDL_GetPlatform() ?? "" };
        if (SdlAudioDriver.TryCreate() is { } audio)
            engine.audio.driver = audio;
    }

    /// <summary>What the last frame took, without the wait for the next one.</summary>
    public TimeSpan busyTime { get; private set; }

    /// <summary>Returns when the application ends.</summary>
    public void Run()
    {
        _lastStep = Stopwatch.GetTimestamp();
        using var self = new GCHandle<Window>(this);
        SDL_AddEventWatch(&StepWhileHeld, GCHandle<Window>.ToIntPtr(self));
        while (!_engine.isQuitting)
        {
            var start = Stopwatch.GetTimestamp();
            HandleEvents();
            var isStill = !Step();
            SyncTyping();
            SyncCursor();
            busyTime = Stopwatch.GetElapsedTime(start);
            if (isStill)
                CollectGarbage();
            var left = TimeSpan.FromSeconds(1.0 / _engine.frame.targetFrameRate) - Stopwatch.GetElapsedTime(start);
            if (left > TimeSpan.Zero)
                SDL_DelayNS((ulong)left.TotalNanoseconds);
        }
        SDL_RemoveEventWatch(&StepWhileHeld, GCHandle<Window>.ToIntPtr(self));
    }

    public void SetIcon(Sprite sprite)
    {
        const int Size = 128;
        using var bitmap = new SKBitmap(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using (var canvas = new SKCanvas(bitmap))
            sprite.Draw(canvas, new SKRect(0, 0, Size, Size));
        var icon = SDL_CreateSurfaceFrom(Size, Size, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_SetWindowIcon(_window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>Writes what the window shows to a PNG file.</summary>
    public void SavePicture(string path)
    {
        using var image = _screen.surface.Snapshot();
        using var data = image.Encode();
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    public void Dispose()
    {
        _engine.audio.driver.Dispose();
        _screen.Dispose();
        SDL_DestroyCursor(_hand);
        SDL_DestroyCursor(_beam);
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    /// <summary>The greatest size of this shape, up to the one asked for, that the desktop has room for.</summary>
    private static (int, int) FitDesktop(int width, int height, SDL_DisplayID display, int frameWidth, int frameHeight)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room))
            return (width, height);
        var scale = Math.Min((room.w - frameWidth) / (float)width, (room.h - frameHeight) / (float)height);
        return scale < 1 ? ((int)(width * scale), (int)(height * scale)) : (width, height);
    }

    /// <summary>Only an open window knows how thick its frame is.</summary>
    private void LeaveRoomForFrame(int width, int height)
    {
        int top, left, bottom, right;
        SDL_SyncWindow(_window);
        if (!SDL_GetWindowBordersSize(_window, &top, &left, &bottom, &right))
            return;
        var display = SDL_GetDisplayForWindow(_window);
        var size = FitDesktop(width, height, display, left + right, top + bottom);
        if (size == (width, height))
            return;
        SDL_SetWindowSize(_window, size.Item1, size.Item2);
        // SDL itself would put the picture in the middle, and the title bar above the screen's edge
        SDL_Rect room;
        SDL_GetDisplayUsableBounds(display, &room);
        SDL_SetWindowPosition(_window, room.x + (room.w + left - right - size.Item1) / 2, room.y + (room.h + top - bottom - size.Item2) / 2);
        SDL_SyncWindow(_window);
    }

    /// <summary>For as long as the player holds the window's frame, Windows keeps the game inside of its events, and asks for pictures there.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool StepWhileHeld(nint self, SDL_Event* e)
    {
        var isHeld = e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 != 0;
        if (isHeld && GCHandle<Window>.FromIntPtr(self).Target is { _engine.isQuitting: false } window)
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window._window, &width, &height);
            if (window._engine.screenSize != new Vector2(width, height))
                window.FitScreen();
            window.Step();
        }
        return true;
    }

    /// <returns>Whether the window shows something new, or may soon.</returns>
    private bool Step()
    {
        var now = Stopwatch.GetTimestamp();
        _engine.Step((float)Stopwatch.GetElapsedTime(_lastStep, now).TotalSeconds);
        _lastStep = now;
        return _engine.holdsPicture || Draw();
    }

    /// <returns>Whether the window shows something new.</returns>
    private bool Draw()
    {
        var isNew = _engine.renderer.Update(_screen.surface) || _isUncovered;
        if (isNew)
            _screen.Present();
        _isUncovered = false;
        return isNew;
    }

    /// <summary>Nobody notices while nothing moves. The runtime itself would choose a frame that makes much, such as the first of a screen.</summary>
    private void CollectGarbage()
    {
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        if (allocated - _allocatedBefore < BytesOfGarbage)
            return;
        GC.Collect(1);
        _allocatedBefore = allocated;
    }

    private void HandleEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Handle(e);
        int count;
        var areKeysDown = SDL_GetKeyboardState(&count);
        _engine.keyboard.isAnyKeyHeld = new ReadOnlySpan<byte>(areKeysDown, count).ContainsAnyExcept((byte)0);
    }

    private void Handle(in SDL_Event e)
    {
        var pointer = _engine.pointer;
        switch (e.Type)
        {
            // on a Mac this is Command-Q
            case SDL_EventType.SDL_EVENT_QUIT when !OperatingSystem.IsMacOS():
                _engine.Quit();
                break;
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                _engine.Close();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                FitScreen();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                _isUncovered = true;
                break;
            // behind a minimised window the game goes on; only a system that stops it pauses it
            case SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND:
                _engine.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                _engine.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                _engine.SetFocused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                _engine.SetFocused(false);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                pointer.Press(MousePointer, ToScreen(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                pointer.Release(MousePointer, ToScreen(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                pointer.Move(MousePointer, ToScreen(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                pointer.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                pointer.Wheel(ToScreen(e.wheel.mouse_x, e.wheel.mouse_y), new Vector2(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                pointer.Press((int)e.tfinger.fingerID, FingerToScreen(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                pointer.Move((int)e.tfinger.fingerID, FingerToScreen(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                pointer.Release((int)e.tfinger.fingerID, FingerToScreen(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED:
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_FORMAT_CHANGED:
                _engine.Guard(static audio => audio.RaiseChanged(), _engine.audio);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                _engine.keyboard.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when ToKey(e.key) is { } key:
                _engine.keyboard.Press(new KeyPress(key, (e.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0));
                break;
        }
    }

    private static Key? ToKey(in SDL_KeyboardEvent press)
    {
        var isCommand = (press.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        return press.key switch
        {
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_UP => Key.Up,
            SDL_Keycode.SDLK_DOWN => Key.Down,
            SDL_Keycode.SDLK_HOME => isCommand ? Key.TextStart : Key.Home,
            SDL_Keycode.SDLK_END => isCommand ? Key.TextEnd : Key.End,
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_DELETE => Key.Delete,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
            SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK when !press.repeat => Key.Escape,
            SDL_Keycode.SDLK_TAB => Key.Tab,
            SDL_Keycode.SDLK_A when isCommand => Key.SelectAll,
            SDL_Keycode.SDLK_C when isCommand => Key.Copy,
            SDL_Keycode.SDLK_X when isCommand => Key.Cut,
            SDL_Keycode.SDLK_V when isCommand => Key.Paste,
            _ => null,
        };
    }

    private void SyncCursor()
    {
        var cursor = _engine.pointer switch
        {
            { isOverInput: true } => _beam,
            { hovered: not null } or { isOverGrip: true } => _hand,
            _ => SDL_GetDefaultCursor(),
        };
        if (cursor != SDL_GetCursor())
            SDL_SetCursor(cursor);
    }

    private void SyncTyping()
    {
        PlaceInputMethod();
        var isWanted = _engine.keyboard.listener != null;
        if (isWanted == _isTyping)
            return;
        _isTyping = isWanted;
        if (isWanted)
            SDL_StartTextInput(_window);
        else
            SDL_StopTextInput(_window);
    }

    /// <summary>Japanese and Korean are written with a list of what may be meant; the system shows it beside the caret.</summary>
    private void PlaceInputMethod()
    {
        if ((_engine.keyboard.listener as TextInput)?.caret?.rect.worldRect is not { } caret || caret == _caret)
            return;
        _caret = caret;
        var density = SDL_GetWindowPixelDensity(_window);
        var area = new SDL_Rect
        {
            x = (int)(caret.min.X / density),
            y = (int)((_engine.screenSize.Y - caret.max.Y) / density),
            w = (int)(caret.width / density),
            h = (int)(caret.height / density),
        };
        SDL_SetTextInputArea(_window, &area, 0);
    }

    private Vector2 FingerToScreen(in SDL_TouchFingerEvent finger)
        => new Vector2(finger.x, 1 - finger.y) * _engine.screenSize;

    /// <summary>The window counts in points from its top left corner, the engine in pixels from the bottom left one.</summary>
    private Vector2 ToScreen(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        return new Vector2(x * density, _engine.screenSize.Y - y * density);
    }

    private void FitScreen()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));
        _screen.Resize(width, height);
        _engine.SetScreenSize(new Vector2(width, height));
        _engine.renderer.Invalidate();
    }
}
