/*
 * Describes a grid's layout and the ball and body counts of its cells as plain data without
 * behaviour.
 */
using Quelnum;

namespace Billiard.Physics;

public sealed class SpatialGridDebugData
{
    public QVector2 cellSize;
    public CellCoordinates gridSize;
    public QVector2 gridOffset;
    public Cell[] cells = [];

    public struct Cell
    {
        public bool containsBall;
        public int registeredBallsCount;
        public int registeredBodiesCount;
    }
}
