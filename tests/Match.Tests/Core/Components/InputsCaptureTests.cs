/*
 * Checks who owns the cue's controls: the player, a turn that goes on by itself, or nobody. The
 * constructor wires real components together: locks feed the locker, the locker and the control
 * state feed the capture, and the automatic turn takes its controls from the capture. The changer
 * carries that turn out on each Tick and reports its stages, which the tests compare as a log.
 * Since all of them share state, the order of calls within a test is part of what it checks.
 */
using Assets.NewCore.Processes.AutoChangingAngle;
using Common.Core.Input;
using Quelnum;

namespace Common.Core.Components;

public class InputsCaptureTests
{
    private readonly ControlState.Component _state = new(ControlState.State.Controlling);
    private readonly LocksContainer _locks = new();
    private readonly InputLocker.Component _locker;
    private readonly InputsCapture.Component _capture;
    private readonly AutoChangeCueAngle.Component _autoTurn;
    private readonly CueAngle.Component _cueAngle = new((quelnum)10f);
    private readonly CueAngleController _cueInput;
    private readonly CueAngleAutoChanger _changer;
    private readonly List<string> _log = [];

    public InputsCaptureTests()
    {
        _locker = new InputLocker.Component(true, _locks);
        // The locker and the state are each passed twice because one object fills two of the
        // parameters. Passing separate instances would let them disagree.
        _capture = new InputsCapture.Component(_locker, _locker, _state, _state);
        _autoTurn = new AutoChangeCueAngle.Component(_capture, _capture);
        _cueInput = new CueAngleController(_cueAngle, _cueAngle, _autoTurn);
        _changer = new CueAngleAutoChanger(_cueAngle, _autoTurn, _autoTurn, _autoTurn, _cueInput);
        _changer.onStartAutoChanging += () => _log.Add("start");
        _changer.onAngleSet += () => _log.Add("step");
        _changer.onFinalAngleSet += () => _log.Add("final");
        _changer.onResetAutoChanging += () => _log.Add("reset");
    }

    private float angle => (float)_cueAngle.angle;

    [Fact]
    public void CueTurnsByItselfToExactlyTheAngleAskedFor()
    {
        // 30 is the size of the turn and not its goal: from 10 it ends at 40. The first tick turns
        // by 20, the second by the 10 that are left, without overshooting.
        _autoTurn.StartAngleAutoChanging((quelnum)30f);
        _changer.Tick(0.1f);
        Assert.Equal(30, angle, 1e-3f);
        _changer.Tick(0.1f);
        Assert.Equal(40, angle, 1e-5f);
        _changer.Tick(0.1f);
        Assert.Equal(["start", "step", "final"], _log);
        Assert.True(_capture.CanCaptureControl());
        // nobody owns the controls any more
        _capture.ReleaseHandler(null);
    }

    [Fact]
    public void PlayerTakesTheControlsFromWhatTurnsByItself()
    {
        _autoTurn.StartAngleAutoChanging((quelnum)30f);
        // Controls held by an automatic turn still count as free to a player. Capturing them ends
        // the turn with "final", and the angle stays at 10 because no tick has moved it.
        Assert.True(_capture.CanCaptureControl());
        var player = _capture.CaptureControlByRealInput();
        Assert.False(_autoTurn.isActive);
        Assert.Equal(["start", "final"], _log);
        Assert.Equal(10, angle);

        Assert.False(_capture.CanCaptureControl());
        Assert.Equal("Control already Captured by real input",
            Assert.Throws<InvalidOperationException>(() => _autoTurn.StartAngleAutoChanging((quelnum)30f)).Message);
        // Only the present owner can be released. Null is refused while the player holds the
        // controls, though it is accepted when nobody does.
        Assert.Throws<InvalidOperationException>(() => _capture.ReleaseHandler(null));
        _capture.ReleaseHandler(player);
        Assert.True(_capture.CanCaptureControl());
    }

    [Fact]
    public void OwnerIsToldToStopAndKeepsTheControlsUntilItDoes()
    {
        var stopped = new List<InputsCapture.IHandler>();
        _capture.onInputStopped += stopped.Add;
        var player = _capture.CaptureControlByRealInput();
        // Disabling the controls only tells the owner to stop. It keeps them until it calls
        // ReleaseHandler, which is why the reset below still reaches the same player.
        _state.SetState(ControlState.State.Disabled);
        Assert.Equal([player], stopped);

        _capture.onInputReset += stopped.Add;
        _capture.ForceResetInput();
        Assert.Equal([player, player], stopped);
        _capture.ReleaseHandler(player);
        // With no owner left, neither a reset nor disabling the handlers has anyone to tell, so
        // the count stays at 2.
        _capture.ForceResetInput();
        _locker.EnableHandlers(false);
        Assert.Equal(2, stopped.Count);
    }

    [Fact]
    public void ResetAbandonsATurn()
    {
        _autoTurn.StartAngleAutoChanging((quelnum)30f);
        _capture.ForceResetInput();
        // A reset ends the turn with "reset" in place of "final" and clears the remaining angle.
        Assert.Equal(["start", "reset"], _log);
        Assert.Equal(quelnum.Zero, _autoTurn.angleDiff);
    }

    [Fact]
    public void OnlyAPlayersTurnStopsTheOneThatGoesOnByItself()
    {
        _autoTurn.StartAngleAutoChanging((quelnum)30f);
        // Both calls add 5 to the angle, 10 to 20 in all, but only the one marked true stops the
        // automatic turn.
        _cueInput.ChangeCueAngle((quelnum)5f, false);
        Assert.True(_autoTurn.isActive);
        _cueInput.ChangeCueAngle((quelnum)5f, true);
        Assert.False(_autoTurn.isActive);
        Assert.Equal(20, angle);
    }

    [Fact]
    public void ControlsAreLockedWhileAnyoneHoldsALock()
    {
        _locks.OnLockedChanged += locked => _log.Add($"locked {locked}");
        _locker.onHandlersEnableStateChanged += () => _log.Add($"enabled {_locker.enableHandlers}");
        var first = _locks.AddLock();
        var second = _locks.AddLock();
        _locks.Unlock(first);
        // Unlocking the same lock twice must not use up the other's hold, so the controls remain
        // locked until the second lock is released.
        _locks.Unlock(first);
        Assert.False(_capture.CanCaptureControl());
        _locks.Unlock(second);
        Assert.Equal(["enabled False", "locked True", "enabled True", "locked False"], _log);

        _locker.EnableHandlers(false);
        _log.Clear();
        _locks.AddLock();
        // The handlers are already off, so neither a new lock nor a repeated call changes their
        // state, and only the lock's own event is logged.
        _locker.EnableHandlers(false);
        Assert.Equal(["locked True"], _log);
    }
}
