using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>The rails around a table, in interface units.</summary>
internal sealed class TableFrame(TableShape shape)
{
    /// <summary>From a cushion's nose to the wood.</summary>
    public const float Cushion = 31.7f;

    private const float Rail = 56.2f;
    private const float OuterCorner = 47;
    private const float InnerCorner = 16;
    private const float BrassInset = 9;
    private const float BrassWidth = 1.7f;
    private const float DiamondInset = 33.7f;

    /// <summary>Half the play field, half the opening in the wood, half the whole table.</summary>
    public Vector2 bed { get; } = shape.size / 2 * Units.PerMetre;
    public Vector2 inner => bed + new Vector2(Cushion);
    public Vector2 outer => inner + new Vector2(Rail);

    /// <summary>Half of what hides the floor for sure.</summary>
    public Vector2 covered => outer - new Vector2(OuterCorner);

    public SKPath CreateOutline() => Shapes.Round(Around(outer), OuterCorner);

    public SKPath CreateOpening() => Shapes.Round(Around(inner), InnerCorner);

    public void Paint(TableCanvas table, Timber timber)
    {
        using var outline = CreateOutline();
        table.canvas.Shadow(outline, 30, 92, TableCanvas.night.Fade(0.62f), right: 10);
        table.canvas.Shadow(outline, 7, 18, TableCanvas.night.Fade(0.75f), right: 1);
        table.Fill(outline, new Wood(timber, default, new(outer, OuterCorner), new(inner, InnerCorner)).At);
        PaintBrass(table.canvas);

        for (var eighth = 1; eighth < 8; eighth++)
            if (eighth != 4)
                PaintDiamonds(table.canvas, new((eighth / 4f - 1) * bed.X, outer.Y - DiamondInset), new(9.5f, 4.5f));
        for (var quarter = 1; quarter < 4; quarter++)
            PaintDiamonds(table.canvas, new(outer.X - DiamondInset, (quarter / 2f - 1) * bed.Y), new(4.5f, 9.5f));
    }

    private void PaintBrass(SKCanvas canvas)
    {
        using var line = Shapes.Round(OnPixels(canvas, Around(outer - new Vector2(BrassInset)), BrassWidth), OuterCorner - BrassInset);
        canvas.Stroke(line, 3.4f, TableCanvas.shade.Fade(0.6f));
        using var shader = SKShader.CreateLinearGradient(
            new(-outer.X, -outer.Y), new(outer.X, outer.Y),
            [new(0xFFF0CB85), TableCanvas.brass, new(0xFFA67A3C)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = BrassWidth, Shader = shader };
        canvas.DrawPath(line, paint);
    }

    /// <summary>Moves the edges by less than a pixel: a thin line along them would be dull where it lies between two.</summary>
    private static SKRect OnPixels(SKCanvas canvas, SKRect edges, float lineWidth)
    {
        var toPixels = canvas.TotalMatrix;
        // a line that is an odd number of pixels wide runs along the middle of one
        var middle = MathF.Max(1, MathF.Round(lineWidth * canvas.Sharpness())) % 2 / 2;
        var pixels = toPixels.MapRect(edges);
        return toPixels.Invert().MapRect(new(Snap(pixels.Left), Snap(pixels.Top), Snap(pixels.Right), Snap(pixels.Bottom)));

        float Snap(float edge) => MathF.Round(edge - middle) + middle;
    }

    /// <summary>One on each of two opposite rails.</summary>
    private static void PaintDiamonds(SKCanvas canvas, Vector2 place, Vector2 size)
    {
        foreach (var at in new[] { place, -place })
        {
            using var diamond = Shapes.Polygon(
                0, at.X - size.X, at.Y, at.X, at.Y - size.Y, at.X + size.X, at.Y, at.X, at.Y + size.Y);
            canvas.Stroke(diamond, 3, TableCanvas.shade.Fade(0.47f));
            canvas.Fill(diamond, new SKColor(0xFFFFFDF4), new SKColor(0xFFBDB196));
        }
    }

    private static SKRect Around(Vector2 half) => new(-half.X, -half.Y, half.X, half.Y);
}
