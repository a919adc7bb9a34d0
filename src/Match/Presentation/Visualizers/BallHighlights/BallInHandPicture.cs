using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.BallHighlights;

/// <summary>A disc with arrows to all sides: this ball can be moved.</summary>
internal sealed class BallInHandPicture : SceneGraphic
{
    private readonly BallMarks _marks = new();
    private float _push;

    /// <summary>How far the arrows have moved out, from 0 to 1.</summary>
    public float push
    {
        get => _push;
        set => Set(ref _push, value);
    }

    // the marks are white: a darker colour shows as less of them
    protected override void Draw(SKCanvas canvas) => _marks.DrawBallInHand(canvas, _push, color.a * color.r);

    protected override void OnDestroyed() => _marks.Dispose();
}
