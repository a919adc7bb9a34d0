using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>One running engine. It needs no window: a test steps it by hand.</summary>
public sealed class Engine
{
    [ThreadStatic]
    private static Engine? _current;

    private readonly ManualClock? _manualClock;
    private readonly List<object> _doomed = [];
    private readonly Stack<List<Component>> _spareLists = new();
    private int _lastId;
    private bool _isBackComing;
    private int _heldFrames;
    private bool _hasQuit;

    // lets Skia use the processor's widest instructions: it paints three times as fast
    static Engine() => SKGraphics.Init();

    /// <summary>Becomes the current engine of its thread. Without a clock its time moves with its steps alone.</summary>
    public Engine(TimeProvider? clock = null, int seed = 1)
    {
        _current = this;
        _manualClock = clock == null ? new ManualClock() : null;
        frame = new Frame(clock ?? _manualClock!);
        scenes = new Scenes(this);
        pointer = new Pointer(this);
        random = new RandomNumbers(new Random(seed));
        keyboard = new Keyboard(this);
        procedures = new ProcedureList(this);
        renderer = new Renderer(this);
    }

    public static Engine current
        => _current ?? throw new InvalidOperationException("No engine runs on this thread");

    /// <summary>The current engine where there may be none.</summary>
    public static Engine? running => _current;

    public Frame frame { get; }
    public Log log { get; } = new();
    public Scenes scenes { get; }
    public Renderer renderer { get; }
    public Pointer pointer { get; }
    public Keyboard keyboard { get; }

    /// <summary>True for the one frame in which the back key went down, unless a <see cref="BackKeyButton"/> took it.</summary>
    public bool isBackPressed { get; private set; }

    /// <summary>The window leaves this frame out.</summary>
    public bool holdsPicture => _heldFrames > 0;

    /// <summary>The game is worked on, not played: what only its makers need is shown too.</summary>
    public bool isEditor { get; init; }

    /// <summary>The application ends after this frame.</summary>
    public bool isQuitting { get; private set; }

    public int exitCode { get; private set; }

    /// <summary>In pixels; the window keeps it up to date.</summary>
    public Vector2 screenSize { get; private set; } = new(1920, 1080);

    /// <summary>Pixels to a unit of the interface.</summary>
    public float density => Math.Min(screenSize.X / Canvas.ReferenceSize.X, screenSize.Y / Canvas.ReferenceSize.Y);

    /// <summary>Canvases that are on, lowest sort order first.</summary>
    public IReadOnlyList<Canvas> canvases => canvasList;

    public Camera? mainCamera => cameraList.Count > 0 ? cameraList[0] : null;

    public Layout layout { get; } = new();
    public Resources resources { get; } = new();
    public TextAssets textAssets { get; } = new();
    public AudioOutput audio { get; } = new();
    public Device device { get; set; } = new();
    public RandomNumbers random { get; set; }

    internal List<CloseGuard> closeGuards { get; } = [];
    internal List<Canvas> canvasList { get; } = [];
    internal List<Camera> cameraList { get; } = [];
    internal List<SceneGraphic> sceneGraphics { get; } = [];
    internal ProcedureList procedures { get; }
    internal List<KelvoBehavior> starting { get; } = [];
    internal BehaviorList updates { get; } = new();
    internal BehaviorList posing { get; } = new();
    internal BehaviorList lateUpdates { get; } = new();
    internal BehaviorList applicationListeners { get; } = new();

    /// <summary>Runs one whole frame but for the drawing.</summary>
    public void Step(float unscaledDelta = 1 / 60f)
    {
        _current = this;
        _manualClock?.Advance(unscaledDelta);
        frame.Advance(unscaledDelta);
        _heldFrames = Math.Max(_heldFrames - 1, 0);
        isBackPressed = _isBackComing && !pointer.ClickBackButton();
        _isBackComing = false;
        pointer.Process();
        RunStarts();
        updates.Run(this, static (behavior, _) => behavior.Update(), 0);
        procedures.Run();
        posing.Run(this, static (behavior, _) => behavior.Pose(), 0);
        RunStarts();
        lateUpdates.Run(this, static (behavior, _) => behavior.LateUpdate(), 0);
        audio.Update(frame.unscaledDeltaTime);
        layout.Update();
        pointer.LightButton();
        BuryDoomed();
        scenes.ProcessRequests();
        if (!isQuitting || _hasQuit)
            return;
        _hasQuit = true;
        applicationListeners.Run(this, static (behavior, _) => behavior.Quit(), 0);
    }

    /// <summary>The player closes the window.</summary>
    public void Close()
    {
        var isAsking = false;
        if (closeGuards is [.., var last])
            Guard(guard => isAsking = guard.ask(), last);
        if (!isAsking)
            Quit();
    }

    /// <summary>The first exit code counts.</summary>
    public void Quit(int exitCode = 0)
    {
        if (isQuitting)
            return;
        isQuitting = true;
        this.exitCode = exitCode;
    }

    /// <summary>The back key went down; the next frame sees it.</summary>
    public void PressBack() => _isBackComing = true;

    /// <summary>Keeps the last picture in the window for so many frames, this one first.</summary>
    public void HoldPicture(int frames) => (_heldFrames, renderer.isOutdated) = (Math.Max(_heldFrames, frames), true);

    /// <summary>Draws the frame as it stands.</summary>
    public void Render(SKCanvas canvas, int width, int height) => renderer.Draw(canvas, width, height);

    public void SetScreenSize(Vector2 pixels)
    {
        if (screenSize == pixels)
            return;
        screenSize = pixels;
        foreach (var canvas in canvasList)
            canvas.FitScreen();
    }

    public void SetPaused(bool paused)
        => applicationListeners.Run(this, static (behavior, paused) => behavior.Pause(paused), paused);

    public void SetFocused(bool focused)
        => applicationListeners.Run(this, static (behavior, focused) => behavior.Focus(focused), focused);

    /// <summary>Calls into the game's code: what it throws goes to the log, and the engine runs on.</summary>
    internal void Guard<T>(Action<T> call, T argument)
    {
        try
        {
            call(argument);
        }
        catch (Exception exception)
        {
            log.Exception(exception);
        }
    }

    internal int NextId() => ++_lastId;

    internal void Destroy(SceneObject target)
    {
        if (target.isDestroyed)
            return;
        target.MarkDestroyed();
        target.scene?.Remove(target);
        target.transform.Leave();
        _doomed.Add(target);
    }

    internal void Destroy(Component target) => _doomed.Add(target);

    internal List<Component> RentComponents() => _spareLists.TryPop(out var list) ? list : [];

    internal void ReturnComponents(List<Component> list)
    {
        list.Clear();
        _spareLists.Push(list);
    }

    private void RunStarts()
    {
        for (var i = 0; i < starting.Count; i++)
            Guard(static behavior => behavior.Start(), starting[i]);
        starting.Clear();
    }

    internal void BuryDoomed()
    {
        for (var i = 0; i < _doomed.Count; i++)
        {
            if (_doomed[i] is SceneObject sceneObject)
            {
                sceneObject.Die();
            }
            else if (_doomed[i] is Component component)
            {
                component.Die();
                component.sceneObject.Remove(component);
            }
        }
        _doomed.Clear();
    }
}
