using Common.Core.Components.ControlState;
using Common.Core.Components.DataTypes;
using Common.Core.Configuration.Table;
using Common.DataTypes;
using Common.Pool.Core.Processes;
using Core.Configs.Cues;
using Orvex;
using Quelnum;

namespace Common.Core.Input;

public class InputControllersTests
{
    private readonly Components.ControlState.Component _state = new(State.Controlling);
    private readonly Components.CuePull.Component _pull = new(0, default, default, default);
    private readonly Components.SpinPosition.Component _spin = new(QVector2.zero);
    private readonly Components.SelectedCue.Component _cue = new(0.0285f, 0, new Components.Predict.CueContext.Component(),
        new Components.SelectedCue.DeckContext
        {
            cue = new()
            {
                cueRawForce = 8,
                cueLevelSpecification = new CueLevelSpecification { force = 6, spin = 2 },
                predict = new CuePredictParameters(),
            },
        },
        new CuesConfig { cueParameterViewRemapForce = [new() { source = 10 }] });

    public InputControllersTests() => _ = new Engine();

    private static QVector2 Vector(float x, float y) => new((quelnum)x, (quelnum)y);

    [Fact]
    public void HitTakesTheShotFromTheStateOfAim()
    {
        var hit = new Components.Hit.Component(1);
        var angle = new Components.CueAngle.Component((quelnum)180f);
        new CuePullController(_pull, _cue).Set(0.7f, (quelnum)0.5f);
        new SpinPositionInputController(_spin).Set(Vector(1, -1));
        new HitController(_state, hit, new Components.CueBall.Component(TestBall.Create(4)), _pull, angle, _spin, _cue).Hit();

        var shot = hit.hitContext!;
        Assert.Equal((4, 3f), (shot.physBallId, (float)shot.force));
        Assert.Equal(4, (float)_pull.rawForce);
        Assert.Equal(angle.direction, shot.hitDirection);
        Assert.Equal(Vector(2, -2), shot.spin);
        Assert.Equal(State.Hitting, _state.state);
    }

    [Theory]
    [InlineData(State.CallingPocket)]
    [InlineData(State.Controlling)]
    public void EachTurnBeginsWithTheCueAtRestAndNoBallInHand(State beginning)
    {
        var area = new DragArea { primaryPolygon = new PolygonConfig { points = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)] } };
        var dragging = new Components.DraggingBall.Component(area, area);
        var drag = new BallDragInputController(
            new Components.Balls.Component([TestBall.Create(0, drag: BallDrags.Kitchen)]), dragging);
        var handler = new ChangeControlStateHandler(
            _state, _state, dragging, new CuePullController(_pull, _cue), new SpinPositionInputController(_spin), drag);

        _pull.Set(1, quelnum.One, quelnum.One, quelnum.One);
        _spin.Set(Vector(1, 1));
        drag.StartDrag(0);
        _state.SetState(State.Disabled);
        Assert.False(dragging.dragging);
        Assert.Equal(1, _pull.cuePullValue);
        _state.SetState(beginning);
        Assert.Equal((0f, quelnum.Zero, QVector2.zero), (_pull.cuePullValue, _pull.force, _spin.spinPosition));

        handler.Deinitialize();
        drag.StartDrag(0);
        _state.SetState(State.Disabled);
        Assert.True(dragging.dragging);
    }

    [Fact]
    public void LockedReactionsOfTheOpponentAreDropped()
    {
        var reactions = new Components.Reactions.Component(new ReactionsContext
        {
            emojiContexts = [new() { emojiKey = "smile" }],
            phraseContexts = [new() { phraseKey = "smile" }, new() { phraseKey = "hello" }],
        });
        var toShow = new Components.ReactionToShow.Component();
        var locker = new Components.ReactionsLocker.Component();
        var opponent = new OpponentReactionsController(toShow, reactions, locker);

        opponent.ShowReaction("smile");
        locker.SetReactionsLocked(true);
        opponent.ShowReaction("smile");
        new PlayerReactionsController(toShow, reactions).ShowReaction("hello");

        Assert.Equal("smile", toShow.GetFirstReactionToShow().emojiContext?.emojiKey);
        toShow.RemoveFirstReactionToShow();
        Assert.Equal("hello", toShow.GetFirstReactionToShow().phraseContext?.phraseKey);
        toShow.RemoveFirstReactionToShow();
        Assert.False(toShow.HasReactionsToShow());
    }
}
