/*
 * Gives the base gesture its four concrete kinds: the cue's angle, its pull, the place of the cue
 * ball and the struck point. Gesture<T> runs the course of start, samples and end, asks IsValid
 * here about the incoming values and has the Create methods build the commands. BallDrag also
 * overrides Begin and Apply, so that the table decides where the ball really is. The last value
 * stays after a gesture has ended, and a shot reads it from there. DescribeOpen describes a
 * gesture in progress and gives null when none is open.
 */
using System.Numerics;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;
using Quelnum;

namespace LocalServer.Matches;

// Every limit is written so that what is not a number fails it.

/// <summary>The cue's angle in degrees, which counts on beyond a whole turn.</summary>
internal sealed class CueTurn(Seat seat) : Gesture<quelnum>(seat)
{
    /// <summary>
    /// Either way round, some 2777 whole turns. The angle isn't wrapped, so 370 is kept as 370.
    /// </summary>
    private const float FarthestAngle = 1e6f;

    /// <summary>
    /// Reset puts this into value, so a new state begins at the table's opening angle, where the
    /// other gestures begin at their default.
    /// </summary>
    protected override quelnum initialValue => (quelnum)match.table.GetOpeningAngle();

    /// <summary>
    /// The start angle, stamp and transaction are those of the start, while the index and the
    /// current angle are those of the newest sample that continued it. Move sets these two
    /// together, so they match.
    /// </summary>
    public Live.CueRotateInputHolder.ServerContext.InitialContext? DescribeOpen() => open == null ? null : new()
    {
        stateId = match.stateId,
        inputIndex = open.index,
        transactionId = open.transaction,
        finishEvaluateTimestamp = match.ToUtc(open.stamp),
        startAngle = open.start.rawValue,
        currentServerAngle = value.rawValue,
    };

    protected override bool IsValid(quelnum value) => MathF.Abs((float)value) <= FarthestAngle;

    protected override BaseReliableCommand CreateStart(quelnum value, TransactionId transaction) =>
        new StartRotateCueReliableCommand { angle = value.rawValue, transactionId = transaction };

    protected override BaseUnreliableCommand CreateSample(quelnum value, TimeSpan elapsed, TransactionId transaction) =>
        new RotateCueUnreliableCommand { angle = value.rawValue, elapsedTime = elapsed, transactionId = transaction };

    /// <summary>
    /// This is the command that ends a turn of the cue, although its name doesn't say so. The
    /// sample's command differs from it only in being unreliable.
    /// </summary>
    protected override BaseReliableCommand CreateEnd(quelnum value, TimeSpan elapsed, TransactionId transaction) =>
        new RotateCueReliableCommand { angle = value.rawValue, elapsedTime = elapsed, transactionId = transaction };
}

/// <param name="forceNorm">The part of the cue's force that the pull gives.</param>
internal readonly record struct Pull(quelnum pull, quelnum forceNorm);

/// <summary>
/// The value outlives the gesture: Hit takes the force of the shot from its forceNorm after the
/// pull has ended. Reset and LetGo bring it back to zero.
/// </summary>
internal sealed class CuePull(Seat seat) : Gesture<Pull>(seat)
{
    /// <summary>The cue of a player who is gone doesn't stay drawn.</summary>
    public void LetGo() => value = default;

    /// <summary>
    /// A cue that is still drawn after a finished pull gives null too, because Close clears open
    /// but leaves value.
    /// </summary>
    public Live.CuePullInputHolder.ServerContext.InitialContext? DescribeOpen() => open == null ? null : new()
    {
        stateId = match.stateId,
        inputIndex = open.index,
        transactionId = open.transaction,
        finishEvaluateTimestamp = match.ToUtc(open.stamp),
        cuePull = open.start.pull.rawValue,
        forceNorm = open.start.forceNorm.rawValue,
        currentServerCuePull = value.pull.rawValue,
        currentServerForceNorm = value.forceNorm.rawValue,
    };

    /// <summary>
    /// Both ends are allowed, so 0 and 1 pass. If one of the two is outside, say 1.01, the whole
    /// input is dropped.
    /// </summary>
    protected override bool IsValid(Pull value) => (float)value.pull is >= 0 and <= 1 && (float)value.forceNorm is >= 0 and <= 1;

    protected override BaseReliableCommand CreateStart(Pull value, TransactionId transaction) =>
        new StartCuePullReliableCommand { cuePull = value.pull.rawValue, forceNorm = value.forceNorm.rawValue, transactionId = transaction };

    protected override BaseUnreliableCommand CreateSample(Pull value, TimeSpan elapsed, TransactionId transaction) =>
        new SetCuePullValueUnreliableCommand
        {
            cuePull = value.pull.rawValue,
            forceNorm = value.forceNorm.rawValue,
            elapsedTime = elapsed,
            transactionId = transaction,
        };

    /// <summary>
    /// The elapsed time comes from the end or, for a pull that was broken off, from its last
    /// sample. It has been limited to between zero and ten minutes by then.
    /// </summary>
    protected override BaseReliableCommand CreateEnd(Pull value, TimeSpan elapsed, TransactionId transaction) =>
        new SetCuePullValueReliableCommand
        {
            cuePull = value.pull.rawValue,
            forceNorm = value.forceNorm.rawValue,
            elapsedTime = elapsed,
            transactionId = transaction,
        };
}

/// <summary>Where the hand holds the cue ball.</summary>
internal sealed class BallDrag(Seat seat) : Gesture<QVector2>(seat)
{
    /// <summary>
    /// The gesture's value is a place alone, so the commands take their ball from here.
    /// </summary>
    private const int BallId = LiveTable.CueBallId;
    /// <summary>
    /// Measured from the origin, so (6, 8) with its length of 10 still passes.
    /// </summary>
    private const float FarthestPlace = 10;

    public Live.BallDragInputHolder.ServerContext.InitialContext? DescribeOpen() => open == null ? null : new()
    {
        stateId = match.stateId,
        inputIndex = open.index,
        transactionId = open.transaction,
        finishEvaluateTimestamp = match.ToUtc(open.stamp),
        ballId = BallId,
        startPosition = open.start.ToVector2(),
        currentServerPosition = value.ToVector2(),
    };

    /// <summary>
    /// Without the ball in hand no place is valid, so a start, sample or end returns before Begin
    /// or Apply can touch the table.
    /// </summary>
    protected override bool IsValid(QVector2 value) => match.table.hasBallInHand && ((Vector2)value).Length() <= FarthestPlace;

    /// <summary>
    /// The sender's start is ignored. The drag begins at the place that the table returns, and the
    /// start command carries that one.
    /// </summary>
    protected override QVector2 Begin(QVector2 start) => match.table.PickUpCueBall();

    /// <summary>
    /// The table gets the current place along with the wanted one, and what it returns becomes the
    /// value. The end command carries this result, while a sample is relayed as it came in.
    /// </summary>
    protected override QVector2 Apply(QVector2 next) => match.table.DragCueBall(value, next);

    protected override BaseReliableCommand CreateStart(QVector2 value, TransactionId transaction) =>
        new DragBallStartReliableCommand { ballId = BallId, startDragPosition = value.ToVector2(), transactionId = transaction };

    protected override BaseUnreliableCommand CreateSample(QVector2 value, TimeSpan elapsed, TransactionId transaction) =>
        new DragBallUnReliableCommand { ballId = BallId, newPosition = value.ToVector2(), elapsedTime = elapsed, transactionId = transaction };

    protected override BaseReliableCommand CreateEnd(QVector2 value, TimeSpan elapsed, TransactionId transaction) =>
        new DragBallReliableCommand { ballId = BallId, newPosition = value.ToVector2(), elapsedTime = elapsed, transactionId = transaction };
}

/// <summary>The struck point of the ball's face.</summary>
internal sealed class SpinMove(Seat seat) : Gesture<QVector2>(seat)
{
    /// <summary>The ball's rim, and what rounding adds to it.</summary>
    private const float FarthestPoint = 1.0001f;

    public Live.SpinPositionInputHolder.ServerContext.InitialContext? DescribeOpen() => open == null ? null : new()
    {
        stateId = match.stateId,
        inputIndex = open.index,
        transactionId = open.transaction,
        finishEvaluateTimestamp = match.ToUtc(open.stamp),
        startPosition = open.start.ToVector2(),
        currentServerPosition = value.ToVector2(),
    };

    /// <summary>
    /// The centre is (0, 0) and the rim is at length 1: (0.6, 0.8) passes even if rounding lifts it
    /// a little above 1, while (1, 1) with about 1.41 fails.
    /// </summary>
    protected override bool IsValid(QVector2 value) => ((Vector2)value).Length() <= FarthestPoint;

    protected override BaseReliableCommand CreateStart(QVector2 value, TransactionId transaction) =>
        new StartMoveSpinPositionReliableCommand { position = value.ToVector2(), transactionId = transaction };

    protected override BaseUnreliableCommand CreateSample(QVector2 value, TimeSpan elapsed, TransactionId transaction) =>
        new MoveSpinPositionUnreliableCommand { position = value.ToVector2(), elapsedTime = elapsed, transactionId = transaction };

    /// <summary>
    /// Hit breaks off an open move before it reads the spin, so the point sent here is also the one
    /// that the shot uses.
    /// </summary>
    protected override BaseReliableCommand CreateEnd(QVector2 value, TimeSpan elapsed, TransactionId transaction) =>
        new EndMoveSpinPositionReliableCommand { position = value.ToVector2(), elapsedTime = elapsed, transactionId = transaction };
}
