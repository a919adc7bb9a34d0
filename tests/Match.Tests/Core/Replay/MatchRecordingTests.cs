/*
 * Checks that inputs are recorded for replay while they still reach the match. Decorate wraps an
 * input controller with the factories of the recording; a call on the wrapper is stored as a
 * history action and passed on to the controller inside. Clicks carry the engine time since their
 * attempt began. ConsumeActions hands over what is stored and leaves the repository empty.
 */
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.DataTypes;
using Orvex;
using Quelnum;

namespace Common.Core.Replay;

public class MatchRecordingTests
{
    private readonly Engine _engine = new();
    private readonly MatchRecording _recording;

    public MatchRecordingTests() => _recording = new MatchRecording(_engine);

    /// <summary>
    /// Callers name the interface as T, since inference would pick the concrete class.
    /// </summary>
    private T Decorate<T>(T input) => _recording.inputControllerDecoratorFactories.Decorate(input);

    [Fact]
    public void InputsAreTimedFromTheStartOfTheirAttempt()
    {
        var attempt = Decorate<IAttemptActivationInputController>(new AttemptActivationInputController());
        var click = Decorate<IPointerClickInputController>(new PointerClickController(new Components.ClickRegistrator.Component()));
        // With no attempt begun there is no start to count from, so the click throws, and the
        // three actions below show that it leaves no record.
        Assert.Throws<InvalidOperationException>(() => click.BallAimClick(1));

        _engine.Step(0.5f);
        attempt.ActivateNewAttempt(1, "hash");
        click.BallAimClick(1);
        _engine.Step(0.25f);
        click.BallAimClick(2);

        var actions = _recording.repository.ConsumeActions();
        Assert.Collection(actions,
            action => Assert.Equal("hash", Assert.IsType<StartAttemptHistoryAction>(action).hash128),
            action => Assert.Equal(0, Assert.IsType<BallClickHistoryAction>(action).fromStartAttemptTime),
            action => Assert.Equal(0.25f, Assert.IsType<BallClickHistoryAction>(action).fromStartAttemptTime, 1e-4f));
        Assert.False(_recording.repository.hasAction);
        Assert.Empty(_recording.repository.ConsumeActions());
    }

    [Fact]
    public void WhatWasAskedForIsRecordedAndWhatHappenedIsReturned()
    {
        // Starting the timer directly records no action, so the first drag start is actions[0].
        _recording.timer.ActivateNewAttempt();
        var area = new DragArea { primaryPolygon = new PolygonConfig { points = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)] } };
        var ball = TestBall.Create(0, drag: BallDrags.FullTable);
        var drag = Decorate<IBallDragInputController>(
            new BallDragInputController(new Components.Balls.Component([ball]), new Components.DraggingBall.Component(area, area)));
        var outside = new QVector2((quelnum)2f, quelnum.Zero);

        drag.StartDrag(0);
        // The area ends at x = 1, so the ball comes back just inside it, while the action keeps
        // the 2 that was asked for.
        Assert.Equal(0.999f, (float)drag.Drag(outside).x, 1e-5f);
        // recorded, although the match refuses it
        Assert.Throws<KeyNotFoundException>(() => drag.StartDrag(7));

        var actions = _recording.repository.ConsumeActions();
        Assert.Equal(outside, Assert.IsType<DragBallHistoryAction>(actions[1]).newPosition);
        Assert.Equal(7, Assert.IsType<StartDragHistoryAction>(actions[2]).ballId);
    }
}
