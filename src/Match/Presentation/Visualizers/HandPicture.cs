using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers;

/// <summary>A hand that reaches for the ball at its upper left.</summary>
internal sealed class HandPicture : SceneGraphic
{
    private readonly BallMarks _marks = new();

    protected override void Draw(SKCanvas canvas) => _marks.DrawHand(canvas, color.a);

    protected override void OnCreated() => sortOrder = TableLayers.Hand;

    protected override void OnDestroyed() => _marks.Dispose();
}
