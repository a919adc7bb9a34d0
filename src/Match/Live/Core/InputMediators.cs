using Common.Core.Pool8.Api;
using Quelnum;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Tells the server of one kind of gesture: its start, then each value with the time since, then its end.</summary>
/// <param name="startName">Names the gesture in what is thrown when the calls come out of order.</param>
/// <param name="restartName">Takes its place when a gesture starts twice.</param>
public abstract class InputMediator(IExternalCommandsTimer timer, IExternalCommandsSender sender, string startName, string? restartName = null)
{
    private readonly string _startName = startName;
    private readonly string _restartName = restartName ?? startName;
    private DateTime? _start;

    protected TimeSpan elapsed
        => timer.fixedUtcNow - _start ?? throw new InvalidOperationException($"Wrong order of execution. {_startName} not exist");

    /// <summary>Forgets the gesture without a word.</summary>
    public void Reset() => _start = null;

    protected void Start(BaseCommand command, bool final)
    {
        _start = _start == null ? timer.fixedUtcNow : throw new InvalidOperationException($"{_restartName} already set");
        sender.SendCommand(command, final);
    }

    protected void Send(BaseCommand command) => sender.SendCommand(command, false);

    protected void End(BaseCommand command)
    {
        sender.SendCommand(command, true);
        Reset();
    }
}

public sealed class CueRotateInputsMediator(IExternalCommandsTimer timer, IExternalCommandsSender sender, Components.CueAngle.IModel cueAngle)
    : InputMediator(timer, sender, "LastStartRotateDateTime")
{
    public void StartRotate() => Start(new StartRotateCueCommand { angle = cueAngle.angle }, false);

    public void Rotate() => Send(CreateCommand());

    public void StopRotate() => End(CreateCommand());

    private RotateCueCommand CreateCommand() => new() { angle = cueAngle.angle, elapsedTimeSinceStartRotate = elapsed };
}

public sealed class BallDragInputMediator(IExternalCommandsTimer timer, IExternalCommandsSender sender, Components.DraggingBall.IModel drag)
    : InputMediator(timer, sender, "LastStartDragDateTime")
{
    // the component has let go of the ball by the time its end is sent
    private int _ballId;

    public void StartDrag()
    {
        _ballId = drag.draggingBall!.physBallId;
        Start(new DragBallStartCommand { ballId = _ballId, startPosition = drag.lastValidPosition }, true);
    }

    public void DragShiftPosition()
        => Send(new DragBallCommand { ballId = _ballId, newPosition = drag.lastValidPosition, elapsedTimeSinceStartDrag = elapsed });

    public void StopDrag()
        => End(new DragBallEndCommand { ballId = _ballId, newPosition = drag.lastValidPosition, elapsedTimeSinceStartDrag = elapsed });
}

public sealed class CuePullInputMediator(IExternalCommandsTimer timer, IExternalCommandsSender sender, IExternalAnalytics analytics,
    Components.CuePull.IModel cuePull) : InputMediator(timer, sender, "LastStartInputTime")
{
    public void StartCuePullInput()
        => Start(new StartCuePullValueCommand { cuePull = (quelnum)cuePull.cuePullValue, forceNorm = cuePull.forceNorm }, true);

    public void CuePullInput() => Send(CreateCommand());

    public void StopCuePullInput(bool isHitFollow)
    {
        if (isHitFollow)
            analytics.SendAction(new CuePullEndWithHitAction { inForceTime = (float)elapsed.TotalSeconds });
        End(CreateCommand());
    }

    private SetCuePullValueCommand CreateCommand()
        => new() { cuePull = (quelnum)cuePull.cuePullValue, forceNorm = cuePull.forceNorm, elapsedTimeSinceStartCuePull = elapsed };
}

public sealed class SpinPositionInputMediator(IExternalCommandsTimer timer, IExternalCommandsSender sender, Components.SpinPosition.IModel spin)
    : InputMediator(timer, sender, "MoveSpin LastStartInputDateTime", "SpinPosition: LastStartInputDateTime")
{
    public void StartInput() => Start(new StartMoveSpinPositionCommand { position = spin.spinPosition }, false);

    public void Input() => Send(new MoveSpinPositionCommand { position = spin.spinPosition, elapsedTimeSinceStartMove = elapsed });

    public void StopInput() => End(new EndMoveSpinPositionCommand { position = spin.spinPosition, elapsedTimeSinceStartMove = elapsed });
}
