/*
 * Paints one table pocket in canvas units, its place and size converted from metres by the
 * constructor. PaintWell fills the hole and shades the cloth around it; PaintLip strokes the
 * leather as a stack of arcs that share one direction and span. The well's shade reaches 1.4
 * radii, so painting it after the lip would darken the leather.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A hole with a stitched leather lip around its back.</summary>
internal sealed class Pocket
{
    private readonly SKPoint _center;
    private readonly float _radius;
    private readonly float _lip;
    private readonly float _back;
    private readonly float _reach;

    public Pocket(PocketShape shape, bool inCorner)
    {
        _center = Units.Of(shape.center);
        _radius = shape.radius * Units.PerMetre;
        _lip = inCorner ? 9.6f : 8.2f;
        // Degrees of the direction away from the table's centre, clockwise from the right. Using
        // only the signs gives exact diagonals whatever the table's proportions: a corner at the
        // upper right gets −45, an upper side pocket −90.
        _back = MathF.Atan2(MathF.Sign(_center.Y), inCorner ? MathF.Sign(_center.X) : 0) * 180 / MathF.PI;
        // Half the lip's span in degrees: 212 in all at a corner, 194 at a side.
        _reach = inCorner ? 106 : 97;
    }

    public void PaintWell(SKCanvas canvas)
    {
        var shade = TableCanvas.shade;
        using var around = Shapes.Circle(_center.X, _center.Y, _radius * 1.4f);
        // The first stop is the hole's rim, as 0.71 × 1.4 is about 1 radius; from there the shade
        // fades outward.
        using var sinking = SKShader.CreateRadialGradient(
            _center, _radius * 1.4f, [shade.Fade(0.62f), shade.Fade(0.24f), shade.Fade(0)], [0.71f, 0.82f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(around, sinking);

        // the lamp reaches only the wall at the lower right
        using var well = Shapes.Circle(_center.X, _center.Y, _radius);
        // The centre lies 0.53 radii to the upper left, so the far rim is 1.53 radii away and just
        // reaches the brown, while the near rim stays black.
        using var wall = SKShader.CreateRadialGradient(
            _center - new SKSize(_radius * 0.35f, _radius * 0.4f), _radius * 1.53f,
            [new(0xFF030303), new(0xFF030303), new(0xFF33261C)], [0, 0.62f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(well, wall);
    }

    public void PaintLip(SKCanvas canvas)
    {
        var middle = _radius + _lip / 2;
        using var arc = Arc(middle);
        canvas.Save();
        canvas.Translate(2, 4);
        Stroke(canvas, arc, _lip + 2, TableCanvas.shade.Fade(0.55f), blur: 3);
        canvas.Restore();
        // This is 2 units wider than the leather, which leaves a dark border of 1 on each side.
        Stroke(canvas, arc, _lip + 0.4f, new SKColor(0xFF1A0C06).Fade(0.8f));

        // 0.7 is close to the cosine of 45°, so the gradient spans the arc's circle from upper
        // left to lower right, the same way at each pocket.
        var corner = new SKSize(middle * 0.7f, middle * 0.7f);
        using var leather = SKShader.CreateLinearGradient(
            _center - corner, _center + corner, [new(0xFFAF744C), new(0xFF50291A)], SKShaderTileMode.Clamp);
        // The shader supplies the colour; black only gives full opacity.
        Stroke(canvas, arc, _lip - 1.6f, SKColors.Black, shader: leather);

        using var inside = Arc(middle - _lip * 0.36f);
        Stroke(canvas, inside, _lip * 0.42f, new SKColor(0xFF120804).Fade(0.85f), blur: 1.3f);

        using var seam = Arc(middle + _lip * 0.27f, shorter: 4);
        using var stitches = SKPathEffect.CreateDash([3.2f, 3.4f], 0);
        Stroke(canvas, seam, 1.35f, new SKColor(0xFFF0D9B4).Fade(0.82f), effect: stitches);
    }

    /// <summary>
    /// Shortening takes the same angle off both ends: a corner seam shortened by 4 sweeps 204
    /// degrees and stays centred.
    /// </summary>
    private SKPath Arc(float radius, float shorter = 0) => Shapes.Build(path => path.AddArc(
        new(_center.X - radius, _center.Y - radius, _center.X + radius, _center.Y + radius),
        _back - _reach + shorter, 2 * (_reach - shorter)));

    private static void Stroke(
        SKCanvas canvas, SKPath path, float width, SKColor color, float blur = 0, SKShader? shader = null, SKPathEffect? effect = null)
    {
        using var soft = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = Brush.Paint(color);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        // Round caps would lengthen each stitch by the line's width, from 3.2 to 4.55, and narrow
        // the gaps as much.
        paint.StrokeCap = effect is null ? SKStrokeCap.Round : SKStrokeCap.Butt;
        paint.MaskFilter = soft;
        paint.Shader = shader;
        paint.PathEffect = effect;
        canvas.DrawPath(path, paint);
    }
}
