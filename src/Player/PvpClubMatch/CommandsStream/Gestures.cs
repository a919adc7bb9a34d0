using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;
using Quelnum;
using Protocols = Common.Matchmaking.Protocols;

namespace Client.PvpClubMatch.CommandsStream.InputSimulators;

/// <summary>Where a gesture of one kind stands at one moment, and the commands that say so.</summary>
internal interface IContext<TContext>
{
    TContext Lerp(TContext next, quelnum normalizedTime);
    BaseCommand ToStartCommand(TransactionId id);
    BaseCommand ToIntermediateCommand(TransactionId id);
    BaseCommand ToEndCommand(TransactionId id);
}

internal readonly record struct CueRotate(uint angle) : IContext<CueRotate>
{
    public CueRotate Lerp(CueRotate next, quelnum normalizedTime) => new(ContextMath.Lerp(angle, next.angle, normalizedTime));

    public BaseCommand ToStartCommand(TransactionId id) => new StartRotateCueReliableCommand { angle = angle, transactionId = id };

    public BaseCommand ToIntermediateCommand(TransactionId id) => new RotateCueUnreliableCommand { angle = angle, transactionId = id };

    public BaseCommand ToEndCommand(TransactionId id) => new RotateCueReliableCommand { angle = angle, transactionId = id };
}

internal readonly record struct CuePull(uint cuePull, uint forceNorm) : IContext<CuePull>
{
    public CuePull Lerp(CuePull next, quelnum normalizedTime)
        => new(ContextMath.Lerp(cuePull, next.cuePull, normalizedTime), ContextMath.Lerp(forceNorm, next.forceNorm, normalizedTime));

    public BaseCommand ToStartCommand(TransactionId id)
        => new StartCuePullReliableCommand { cuePull = cuePull, forceNorm = forceNorm, transactionId = id };

    public BaseCommand ToIntermediateCommand(TransactionId id)
        => new SetCuePullValueUnreliableCommand { cuePull = cuePull, forceNorm = forceNorm, transactionId = id };

    public BaseCommand ToEndCommand(TransactionId id)
        => new SetCuePullValueReliableCommand { cuePull = cuePull, forceNorm = forceNorm, transactionId = id };
}

internal readonly record struct BallDrag(QVector2 position, int ballId) : IContext<BallDrag>
{
    public BallDrag Lerp(BallDrag next, quelnum normalizedTime) => next.ballId == ballId
        ? new(ContextMath.Lerp(position, next.position, normalizedTime), ballId)
        : throw new InvalidOperationException("Invalid ball Id");

    public BaseCommand ToStartCommand(TransactionId id)
        => new DragBallStartReliableCommand { ballId = ballId, startDragPosition = position.ToVector2(), transactionId = id };

    public BaseCommand ToIntermediateCommand(TransactionId id)
        => new DragBallUnReliableCommand { ballId = ballId, newPosition = position.ToVector2(), transactionId = id };

    public BaseCommand ToEndCommand(TransactionId id)
        => new DragBallReliableCommand { ballId = ballId, newPosition = position.ToVector2(), transactionId = id };
}

internal readonly record struct SpinPosition(QVector2 position) : IContext<SpinPosition>
{
    public SpinPosition Lerp(SpinPosition next, quelnum normalizedTime) => new(ContextMath.Lerp(position, next.position, normalizedTime));

    public BaseCommand ToStartCommand(TransactionId id)
        => new StartMoveSpinPositionReliableCommand { position = position.ToVector2(), transactionId = id };

    public BaseCommand ToIntermediateCommand(TransactionId id)
        => new MoveSpinPositionUnreliableCommand { position = position.ToVector2(), transactionId = id };

    public BaseCommand ToEndCommand(TransactionId id)
        => new EndMoveSpinPositionReliableCommand { position = position.ToVector2(), transactionId = id };
}

internal static class ContextMath
{
    /// <summary>Between two numbers given by their bits.</summary>
    public static uint Lerp(uint from, uint to, quelnum part)
        => (quelnum.FromRaw(from) + (quelnum.FromRaw(to) - quelnum.FromRaw(from)) * part).rawValue;

    public static QVector2 Lerp(QVector2 from, QVector2 to, quelnum part) => from + (to - from) * part;
}

/// <summary>A client that joins in the middle of the opponent's gesture goes on with it from where the server has it.</summary>
internal static class RepositoryFactory
{
    public static Repository<CueRotate> Create(Protocols.CueRotateInputHolder.ServerContext holder) => holder.initialContext is { } open
        ? new(open.finishEvaluateTimestamp, open.stateId, open.inputIndex, open.transactionId,
            new(open.startAngle), new(open.currentServerAngle))
        : new();

    public static Repository<CuePull> Create(Protocols.CuePullInputHolder.ServerContext holder) => holder.initialContext is { } open
        ? new(open.finishEvaluateTimestamp, open.stateId, open.inputIndex, open.transactionId,
            new(open.cuePull, open.forceNorm), new(open.currentServerCuePull, open.currentServerForceNorm))
        : new();

    public static Repository<BallDrag> Create(Protocols.BallDragInputHolder.ServerContext holder) => holder.initialContext is { } open
        ? new(open.finishEvaluateTimestamp, open.stateId, open.inputIndex, open.transactionId,
            new(open.startPosition.ToQVector2(), open.ballId), new(open.currentServerPosition.ToQVector2(), open.ballId))
        : new();

    public static Repository<SpinPosition> Create(Protocols.SpinPositionInputHolder.ServerContext holder) => holder.initialContext is { } open
        ? new(open.finishEvaluateTimestamp, open.stateId, open.inputIndex, open.transactionId,
            new(open.startPosition.ToQVector2()), new(open.currentServerPosition.ToQVector2()))
        : new();
}
