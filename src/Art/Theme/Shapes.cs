using SkiaSharp;

namespace Art.Theme;

public static class Shapes
{
    public static SKPath Round(SKRect rect, float corner) =>
        Build(builder => builder.AddRoundRect(rect, corner, corner));

    public static SKPath Circle(float x, float y, float radius) =>
        Build(builder => builder.AddCircle(x, y, radius));

    public static SKPath Oval(float x, float y, float width, float height) =>
        Build(builder => builder.AddOval(new(x - width, y - height, x + width, y + height)));

    /// <summary>Straight lines from point to point (x, y, x, y, ...) with rounded corners, closed.</summary>
    public static SKPath Polygon(float corner, params float[] points)
    {
        var count = points.Length / 2;
        SKPoint At(int i) => new(points[i % count * 2], points[i % count * 2 + 1]);
        SKPoint Middle(int i) => new((At(i).X + At(i + 1).X) / 2, (At(i).Y + At(i + 1).Y) / 2);
        return Build(builder =>
        {
            builder.MoveTo(Middle(0));
            for (var i = 1; i <= count; i++)
                builder.ArcTo(At(i), Middle(i), corner);
            builder.Close();
        });
    }

    /// <summary>Points up; the place is the middle of its height.</summary>
    public static SKPath Triangle(float x, float y, float side, float corner)
    {
        var height = side * 0.866f;
        return Polygon(corner, x, y - height / 2, x + side / 2, y + height / 2, x - side / 2, y + height / 2);
    }

    public static SKPath Star(float x, float y, float radius, float corner, int points = 5, float inner = 0.5f)
    {
        var places = new float[points * 4];
        for (var i = 0; i < points * 2; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / points);
            var length = i % 2 == 0 ? radius : radius * inner;
            places[i * 2] = x + sin * length;
            places[i * 2 + 1] = y - cos * length;
        }
        return Polygon(corner, places);
    }

    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data);

    public static SKPath Moved(this SKPath path, float right, float down) =>
        Build(builder => builder.AddPath(path, right, down));

    public static SKPath Turned(this SKPath path, float degrees, float x, float y) =>
        Build(builder => builder.AddPath(path, SKMatrix.CreateRotationDegrees(degrees, x, y)));

    public static SKPath Build(Action<SKPathBuilder> build)
    {
        using var builder = new SKPathBuilder();
        build(builder);
        return builder.Detach();
    }
}
