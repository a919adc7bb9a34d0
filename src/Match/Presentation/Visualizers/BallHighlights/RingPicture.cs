using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.BallHighlights;

/// <summary>A glowing ring around a ball.</summary>
internal sealed class RingPicture : SceneGraphic
{
    private readonly BallMarks _marks = new();

    public float radius { get; set => Set(ref field, value); }

    /// <summary>From 0 to 1: how far the ring has moved out.</summary>
    public float pulse { get; set => Set(ref field, value); }

    protected override void Draw(SKCanvas canvas)
        => _marks.DrawRing(canvas, radius, (SKColor)color.WithAlpha(1), pulse, color.a);

    protected override void OnDestroyed() => _marks.Dispose();
}
