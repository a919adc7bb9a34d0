using SkiaSharp;

namespace Orvex;

/// Fades, tints and blocks everything below its object.
public sealed class CanvasGroup : Component
{
    private Color _color = Color.White;
    private SKColorFilter? _tint;
    private SKPaint? _paint;

    public CanvasGroup() => picture = new GroupPicture(this);

    public float alpha { get; set => Set(ref field, value); } = 1;

    /// Multiplied with all colours.
    public Color color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;
            _tint?.Dispose();
            _tint = value == Color.White ? null : SKColorFilter.CreateBlendMode((SKColor)value, SKBlendMode.Modulate);
            Set(ref _color, value);
        }
    }

    /// Drawn as one picture, so that what cuts holes does so in this group alone.
    public bool isLayer { get; set => Set(ref field, value); }

    /// Off, what is below it can be dragged but neither pressed nor clicked.
    public bool interactable { get; set; } = true;

    /// Off, pointers pass through everything below it.
    public bool blocksRaycasts { get; set; } = true;

    internal bool isPlain => alpha >= 1 && !isLayer && _tint == null;

    internal int look => HashCode.Combine(alpha, _color, isLayer);

    /// Does to a picture what the group does to all below it.
    internal SKPaint paint
    {
        get
        {
            _paint ??= new SKPaint();
            _paint.Color = SKColors.White.WithAlpha((byte)(alpha * 255));
            _paint.ColorFilter = _tint;
            return _paint;
        }
    }

    internal GroupPicture picture { get; }

    internal override void Attached() => sceneObject.group = this;

    internal override void TurnedOff() => picture.Forget();

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        sceneObject.SetPlaceDirty();
        if (isPlain || alpha <= 0)
            picture.Forget();
    }
}
