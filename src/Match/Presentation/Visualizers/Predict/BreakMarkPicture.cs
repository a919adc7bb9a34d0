using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

internal sealed class BreakMarkPicture : SceneGraphic
{
    private readonly ForbiddenCross _cross = new();
    private float _ballRadius;

    /// <summary>Lines keep their thickness on every ball, so the object's scale is no way to set it.</summary>
    public float ballRadius { set => Set(ref _ballRadius, value); }

    protected override void Draw(SKCanvas canvas) => _cross.Draw(canvas, _ballRadius);

    protected override void OnDestroyed() => _cross.Dispose();
}
