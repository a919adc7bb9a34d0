using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

/// <summary>The coloured part of a bar, as long as its rect.</summary>
public sealed class BarFill : Graphic
{
    private Bar? _bar;
    private Color _barColor;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (_bar == null || _barColor != color)
            _bar = new Bar((SKColor)(_barColor = color));
        _bar.Draw(canvas, SKRect.Create(size.X, size.Y));
    }
}
