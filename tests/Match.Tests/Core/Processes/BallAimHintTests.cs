using System.Collections;
using System.Numerics;
using Common.Core.Common.Api;
using Common.Core.Components.ControlState;
using Common.Core.Processes.BallAimHintHighlighting;
using Common.Core.Processes.UserInputs.Api;
using Common.DataTypes;
using Quelnum;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using Condition = Common.Core.Configuration.BallAimHintsConfig.ClubBallAimHints.Condition;

namespace Common.Core.Processes;

using BilliardBall = BilliardBall.BilliardBall;

public class BallAimHintTests : IExternalTimer, IBallAimHintHighlighter, ControllingParticipant.IIsPlayerTurn
{
    private readonly TestMatch _match = new([Vector2.Zero, new(0.5f, 0), new(0.6f, 0)]);
    private readonly Components.PlayerBallsTarget.Component _target = new(PlayerBallsTargets.None);
    private readonly Components.Predict.AimToTarget.Component _aimToTarget = new();
    private readonly TargetAimState _aimState;
    private BilliardBall[] _highlighted = [];

    public BallAimHintTests()
    {
        _match.balls.balls[2].targetType = PlayerBallsTargets.Stripes;
        _aimState = new TargetAimState(0.3f, 0.5f, _aimToTarget, this);
    }

    public event Action? onHighlightingChanged;

    public bool isPlayerTurn { get; set; } = true;
    public DateTime utcNow { get; private set; } = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    public bool isHighlighting => _highlighted.Length > 0;

    private Highlighting Start(Condition conditions) => new(2, this, new BallsProvider(_target, _match.balls),
        ShowConditionsFactory.GetCondition(7, 10, new() { conditions = conditions }, _match.controlState, _match.controlState,
            _target, this, _match.cueAngle, _aimState, this),
        HideConditionsFactory.GetCondition(_match.controlState, _match.controlState, _aimState));

    private void Wait(Highlighting highlighting, float seconds)
    {
        for (var end = utcNow.AddSeconds(seconds); utcNow < end; utcNow = utcNow.AddSeconds(0.1))
        {
            _aimState.Tick();
            highlighting.Tick();
        }
    }

    private void BeginTurn()
    {
        _match.controlState.SetState(State.Disabled);
        _match.controlState.SetState(State.Controlling);
    }

    [Fact]
    public void IdlePlayerSeesTheBallsUntilTheShot()
    {
        var hints = Start(Condition.Idling);
        BeginTurn();
        Wait(hints, 6);
        _match.cueAngleInput.SetCueAngle(quelnum.One, true);
        Wait(hints, 6);
        Assert.False(isHighlighting);
        Wait(hints, 1.5f);
        // an open table: either colour, but not the cue ball
        Assert.Equal([1, 2], _highlighted.Select(ball => ball.physBallId));
        _match.controlState.SetState(State.Hitting);
        Assert.False(isHighlighting);

        isPlayerTurn = false;
        BeginTurn();
        Wait(hints, 20);
        Assert.False(isHighlighting);
    }

    [Fact]
    public void PlayerWhoDoesNotAimAtABallSeesThemUntilHeDoes()
    {
        var hints = Start(Condition.NoTargetAim);
        BeginTurn();
        Wait(hints, 5);
        // too short to count as aiming
        _aimToTarget.Set(1);
        Wait(hints, 0.2f);
        _aimToTarget.Set(null);
        Wait(hints, 5.2f);
        Assert.True(isHighlighting);
        _aimToTarget.Set(1);
        Wait(hints, 0.5f);
        Assert.False(isHighlighting);
        Wait(hints, 20);
        Assert.False(isHighlighting);
    }

    [Fact]
    public void NewGroupIsShownWithThePlayersNextTurn()
    {
        var hints = Start(Condition.TargetChange);
        _match.controlState.SetState(State.Disabled);
        _target.Set(PlayerBallsTargets.Stripes);
        Wait(hints, 1);
        Assert.False(isHighlighting);
        _match.controlState.SetState(State.Controlling);
        Assert.Equal([2], _highlighted.Select(ball => ball.physBallId));
        SetHighlighted([]);

        isPlayerTurn = false;
        BeginTurn();
        _target.Set(PlayerBallsTargets.Solids);
        _target.Set(PlayerBallsTargets.Stripes);
        Assert.False(isHighlighting);
        isPlayerTurn = true;
        BeginTurn();
        Assert.True(isHighlighting);
    }

    IEnumerator IExternalTimer.Delay(float delaySeconds) => throw new NotSupportedException();

    void IBallAimHintHighlighter.HighlightWithTimer(IReadOnlyList<BilliardBall> balls, float seconds) => SetHighlighted([.. balls]);

    void IBallAimHintHighlighter.StopHighlightAnimated() => SetHighlighted([]);

    private void SetHighlighted(BilliardBall[] balls)
    {
        _highlighted = balls;
        onHighlightingChanged?.Invoke();
    }
}
