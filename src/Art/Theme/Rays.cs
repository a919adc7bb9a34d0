using SkiaSharp;

namespace Art.Theme;

/// <summary>Light that something won throws around itself. Turn the canvas by 4° a second to move it.</summary>
public sealed record Rays(SKColor color, int count = 12) : Picture
{
    public override float detail => .5f;

    public override void Paint(SKCanvas canvas, SKRect rect) =>
        Paint(canvas, new(rect.MidX, rect.MidY), MathF.Min(rect.Width, rect.Height) / 2, color, count, 0.006f);

    /// <param name="softness">Of the edges, in parts of the radius.</param>
    internal static void Paint(SKCanvas canvas, SKPoint middle, float radius, SKColor color, int count, float softness = 0)
    {
        var step = MathF.PI / count;
        using var path = Shapes.Build(builder =>
        {
            for (var i = 0; i < count; i++)
            {
                var (left, right) = ((2 * i - 0.5f) * step, (2 * i + 0.5f) * step);
                builder.MoveTo(middle);
                builder.LineTo(middle.X + MathF.Sin(left) * radius * 1.1f, middle.Y - MathF.Cos(left) * radius * 1.1f);
                builder.LineTo(middle.X + MathF.Sin(right) * radius * 1.1f, middle.Y - MathF.Cos(right) * radius * 1.1f);
                builder.Close();
            }
        });
        using var shader = SKShader.CreateRadialGradient(
            middle, radius, [color, color.Fade(0.7f), color.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var filter = softness > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness * radius) : null;
        using var paint = Brush.Paint(SKColors.Black);
        paint.Shader = shader;
        paint.MaskFilter = filter;
        canvas.DrawPath(path, paint);
    }
}
