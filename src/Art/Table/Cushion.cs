using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>One cushion between two pockets. Those at the top and the left lie in shade, the others catch the light.</summary>
internal sealed class Cushion
{
    private const float NoseCorner = 8;

    // its back ends somewhere under the wood
    private const float Hidden = 12;

    private readonly bool _lies;
    private readonly bool _inShade;

    /// <param name="wall">The line of its nose and jaws, in metres.</param>
    public Cushion(IReadOnlyList<Vector2> wall)
    {
        var across = wall[^1] - wall[0];
        _lies = MathF.Abs(across.X) > MathF.Abs(across.Y);
        _inShade = _lies ? wall[0].Y > 0 : wall[0].X < 0;
        var back = (_inShade ? -Hidden : Hidden) * (_lies ? Vector2.UnitY : Vector2.UnitX);
        outline = Shapes.Build(path =>
        {
            path.MoveTo(Units.Of(wall[0]) + (SKPoint)back);
            path.LineTo(Units.Of(wall[0]));
            for (var i = 1; i < wall.Count - 1; i++)
                path.ArcTo(Units.Of(wall[i]), Units.Of(wall[i + 1]), NoseCorner);
            path.LineTo(Units.Of(wall[^1]));
            path.LineTo(Units.Of(wall[^1]) + (SKPoint)back);
            path.Close();
        });
    }

    public SKPath outline { get; }

    /// <param name="opening">Half the opening in the wood.</param>
    public void Paint(TableCanvas table, Vector2 opening, Cloth cloth)
    {
        table.Fill(outline, cloth.At);
        var canvas = table.canvas;
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        // turned so that the wood is at the top and the nose below it
        canvas.RotateDegrees((_lies, _inShade) switch { (true, true) => 0, (true, false) => 180, (false, true) => -90, _ => 90 });
        var wood = _lies ? -opening.Y : -opening.X;
        var band = new SKRect(-2000, wood, 2000, wood + TableFrame.Cushion);
        Shade(canvas, band, _inShade ? [0.47f, 0.25f, 0.24f] : [0.46f, 0.05f, 0.00f]);
        Shine(canvas, band with { Top = band.Bottom - (_inShade ? 8 : 11) }, cloth.sheen, _inShade ? 0.11f : 0.30f);
        canvas.Restore();
    }

    private static void Shade(SKCanvas canvas, SKRect band, float[] strengths)
    {
        var colors = strengths.Select(strength => TableCanvas.shade.Fade(strength)).ToArray();
        using var shader = SKShader.CreateLinearGradient(new(0, band.Top), new(0, band.Bottom), colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(band, paint);
    }

    private static void Shine(SKCanvas canvas, SKRect band, SKColor light, float strength)
    {
        using var shader = SKShader.CreateLinearGradient(
            new(0, band.Top), new(0, band.Bottom),
            [light.Fade(0), light.Fade(strength * 0.25f), light.Fade(strength)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(band, paint);
        using var edge = Brush.Paint(light.Fade(strength * 0.5f));
        canvas.DrawRect(band with { Top = band.Bottom - 1.2f }, edge);
    }
}
