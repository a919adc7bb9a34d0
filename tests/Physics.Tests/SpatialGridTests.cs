/*
 * Checks the grid that lists balls, cushions and pockets by cell, so that a ball's cell names what
 * may be near it. A ball is listed in its own cell and the eight around it, as far as the grid
 * reaches. World.AddBall enters it and TakeOffTable removes it. After a change of position,
 * MoveBallInGrid or MoveBallsInGrid must run, or cellCoordinates and the lists stay as they were.
 */
namespace Billiard.Physics;

public sealed class SpatialGridTests
{
    private readonly World _world = new(TestTable.physicsConfig, TestTable.tableConfig);
    private SpatialGrid grid => _world.spatialGrid;

    [Fact]
    public void BallIsListedAroundItsCell()
    {
        var ball = AddBall(0, 0);
        var (x, y) = ball.cellCoordinates;
        // Both sequences go row by row and then by column; the comparison depends on that shared
        // order.
        Assert.Equal(CellsAround(x, y), CellsWith(ball));

        _world.TakeOffTable(ball);
        Assert.Empty(CellsWith(ball));
        Assert.Equal(SpatialGrid.DisabledCellCoordinates, ball.cellCoordinates);
    }

    [Fact]
    public void MovedBallKeepsItsPlaceInTheCellsThatItStaysIn()
    {
        var (first, second) = (AddBall(0, 0), AddBall(0, 0));
        var (x, y) = first.cellCoordinates;
        // The loop ends because MoveBallInGrid updates cellCoordinates; setting the position alone
        // wouldn't.
        while (first.cellCoordinates.x == x)
        {
            first.position += TestTable.Vector(0.01f, 0);
            grid.MoveBallInGrid(first);
        }

        Assert.Equal(CellsAround(x + 1, y), CellsWith(first));
        // One cell to the right, the ball leaves column x - 1 and enters x + 2. In the columns it
        // stays in, it must keep its place: removing and adding it again would give second, first.
        Assert.Equal([first, second], grid.GetCell(new CellCoordinates(x, y)).balls);
        Assert.Equal([second], grid.GetCell(new CellCoordinates(x - 1, y)).balls);
        Assert.Equal([first], grid.GetCell(new CellCoordinates(x + 2, y)).balls);
    }

    [Fact]
    public void ManyBallsMoveLikeSingleOnes()
    {
        var random = new Random(1);
        // 21 balls don't divide evenly into groups of two, four or eight, so a grouped move has a
        // remainder to handle.
        var balls = Enumerable.Range(0, 21).Select(_ => AddBall(0, 0)).ToArray();
        foreach (var ball in balls)
            ball.position = TestTable.Vector(random.NextSingle() * 2 - 1, random.NextSingle() - 0.5f);
        grid.MoveBallsInGrid(balls);
        Assert.All(balls, ball => Assert.Equal(grid.GetCellCoordinatesByPosition(ball.position), ball.cellCoordinates));
    }

    [Fact]
    public void BallOffTheTableIsFoundAtTheEdge()
    {
        // The position is far outside the table, yet its cell must be one that GetCell can return
        // and that lists the ball.
        var ball = AddBall(5, 5);
        Assert.Contains(ball, grid.GetCell(ball.cellCoordinates).balls);
    }

    [Fact]
    public void CushionsAndPocketsAreFoundWhereABallCanReachThem()
    {
        // A cell with no cushion near has null here, not an empty list.
        Assert.Null(CellAt(0, 0).walls);
        Assert.Equal([5], CellAt(-1.2f, 0).walls!.Select(wall => wall.id));
        Assert.Equal([0, 1], CellAt(0, 0.6f).walls!.Select(wall => wall.id));
        Assert.Equal([1], CellAt(0, 0.6f).pockets!.Select(pocket => pocket.id));
    }

    [Fact]
    public void DebugDataCountsWhatCellsHold()
    {
        var ball = AddBall(0, 0.6f);
        var data = new SpatialGridDebugData();
        grid.PopulateDebugData(data);

        var cell = data.cells[grid.GetCellIndex(ball.cellCoordinates)];
        // Four bodies are the ball, cushions 0 and 1, and pocket 1. The ball is registered in
        // several cells, but containsBall is set only for the one its centre is in.
        Assert.Equal((true, 1, 4), (cell.containsBall, cell.registeredBallsCount, cell.registeredBodiesCount));
        Assert.Single(data.cells, other => other.containsBall);
        // the highest row of cells has none above it
        Assert.Equal(6, data.cells.Sum(other => other.registeredBallsCount));
    }

    private SpatialGrid.Cell CellAt(float x, float y) => grid.GetCell(grid.GetCellCoordinatesByPosition(TestTable.Vector(x, y)));

    private Ball AddBall(float x, float y)
    {
        var ball = new Ball { position = TestTable.Vector(x, y), radius = TestTable.BallRadius };
        _world.AddBall(ball);
        return ball;
    }

    private static IEnumerable<CellCoordinates> CellsAround(int x, int y) =>
        from row in Enumerable.Range(y - 1, 3) from column in Enumerable.Range(x - 1, 3) select new CellCoordinates(column, row);

    /// <summary>
    /// Searches all cells rather than starting from the ball's coordinates, so an entry left behind
    /// elsewhere would show up too.
    /// </summary>
    private IEnumerable<CellCoordinates> CellsWith(Ball ball)
    {
        var data = new SpatialGridDebugData();
        grid.PopulateDebugData(data);
        return from row in Enumerable.Range(0, data.gridSize.y)
               from column in Enumerable.Range(0, data.gridSize.x)
               let coordinates = new CellCoordinates(column, row)
               where grid.GetCell(coordinates).balls.Contains(ball)
               select coordinates;
    }
}
