using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

/// <summary>A cue ball in its groove.</summary>
public sealed class SwitchBody : Graphic
{
    private float _position;

    /// <summary>From 0, off, to 1, on.</summary>
    public float position
    {
        get => _position;
        set
        {
            _position = value;
            SetDirty();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => Toggle.Draw(canvas, SKRect.Create(size.X, size.Y), _position);
}
