/*
 * Checks what marks balls and zones: timed rings, markers on draggable balls, the opponent's hand,
 * the colours of locked views and the obstacles of the drag zone. Step advances the animations.
 * Markers and the zone leave in stages: a call to disable or hide starts the exit, and a Refresh
 * after enough time has passed removes or deactivates the object, so the order of these calls
 * matters.
 */
using System.Numerics;
using Common.Core.Configuration.Table;
using Common.Core.Presentation;
using Common.DataTypes;
using Orvex;

namespace Common.Core.Visualizers.BallHighlights;

using State = DraggableBallMarker.State;

public class HighlightsTests
{
    private readonly TestStage _test = new();

    private BilliardBallsHighlighter rings => _test.stage.ballsHighlighter;
    private BallDragHighlights markers => _test.stage.ballDragHighlights;

    [Fact]
    public void RingsGoByTimeOrWhenStopped()
    {
        var changes = 0;
        rings.onHighlightingChanged += () => changes++;
        var balls = new[] { _test.AddBall(1, 0.1f, 0), _test.AddBall(2, 0.3f, 0) };

        rings.HighlightWithTimer(balls, 1);
        _test.Step(0.1f);
        Assert.True(rings.isHighlighting);
        Assert.Equal(2, CountRings());
        // A second call during a highlight is refused and raises no change event, as the count of
        // 2 below shows.
        Assert.Equal("HighlightWithTimer is already active",
            Assert.Throws<Exception>(() => rings.HighlightWithTimer(balls, 1)).Message);
        _test.Step(1.5f);
        Assert.False(rings.isHighlighting);
        Assert.Equal(0, CountRings());
        Assert.Equal(2, changes);

        // a new highlight right after a stopped one lasts its whole time
        rings.HighlightWithTimer(balls, 1);
        _test.Step(0.8f);
        rings.StopHighlightAnimated();
        // An empty list is accepted: it shows no rings but still starts the timer.
        rings.HighlightWithTimer([], 1);
        _test.Step(0.8f);
        // The stopped highlight would have ended 0.2 s after the new one began. Being still on at
        // 0.8 s proves that its timer no longer counts.
        Assert.True(rings.isHighlighting);
        _test.Step(0.4f);
        Assert.False(rings.isHighlighting);
        // The first highlight made 2 changes; start, stop, start and end add 4.
        Assert.Equal(6, changes);
        Assert.Empty(_test.faults);
    }

    [Fact]
    public void MarkersFollowTheBallsThatMayBeDragged()
    {
        var cueBall = _test.AddBall(0, 0.2f, 0.1f);
        cueBall.drag = BallDrags.Kitchen;
        var balls = new[] { cueBall, _test.AddBall(1, 0, 0) };

        markers.EnableMarkers(balls, true);
        // Enabling again must not add a second marker, and the ball without a drag gets none.
        markers.EnableMarkers(balls, true);
        _test.Step(1);
        var marker = Assert.Single(markers.markers);
        Assert.Equal(State.Intro, marker.state);
        Assert.Equal(cueBall.viewTransform.position, marker.transform.position);

        // Taking the ball swaps the arrows for the big ball, and the reset below leaves the marker
        // in Passive, not in a new Intro.
        markers.TryActivateMarkers(cueBall, true);
        Assert.True(marker.transform.Find("Big ball")!.sceneObject.activeSelf);
        Assert.False(marker.transform.Find("Arrows")!.sceneObject.activeSelf);
        markers.ResetMarkers(true);
        Assert.Equal(State.Passive, marker.state);
        Assert.False(marker.transform.Find("Big ball")!.sceneObject.activeSelf);

        markers.DisableMarkers();
        // The marker is still on its way out, so this refresh keeps it; the one after 0.5 s
        // removes it.
        markers.RefreshMarkers();
        Assert.Single(markers.markers);
        _test.Step(0.5f);
        markers.RefreshMarkers();
        Assert.Empty(markers.markers);
        Assert.Empty(_test.faults);
    }

    /// <summary>The turn's time may end while the ball is in hand.</summary>
    [Fact]
    public void MarkersComeBackAfterTheyWereHidden()
    {
        var ball = _test.AddBall(0, 0, 0);
        ball.drag = BallDrags.FullTable;
        markers.EnableMarkers([ball], true);
        _test.Step(1);
        markers.HideMarkers();
        markers.ResetMarkers(true);
        // A hidden marker starts again with its Intro on reset, whereas a visible one that was
        // active becomes Passive.
        Assert.Equal(State.Intro, markers.markers[0].state);

        markers.TryActivateMarkers(ball, true);
        markers.DisableMarkers();
        markers.EnableMarkers([ball], true);
        // The disabled marker was still there, so enabling revives it rather than adding another.
        Assert.Equal(State.Intro, Assert.Single(markers.markers).state);

        markers.TryActivateMarkers(ball, true);
        markers.DisableMarkers();
        // A marker disabled while its ball is held goes at the next refresh, with no time for an
        // exit animation.
        markers.RefreshMarkers();
        Assert.Empty(markers.markers);
    }

    [Fact]
    public void OpponentsHandTakesTheBallAndLetsGo()
    {
        var ball = _test.AddBall(0, 0, 0);
        ball.drag = BallDrags.FullTable;
        markers.EnableMarkers([ball], false);
        _test.Step(1);
        var hand = markers.markers[0].GetComponentInChildren<SceneSkeleton>()!;
        Assert.Equal("HandIn", hand.tracks[0]!.animation.name);
        // The hand waits at a time scale of 0, so HandIn does not run until the ball is taken.
        Assert.Equal(0, hand.tracks[0]!.timeScale);

        markers.TryActivateMarkers(ball, false);
        _test.Step(0.5f);
        Assert.Equal("HandHold", hand.tracks[0]!.animation.name);
        markers.ResetMarkers(false);
        // HandOut replaces the holding animation at once, without a step.
        Assert.Equal("HandOut", hand.tracks[0]!.animation.name);
    }

    [Fact]
    public void LockingTwiceKeepsTheFirstColours()
    {
        _ = _test;
        var node = new SceneObject("view");
        var shape = new SceneObject("shape", node).AddComponent<SceneShape>();
        shape.color = new Color(1, 0.5f, 0);
        var view = node.AddComponent<LockableView>();
        view.viewNode = node;

        view.SetLocked(true);
        _test.Step();
        Assert.Equal(new Color(0.65f, 0.52f, 0.39f), Round(shape.color));
        view.SetLocked(false);
        // No step passes between unlocking and locking, so the shape may still show locked
        // colours. Taking those as its own would tint them twice and lose the first colour for
        // good.
        view.SetLocked(true);
        _test.Step();
        Assert.Equal(new Color(0.65f, 0.52f, 0.39f), Round(shape.color));
        view.SetLocked(false);
        _test.Step();
        Assert.Equal(new Color(1, 0.5f, 0), shape.color);

        // Color is compared exactly, so float noise is rounded to three digits first.
        static Color Round(Color color) => new(MathF.Round(color.r, 3), MathF.Round(color.g, 3), MathF.Round(color.b, 3));
    }

    [Fact]
    public void DragZoneShowsTheObstaclesOfItsArea()
    {
        var zone = _test.stage.dragZoneHighlights;
        zone.ResetDragArea(CreateArea(3));
        zone.ResetDragArea(CreateArea(2));
        // The first X of a polygon tells which one it is. Going from 3 obstacles to 2 must leave
        // 10 and 11, without the old 12.
        Assert.Equal([10, 11], zone.obstacles.Select(obstacle => (int)((Polygon)obstacle.shape!).points[0].X));

        var view = zone.transform.Find("Zone")!.sceneObject;
        _test.Step(0.5f);
        zone.HideDragZone();
        // Hiding takes time, so a refresh right after it must leave the view active.
        zone.RefreshDragZone();
        Assert.True(view.activeSelf);
        _test.Step(0.5f);
        zone.RefreshDragZone();
        Assert.False(view.activeSelf);

        static DragArea CreateArea(int obstacles) => new()
        {
            primaryPolygon = CreatePolygon(0),
            obstaclePolygons = [.. Enumerable.Range(10, obstacles).Select(CreatePolygon)],
        };

        static PolygonConfig CreatePolygon(int x) => new() { points = [new Vector2(x, 0), new(x + 1, 0), new(x, 1)] };
    }

    /// <summary>
    /// Without the argument true, inactive rings are left out, so rings kept for reuse do not
    /// count.
    /// </summary>
    private int CountRings() => rings.GetComponentsInChildren<BilliardBallHighlighter>().Length;
}
