/*
 * Checks where a dragged ball ends up when the hand leaves the permitted area, and which balls may
 * be dragged at all. The tests start a drag on one shared component, move it through the Drag
 * helper and compare the place returned. Each move begins where the last one ended, so the order
 * of the drags matters. The last test calls the border clamping directly, without a drag.
 */
using System.Numerics;
using Common.Core.Configuration.Table;
using Common.DataTypes;
using Orvex;
using Quelnum;

namespace Common.Core.Components;

public class DraggingBallTests
{
    private static readonly DragArea _fullTable = new()
    {
        primaryPolygon = Rectangle(-1.2415f, -0.6065f, 1.2415f, 0.6065f),
        obstaclePolygons = [Rectangle(0.3f, -0.1f, 0.5f, 0.1f)],
    };

    private static readonly DragArea _kitchen = new()
    {
        refPoint = new Vector2(-0.94f, 0),
        primaryPolygon = Rectangle(-1.2415f, -0.6065f, -0.635f, 0.6065f),
    };

    private readonly DraggingBall.Component _component = new(_fullTable, _kitchen);

    public DraggingBallTests() => _ = new Engine();

    private static PolygonConfig Rectangle(float left, float bottom, float right, float top) =>
        new() { points = [new(left, bottom), new(right, bottom), new(right, top), new(left, top)] };

    private Vector2 Drag(float x, float y) => (Vector2)_component.DragBall((QVector2)new Vector2(x, y));

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1e-4f, $"expected {expected}, got {actual}");

    [Fact]
    public void BallSlidesAlongTheBorder()
    {
        _component.StartDragBall(TestBall.Create(0, drag: BallDrags.FullTable));
        // straight across the border
        AssertNear(new Vector2(0, 0.6055f), Drag(0, 0.9f));

        // crosses the border at -0.7696; the rest of the way counts as much as the border is long on the side it comes from
        Drag(-0.5f, 0);
        // The rest of the way is 0.1304 along x, and from the right corner to the crossing the
        // border is 2.011 long. Their product, 0.262, carries the ball from -0.7696 to about
        // -1.03.
        AssertNear(new Vector2(-1.0315f, 0.6056f), Drag(-0.9f, 0.9f));

        var raised = 0;
        _component.onDragBall += () => raised++;
        // The handler was attached after the earlier drags, so the single event belongs to this
        // one, although it runs past two borders.
        var corner = Drag(-5, 5);
        Assert.True(_fullTable.Contains((QVector2)corner));
        Assert.Equal(1, raised);
    }

    [Fact]
    public void NoDragLeavesTheArea()
    {
        var random = new Random(7);
        foreach (var drag in new[] { BallDrags.FullTable, BallDrags.Kitchen })
        {
            _component.StartDragBall(TestBall.Create(0, -0.94f, drag: drag));
            for (var i = 0; i < 10_000; i++)
            {
                // Targets reach 2 by 1 from the centre, beyond the table's 1.2415 by 0.6065, so
                // many drags cross a border. The fixed seed repeats the same path on each run.
                var to = new Vector2(random.NextSingle() * 4 - 2, random.NextSingle() * 2 - 1);
                Assert.True(_component.dragArea!.Contains(_component.DragBall((QVector2)to)), $"drag {i} to {to}");
            }
            _component.StopDragBall();
        }
    }

    [Fact]
    public void AHandThatLetsGoOverAnotherBallLeavesTheBallWhereItSays()
    {
        // Places within 0.1 of x = 0 are refused. The drag to 0.05 therefore leaves the ball at
        // -0.2, and the one to 0.2 is taken again.
        _component.hasRoom = (_, place) => MathF.Abs((float)place.x) > .1f;
        _component.StartDragBall(TestBall.Create(0, -.5f, drag: BallDrags.FullTable));
        Drag(-.2f, 0);
        AssertNear(new Vector2(-.2f, 0), Drag(.05f, 0));
        AssertNear(new Vector2(.2f, 0), Drag(.2f, 0));
    }

    [Fact]
    public void BallOutsideItsAreaBeginsAtTheBorder()
    {
        _component.StartDragBall(TestBall.Create(0, 0.2f, drag: BallDrags.Kitchen));
        // The kitchen ends at -0.635, and the ball is kept 0.001 inside it, which gives -0.636.
        AssertNear(new Vector2(-0.636f, 0), (Vector2)_component.lastValidPosition);
    }

    [Fact]
    public void OnlyBallsInHandMove()
    {
        var raised = 0;
        _component.onDragStateChanged += () => raised++;
        var ball = TestBall.Create(5);
        var pocketed = TestBall.Create(0, drag: BallDrags.FullTable);
        pocketed.pocketed = true;
        // One ball has no permission to be dragged, the other has it but is pocketed. Neither the
        // refusals nor a stop without a drag may raise the event.
        foreach (var invalid in new[] { ball, pocketed })
            Assert.Equal("Invalid ball to drag",
                Assert.Throws<InvalidOperationException>(() => _component.StartDragBall(invalid)).Message);
        _component.StopDragBall();
        Assert.Equal(0, raised);

        // The cheat lets a ball without permission move over the full table. The two events
        // counted below are the start and the stop.
        _component.SetAllBallDraggableByCheat(true);
        _component.StartDragBall(ball);
        Assert.Same(_fullTable, _component.dragArea);
        Assert.Same(ball, _component.draggingBall);
        _component.StopDragBall();
        Assert.Equal(2, raised);
    }

    [Fact]
    public void FirstBorderInTheListStopsTheMovement()
    {
        var far = (new Vector2(2, -1), new Vector2(2, 1));
        var near = (new Vector2(1, -1), new Vector2(1, 1));
        // The movement crosses x = 1 and x = 2, but the far border is listed first and wins: 2
        // less the margin of 0.001 is 1.999. Callers who want the nearest border must sort the
        // list.
        AssertNear(new Vector2(1.999f, 0), DraggingBall.Borders.ClampPointBySegments(Vector2.Zero, new Vector2(3, 0), [far, near]));
        // a border in the movement's own line doesn't stop it
        var along = (new Vector2(1, 0), new Vector2(2, 0));
        AssertNear(new Vector2(3, 0), DraggingBall.Borders.ClampPointBySegments(Vector2.Zero, new Vector2(3, 0), [along]));
    }
}
