using SkiaSharp;

namespace Art.Theme;

/// <summary>The house pattern: rounded triangles, set like balls in a rack.</summary>
public static class Rack
{
    public static void Triangles(this SKCanvas canvas, SKRect rect, float side, SKColor color)
    {
        var height = side * 0.866f;
        using var upright = new SKPathBuilder();
        using var hanging = new SKPathBuilder();
        using var triangle = Shapes.Triangle(0, 0, side * 0.84f, side * 0.065f);
        using var turned = triangle.Turned(180, 0, 0);
        for (var row = 0; row * height < rect.Height + height; row++)
        {
            var y = rect.Top + (row - 0.25f) * height;
            for (var x = rect.Left + (row % 2 == 0 ? 0.1f : -0.4f) * side; x < rect.Right + side; x += side)
            {
                upright.AddPath(triangle, x, y + height * 0.06f);
                hanging.AddPath(turned, x + side / 2, y - height * 0.06f);
            }
        }
        using var bright = upright.Detach();
        using var faint = hanging.Detach();
        canvas.Fill(bright, color);
        canvas.Fill(faint, color.Fade(0.45f));
    }
}
