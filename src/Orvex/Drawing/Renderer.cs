using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using System.Threading.Tasks;
using SkiaSharp;

namespace Orvex;

/// <summary>Draws cameras, then canvases. On a surface that keeps its pixels it draws only what changed since the last time.</summary>
public sealed class Renderer
{
    // while the player waits and little moves
    private const float SecondsUntilRest = 1;
    private const int FramesOfAPictureAtRest = 3;
    private const float LittleOfTheScreen = .08f;

    private const float FadeSeconds = .2f;

    /// <summary>A screen that took long to open fades in like any other.</summary>
    private const float LongestFadeStep = 1 / 30f;

    private readonly Engine _engine;
    private readonly SKPictureRecorder _recorder = new();
    private readonly Damage _damage = new();
    private readonly HashSet<Action> _paintings = [];
    private readonly List<GroupPicture> _groups = [];
    private readonly List<RenderTexture> _spareTextures = [];
    private List<Layer> _layers = [];
    private List<Layer> _layersBefore = [];
    private SKSurface? _surface;

    /// <summary>Of the graphics card, if the window draws on one. It outlives the surface, which each new size of the window replaces.</summary>
    private GRRecordingContext? _card;
    private SKRectI _screen;
    private float _lastBusyTime;

    // while one screen fades into the next
    private RenderTexture? _lastPicture;
    private RenderTexture? _nextPicture;
    private float _lastPictureAlpha;

    internal Renderer(Engine engine) => _engine = engine;

    /// <summary>The colour behind everything.</summary>
    public Color background { get; set; } = Color.Black;

    /// <summary>A window shows what is drawn: what would hold up a frame there can be painted before.</summary>
    public bool isSeen => _surface != null;

    /// <summary>Pixels of a unit in what is being recorded: what stands enlarged gets more of them than the rest of the screen.</summary>
    public float density => _engine.density * zoom;

    internal float zoom { get; set; } = 1;

    /// <summary>Where every picture is dear, small things that move while nothing else happens get fewer of them.</summary>
    internal bool savesWork { get; set; }

    /// <summary>The last frame shows what has gone.</summary>
    internal bool isOutdated { get; set; }

    /// <summary>Something moves that the player's eye follows, however small it is.</summary>
    public void KeepSmooth() => _lastBusyTime = _engine.frame.unscaledTime;

    /// <summary>
    /// Has a picture's pixels painted before the canvas needs them. Those that a frame's recordings ask for are painted side by side.
    /// </summary>
    public void PaintFor(SKCanvas canvas, Action painting)
    {
        if (canvas.Handle == _recorder.RecordingCanvas?.Handle)
            _paintings.Add(painting);
        else
            painting();
    }

    internal Layer CreateLayer() => new(_recorder);

    internal int groupsToPaint => _groups.Count;

    /// <summary>Once all paintings of the frame are done. What a group holds comes before the group itself.</summary>
    internal void PaintLater(GroupPicture group) => _groups.Add(group);

    /// <summary>
    /// A texture with any content. Memory that is new takes as long as what is painted into it, so that of the last large pictures is kept.
    /// </summary>
    internal RenderTexture BorrowTexture(int width, int height)
    {
        var i = _spareTextures.FindIndex(texture => texture.width == width && texture.height == height);
        if (i < 0)
            return CreateTexture(width, height);
        var spare = _spareTextures[i];
        _spareTextures.RemoveAt(i);
        return spare;
    }

    internal void ReturnTexture(RenderTexture texture)
    {
        const int MostSpares = 4;
        if (texture.width * texture.height < _screen.Width * _screen.Height / 4)
        {
            texture.Dispose();
            return;
        }
        _spareTextures.Add(texture);
        if (_spareTextures.Count <= MostSpares)
            return;
        _spareTextures[0].Dispose();
        _spareTextures.RemoveAt(0);
    }

    /// <summary>Draws all of it, stretched to the given size.</summary>
    public void Draw(SKCanvas canvas, int width, int height)
    {
        Collect();
        Draw(canvas, width, height, _screen, _layers);
    }

    /// <summary>What is in the window now fades away over what takes its place.</summary>
    public void FadeLastPicture()
    {
        // who goes and who comes both ask, in the same frame
        if (_surface == null || _lastPictureAlpha == 1)
            return;
        _lastPicture ??= BorrowTexture(_screen.Width, _screen.Height);
        _lastPicture.Fill(_surface, _screen.Width, _screen.Height);
        _lastPictureAlpha = 1;
        if (_nextPicture != null)
            return;
        _nextPicture = BorrowTexture(_screen.Width, _screen.Height);
        _damage.Add(_screen, _screen);
        isOutdated = true;
    }

    /// <summary>Brings the surface, which holds the last frame, up to date; false if it already was.</summary>
    public bool Update(SKSurface surface)
    {
        _surface = surface;
        _card = surface.Context;
        Collect();
        if (savesWork && IsAtRest() && _engine.frame.number % FramesOfAPictureAtRest != 0)
            return false;
        var target = _nextPicture?.surface ?? surface;
        foreach (var area in _damage.areas)
            Bands.Redraw(target, default, area, background, CollectionsMarshal.AsSpan(_layers));
        var changed = !_damage.isEmpty || _nextPicture != null;
        _damage.Clear();
        isOutdated = false;
        if (_nextPicture != null)
            Fade(surface);
        return changed;
    }

    /// <summary>The next update draws everything anew, on a surface without any pixels yet.</summary>
    public void Invalidate()
    {
        EndFade();
        _screen = default;
        _surface = null;
    }

    public RenderTexture CreateTexture(int width, int height) => new(_card, width, height);

    /// <summary>Fills the texture with the last frame, as the player still sees it or will when it has faded in.</summary>
    /// <param name="below">What lies above this canvas stays in sight there, and so is left out.</param>
    public void CopyScreen(RenderTexture texture, Canvas? below = null)
    {
        if (_surface != null && !isOutdated)
            texture.Fill(_nextPicture?.surface ?? _surface, _screen.Width, _screen.Height);
        else
            Draw(texture.canvas, texture.width, texture.height);
        if (below == null)
            return;
        // what the last frame was drawn from may be gone by now
        Collect();
        var above = _engine.canvasList.FindAll(canvas => canvas.LiesAbove(below)).ConvertAll(canvas => canvas.layer);
        foreach (var layer in _layers.Intersect(above))
            Draw(texture.canvas, texture.width, texture.height, layer.bounds, _layers.Except(above));
    }

    private void Draw(SKCanvas canvas, int width, int height, SKRect area, IEnumerable<Layer> layers)
    {
        canvas.Save();
        canvas.Scale((float)width / _screen.Width, (float)height / _screen.Height);
        canvas.ClipRect(area);
        canvas.Clear(background);
        foreach (var layer in layers)
            layer.Draw(canvas, area);
        canvas.Restore();
    }

    private void Fade(SKSurface surface)
    {
        KeepSmooth();
        Bands.Redraw(surface, default, _screen, background, default, canvas =>
        {
            _nextPicture!.Draw(canvas, 1);
            if (_lastPictureAlpha > 0)
                _lastPicture!.Draw(canvas, _lastPictureAlpha);
        });
        if (_lastPictureAlpha <= 0)
            EndFade();
        else
            _lastPictureAlpha -= Math.Min(_engine.frame.unscaledDeltaTime, LongestFadeStep) / FadeSeconds;
    }

    private void EndFade()
    {
        if (_nextPicture == null)
            return;
        ReturnTexture(_lastPicture!);
        ReturnTexture(_nextPicture);
        _lastPicture = _nextPicture = null;
        _lastPictureAlpha = 0;
    }

    private bool IsAtRest()
    {
        if (_engine.pointer.pressed.Count > 0 || _damage.pixels > LittleOfTheScreen * _screen.Width * _screen.Height)
            KeepSmooth();
        return _engine.frame.unscaledTime - _lastBusyTime > SecondsUntilRest;
    }

    private void Collect()
    {
        var canvases = _engine.canvasList;
        for (var i = 0; i < canvases.Count; i++)
            _engine.Guard(static canvas => canvas.RaiseWillRender(), canvases[i]);

        var screen = new SKRectI(0, 0, (int)_engine.screenSize.X, (int)_engine.screenSize.Y);
        (_layers, _layersBefore) = (_layersBefore, _layers);
        _layers.Clear();
        var cover = canvases.FindLastIndex(static canvas => canvas.coversScreen);
        if (cover < 0)
            CollectCameras(screen);
        for (var i = Math.Max(cover, 0); i < canvases.Count; i++)
            if (canvases[i].camera is not { isActiveAndEnabled: true })
                Collect(canvases[i], screen);
        foreach (var canvas in canvases)
            canvas.isDirty = canvas.layer.isMoving;
        Paint();

        if (screen == _screen && _layers.SequenceEqual(_layersBefore))
            return;
        _screen = screen;
        _damage.Clear();
        _damage.Add(screen, screen);
    }

    private void CollectCameras(SKRectI screen)
    {
        var cameras = _engine.cameraList;
        for (var i = 0; i < cameras.Count; i++)
        {
            var layer = cameras[i].layer;
            layer.Collect(cameras[i], _engine.sceneGraphics, screen);
            layer.AddDamage(_damage, screen);
            _layers.Add(layer);
            foreach (var canvas in _engine.canvasList)
                if (canvas.camera == cameras[i])
                    Collect(canvas, screen);
        }
    }

    private void Collect(Canvas canvas, SKRectI screen)
    {
        // while it was covered, nobody asked what changed on it
        if (IsOutdated(canvas) || screen != _screen || !_layersBefore.Contains(canvas.layer))
        {
            canvas.layer.Collect(canvas, screen);
            canvas.layer.AddDamage(_damage, screen);
        }
        _layers.Add(canvas.layer);
    }

    /// <summary>Some take a hundred times as long as others.</summary>
    private static OrderablePartitioner<Action> OneByOne(HashSet<Action> paintings)
        => Partitioner.Create(paintings, EnumerablePartitionerOptions.NoBuffering);

    private void Paint()
    {
        if (_paintings.Count > 0)
            _engine.Guard(static paintings => Parallel.ForEach(OneByOne(paintings), static painting => painting()), _paintings);
        _paintings.Clear();
        // a graphics card takes its work from one thread alone; what stands in a group too large to be kept is noted twice
        if (_groups.Count > 1 && _card == null)
            Parallel.ForEach(_groups.Where(static group => !group.waitsForOthers).Distinct(), static group => group.Paint());
        foreach (var group in _groups)
            group.Paint();
        _groups.Clear();
    }

    /// <summary>What moves or fades a canvas from outside marks only the canvases around it.</summary>
    private static bool IsOutdated(Canvas canvas)
    {
        for (var at = canvas.sceneObject; at != null; at = at.parent)
            if (at.canvas is { isDirty: true })
                return true;
        return false;
    }
}
