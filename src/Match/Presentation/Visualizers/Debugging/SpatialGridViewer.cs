/*
 * Draws the physics' spatial grid as coloured cells. Each Draw has the physics fill one reused
 * data object, turns every flat cell index into a rectangle and hands it to DrawCell. Without
 * physics nothing is drawn.
 */
using System.Numerics;
using Billiard.Physics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Debugging;

/// <summary>
/// Shows how the physics has sorted balls and walls into its grid, as it was when this was last marked as changed: grey cells
/// are empty, yellow ones hold walls, green ones balls.
/// </summary>
public sealed class SpatialGridViewer : SceneGraphic
{
    private const float LineWidth = 0.001f;
    private const float FontSize = 0.33f;

    private static readonly Color _empty = new(0.5f, 0.5f, 0.5f);
    private static readonly Color _wall = new(1, 0.92156863f, 0.015686275f);
    private static readonly Color _ball = new(0, 1, 0);
    private static readonly Color _count = new(1, 0, 0);

    private readonly SpatialGridDebugData _debugData = new();

    public BilliardPhysics? physics { get; set; }

    protected override void Draw(SKCanvas canvas)
    {
        if (physics == null)
            return;
        physics.PopulateSpatialGridDebugData(_debugData);
        var (size, offset) = ((Vector2)_debugData.cellSize, (Vector2)_debugData.gridOffset);
        for (var i = 0; i < _debugData.cells.Length; i++)
        {
            // Cells are stored row by row, so the remainder is the column and the whole quotient
            // the row. In a grid 10 wide, index 23 is column 3, row 2.
            var corner = size * new Vector2(i % _debugData.gridSize.x, i / _debugData.gridSize.x) - offset;
            DrawCell(canvas, _debugData.cells[i], SKRect.Create(corner.X, corner.Y, size.X, size.Y));
        }
    }

    private static void DrawCell(SKCanvas canvas, in SpatialGridDebugData.Cell cell, SKRect rect)
    {
        // Colour follows what is registered, filling follows containsBall. A cell can thus be a
        // green outline: a ball is registered there but not marked as contained.
        using var paint = new SKPaint
        {
            ColorF = cell.registeredBodiesCount == 0 ? _empty : cell.registeredBallsCount == 0 ? _wall : _ball,
            IsStroke = !cell.containsBall,
            StrokeWidth = LineWidth,
        };
        canvas.DrawRect(rect, paint);
        // The number appears only in filled cells that hold more than one body.
        if (!cell.containsBall || cell.registeredBodiesCount <= 1)
            return;
        using var font = new SKFont(SKTypeface.Default, FontSize * rect.Height);
        using var ink = new SKPaint { ColorF = _count, IsAntialias = true };
        // Text is flipped upright about the cell's middle, as the canvas has Y pointing up.
        // Without the restore, later cells would be drawn with this shift and flip.
        canvas.Save();
        canvas.Translate(rect.MidX, rect.MidY);
        canvas.Scale(1, -1);
        // The y given to DrawText is the baseline, so a third of the font size roughly centres the
        // digits.
        canvas.DrawText($"{cell.registeredBodiesCount}", 0, font.Size / 3, SKTextAlign.Center, font, ink);
        canvas.Restore();
    }
}
