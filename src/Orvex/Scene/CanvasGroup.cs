using SkiaSharp;

namespace Orvex;

/// <summary>Fades, tints and blocks everything below its object.</summary>
public sealed class CanvasGroup : Component
{
    private Color _color = Color.White;
    private SKColorFilter? _tint;
    private SKPaint? _paint;

    public CanvasGroup() => picture = new GroupPicture(this);

    public float alpha { get; set => Set(ref field, value); } = 1;

    /// <summary>Multiplied with all colours.</summary>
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

    /// <summary>Drawn as one picture, so that what cuts holes does so in this group alone.</summary>
    public bool isLayer { get; set => Set(ref field, value); }

    /// <summary>Off, what is below it can be dragged but neither pressed nor clicked.</summary>
    public bool interactable { get; set; } = true;

    /// <summary>Off, pointers pass through everything below it.</summary>
    public bool blocksRaycasts { get; set; } = true;

    internal bool isPlain => alpha >= 1 && !isLayer && _tint == null;

    internal int look => HashCode.Combine(alpha, _color, isLayer);

    /// <summary>Does to a picture what the group does to all below it.</summary>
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
