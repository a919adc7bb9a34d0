using SkiaSharp;

namespace Art.Icons;

/// <summary>An icon that has only one look.</summary>
internal sealed record Thing(string name, Action<SKCanvas> paint) : Icon
{
    protected override void Paint(SKCanvas canvas) => paint(canvas);
}
