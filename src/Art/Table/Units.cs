using System.Numerics;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// The match screen is designed in interface units, 548.57 to a metre. Painters of things on the table get a canvas in
/// metres, y up, and draw in units, y down.
/// </summary>
static class Units
{
    public const float PerMetre = TableLayout.UnitsPerMetre;

    public static void SaveInUnits(this SKCanvas canvas, Vector2 metres = default)
    {
        canvas.Save();
        canvas.Translate(metres.X, metres.Y);
        canvas.Scale(1 / PerMetre, -1 / PerMetre);
    }

    /// <summary>Pixels to a unit of the canvas, however it is turned.</summary>
    public static float Sharpness(this SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        return MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
    }

    public static SKPoint Of(Vector2 metres) => new(metres.X * PerMetre, -metres.Y * PerMetre);
}
