using Client.Player;
using Client.PvpClubMatch.CommandsStream.InputSimulators;
using Client.PvpClubMatch.CommandsTimer;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.ClientInitializer;
using Common.Matchmaking.Protocols.CommandsStream;

namespace Client.PvpClubMatch.CommandsStream;

public interface IController
{
    /// <summary>Plays the opponent's gestures up to this time.</summary>
    void Tick(DateTime fixedTimeUtc);
    BaseCommand[] ConsumeCommands(DateTime cutoff, int stateId);
}

/// <summary>Takes the server's commands. Those of the opponent's gestures are played back; all end up in one queue.</summary>
public sealed class Component : IController
{
    private readonly ICommandsTimer _commandsTimer;
    private readonly CommandsQueue _queue;
    private readonly Simulator<CueRotate> _cueRotate;
    private readonly Simulator<BallDrag> _ballDrag;
    private readonly Simulator<CuePull> _cuePull;
    private readonly Simulator<SpinPosition> _spinPosition;

    public Component(PlayerContext context, ServerContext serverContext, MatchState.IModel matchStateModel,
        MatchState.IEvents matchStateEvents, ICommandsTimer commandsTimer)
    {
        _commandsTimer = commandsTimer;
        _queue = new CommandsQueue(matchStateModel);
        _cueRotate = new(matchStateModel, matchStateEvents, RepositoryFactory.Create(serverContext.cueRotateInputHolder), _queue);
        _ballDrag = new(matchStateModel, matchStateEvents, RepositoryFactory.Create(serverContext.ballDragInputHolder), _queue);
        _cuePull = new(matchStateModel, matchStateEvents, RepositoryFactory.Create(serverContext.cuePullInputHolder), _queue);
        _spinPosition = new(matchStateModel, matchStateEvents, RepositoryFactory.Create(serverContext.spinPositionInputHolder), _queue);
        _ = new ReliableRpcHandler(context, this);
        _ = new UnreliableRpcHandler(context, this);
    }

    public IController controller => this;

    public void Tick(DateTime fixedTimeUtc)
    {
        _cueRotate.Tick(fixedTimeUtc);
        _ballDrag.Tick(fixedTimeUtc);
        _cuePull.Tick(fixedTimeUtc);
        _spinPosition.Tick(fixedTimeUtc);
    }

    public BaseCommand[] ConsumeCommands(DateTime cutoff, int stateId) => _queue.Consume(cutoff, stateId);

    private void Distribute(BaseReliableCommand baseReliableCommand)
    {
        var now = _commandsTimer.fixedUtcNow;
        switch (baseReliableCommand)
        {
            case StartRotateCueReliableCommand start:
                _cueRotate.repository.AddStartResult(start, new(start.angle));
                break;
            case RotateCueReliableCommand end:
                _cueRotate.repository.AddEndResult(end, end.elapsedTime, new(end.angle), now);
                break;
            case StartCuePullReliableCommand start:
                _cuePull.repository.AddStartResult(start, new(start.cuePull, start.forceNorm));
                break;
            case SetCuePullValueReliableCommand end:
                _cuePull.repository.AddEndResult(end, end.elapsedTime, new(end.cuePull, end.forceNorm), now);
                break;
            case DragBallStartReliableCommand start:
                _ballDrag.repository.AddStartResult(start, new(start.startDragPosition.ToQVector2(), start.ballId));
                break;
            case DragBallReliableCommand end:
                _ballDrag.repository.AddEndResult(end, end.elapsedTime, new(end.newPosition.ToQVector2(), end.ballId), now);
                break;
            case StartMoveSpinPositionReliableCommand start:
                _spinPosition.repository.AddStartResult(start, new(start.position.ToQVector2()));
                break;
            case EndMoveSpinPositionReliableCommand end:
                _spinPosition.repository.AddEndResult(end, end.elapsedTime, new(end.position.ToQVector2()), now);
                break;
            default:
                _queue.Enqueue(baseReliableCommand ?? throw new ArgumentOutOfRangeException(nameof(baseReliableCommand)));
                break;
        }
    }

    private void Distribute(BaseUnreliableCommand baseUnreliableCommand)
    {
        switch (baseUnreliableCommand)
        {
            case RotateCueUnreliableCommand sample:
                _cueRotate.repository.AddIntermediateResult(sample, sample.elapsedTime, new(sample.angle));
                break;
            case SetCuePullValueUnreliableCommand sample:
                _cuePull.repository.AddIntermediateResult(sample, sample.elapsedTime, new(sample.cuePull, sample.forceNorm));
                break;
            case DragBallUnReliableCommand sample:
                _ballDrag.repository.AddIntermediateResult(sample, sample.elapsedTime, new(sample.newPosition.ToQVector2(), sample.ballId));
                break;
            case MoveSpinPositionUnreliableCommand sample:
                _spinPosition.repository.AddIntermediateResult(sample, sample.elapsedTime, new(sample.position.ToQVector2()));
                break;
            default:
                _queue.Enqueue(baseUnreliableCommand ?? throw new ArgumentOutOfRangeException(nameof(baseUnreliableCommand)));
                break;
        }
    }

    private sealed class ReliableRpcHandler(PlayerContext context, Component stream)
        : ServerRpcHandler<IReliableClient>(context), IReliableClient.IReceiver
    {
        public void AddCommand(BaseReliableCommand command) => stream.Distribute(command);
    }

    private sealed class UnreliableRpcHandler(PlayerContext context, Component stream)
        : ServerRpcHandler<IUnreliableClient>(context), IUnreliableClient.IReceiver
    {
        public void AddCommand(BaseUnreliableCommand command) => stream.Distribute(command);
    }
}
