using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>
/// All that a faded group holds, painted as if the group stood upright and still. It is kept until something
/// in the group changes: a menu that moves and fades costs one picture a frame.
/// </summary>
internal sealed class GroupPicture(CanvasGroup group)
{
    private const int Room = 32;

    private readonly Damage _damage = new();
    private Layer? _layer;
    private RenderTexture? _texture;
    private SKRectI _area;
    private Rect _rect;
    private float _density;
    private bool _isOutdated;

    public Trace trace { get; } = new();

    /// <summary>In pixels, from the group's pivot.</summary>
    public SKRect bounds => _area;

    /// <summary>Something in it will settle in the next frame.</summary>
    public bool isMoving => _isOutdated;

    /// <summary>It holds groups that have to be painted first; all others can be painted side by side.</summary>
    public bool waitsForOthers { get; private set; }

    public void SetDirty() => _isOutdated = true;

    /// <summary>False where the group is too large to be kept, or has no size at all.</summary>
    public bool Update()
    {
        var engine = group.engine;
        var density = engine.density * trace.zoom;
        if (_texture != null && !_isOutdated && _rect == group.rect.rect && _density == density)
            return true;
        if (!Matrix4x4.Invert(group.rect.localToWorld, out var fromWorld))
        {
            Forget();
            return false;
        }
        (_rect, _density) = (group.rect.rect, density);
        _layer ??= engine.renderer.CreateLayer();
        var others = engine.renderer.groupsToPaint;
        _layer.Collect(group, fromWorld * Matrix4x4.CreateScale(_density));
        waitsForOthers |= engine.renderer.groupsToPaint > others;
        _isOutdated = _layer.isMoving;
        var area = SKRectI.Ceiling(SKRect.Inflate(_layer.bounds, 1, 1), true);
        var limit = engine.screenSize * 2;
        if (area.Width > limit.X || area.Height > limit.Y)
        {
            Forget();
            return false;
        }
        if (_texture == null || !_area.Contains(area))
        {
            // what grows will go on for some frames
            if (_texture != null)
                area.Inflate(Room, Room);
            Forget();
            _area = area;
            _texture = engine.renderer.BorrowTexture(area.Width, area.Height);
            _damage.Add(area, area);
        }
        else
        {
            _layer.AddDamage(_damage, _area);
        }
        if (!_damage.isEmpty)
        {
            trace.version++;
            engine.renderer.PaintLater(this);
        }
        return true;
    }

    public void Paint()
    {
        foreach (var area in _damage.areas)
            Bands.Redraw(_texture!.surface, _area.Location, area, default, [_layer!]);
        _damage.Clear();
        waitsForOthers = false;
    }

    /// <summary>The canvas must have its origin at the group's pivot.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint) => _texture!.sprite.Draw(canvas, _area, paint);

    public void Forget()
    {
        if (_texture != null)
            group.engine.renderer.ReturnTexture(_texture);
        _texture = null;
        _damage.Clear();
    }
}
