using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// Everything in a match that never moves: floor, table and ball return, painted into one picture for each size of the
/// window. Inside, lengths are interface units from the table's centre, y down.
/// </summary>
public sealed class TableSurface
{
    const float Cushion = 31.7f;
    const float Rail = 56.2f;
    const float OuterCorner = 47;
    const float InnerCorner = 16;

    static readonly SKColor _shade = new(0xFF00100C);
    static readonly SKColor _brass = new(0xFFD9AE69);

    readonly TableShape _shape;
    readonly TableLayout _layout;
    readonly SKCanvas _canvas;
    readonly Vector2 _inner;
    readonly Vector2 _outer;

    TableSurface(TableShape shape, TableLayout layout, SKCanvas canvas)
    {
        _shape = shape;
        _layout = layout;
        _canvas = canvas;
        _outer = HalfSize(shape);
        _inner = _outer - new Vector2(Rail);
    }

    internal static Vector2 HalfSize(TableShape shape) => shape.size / 2 * Units.PerMetre + new Vector2(Cushion + Rail);

    public static SKImage Paint(TableShape shape, TableLayout layout)
    {
        using var surface = SKSurface.Create(new SKImageInfo(layout.width, layout.height, SKColorType.Bgra8888));
        new TableSurface(shape, layout, surface.Canvas).Paint();
        return surface.Snapshot();
    }

    void Paint()
    {
        var window = new Vector2(_layout.width, _layout.height) / (2 * _layout.density);
        Fill(new SKRectI(0, 0, _layout.width, _layout.height), place => Floor.At(place, window));
        _canvas.SetMatrix(_layout.fromUnits);

        using var frame = Shapes.Round(Around(_outer), OuterCorner);
        using var bed = Shapes.Round(Around(_inner), InnerCorner);
        _canvas.Cast(frame, new(10, 30), 46, _shade.WithAlpha(158));
        _canvas.Cast(frame, new(1, 7), 9, _shade.WithAlpha(191));

        PaintWood(frame, new(_outer, OuterCorner), new(_inner, InnerCorner));
        PaintBrass();
        PaintDiamonds();

        _canvas.Save();
        _canvas.ClipPath(bed, antialias: true);
        PaintCloth();
        _canvas.Restore();

        foreach (var pocket in _shape.pockets)
            PaintWell(pocket);
        _canvas.Save();
        _canvas.ClipPath(bed, antialias: true);
        foreach (var wall in _shape.walls)
            PaintCushion(wall);
        _canvas.Restore();
        foreach (var pocket in _shape.pockets)
            PaintLeather(pocket);
    }

    void PaintWood(SKPath frame, Vector3 outer, Vector3 inner)
    {
        _canvas.Save();
        _canvas.ClipPath(frame, antialias: true);
        Fill(Pixels(_outer), place => Wood.At(place, outer, inner));
        _canvas.Restore();
    }

    void PaintBrass()
    {
        using var line = Shapes.Round(Around(_outer - new Vector2(9)), OuterCorner - 9);
        _canvas.Stroke(line, 3.4f, _shade.WithAlpha(150));
        using var shader = SKShader.CreateLinearGradient(
            new(-_outer.X, -_outer.Y), new(_outer.X, _outer.Y),
            [new(0xFFF0CB85), _brass, new(0xFFB98D48)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.7f, Shader = shader };
        _canvas.DrawPath(line, paint);
    }

    void PaintDiamonds()
    {
        var middle = _inner + new Vector2(22.5f);
        for (var eighth = 1; eighth < 8; eighth++)
            if (eighth != 4)
                PaintDiamonds(new((eighth / 4f - 1) * (_inner.X - Cushion), middle.Y), new(9.5f, 4.5f));
        for (var quarter = 1; quarter < 4; quarter++)
            PaintDiamonds(new(middle.X, (quarter / 2f - 1) * (_inner.Y - Cushion)), new(4.5f, 9.5f));
    }

    void PaintDiamonds(Vector2 place, Vector2 size)
    {
        PaintDiamond(place, size);
        PaintDiamond(-place, size);
    }

    void PaintDiamond(Vector2 at, Vector2 size)
    {
        using var diamond = Shapes.Polygon(
            0, at.X - size.X, at.Y, at.X, at.Y - size.Y, at.X + size.X, at.Y, at.X, at.Y + size.Y);
        _canvas.Stroke(diamond, 3, _shade.WithAlpha(120));
        _canvas.Fill(diamond, new SKColor(0xFFFFFDF4), new SKColor(0xFFBDB196));
    }

    void PaintCloth()
    {
        Fill(Pixels(_inner), Cloth.At);
        var head = -_shape.size.X / 4 * Units.PerMetre;
        var height = _inner.Y - Cushion;
        using var line = Shapes.Build(path => { path.MoveTo(head, -height); path.LineTo(head, height); });
        _canvas.Stroke(line, 1.6f, SKColors.White.WithAlpha(26));
        foreach (var x in new[] { head, -head })
        {
            using var spot = Shapes.Circle(x, 0, 3.2f);
            _canvas.Fill(spot, SKColors.White.WithAlpha(71));
        }

        using var cushions = new SKPathBuilder();
        foreach (var wall in _shape.walls)
        {
            using var cushion = Outline(wall);
            cushions.AddPath(cushion);
        }

        using var all = cushions.Detach();
        _canvas.Cast(all, new(5, 9), 9, _shade.WithAlpha(140));
    }

    void PaintCushion(IReadOnlyList<Vector2> wall)
    {
        using var cushion = Outline(wall);
        var bounds = cushion.TightBounds;
        var lies = bounds.Width > bounds.Height;
        var (wood, nose) = lies
            ? (new SKPoint(0, MathF.CopySign(_inner.Y, bounds.MidY)), new SKPoint(0, MathF.CopySign(_inner.Y - Cushion, bounds.MidY)))
            : (new SKPoint(MathF.CopySign(_inner.X, bounds.MidX), 0), new SKPoint(MathF.CopySign(_inner.X - Cushion, bounds.MidX), 0));
        var shaded = lies ? bounds.MidY < 0 : bounds.MidX < 0;

        _canvas.Save();
        _canvas.ClipPath(cushion, antialias: true);
        Fill(PixelsOf(bounds), Cloth.At);
        var (atWood, middle, atNose) = shaded ? (0.62f, 0.42f, 0.30f) : (0.60f, 0.16f, 0.00f);
        using (var shader = SKShader.CreateLinearGradient(
            wood, nose, [_shade.Fade(atWood), _shade.Fade(middle), _shade.Fade(atNose)], [0, 0.5f, 1], SKShaderTileMode.Clamp))
            _canvas.Fill(cushion, shader);
        _canvas.Restore();

        using var light = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke };
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2);
        light.MaskFilter = soft;
        light.StrokeWidth = shaded ? 3 : 7;
        light.Color = new SKColor(0xFFC9F7EC).Fade(shaded ? 0.22f : 0.30f);
        using var edge = Nose(wall);
        _canvas.Save();
        _canvas.ClipPath(cushion, antialias: true);
        _canvas.DrawPath(edge, light);
        _canvas.Restore();
    }

    void PaintWell(PocketShape pocket)
    {
        var center = Units.Of(pocket.center);
        var radius = pocket.radius * Units.PerMetre;
        using (var shader = SKShader.CreateRadialGradient(
            center, radius * 1.4f, [_shade.Fade(0.62f), _shade.Fade(0.24f), _shade.Fade(0)], [0.71f, 0.82f, 1], SKShaderTileMode.Clamp))
        {
            using var around = Shapes.Circle(center.X, center.Y, radius * 1.4f);
            _canvas.Fill(around, shader);
        }

        using var well = Shapes.Circle(center.X, center.Y, radius);
        using var wall = SKShader.CreateRadialGradient(
            center - new SKSize(radius * 0.35f, radius * 0.4f), radius * 1.53f,
            [new(0xFF030303), new(0xFF030303), new(0xFF33261C)], [0, 0.62f, 1], SKShaderTileMode.Clamp);
        _canvas.Fill(well, wall);
    }

    void PaintLeather(PocketShape pocket)
    {
        var center = Units.Of(pocket.center);
        var inCorner = MathF.Abs(pocket.center.X) > _shape.size.X / 4;
        var width = inCorner ? 9.6f : 8.2f;
        var radius = pocket.radius * Units.PerMetre + width / 2;
        var back = MathF.Atan2(MathF.Sign(center.Y), inCorner ? MathF.Sign(center.X) : 0) * 180 / MathF.PI;
        var reach = inCorner ? 106 : 97;

        SKPath Arc(float radius, float shorter = 0) => Shapes.Build(path => path.AddArc(
            new(center.X - radius, center.Y - radius, center.X + radius, center.Y + radius),
            back - reach + shorter, 2 * (reach - shorter)));

        using var lip = Arc(radius);
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = width + 2,
            Color = _shade.Fade(0.55f),
        };
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3))
        {
            paint.MaskFilter = soft;
            _canvas.Save();
            _canvas.Translate(2, 4);
            _canvas.DrawPath(lip, paint);
            _canvas.Restore();
            paint.MaskFilter = null;
        }

        paint.StrokeWidth = width;
        using var leather = SKShader.CreateLinearGradient(
            center - new SKSize(radius * 0.7f, radius * 0.7f), center + new SKSize(radius * 0.7f, radius * 0.7f),
            [new(0xFFAF744C), new(0xFF50291A)], SKShaderTileMode.Clamp);
        paint.Shader = leather;
        paint.Color = SKColors.Black;
        _canvas.DrawPath(lip, paint);
        paint.Shader = null;

        using var depth = Arc(radius - width * 0.36f, 1);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1);
        paint.MaskFilter = blur;
        paint.StrokeWidth = width / 3;
        paint.Color = new SKColor(0xFF1C0D07).Fade(0.75f);
        _canvas.DrawPath(depth, paint);
        paint.MaskFilter = null;

        using var seam = Arc(radius + width * 0.18f, 6);
        using var stitches = SKPathEffect.CreateDash([3.2f, 3.4f], 0);
        paint.PathEffect = stitches;
        paint.StrokeCap = SKStrokeCap.Butt;
        paint.StrokeWidth = 1.5f;
        paint.Color = new SKColor(0xFFF0D9B4).Fade(0.9f);
        _canvas.DrawPath(seam, paint);
    }

    /// <summary>The cushion between its nose and the wood, which covers its straight back.</summary>
    static SKPath Outline(IReadOnlyList<Vector2> wall) => Shapes.Build(path =>
    {
        AddNose(path, wall);
        path.Close();
    });

    static SKPath Nose(IReadOnlyList<Vector2> wall) => Shapes.Build(path => AddNose(path, wall));

    static void AddNose(SKPathBuilder path, IReadOnlyList<Vector2> wall)
    {
        path.MoveTo(Units.Of(wall[0]));
        for (var i = 1; i < wall.Count - 1; i++)
            path.ArcTo(Units.Of(wall[i]), Units.Of(wall[i + 1]), 12);
        path.LineTo(Units.Of(wall[^1]));
    }

    static SKRect Around(Vector2 half) => new(-half.X, -half.Y, half.X, half.Y);

    SKRectI Pixels(Vector2 half) => PixelsOf(Around(half));

    SKRectI PixelsOf(SKRect units)
    {
        var rect = SKRectI.Ceiling(_layout.fromUnits.MapRect(units), true);
        return SKRectI.Intersect(rect, new(0, 0, _layout.width, _layout.height));
    }

    /// <summary>Fills a rectangle of the screen with colours found by the place on the table.</summary>
    void Fill(SKRectI area, Func<Vector2, Vector3> colorAt)
    {
        Vector2 corner = new SKPoint(area.Left - _layout.center.X, area.Top - _layout.center.Y);
        var density = _layout.density;
        using var image = Light.Paint(area.Size, pixel => new(colorAt((corner + pixel) / density), 1));
        _canvas.Save();
        _canvas.ResetMatrix();
        _canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default);
        _canvas.Restore();
    }
}
