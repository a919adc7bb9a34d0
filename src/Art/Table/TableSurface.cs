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
    private const float Cushion = 31.7f;
    private const float Rail = 56.2f;
    private const float OuterCorner = 47;
    private const float InnerCorner = 16;
    private const float NoseCorner = 8;

    private static readonly SKColor _shade = new(0xFF00100C);
    private static readonly SKColor _night = new(0xFF03090C);
    private static readonly SKColor _brass = new(0xFFD9AE69);

    private readonly TableShape _shape;
    private readonly TableLayout _layout;
    private readonly SKCanvas _canvas;
    private readonly Vector2 _inner;
    private readonly Vector2 _outer;

    private TableSurface(TableShape shape, TableLayout layout, SKCanvas canvas)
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

    private void Paint()
    {
        Fill(new SKRectI(0, 0, _layout.width, _layout.height), place => IsUnderTable(place) ? default : Floor.At(place));
        _canvas.SetMatrix(_layout.fromUnits);

        using var frame = Shapes.Round(Around(_outer), OuterCorner);
        using var bed = Shapes.Round(Around(_inner), InnerCorner);
        _canvas.Cast(frame, new(10, 30), 46, _night.Fade(0.62f));
        _canvas.Cast(frame, new(1, 7), 9, _night.Fade(0.75f));

        PaintWood(frame, default, new(_outer, OuterCorner), new(_inner, InnerCorner));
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
        if (_layout.hasBallReturn)
            PaintBallReturn();
    }

    private bool IsUnderTable(Vector2 place)
    {
        var inside = _outer - new Vector2(OuterCorner) - Vector2.Abs(place);
        return inside.X > 0 && inside.Y > 0;
    }

    private void PaintWood(SKPath frame, Vector2 center, Vector3 outer, Vector3 inner)
    {
        _canvas.Save();
        _canvas.ClipPath(frame, antialias: true);
        Fill(PixelsOf(frame.Bounds), place => Wood.At(place - center, outer, inner));
        _canvas.Restore();
    }

    private void PaintBrass()
    {
        using var line = Shapes.Round(Around(_outer - new Vector2(9)), OuterCorner - 9);
        _canvas.Stroke(line, 3.4f, _shade.WithAlpha(150));
        using var shader = SKShader.CreateLinearGradient(
            new(-_outer.X, -_outer.Y), new(_outer.X, _outer.Y),
            [new(0xFFF0CB85), _brass, new(0xFFA67A3C)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.7f, Shader = shader };
        _canvas.DrawPath(line, paint);
    }

    private void PaintDiamonds()
    {
        var middle = _inner + new Vector2(22.5f);
        for (var eighth = 1; eighth < 8; eighth++)
            if (eighth != 4)
                PaintDiamonds(new((eighth / 4f - 1) * (_inner.X - Cushion), middle.Y), new(9.5f, 4.5f));
        for (var quarter = 1; quarter < 4; quarter++)
            PaintDiamonds(new(middle.X, (quarter / 2f - 1) * (_inner.Y - Cushion)), new(4.5f, 9.5f));
    }

    private void PaintDiamonds(Vector2 place, Vector2 size)
    {
        PaintDiamond(place, size);
        PaintDiamond(-place, size);
    }

    private void PaintDiamond(Vector2 at, Vector2 size)
    {
        using var diamond = Shapes.Polygon(
            0, at.X - size.X, at.Y, at.X, at.Y - size.Y, at.X + size.X, at.Y, at.X, at.Y + size.Y);
        _canvas.Stroke(diamond, 3, _shade.WithAlpha(120));
        _canvas.Fill(diamond, new SKColor(0xFFFFFDF4), new SKColor(0xFFBDB196));
    }

    private void PaintCloth()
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
        _canvas.Cast(all, default, 1.5f, _shade.WithAlpha(150));
    }

    private void PaintCushion(IReadOnlyList<Vector2> wall)
    {
        using var cushion = Outline(wall);
        _canvas.Save();
        _canvas.ClipPath(cushion, antialias: true);
        Fill(PixelsOf(cushion.TightBounds), Cloth.At);

        // seen with the wood at the top, from where the cushion falls to its nose
        var bounds = cushion.Bounds;
        var lies = IsLong(wall);
        var inShade = lies ? bounds.MidY < 0 : bounds.MidX < 0;
        _canvas.RotateDegrees((lies, inShade) switch { (true, true) => 0, (true, false) => 180, (false, true) => -90, _ => 90 });
        var wood = lies ? -_inner.Y : -_inner.X;
        var band = new SKRect(-_outer.X, wood, _outer.X, wood + Cushion);
        Shade(band, inShade ? [0.47f, 0.25f, 0.24f] : [0.46f, 0.05f, 0.00f]);
        Shine(band with { Top = band.Bottom - (inShade ? 8 : 11) }, inShade ? 0.11f : 0.30f);
        _canvas.Restore();
    }

    private void Shade(SKRect band, float[] strengths)
    {
        using var shader = SKShader.CreateLinearGradient(
            new(0, band.Top), new(0, band.Bottom), strengths.Select(strength => _shade.Fade(strength)).ToArray(), SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        _canvas.DrawRect(band, paint);
    }

    /// <summary>The nose catches the light of the lamps.</summary>
    private void Shine(SKRect band, float strength)
    {
        var light = new SKColor(0xFFC9F7EC);
        using var shader = SKShader.CreateLinearGradient(
            new(0, band.Top), new(0, band.Bottom),
            [light.Fade(0), light.Fade(strength * 0.25f), light.Fade(strength)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        _canvas.DrawRect(band, paint);
        paint.Shader = null;
        paint.IsAntialias = true;
        paint.Color = light.Fade(strength * 0.5f);
        _canvas.DrawRect(new(band.Left, band.Bottom - 1.2f, band.Right, band.Bottom), paint);
    }

    /// <summary>The gutter in which potted balls come to rest.</summary>
    private void PaintBallReturn()
    {
        var center = new Vector2(TableLayout.BallReturnRight, 0);
        var outer = new Vector2(28.5f, 433.5f);
        var inner = outer - new Vector2(9);
        SKPath Slot(Vector2 half) => Shapes.Round(SKRect.Create(center.X - half.X, -half.Y, 2 * half.X, 2 * half.Y), half.X);

        using var frame = Slot(outer);
        _canvas.Cast(frame, new(6, 16), 18, _night.Fade(0.6f));
        _canvas.Cast(frame, new(1, 5), 6, _night.Fade(0.7f));
        PaintWood(frame, center, new(outer, outer.X), new(inner, inner.X));

        using var slot = Slot(inner);
        _canvas.Save();
        _canvas.ClipPath(slot, antialias: true);
        Fill(PixelsOf(slot.Bounds), place => Cloth.At(place * 0.2f) * 0.20f);
        using (var depth = SKShader.CreateLinearGradient(
            new(center.X - inner.X, 0), new(center.X + inner.X, 0),
            [_shade.Fade(0.75f), _shade.Fade(0.25f), _shade.Fade(0.05f), _shade.Fade(0.4f)], [0, 0.35f, 0.8f, 1], SKShaderTileMode.Clamp))
            _canvas.Fill(slot, depth);
        _canvas.Inside(slot, 12, 24, _shade.Fade(0.7f));
        _canvas.Restore();
        _canvas.Stroke(slot, 3, _night.Fade(0.6f));
        _canvas.Stroke(slot, 1.4f, _brass.Mix(_night, 0.25f));
    }

    private void PaintWell(PocketShape pocket)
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

    private void PaintLeather(PocketShape pocket)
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

        paint.Color = new SKColor(0xFF1A0C06).Fade(0.8f);
        paint.StrokeWidth = width + 0.4f;
        _canvas.DrawPath(lip, paint);
        paint.StrokeWidth = width - 1.6f;
        using var leather = SKShader.CreateLinearGradient(
            center - new SKSize(radius * 0.7f, radius * 0.7f), center + new SKSize(radius * 0.7f, radius * 0.7f),
            [new(0xFFAF744C), new(0xFF50291A)], SKShaderTileMode.Clamp);
        paint.Shader = leather;
        paint.Color = SKColors.Black;
        _canvas.DrawPath(lip, paint);
        paint.Shader = null;

        using var soft2 = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.3f);
        using var depth = Arc(radius - width * 0.36f);
        paint.MaskFilter = soft2;
        paint.StrokeWidth = width * 0.42f;
        paint.Color = new SKColor(0xFF120804).Fade(0.85f);
        _canvas.DrawPath(depth, paint);
        paint.MaskFilter = null;

        using var seam = Arc(radius + width * 0.27f, 4);
        using var stitches = SKPathEffect.CreateDash([3.2f, 3.4f], 0);
        paint.PathEffect = stitches;
        paint.StrokeCap = SKStrokeCap.Butt;
        paint.StrokeWidth = 1.35f;
        paint.Color = new SKColor(0xFFF0D9B4).Fade(0.82f);
        _canvas.DrawPath(seam, paint);
    }

    /// <summary>The cushion between its nose and the wood, under which its back disappears.</summary>
    private SKPath Outline(IReadOnlyList<Vector2> wall) => Shapes.Build(path =>
    {
        var hidden = IsLong(wall) ? new SKSize(0, MathF.CopySign(12, Units.Of(wall[0]).Y)) : new(MathF.CopySign(12, wall[0].X), 0);
        path.MoveTo(Units.Of(wall[0]) + hidden);
        path.LineTo(Units.Of(wall[0]));
        for (var i = 1; i < wall.Count - 1; i++)
            path.ArcTo(Units.Of(wall[i]), Units.Of(wall[i + 1]), NoseCorner);
        path.LineTo(Units.Of(wall[^1]));
        path.LineTo(Units.Of(wall[^1]) + hidden);
        path.Close();
    });

    private static bool IsLong(IReadOnlyList<Vector2> wall) => MathF.Abs(wall[^1].X - wall[0].X) > MathF.Abs(wall[^1].Y - wall[0].Y);

    private static SKRect Around(Vector2 half) => new(-half.X, -half.Y, half.X, half.Y);

    private SKRectI Pixels(Vector2 half) => PixelsOf(Around(half));

    private SKRectI PixelsOf(SKRect units)
    {
        var rect = SKRectI.Ceiling(_layout.fromUnits.MapRect(units), true);
        return SKRectI.Intersect(rect, new(0, 0, _layout.width, _layout.height));
    }

    /// <summary>Fills a rectangle of the screen with colours found by the place on the table.</summary>
    private void Fill(SKRectI area, Func<Vector2, Vector3> colorAt)
    {
        Vector2 corner = new SKPoint(area.Left - _layout.center.X, area.Top - _layout.center.Y);
        var density = _layout.density;
        using var image = LinearLight.Paint(area.Size, pixel => new(colorAt((corner + pixel) / density), 1));
        _canvas.Save();
        _canvas.ResetMatrix();
        _canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default);
        _canvas.Restore();
    }
}
