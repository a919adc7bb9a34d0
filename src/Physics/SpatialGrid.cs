/*
 * Sorts balls, walls and pockets into cells, so that nearby bodies are found without scanning all
 * of them. The constructor sizes the grid from the boxes of walls and pockets and registers both;
 * balls are added, moved and removed afterwards. A position becomes cell coordinates, these become
 * a clamped block of cells, and the body is listed in each cell of the block. Ball.cellCoordinates
 * records where a ball is listed, so changing it elsewhere would leave stale entries behind.
 */
using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// Uniform grid over the table. A ball is listed in the 3 x 3 cells around its own, a cushion or pocket in every cell
/// next to its box, so a moving ball finds all that it can reach within a step in its own cell. The order of the lists
/// decides the order of contacts and is part of the contract with the server.
/// </summary>
public sealed class SpatialGrid
{
    /// <summary>
    /// Marks a ball that is listed in no cell; MoveBallInGrid adds such a ball instead of moving
    /// it.
    /// </summary>
    public static readonly CellCoordinates DisabledCellCoordinates = new(-1, -1);

    private readonly Cell[] _spatialGrid;
    private readonly quelnum _inverseCellSize;
    private readonly QVector2 _spatialGridOffset;
    private readonly CellCoordinates _spatialGridSize;

    /// <summary>
    /// Needs at least one wall, because the box starts from walls[0]; pockets may be empty.
    /// </summary>
    public SpatialGrid(quelnum cellSize, IReadOnlyList<Wall> walls, IReadOnlyList<Pocket> pockets)
    {
        var box = walls[0].aabb;
        foreach (var wall in walls)
            box = Utilities.ExpandAABB(box, wall.aabb);
        foreach (var pocket in pockets)
            box = Utilities.ExpandAABB(box, pocket.aabb);

        var size = box.max - box.min;
        _inverseCellSize = quelnum.One / cellSize;
        // Rounds up so that a partial cell at the far edge is covered: a width of 10.5 with cells
        // of 2 gives 5.25, hence 6 columns.
        _spatialGridSize = new CellCoordinates(
            (int)libm.ceilf(size.x * _inverseCellSize),
            (int)libm.ceilf(size.y * _inverseCellSize));
        // Shifts the lowest corner of the box to zero, so positions inside the box give no
        // negative coordinates.
        _spatialGridOffset = -box.min;

        _spatialGrid = new Cell[_spatialGridSize.x * _spatialGridSize.y];
        for (var i = 0; i < _spatialGrid.Length; i++)
            _spatialGrid[i] = new Cell();

        // The cells must exist by now. Bodies enter each list in the order of the input, which
        // therefore fixes the list order.
        foreach (var wall in walls)
            AddWallToGridByAabb(wall);
        foreach (var pocket in pockets)
            AddPocketToGridByAabb(pocket);
    }

    /// <summary>
    /// The cast drops the fraction: offset 5, cell size 2 and x = 1.5 give 3.25, hence column 3.
    /// The result is not clamped and can lie outside the grid.
    /// </summary>
    public CellCoordinates GetCellCoordinatesByPosition(QVector2 position) => new(
        (int)((position.x + _spatialGridOffset.x) * _inverseCellSize),
        (int)((position.y + _spatialGridOffset.y) * _inverseCellSize));

    public CellCoordinates ClampCoordinates(CellCoordinates coordinates) => new(
        int.Max(0, int.Min(_spatialGridSize.x - 1, coordinates.x)),
        int.Max(0, int.Min(_spatialGridSize.y - 1, coordinates.y)));

    public int GetCellIndex(CellCoordinates coordinates) => GetCellIndex(coordinates.x, coordinates.y);

    /// <summary>
    /// Cells are stored row by row: with 6 columns, column 2 of row 3 has index 2 + 3 * 6 = 20.
    /// </summary>
    public int GetCellIndex(int coll, int row) => coll + row * _spatialGridSize.x;

    // a ball that left the covered box is looked up where it is registered: at the edge
    public Cell GetCell(CellCoordinates coordinates) => _spatialGrid[GetCellIndex(ClampCoordinates(coordinates))];

    /// <summary>
    /// The list is created on the first wall, so walls stays null in cells that no wall reaches.
    /// </summary>
    public void AddWallToGridByAabb(Wall wall)
    {
        var block = BlockOf(wall.aabb);
        for (var x = block.min.x; x <= block.max.x; x++)
            for (var y = block.min.y; y <= block.max.y; y++)
                (_spatialGrid[GetCellIndex(x, y)].walls ??= new List<Wall>(1)).Add(wall);
    }

    public void AddPocketToGridByAabb(Pocket pocket)
    {
        var block = BlockOf(pocket.aabb);
        for (var x = block.min.x; x <= block.max.x; x++)
            for (var y = block.min.y; y <= block.max.y; y++)
                (_spatialGrid[GetCellIndex(x, y)].pockets ??= new List<Pocket>(1)).Add(pocket);
    }

    public void AddNewBallToGrid(Ball ball) => AddBallToGrid(ball, GetCellCoordinatesByPosition(ball.position));

    /// <summary>
    /// Stores the coordinates unclamped and clamps only the block. The ball must not be listed yet,
    /// since old entries are not removed and would be duplicated.
    /// </summary>
    public void AddBallToGrid(Ball ball, CellCoordinates coordinates)
    {
        ball.cellCoordinates = coordinates;
        var block = BlockOf(coordinates, coordinates);
        for (var y = block.min.y; y <= block.max.y; y++)
            for (var x = block.min.x; x <= block.max.x; x++)
                _spatialGrid[GetCellIndex(x, y)].balls.Add(ball);
    }

    public void MoveBallInGrid(Ball ball) => MoveBallInGrid(ball, GetCellCoordinatesByPosition(ball.position));

    /// <summary>
    /// Computes the cells in batches but moves the balls one by one in the order of the span, which
    /// decides their order in the lists. A last, shorter batch leaves old values in the spare
    /// lanes, and these are not read.
    /// </summary>
    public void MoveBallsInGrid(ReadOnlySpan<Ball> balls)
    {
        var (x, y) = (default(QLanes), default(QLanes));
        for (; !balls.IsEmpty; balls = balls[int.Min(QLanes.Count, balls.Length)..])
        {
            var count = int.Min(QLanes.Count, balls.Length);
            for (var i = 0; i < count; i++)
            {
                x[i] = balls[i].position.x;
                y[i] = balls[i].position.y;
            }
            // The same formula as in GetCellCoordinatesByPosition. Change both together, or a
            // ball's cell would depend on which method moved it.
            var columns = QLanes.ToInt32((x + new QLanes(_spatialGridOffset.x)) * new QLanes(_inverseCellSize));
            var rows = QLanes.ToInt32((y + new QLanes(_spatialGridOffset.y)) * new QLanes(_inverseCellSize));
            for (var i = 0; i < count; i++)
                MoveBallInGrid(balls[i], new CellCoordinates(columns[i], rows[i]));
        }
    }

    /// <summary>
    /// Goes by the stored coordinates, not the position, because the ball may have moved since it
    /// was listed.
    /// </summary>
    public void RemoveBallFromGrid(Ball ball)
    {
        var block = BlockOf(ball.cellCoordinates, ball.cellCoordinates);
        for (var y = block.min.y; y <= block.max.y; y++)
            for (var x = block.min.x; x <= block.max.x; x++)
                _spatialGrid[GetCellIndex(x, y)].balls.Remove(ball);
        ball.cellCoordinates = DisabledCellCoordinates;
    }

    public void PopulateDebugData(SpatialGridDebugData data)
    {
        var cellSize = quelnum.One / _inverseCellSize;
        data.cellSize = new QVector2(cellSize, cellSize);
        data.gridSize = _spatialGridSize;
        data.gridOffset = _spatialGridOffset;
        if (data.cells.Length != _spatialGrid.Length)
            data.cells = new SpatialGridDebugData.Cell[_spatialGrid.Length];

        for (var i = 0; i < _spatialGrid.Length; i++)
        {
            var cell = _spatialGrid[i];
            // A ball is listed in neighbouring cells too, so containsBall looks for one whose own
            // cell this is, while the counts include the neighbours' balls.
            data.cells[i] = new SpatialGridDebugData.Cell
            {
                containsBall = cell.balls.Exists(ball => GetCellIndex(ball.cellCoordinates) == i),
                registeredBallsCount = cell.balls.Count,
                registeredBodiesCount = cell.balls.Count + (cell.walls?.Count ?? 0) + (cell.pockets?.Count ?? 0),
            };
        }
    }

    /// <summary>
    /// Touches only the cells that differ between the two blocks. Away from the edges, a step from
    /// (3, 3) to (4, 3) removes the ball from column 2 and adds it to column 5. In the six shared
    /// cells it keeps its place in the list, which removing and adding again would change.
    /// </summary>
    private void MoveBallInGrid(Ball ball, CellCoordinates coordinates)
    {
        if (coordinates == ball.cellCoordinates)
            return;
        if (ball.cellCoordinates == DisabledCellCoordinates)
        {
            AddBallToGrid(ball, coordinates);
            return;
        }

        // Must be read before cellCoordinates is overwritten, or the old cells could not be found.
        var left = BlockOf(ball.cellCoordinates, ball.cellCoordinates);
        var entered = BlockOf(coordinates, coordinates);
        ball.cellCoordinates = coordinates;

        for (var y = left.min.y; y <= left.max.y; y++)
            for (var x = left.min.x; x <= left.max.x; x++)
                if (!entered.Contains(x, y))
                    _spatialGrid[GetCellIndex(x, y)].balls.Remove(ball);
        for (var y = entered.min.y; y <= entered.max.y; y++)
            for (var x = entered.min.x; x <= entered.max.x; x++)
                if (!left.Contains(x, y))
                    _spatialGrid[GetCellIndex(x, y)].balls.Add(ball);
    }

    private Block BlockOf(AABB box) =>
        BlockOf(GetCellCoordinatesByPosition(box.min), GetCellCoordinatesByPosition(box.max));

    /// <summary>
    /// Widens the range by one cell on each side and then clamps it. Cell (0, 0) gives at most the
    /// four cells up to (1, 1), and in a grid 8 columns wide column 12 becomes 11 to 13 and then
    /// just column 7.
    /// </summary>
    private Block BlockOf(CellCoordinates min, CellCoordinates max) => new(
        ClampCoordinates(new CellCoordinates(min.x - 1, min.y - 1)),
        ClampCoordinates(new CellCoordinates(max.x + 1, max.y + 1)));

    // both corners belong to the block
    private readonly record struct Block(CellCoordinates min, CellCoordinates max)
    {
        public bool Contains(int x, int y) => x >= min.x && x <= max.x && y >= min.y && y <= max.y;
    }

    public sealed class Cell
    {
        public readonly List<Ball> balls = new(9);
        /// <summary>
        /// Null until the first wall is added, and likewise for pockets, so readers must check;
        /// balls is created with the cell.
        /// </summary>
        public List<Wall>? walls;
        public List<Pocket>? pockets;
    }
}
