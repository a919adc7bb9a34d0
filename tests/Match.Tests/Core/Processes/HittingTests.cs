using Common.Core.Components.ControlState;
using Common.Core.Pool8.Api;
using Hit = Common.Core.Components.Hit;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;

namespace Common.Pool.Core.Processes;

public class HittingTests : IExternalCommandsTimer
{
    private readonly Component _state = new(State.Controlling);

    public DateTime fixedUtcNow { get; private set; } = DateTime.UnixEpoch;

    void IExternalCommandsTimer.SetLag(bool lagEnabled) { }

    [Theory]
    [InlineData(0f, 1)]
    [InlineData(0.25f, 3)]
    public void BallIsHitOnceTheCueHasReachedIt(float delay, int expectedTick)
    {
        var hit = new Hit.Component(delay);
        var hitting = new Hitting.Hitting(_state, hit, hit);
        Hit.HitContext? applied = null;
        hit.onHitApplied += context =>
        {
            applied = context;
            _state.SetState(State.Disabled);
        };
        var shot = new Hit.HitContext();
        hit.SetHit(shot);
        hitting.Tick(0.125f, 0);
        Assert.Equal(delay, hit.currentHitDelay);

        _state.SetState(State.Hitting);
        for (var tick = 1; tick <= expectedTick; tick++)
        {
            Assert.Null(applied);
            hitting.Tick(0.125f, 0);
        }
        Assert.Same(shot, applied);
        Assert.Null(hit.hitContext);

        hitting.Tick(0.125f, 0);
        _state.SetState(State.Hitting);
        Assert.Equal("Hit context not set", Assert.Throws<InvalidOperationException>(() => hitting.Tick(0.125f, 0)).Message);
    }

    [Fact]
    public void TimeEndsTheLocalPlayersTurnOnce()
    {
        var deadline = fixedUtcNow.AddSeconds(10);
        var turn = new ControllingParticipant.Component(1, this, _state, 0, deadline);
        var watcher = new Timeout.TimeoutWatcher(turn, turn, _state);
        var reached = 0;
        watcher.onTimeoutReached += () => reached++;

        fixedUtcNow = deadline;
        watcher.Tick();
        turn.Set(1, deadline.AddSeconds(1));
        watcher.Tick();
        fixedUtcNow = deadline.AddSeconds(1);
        _state.SetState(State.CallingPocket);
        watcher.Tick();
        Assert.Equal(0, reached);

        _state.SetState(State.Controlling);
        watcher.Tick();
        Assert.Equal((1, State.Disabled), (reached, _state.state));
        _state.SetState(State.Controlling);
        watcher.Tick();
        Assert.Equal(1, reached);
    }
}
