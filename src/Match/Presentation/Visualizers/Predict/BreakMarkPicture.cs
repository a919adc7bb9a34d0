using System.Numerics;
using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

internal sealed class BreakMarkPicture : SceneGraphic
{
    private readonly AimPainter _painter = new();

    protected override void Draw(SKCanvas canvas) => _painter.DrawForbidden(canvas, Vector2.Zero, 1);

    protected override void OnDestroyed() => _painter.Dispose();
}
