using System.Numerics;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// The cue over the table and its shadow. Beyond the rail it sinks into the dark. Both are drawn on a canvas in metres,
/// y up, whose origin is the cue's tip and whose x axis points along the shot.
/// </summary>
public sealed class CuePainter : IDisposable
{
    /// <summary>From the cue to its shadow on the table, in metres, y up.</summary>
    public static readonly Vector2 shadowOffset = new Vector2(9, -15) / Units.PerMetre;

    private const int Stations = 14;
    private const float ShadowBlur = 5;
    private const float ShadowMargin = 3 * ShadowBlur;

    // finer than the screen: a turned picture looks soft when it has only as many pixels as it covers
    private const float Detail = 1.3f;
    private const int Margin = 4;

    /// <summary>Of a window so small that nothing can be told apart in it.</summary>
    private const float SmallestDensity = 0.05f;

    /// <summary>Sine of the angle to the lamp at which the light begins to change sides.</summary>
    private const float Crossing = 0.12f;

    private static readonly SKColor _shade = new(0xFF000806);

    private readonly SKPoint[] _places = new SKPoint[2 * Stations];
    private readonly SKPoint[] _texels = new SKPoint[2 * Stations];
    private readonly SKColor[] _colors = new SKColor[2 * Stations];
    private readonly ushort[] _corners = new ushort[6 * (Stations - 1)];
    private readonly SKPaint _cue;
    private readonly SKPaint _shadow;
    private readonly float _detail;
    private readonly Vector2 _table;
    private readonly float _room;

    public CuePainter(CueLook look, TableShape table, TableLayout layout)
    {
        _detail = Detail * MathF.Max(SmallestDensity, layout.density);
        _table = TableSurface.HalfSize(table);
        _room = MathF.Max(80, layout.width / (2 * layout.density) - _table.X - 130);
        _cue = Textured(CuePicture.Render(look, CueShading.Length * _detail, 2 * CueShading.Butt * _detail, Margin));
        _shadow = Textured(PaintShadow());
        for (ushort i = 0; i < Stations - 1; i++)
        {
            ReadOnlySpan<ushort> corners = [0, 1, 2, 1, 3, 2];
            for (var k = 0; k < corners.Length; k++)
                _corners[6 * i + k] = (ushort)(2 * i + corners[k]);
        }
    }

    /// <param name="tip">On the table, in metres.</param>
    /// <param name="direction">Of the shot.</param>
    public void Draw(SKCanvas canvas, Vector2 tip, Vector2 direction, float alpha = 1)
    {
        direction = Vector2.Normalize(direction);
        var lamp = Vector2.Normalize(new(Lamp.place.X, Lamp.place.Y));
        var lit = Vector2.Dot(new(-direction.Y, direction.X), lamp);
        // where the cue points at the lamp the light moves over from one side to the other
        var over = Math.Clamp(0.5f - lit / (2 * Crossing), 0, 1);
        if (over < 1)
            Draw(canvas, tip, direction, true, alpha);
        if (over > 0)
            Draw(canvas, tip, direction, false, alpha * over);
    }

    private void Draw(SKCanvas canvas, Vector2 tip, Vector2 direction, bool upperIsLit, float alpha)
    {
        Stretch(tip, direction, CueShading.Butt + Margin / _detail, Margin / _detail, upperIsLit, alpha, SKColors.White);
        DrawMesh(canvas, _cue);
    }

    /// <summary>Draw it moved by <see cref="shadowOffset"/> and under the balls.</summary>
    public void DrawShadow(SKCanvas canvas, Vector2 tip, Vector2 direction, float alpha = 1)
    {
        Stretch(tip, Vector2.Normalize(direction), CueShading.Butt + ShadowMargin, ShadowMargin, true, 0.46f * alpha, _shade);
        DrawMesh(canvas, _shadow);
    }

    /// <summary>Lays a strip from the tip to the butt, with more and more darkness beyond the rail.</summary>
    private void Stretch(Vector2 tip, Vector2 direction, float half, float margin, bool upright, float alpha, SKColor color)
    {
        var length = CueShading.Length + 2 * margin;
        var onTable = Math.Clamp(Inside(tip, -direction) + margin, 0, length - 1);
        for (var i = 0; i < Stations; i++)
        {
            var along = i == 0 ? 0 : onTable + (length - onTable) * (i - 1) / (Stations - 2);
            var place = tip * Units.PerMetre - direction * (along - margin);
            var beyond = Vector2.Max(Vector2.Abs(place) - _table, Vector2.Zero);
            var dark = MathF.Min(1, MathF.Max(beyond.X / _room, beyond.Y / 80));
            var bright = 1 - 0.75f * MathF.Sqrt(dark);
            var visible = alpha * Math.Clamp(1.25f * (1 - dark * dark), 0, 1);
            var seen = new SKColor(
                (byte)(color.Red * bright), (byte)(color.Green * bright), (byte)(color.Blue * bright), (byte)(255 * visible));
            for (var side = 0; side < 2; side++)
            {
                var y = side == 0 ? half : -half;
                _places[2 * i + side] = new SKPoint(margin - along, y);
                _texels[2 * i + side] = new SKPoint(along * _detail, (upright ? half - y : half + y) * _detail);
                _colors[2 * i + side] = seen;
            }
        }
    }

    /// <summary>How far one gets from a place on the table before its edge.</summary>
    private float Inside(Vector2 from, Vector2 way)
    {
        var place = from * Units.PerMetre;
        var edge = new Vector2(MathF.CopySign(_table.X, way.X), MathF.CopySign(_table.Y, way.Y));
        var steps = (edge - place) / way;
        return MathF.Min(float.IsFinite(steps.X) ? steps.X : float.MaxValue, float.IsFinite(steps.Y) ? steps.Y : float.MaxValue);
    }

    private void DrawMesh(SKCanvas canvas, SKPaint paint)
    {
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, _places, _texels, _colors, _corners);
        canvas.Save();
        canvas.Scale(1 / Units.PerMetre);
        canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
        canvas.Restore();
    }

    private SKImage PaintShadow()
    {
        var half = CueShading.Butt + ShadowMargin;
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)((CueShading.Length + 2 * ShadowMargin) * _detail), (int)(2 * half * _detail), SKColorType.Bgra8888));
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, MaskFilter = soft };
        using var stick = new SKPathBuilder();
        stick.MoveTo(0, -CueShading.Tip);
        stick.LineTo(CueShading.Length, -CueShading.Butt);
        stick.LineTo(CueShading.Length, CueShading.Butt);
        stick.LineTo(0, CueShading.Tip);
        using var path = stick.Detach();
        surface.Canvas.Scale(_detail);
        surface.Canvas.Translate(ShadowMargin, half);
        surface.Canvas.DrawPath(path, paint);
        return surface.Snapshot();
    }

    private static SKPaint Textured(SKImage picture)
    {
        using (picture)
        using (var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear)))
            return new SKPaint { Shader = shader, IsAntialias = true };
    }

    public void Dispose()
    {
        _cue.Dispose();
        _shadow.Dispose();
    }
}
