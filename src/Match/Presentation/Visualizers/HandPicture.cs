using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers;

/// <summary>A hand that reaches for the ball at its upper left.</summary>
internal sealed class HandPicture : SceneGraphic
{
    private readonly BallMarks _marks = new();
    private float _fillPhase;

    /// <summary>How far the hand is greyed out, from 0 to 1.</summary>
    public float fillPhase
    {
        get => _fillPhase;
        set => Set(ref _fillPhase, value);
    }

    protected override void Draw(SKCanvas canvas) => _marks.DrawHand(canvas, color.a * (1 - _fillPhase));

    protected override void OnCreated() => sortOrder = TableLayers.Hand;

    protected override void OnDestroyed() => _marks.Dispose();
}
